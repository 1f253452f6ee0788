/*
 * Shows the news page, with banners in a pager that turns by itself and the other entries in a
 * scrolling list below. The plain Show opens the page and lets Load fetch the entries, while the
 * other Show is handed them and skips the fetch. Both end in Fill, which empties the two lists and
 * sorts each entry by its type into a banner card or a NewsElement. A fill with at least one entry
 * stores the day, and that puts Sign back to 0 until the day changes.
 */
using System.Text.Json;
using Torvane.TZScript.Connections;

namespace Torvane.TZScript.UI;

/// <summary>The news: banners that turn by themselves, and below them what is told in the regions. A press on a piece opens it where it stands.</summary>
public sealed class UIWatchNews : SingletonPopup<UIWatchNews>
{
    public const int FromLevel = 12;

    /// <summary>
    /// Key of the day number last stored by Fill. Sign compares it with Today for equality, so a
    /// stored day counts for that day alone.
    /// </summary>
    const string ReadOn = "NewsDay";
    const float BannerHigh = 250, Top = 176, TimeDelay = 3;

    public Pages scrollSnapBanner;
    public ScrollView rootContent;
    public EmptyState noNews;
    public WaitSign waiting;

    /// <summary>
    /// Seconds the pager has stood still since its last movement or turn.
    /// </summary>
    float currentTimeDelay;

    [Tab(Place.People, 50)]
    static PlaceTab Tab() => new("info", "tab_news", Show) { FromLevel = FromLevel, IsQuiet = true, Sign = static () => Sign };

    /// <summary>Each day has its piece. The first day is full enough without.</summary>
    public static int Sign => ItemManager.GetDayTotalPlay() >= 2 && ItemManager.PlayerLevel >= FromLevel && WKEncryptedData.GetInt(ReadOn) != Today ? -1 : 0;

    /// <summary>
    /// Counted from the date alone, without the hour, so the number goes up by one at midnight of
    /// ItemManager.Now.
    /// </summary>
    static int Today => (int)(ItemManager.Now.Date - DateTime.UnixEpoch).TotalDays;

    /// <summary>The page comes first, its news when they are there.</summary>
    public static void Show()
    {
        Instance.Open();
        Instance.Load();
    }

    internal override Button EnterButton => InChildren<PlaceHead>().back;

    public static void Show(IReadOnlyList<NewsInfo> entries)
    {
        // Fill writes to the lists and signs that Build assigns, so these must exist before Open
        // is called here.
        Instance.Fill(entries);
        Instance.Open();
    }

    void Load()
    {
        waiting.Host.SetActive(true);
        // Load also runs from the button on this very message, so a new attempt has to take the
        // old message away.
        noNews.Host.SetActive(false);
        FetchNewsBehaviour.FetchNewsData(news =>
        {
            // The answer comes later, when the page may be gone, and Fill would then work on dead
            // elements.
            if (this != null)
                Fill(news);
        });
    }

    protected override Element Build()
    {
        var page = new PlacePage(Place.People, "tab_news", Text("tab_news"));
        page.Add(new Pages(720, BannerHigh + 20, PersonRow.Width, 12).Pin(0.5f, 1).At(0, -Top).Out(out scrollSnapBanner));
        // 1280 less Top, banner and 40 leaves 814 less FootBar.Room. Raised by FootBar.Room + 6,
        // the list ends 820 above the bottom whatever that room is. The pager, 270 high, ends at
        // 834, which leaves 14 between them.
        page.Add(new ScrollView(PersonRow.Width, 1280 - Top - BannerHigh - 40 - FootBar.Room, gap: 10).Pin(0.5f, 0).At(0, FootBar.Room + 6)
            .Out(out rootContent));
        page.Add(new EmptyState("world", "") { new SideButton(Text("btn_try_again"), Load) }.Hidden().Out(out noNews));
        page.Add(new WaitSign().Hidden().Out(out waiting));
        return page;
    }

