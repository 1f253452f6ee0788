/*
 * Lays out a wide row with fixed offsets: picture at the left, name and line beside it, time and
 * progress at the right, then an arrow. The card constructor turns a PlaceCard into plain values
 * for the other one, then adapts the result for a locked place and adds the badge. Only the time
 * is asked again each second; the rest is read once.
 */
namespace Torvane;

/// <summary>Something that runs: its picture, how far the player is, and when it ends.</summary>
public sealed class EventRow : Tile
{
    public const float Width = 688, High = 116;
    /// <summary>
    /// Room ends at 176 + 290 = 466, short of the bar, which begins at 688 - 56 - 150 = 482.
    /// </summary>
    const float Room = 290, RoomWithoutTime = 440, Tallest = 118;

    static readonly Look light = new() { Additive = 1 };

    readonly Icon sign, way;

    EventRow() { }

    public EventRow(PlaceCard card)
        : this(Text(card.Name), card.Line?.Invoke() ?? "", card.Picture(), card.IsLocked ? () => Text("txt_level_x", card.FromLevel) : card.LeftText,
            card.Progress?.Invoke() ?? 0,
            card.Press)
    {
        // The sign exists only where a time text was given; a locked card passes its level text
        // there, so it can be swapped here.
        if (card.IsLocked)
        {
            sign.Picture = Atlas.Load(Icon.PathOf("lock"));
            way.Host.SetActive(false);
        }
        this.WithBadge(card.Waiting);
    }

    /// <param name="done">From 0 to 1; at 0 there is no bar.</param>
    public EventRow(string name, string line, Element picture, Func<string> left = null, float done = 0, Action clicked = null) : base(Width, High, clicked)
    {
        Add(new Image("ui/glow", 240, 190, Color.White.Fade(0.16f)) { Look = light }.Pin(0, 0.5f).At(-30, 4));
        // A sheet without size centres the picture on one point. One 236 high is halved; a smaller
        // one is not enlarged.
        Add(new Sheet("Picture") { picture.Scaled(Math.Min(1, Tallest / picture.Rect.Height)) }.Sized(0, 0).Pin(0, 0.5f).At(84, 4));
        var room = left != null || done > 0 ? Room : RoomWithoutTime;
        Add(new Label(name, 29, null, room, 40, Align.Left) { Outline = 2 }.Pin(0, 0.5f).At(176, 22));
        Add(new Label(line, 21, Ink.Ice, room, 56, Align.Left, wrap: true) { Outline = 2 }.Pin(0, 0.5f).At(176, -22));
        if (left != null)
            Add(new Row(6) { new Icon("clock", 26).Out(out sign), new Label("", 23, Ink.Gold) { Outline = 2 }.Live(left) }.Pin(1, 0.5f)
                .At(-56, done > 0 ? 18 : 0));
        if (done > 0)
            Add(new ProgressBar(150, done, Ink.Cyan, 18).Pin(1, 0.5f).At(-56, left != null ? -20 : 0));
        Add(new Icon("next", 30, Ink.Cyan).Pin(1, 0.5f).At(-14, 0).Out(out way));
    }
}
