namespace Torvane;

/// <summary>
/// The page for all that can be levelled, the same for ships, drones, pilots and chests, so that nothing jumps when the tab changes: the thing on its pad of
/// light with its neighbours left and right, sockets at its sides, all of its kind in a strip, a panel of figures and two buttons.
/// </summary>
public sealed class Bench : Sheet
{
    public const float PanelWidth = 676, PanelHeight = 236, ButtonsY = -452;
    const float ThingY = 216, PadY = 56, ArrowsY = 38, StripY = -84, PanelY = -266;

    public PlaceHead head;

    /// <summary>Below the name: stars, a tier, a level.</summary>
    public Row under;

    public Button previous, next;

    /// <summary>The sockets and cards at both sides.</summary>
    public Column left, right;

    Bench() { }

    /// <param name="thing">On the pad; about 290 high.</param>
    public Bench(string name, Element thing, Action previous = null, Action next = null, Element helper = null) : base("Bench")
    {
        Add(new HoloPad(470).At(0, PadY));
        Add(thing.At(0, ThingY));
        Add(new PlaceHead(name, helper).Out(out head));
        Add(new Row(12).At(0, 452).Out(out under));
        Add(Arrow("back", previous).At(-308, ArrowsY).Out(out this.previous));
        Add(Arrow("next", next).At(308, ArrowsY).Out(out this.next));
        Add(new Column(14, vertical: VerticalAlign.Top).Pin(0, 1).At(14, -186).Out(out left));
        Add(new Column(14, vertical: VerticalAlign.Top).Pin(1, 1).At(-14, -186).Out(out right));
    }

    /// <summary>All of the kind, for a sideways look. Its cells are up to 124 high.</summary>
    public static ScrollView Strip(params IEnumerable<Element> cells)
    {
        var strip = new ScrollView(720, 124, horizontal: true, layout: new Row(10, 0, 124, Align.Left) { Padding = new(16, 0, 16, 0) });
        foreach (var cell in cells)
            strip.Add(cell);
        return strip.At(0, StripY);
    }

    /// <summary>A strip of so few cells that they all fit.</summary>
    public static Row Few(params IEnumerable<Element> cells)
    {
        var row = new Row(14);
        foreach (var cell in cells)
            row.Add(cell);
        return row.At(0, StripY);
    }

    /// <summary>Three figures, or anything else in 676 × 236.</summary>
    public static Panel Panel(params ReadOnlySpan<Component> parts)
    {
        var panel = new Panel(PanelWidth, PanelHeight);
        foreach (var part in parts)
            panel.Add(part);
        return panel.At(0, PanelY);
    }

    /// <summary>Three rows of a panel, from the top.</summary>
    public static Panel Figures(params ReadOnlySpan<StatRow> figures)
    {
        var panel = Panel();
        for (var i = 0; i < figures.Length; i++)
            panel.Add(figures[i].At(0, ((figures.Length - 1) / 2f - i) * 68));
        return panel;
    }

    /// <summary>What the player came for, and what else he may do. Buttons that take turns may share a place.</summary>
    public static Row Buttons(params ReadOnlySpan<Element> buttons)
    {
        var row = new Row(14);
        foreach (var button in buttons)
            row.Add(button);
        row.Rebuild();
        return row.At(0, ButtonsY);
    }

    /// <summary>Left and right lead to the neighbours, Enter presses the golden button that is shown. To be called each frame.</summary>
    public static void TakeKeys(Action previous, Action next, params ReadOnlySpan<Button> golden)
    {
        if (InputField.Focused != null || Pointer.Taken || !ZELPlugins.PopupManager.IsScreenFree)
            return;
        if (Input.Down(Key.Left))
            previous();
        if (Input.Down(Key.Right))
            next();
        if (!Input.Down(Key.Enter))
            return;
        foreach (var button in golden)
            if (button.Host.Active)
            {
                EnterKey.Press(button);
                return;
            }
    }

    /// <summary>To the neighbour. It has no frame, so that nobody takes it for the way back.</summary>
    static Button Arrow(string icon, Action click) => new Button(96, 96, click) { new Icon(icon, 84, Ink.Cyan) }.Hidden(click == null);
}