    protected override void OnFrame()
    {
        // Whoever turns by himself has the whole time for what he turned to.
        currentTimeDelay = scrollSnapBanner.IsMoving ? 0 : currentTimeDelay + Time.UnscaledDelta;
        // With one page there is nothing to turn to, and with none the remainder below would
        // divide by zero.
        if (scrollSnapBanner.PageCount < 2 || currentTimeDelay < TimeDelay)
            return;
        currentTimeDelay = 0;
        // The remainder leads from the last page to the first: of three pages, page 2 gives 3 % 3
        // = 0.
        scrollSnapBanner.TurnTo((scrollSnapBanner.Page + 1) % scrollSnapBanner.PageCount);
    }

    void Fill(IReadOnlyList<NewsInfo> news)
    {
        waiting.Host.SetActive(false);
        // Both lists are emptied first, or a second fill would show its entries beneath the old
        // ones.
        Clear(scrollSnapBanner.Content);
        Clear(rootContent.Content);
        // Null or an empty list does not count as read, so Sign can still call the player back
        // today.
        if (news is { Count: > 0 })
            WKEncryptedData.SetInt(ReadOn, Today);
        foreach (var entry in news ?? [])
            if (entry.type.StartsWith("banner", StringComparison.Ordinal))
            {
                // Banner gives null for an entry that makes no card, and such an entry is passed
                // over.
                if (Banner(entry) is { } banner)
                    scrollSnapBanner.Add(banner);
            }
            else
                rootContent.Add(new NewsElement(entry));
        noNews.Host.SetActive(news is not { Count: > 0 });
        // Null means that no answer came and asks for the connection; an empty list says that
        // there is no news. The label is looked for among inactive elements too, since the message
        // may just have been hidden.
        noNews.InChildren<Label>(inactive: true).Text = Text(news == null ? "msg_check_internet" : "txt_no_news");
    }

    static PictureCard Banner(NewsInfo entry)
    {
        // The type has to be the exact name of a NewsType member, as Enum.Parse throws for other
        // words. The last case takes members that have no card.
        return Enum.Parse<NewsType>(entry.type) switch
        {
            NewsType.banner_event => Card(new Image("events/star", 190, 190), "card-purple", static () => _instance.Hide(OpenEvents)),
            NewsType.banner_social_vote => Card(new Image("vote/aurora-carrying-a-lantern", 160, 224), "card-gold", UISocialVote.Show),
            NewsType.banner_video => Still(),
            NewsType.banner => Card(NewsElement.PictureOf(entry, 230), "card-night", null),
            _ => null,
        };

        // There is nothing here that could play the video itself.
        PictureCard Still()
        {
            // Content that cannot be read costs this one card: the failure is logged, null goes
            // back, and Fill carries on with the next entry.
            try
            {
                // Without a picture there is no card. Without a link there is a card, but no
                // action behind it.
                return ConfigJson.Read<NewsVideoInfor>(entry.content) is { another_texture: { Length: > 0 } picture } video
                    ? new(entry.title, video.content, new WebImage(picture, 160, 224, "News"),
                    string.IsNullOrEmpty(video.link) ? null : () => Links.Open(video.link), "card-teal", PersonRow.Width, BannerHigh) : null;
            }
            catch (JsonException failure)
            {
                Log.Error(failure, $"reading the video {entry.title}");
                return null;
            }
        }

        PictureCard Card(Element picture, string palette, Action open)
        {
            const float About = 96;
            var card = new PictureCard(entry.title, "", picture, open, palette, PersonRow.Width, BannerHigh);
            if (entry.content is { Length: > 0 } about)
            {
                // The title moves up to 96 + 26 = 122 to make room, as the text starts at 18 and
                // reaches 114.
                card.name.At(card.name.Rect.AnchoredPosition.X, About + 26);
                card.Add(new Label(about, 23, Ink.Ice, 360, About, Align.Left, wrap: true) { Outline = 3, Vertical = VerticalAlign.Top }.Pin(0, 0).At(20, 18));
            }
            return card;
        }
    }

    static void OpenEvents()
    {
        HomeController.ClickEvent();
        CardPage.ComeFrom(Show);
    }

    static void Clear(Transform content)
    {
        // Each round takes the first child until none is left. This needs DestroyNow: if the child
        // left only later, Count would not fall and the loop would not end.
        while (content.Count > 0)
            content[0].Host.DestroyNow();
    }
}
