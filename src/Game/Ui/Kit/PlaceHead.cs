namespace Torvane;

/// <summary>The head of a page below the wallet: the way back, a name in large letters, and at the right one helper where it has any.</summary>
public sealed class PlaceHead : Sheet
{
    public Label title;
    public IconButton back;

    PlaceHead() { }

    public PlaceHead(string title, Element helper = null) : base("Head")
    {
        var room = helper?.Rect.Width > 80 ? 300 : 480;
        Add(new Label(title, 46, width: room, height: 64) { Capitals = true, LetterSpacing = 6, ShadowBlur = 9, ShadowColor = Ink.Cyan.Fade(0.7f) }.Pin(0.5f, 1).At(0, -96).Out(out this.title));
        Add(new IconButton("back", static () => EventBackButton.Instance.HandlerClick(), 72).Pin(0, 1).At(16, -92).Out(out back));
        if (helper != null)
            Add(helper.Pin(1, 1).At(-16, -92 - (72 - helper.Rect.Height) / 2));
    }
}
