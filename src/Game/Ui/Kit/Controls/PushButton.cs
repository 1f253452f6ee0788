namespace Torvane;

/// <summary>A glossy button with a caption, and an icon before it where it has one.</summary>
public class PushButton : Button
{
    const float DrawnHeight = 112;

    static readonly Look grey = new() { Grey = 0.85f };
    static readonly Color dull = new(0.62f, 0.68f, 0.8f), held = new(0.82f, 0.86f, 0.94f);

    public Image face;
    public Label caption;
    public Icon icon;
    public Row row;
    public Color ink;

    string said, words;

    protected PushButton() { }

    /// <summary>Palettes of ui/button: gold, danger, green, purple, dark; none is cyan. Without an ink the caption is dark on gold, else white.</summary>
    public PushButton(string text, Action clicked, float width, float height, string palette = null, string icon = null, Color? ink = null)
        : base(width, height, clicked)
    {
        var low = height < 80;
        if (palette == "gold")
            ink ??= Ink.OnGold;
        face = new() { Picture = Atlas.Load(low ? "ui/button-small" : "ui/button", palette), Kind = ImageKind.Sliced, Overhang = 4 };
        face.BorderScale = (height + 8) / (low ? 64 : DrawnHeight);
        Host.Add(face);
        Host.Add(new UIButtonLayout { saleRate = 1.03f });
        var size = height * (low ? 0.42f : 0.4f);
        row = new Row(size * 0.25f).At(0, height * 0.045f);
        if (icon != null)
            row.Add(new Icon(icon, size * 1.25f).Out(out this.icon));
        row.Add(new Label(text, size, ink ?? Ink.White) { Capitals = true }.Out(out caption));
        var dark = ink != null;
        this.ink = ink ?? Ink.White;
        caption.Shadow = new(0, dark ? -1.5f : -2.5f);
        caption.ShadowColor = dark ? Color.Hex("#FFF3B8").Fade(0.6f) : Ink.Deep.Fade(0.45f);
        row.Placed = Fit;
        Add(row);
    }

    public string Text
    {
        get => caption.Text;
        set => caption.Text = value;
    }

    /// <summary>Looks as if it could not be pressed, but can be, and tells why not.</summary>
    public bool IsClosed
    {
        get;
        set
        {
            field = value;
            ShowUsable(Usable);
        }
    }

    /// <summary>Without the numbers, which may run.</summary>
    protected override string Meaning
    {
        get
        {
            if (!ReferenceEquals(caption.Text, said))
                words = string.Concat((said = caption.Text).Where(char.IsLetter));
            return words;
        }
    }

    public override void OnPointerDown(Touch touch)
    {
        base.OnPointerDown(touch);
        if (Usable)
            face.Tint = held;
    }

    public override void OnPointerUp(Touch touch)
    {
        base.OnPointerUp(touch);
        face.Tint = Usable && !IsClosed ? Color.White : dull;
    }

    protected override void ShowUsable(bool usable)
    {
        usable &= !IsClosed;
        face.Look = usable ? null : grey;
        face.Tint = usable ? Color.White : dull;
        caption.Tint = usable ? ink : Ink.Ice.Fade(0.5f);
        if (icon != null)
            icon.Tint = icon.Tint.Fade(usable ? 1 : 0.5f);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        Fit();
    }

    /// <summary>A caption that is too long in some language makes the row smaller. Those of its like beside it follow: their words are of one size.</summary>
    void Fit()
    {
        const float Least = 0.7f; // a short word need not become tiny
        var scale = Room;
        if (Transform.Parent is { } around && around.Host.Get<Row>() != null)
            foreach (var next in around)
                if (next.Host.Active && next.Host.Get<PushButton>() is { } beside && beside.Rect.Size == Rect.Size && beside.caption.Size == caption.Size)
                    scale = MathF.Min(scale, MathF.Max(beside.Room, Least));
        if (scale != row.Transform.LocalScale.X)
            row.Transform.LocalScale = new(scale);
    }

    float Room => MathF.Min(1, (Rect.Width - Rect.Height * 0.5f) / row.Rect.Width);
}
