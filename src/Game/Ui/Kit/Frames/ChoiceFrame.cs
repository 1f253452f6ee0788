namespace Torvane;

/// <summary>A popup with a few ways on, each a button as a whole. The usual one comes first and is framed in gold.</summary>
public sealed class ChoiceFrame : PopupFrame
{
    public const float Wide = 660;
    const float Gap = 16, Around = 138;

    /// <summary>The first open way, which Enter takes.</summary>
    public ChoiceTile usual;

    ChoiceFrame() { }

    public ChoiceFrame(string title, Action closed, params ChoiceTile[] ways) : base(title, Wide, ways.Length * (ChoiceTile.High + Gap) - Gap + Around, closed)
    {
        var column = new Column(Gap);
        foreach (var way in ways)
            column.Add(way);
        Add(column.At(0, -14));
        usual = ways.FirstOrDefault(static way => !way.IsClosed);
        usual?.Frame();
    }
}

/// <summary>One of a few ways: its sign, its name, a line or two, and at the right what it costs.</summary>
public sealed class ChoiceTile : Tile
{
    public const float Width = 590, High = 156;

    public Icon icon;
    public Label name, line;

    ChoiceTile() { }

    /// <param name="right">Its price, or anything small; an arrow where there is none.</param>
    /// <param name="why">Why it is closed; a press still calls, so that the way there can be told.</param>
    public ChoiceTile(string icon, string name, string line, Action clicked, Element right = null, string why = null) : base(Width, High, clicked)
    {
        IsClosed = why != null;
        right = IsClosed ? new Icon("lock", 46, Ink.Ice) : right ?? new Icon("next", 34, Ink.Cyan);
        (right as LayoutGroup)?.Rebuild();
        var room = Width - 138 - 40 - right.Rect.Width;
        Add(new Icon(icon, 92, IsClosed ? Color.White.Fade(0.4f) : null).Pin(0, 0.5f).At(22, 0).Out(out this.icon));
        Add(new Label(name, 33, IsClosed ? Ink.Dim : null, room, 45, Align.Left) { Outline = 3, Capitals = true }.Pin(0, 0.5f).At(138, 24).Out(out this.name));
        Add(new Label(why ?? line, 22, IsClosed ? Ink.Gold : Ink.Ice, room, 58, Align.Left, wrap: true) { Outline = 2 }.Pin(0, 0.5f).At(138, -28).Out(out this.line));
        Add(right.Pin(1, 0.5f).At(-24, 0));
    }

    public bool IsClosed { get; }

    internal void Frame() => Add(new Image("ui/chosen", palette: "chosen-gold") { BorderScale = 0.8f }.Fill(-2, -2, -2, -2));
}
