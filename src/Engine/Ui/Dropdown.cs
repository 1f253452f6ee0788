/*
 * Keeps an index into Options and shows that option in Caption. A click runs Open, which hangs a
 * large press area with the rows on the canvas; a row's click closes it and sets Value. Every
 * change of the index goes through Choose, and only the Value setter reports it through Changed.
 */
namespace Torvane.Engine;

/// <summary>A button that opens a list to choose from.</summary>
public class Dropdown : Button
{
    public Action<int> Changed;

    /// <summary>Shows the choice.</summary>
    public Label Caption;

    /// <summary>Makes the open list around its rows, and a row for an option; true marks the one that is chosen.</summary>
    public Func<float, LayoutGroup> MakeList = static width => new Column(0, width, 0) { Stretch = true };

    public Func<string, bool, Button> MakeRow = static (option, chosen) => new Button(0, 56) { new Label(option, 26, chosen ? Color.Hex("#7FF1FF") : null) };

    int value;
    SceneObject list;

    public Dropdown() { }

    public Dropdown(float width, float height, IEnumerable<string> options, int value = 0, Action<int> changed = null) : base(width, height)
    {
        Options = [.. options];
        this.value = value;
        Changed = changed;
    }

    public List<string> Options { get; set; } = [];

    public int Value
    {
        get => value;
        set
        {
            // Changed gets the clamped index, and only when it differs from the old one. With
            // three options and 0 chosen, setting 7 stores and reports 2; setting 7 again reports
            // nothing.
            if (Choose(value) && !Copier.Busy)
                Changed?.Invoke(this.value);
        }
    }

    public bool IsOpen => list != null;

    public void SetQuietly(int value) => Choose(value);

    public void Open()
    {
        if (IsOpen)
            return;
        // A press beside the list closes it; the canvas is its ground, so that nothing covers it.
        var canvas = InParents<Canvas>();
        var screen = new PressArea(4000, 4000, Close);
        var rows = MakeList(Rect.Width);
        for (var i = 0; i < Options.Count; i++)
        {
            // Each handler needs its own copy: the loop's variable is shared and would have
            // reached Options.Count by the time of a click.
            var index = i;
            var row = MakeRow(Options[i], i == value);
            row.Clicked += () =>
            {
                // Closing first lets a Changed handler open the list again, since Open does
                // nothing while IsOpen.
                Close();
                Value = index;
            };
            rows.Add(row);
        }
        screen.Add(rows);
        list = screen.Host;
        canvas.Host.Add(list);
        rows.Rebuild();
        rows.Rect.Pivot = new(0.5f, 1);
        var below = Transform.ToWorld(new(Rect.Middle.X, Rect.Min.Y - 6));
        rows.Transform.Position = below;
        // The gap between the list's lower edge and that of the canvas. If the list's top is 300
        // above the canvas's lower edge and the list is 295 high, 5 is left, so it opens upwards
        // instead.
        var lowest = canvas.Transform.ToLocal(below).Y - rows.Rect.Height - ((RectTransform)canvas.Transform).Min.Y;
        if (lowest < 10)
        {
            rows.Rect.Pivot = new(0.5f, 0);
            rows.Transform.Position = Transform.ToWorld(new(Rect.Middle.X, Rect.Max.Y + 6));
        }
    }

    public void Close()
    {
        if (list != null)
            list.Destroy();
        list = null;
    }

    protected override void OnClick()
    {
        base.OnClick();
        Open();
    }

    protected internal override void OnWake() => Show();

    protected internal override void OnFrame()
    {
        base.OnFrame();
        if (!IsOpen || !Input.Down(Key.Escape))
            return;
        Input.Use(Key.Escape);
        Close();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        // The list hangs on the canvas and not below this object, so it has to be removed here.
        Close();
    }

    bool Choose(int next)
    {
        // With no options the index becomes 0, and Show then writes an empty caption. Show runs
        // even for an unchanged index, so SetQuietly(Value) refreshes the caption after Options
        // were edited.
        next = Math.Clamp(next, 0, Math.Max(0, Options.Count - 1));
        var changed = next != value;
        value = next;
        Show();
        return changed;
    }

    void Show()
    {
        if (Caption is not null)
            Caption.Text = value < Options.Count ? Options[value] : "";
    }
}
