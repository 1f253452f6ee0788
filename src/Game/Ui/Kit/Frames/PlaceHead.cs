namespace Torvane;

/// <summary>The head of a page below the wallet: the way back, a name in large letters, and at the right one helper where it has any.</summary>
public sealed class PlaceHead : Sheet
{
    public Label title;
    public IconButton back;

    PlaceHead() { }

    public PlaceHead(string title, Element helper = null) : base("Head")
    {
        (helper as LayoutGroup)?.Rebuild();
        // Beside something wide the name has the middle of what is left.
        var wide = helper?.Rect.Width > 80 ? helper.Rect.Width - 72 : 0;
        Add(new Label(title, 46, width: wide > 0 ? 520 - wide : 480, height: 64)
        {
            Capitals = true, LetterSpacing = 6, ShadowBlur = 9, ShadowColor = Ink.Cyan.Fade(0.7f),
        }.Pin(0.5f, 1).At(-wide / 2, -96).Out(out this.title));
        Add(new IconButton("back", static () => EventBackButton.Instance.HandlerClick(), 72).Pin(0, 1).At(16, -92).Out(out back));
        if (helper != null)
            Add(helper.Pin(1, 1).At(-16, -92 - (72 - helper.Rect.Height) / 2));
    }
}
