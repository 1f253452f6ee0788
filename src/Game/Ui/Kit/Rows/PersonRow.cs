namespace Torvane;

/// <summary>A row with a face: friends, letters, boards, matches, votes.</summary>
public sealed class PersonRow : Tile
{
    public const float Width = 688, High = 100;
    const float Beside = 108, Edge = 16, EmblemSize = 28;

    static readonly string[] metals = [null, "silver", "bronze"];

    public Face person;
    public Label name, line;

    PersonRow() { }

    /// <summary>The cup of the first three places; none for the others.</summary>
    public static Icon Cup(int place, string icon = "trophy", float size = 52) => place is >= 1 and <= 3 ? new(icon, size, metals[place - 1]) : null;

    /// <param name="right">What counts here, or one or two buttons.</param>
    /// <param name="isOwn">It is the player himself: his row is bright.</param>
    /// <param name="emblem">His clan's, before the line that names it.</param>
    public PersonRow(Face face, string name, string line, Element right = null,
        Color? ink = null, bool isOwn = false, Action clicked = null, Picture emblem = null) : base(Width, High, clicked)
    {
        (right as LayoutGroup)?.Rebuild();
        var room = Width - Beside - (right == null ? 0 : right.Rect.Width) - Edge * 2;
        Add(face.Pin(0, 0.5f).At(14, 0));
        Add(new Label(name, 27, null, room, 37, Align.Left) { Outline = 2, Rich = false }.Pin(0, 0.5f).At(Beside, line is { Length: > 0 } ? 18 : 0)
            .Out(out this.name));
        var indent = emblem == null ? 0 : EmblemSize + 6;
        if (emblem != null)
            Add(new Image(emblem, EmblemSize, EmblemSize).Pin(0, 0.5f).At(Beside, -20));
        Add(new Label(line, 21, ink ?? Ink.Ice, room - indent, 29, Align.Left) { Outline = 2, Rich = false }.Pin(0, 0.5f).At(Beside + indent, -20)
            .Out(out this.line));
        if (right != null)
            Add(right.Pin(1, 0.5f).At(-Edge, 0));
        person = face;
        Chosen = isOwn;
    }
}
