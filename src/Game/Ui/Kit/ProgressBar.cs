namespace Torvane;

/// <summary>How much of something is done. The fill glides to a new value; a paler part behind it can show what the next step brings.</summary>
public sealed class ProgressBar : Image
{
    const float Edge = 4, Glide = 0.35f;

    public Image fill, next;
    public Label text;

    float value, shown, coming;

    ProgressBar() { }

    public ProgressBar(float width, float value = 0, Color? tint = null, float height = 28, string text = null) : base("ui/bar", width, height)
    {
        BorderScale = height / 28;
        var ink = tint ?? Ink.Cyan;
        Add(Part(ink.Fade(0.4f), height).Out(out next));
        Add(Part(ink, height).Out(out fill));
        if (text != null)
            Add(new Label(text, height * 0.76f, width: width - height, height: height)
            {
                Outline = 2, ShadowBlur = height * 0.3f, ShadowColor = Ink.Deep,
            }.Out(out this.text)); // read also on the bright part
        this.value = value;
        Show(value);
        Next = 0;
    }

    /// <summary>0 to 1.</summary>
    public float Value
    {
        get => value;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (this.value == value)
                return;
            this.value = value;
            Tweens.Stop(this);
            if (Host.Active)
                Tweens.Drive(this, shown, value, Glide, Show).Unscaled();
            else
                Show(value);
        }
    }

    /// <summary>What <see cref="Value"/> would become; 0 for none.</summary>
    public float Next
    {
        get => coming;
        set
        {
            coming = Math.Clamp(value, 0, 1);
            Stretch(next, coming);
        }
    }

    /// <summary>Shows "3 / 10" with the fill to match. What goes beyond the goal does not count.</summary>
    public void Count(int done, int goal)
    {
        done = Math.Min(done, goal);
        Value = done / (float)goal;
        text.Text = $"{Grouped(done)} / {Grouped(goal)}";
    }

    public void Jump(float to)
    {
        Tweens.Stop(this);
        Show(value = Math.Clamp(to, 0, 1));
    }

    static Image Part(Color tint, float height)
    {
        var scale = (height - Edge * 2) / 20;
        var part = new Image("ui/bar-fill", 10, height - Edge * 2, tint) { BorderScale = scale }.Pin(0, 0.5f).At(Edge, 0);
        part.Add(new Image("ui/bar-shine", color: Color.White.Fade(tint.A)) { BorderScale = scale }.Fill());
        return part;
    }

    void Show(float share) => Stretch(fill, shown = share);

    void Stretch(Image part, float share)
    {
        var room = Rect.Width - Edge * 2;
        part.Host.SetActive(share > 0);
        part.Rect.Width = Math.Max(part.Rect.Height, room * share);
    }
}
