/*
 * Shows a news item cut to its first sentence, and opens or closes it at a press. The constructor
 * cuts the text, and adds the arrow and the press handler only if something was left out. Turn
 * flips isOpen and the arrow; Show then sets the text and fits the height of the tile to it.
 * PictureOf and WorldOf need no tile and serve other callers as well.
 */
namespace Torvane;

/// <summary>A piece of news: its first sentence, and all of it once it was pressed.</summary>
public sealed class NewsElement : Tile
{
    /// <summary>
    /// Around is what the tile needs besides its text: 50 above it, where the label starts, and 16
    /// below.
    /// </summary>
    const float High = 104, Around = 66, TextWide = 560;
    const int Short = 90; // two lines

    public Label txtContent;

    readonly string content, first;
    /// <summary>
    /// Stays null when nothing was cut. Turn relies on it, and is attached only where it exists.
    /// </summary>
    readonly Icon more;
    bool isOpen;

    NewsElement() { }

    public NewsElement(NewsInfo news) : base(PersonRow.Width, High)
    {
        content = news.content ?? "";
        // Without an end mark IndexOfAny gives -1, so end is 0 and the text stays whole, as does
        // one of up to 90 characters. With 120 characters and a full stop at index 39, the first
        // 40 are kept, stop included.
        var end = content.IndexOfAny(['.', '!', '?', '。', '।']) + 1;
        first = end > 0 && content.Length > Short ? content[..end] : content;
        Add(PictureOf(news, 76).Pin(0, 0.5f).At(12, 0));
        Add(new Label(news.title, 25, news.type == nameof(NewsType.giftcode) ? Ink.Gold : null, TextWide, 36, Align.Left) { Rich = false }.Pin(0, 1)
            .At(106, -12));
        Add(new Label("", 23, Ink.Ice, TextWide, wrap: true) { Rich = false, Align = Align.Left }.Pin(0, 1).At(106, -50).Out(out txtContent));
        if (first.Length < content.Length)
        {
            Add(new Icon("down", 30, Ink.Cyan).Pin(1, 1).At(-16, -14).Out(out more));
            TakesPresses = true;
            Clicked = Turn;
        }
        Show();
    }

    /// <summary>Its own picture, or the world of the region that it comes from.</summary>
    internal static Image PictureOf(NewsInfo news, float size)
    {
        if (WebImage.IsOnWeb(news.banner))
            return new WebImage(news.banner, size, size, "News");
        // A banner that is no number leaves region at 0. WorldOf clamps numbers beyond the known
        // regions.
        int.TryParse(news.banner, out var region);
        return new(WorldOf(region, size), size, size);
    }

    /// <param name="region">From 0.</param>
    internal static Picture WorldOf(int region, float size) =>
        Region.OfLevel(Math.Clamp(region, 0, CampaignMap.Regions - 1) * Region.Levels + 1).sights[0].world.Picture(size);

    void Turn()
    {
        isOpen = !isOpen;
        more.Picture = Atlas.Load(isOpen ? "ui/icons/up" : "ui/icons/down");
        Show();
    }

    void Show()
    {
        txtContent.Text = isOpen || first.Length == content.Length ? content : first + " …";
        // The height can be measured only after the text was set. A layout group around the tile
        // must then be rebuilt, or the neighbours keep their old places; without a parent this is
        // skipped.
        Rect.Height = Math.Max(High, txtContent.TextHeight + Around);
        (Transform.Parent?.Host.Get<LayoutGroup>())?.Rebuild();
    }
}
