namespace Torvane;

/// <summary>
/// A page of cards over the home screen: what is played alone, the events, the offers. Each feature brings its card along. They stand two by two; a wide one,
/// or one that is left over, has a row of its own.
/// </summary>
public sealed class CardPage : Sheet, IFollowsPlayer
{
    const float Gap = 18, Top = 162, Room = 1280 - Top, Come = 0.16f, Impatience = 0.35f;

    static CardPage open;

    readonly Shelf shelf;
    readonly ScrollView list;

    /// <summary>Opens the page that led here again.</summary>
    Action before;

    CardPage() { }

    CardPage(Shelf shelf) : base("Cards")
    {
        this.shelf = shelf;
        var (title, place) = shelf switch
        {
            Shelf.Offers => ("btn_offers", default(Place?)),
            _ => ("btn_modes", Place.Modes),
        };
        Add(new PageBackground());
        var (cards, room) = (CardAttribute.Of(shelf), place == null ? Room : Room - FootBar.Room);
        list = shelf == Shelf.Events ? UIEventList.List(cards, room) : List(cards, room);
        Add(list.Pin(0.5f, 1).At(0, -Top));
        Add(new PlaceHead(Text(title)));
        if (place is { } at)
            Add(new FootBar(at, Array.Find(TabAttribute.Of(at), tab => tab.Cards == shelf)?.Name));
    }

    public static bool IsOpen => open != null;

    public static Shelf? Opened => IsOpen ? open.shelf : null;

    /// <summary>Opens the present one later on; nothing where none is open.</summary>
    internal static Action Again
    {
        get
        {
            if (!IsOpen)
                return null;
            var (shelf, before, place) = (open.shelf, open.before, open.list.Place);
            return () =>
            {
                Show(shelf);
                ComeFrom(before);
                if (IsOpen)
                    open.list.Place = place;
            };
        }
    }

    /// <summary>Shows it over the home screen, below the wallet.</summary>
    public static void Show(Shelf shelf)
    {
        if (IsNeedless(shelf))
            return;
        Open(shelf);
        var look = new CanvasGroup { Alpha = 0 };
        open.Add(look);
        look.FadeTo(1, Come).Unscaled();
        // The second tap of an impatient finger must not press the card that has just come up under it.
        var cards = open.list.Host.AddComponent<CanvasGroup>();
        cards.TakesPresses = false;
        Tweens.Drive(cards, 0, 1, Impatience, static _ => { }).Unscaled().Then(() => cards.TakesPresses = true);
    }

    /// <summary>What a card led to may have changed it, or taken it away.</summary>
    public static void Refresh()
    {
        if (!IsOpen)
            return;
        if (CardAttribute.Of(open.shelf).Length == 0 || IsNeedless(open.shelf))
        {
            Close();
            return;
        }
        var place = open.list.Place; // he goes on where he was
        Open(open.shelf);
        open.list.Place = place;
    }

    void IFollowsPlayer.Refresh() => Refresh();

    /// <summary>Told once it is open: back leads to that page. A neighbour takes it over.</summary>
    public static void ComeFrom(Action page)
    {
        if (IsOpen)
            open.before = page;
    }

    /// <summary>To the page before it, else to the home screen. False where none is open.</summary>
    public static bool GoBack()
    {
        var before = IsOpen ? open.before : null;
        var wasOpen = Close();
        before?.Invoke();
        return wasOpen;
    }

    /// <summary>False where none is open.</summary>
    public static bool Close()
    {
        var wasOpen = IsOpen;
        if (wasOpen)
            open.Host.DestroyNow();
        open = null;
        return wasOpen;
    }

    /// <summary>The last offer stands on the home screen itself.</summary>
    static bool IsNeedless(Shelf shelf) => shelf == Shelf.Offers && CardAttribute.Of(shelf).Length < 2;

    static void Open(Shelf shelf)
    {
        var before = IsOpen ? open.before : null;
        Close();
        open = new(shelf) { before = before };
        HomeController.Instance.ShowPage(open);
    }

    internal static ScrollView List(PlaceCard[] cards, float height)
    {
        const float Above = 26, Below = 20, Highest = 300;
        var lines = new List<PlaceCard[]>();
        for (var i = 0; i < cards.Length; i += lines[^1].Length)
            lines.Add(!cards[i].IsWide && i + 1 < cards.Length && !cards[i + 1].IsWide ? [cards[i], cards[i + 1]] : [cards[i]]);
        // Few of them are higher, so that the page is full.
        var high = Math.Clamp((height - Above - Below + Gap) / Math.Max(1, lines.Count) - Gap, PictureCard.High, Highest);
        var rows = new Column(Gap, 720, 0, VerticalAlign.Top) { Padding = new(0, Above, 0, Below) };
        foreach (var line in lines)
        {
            var row = new Row(Gap);
            foreach (var card in line)
                row.Add(new PictureCard(card, isWide: line.Length == 1, high));
            rows.Add(row);
        }
        var list = new ScrollView(720, height, layout: rows);
        var more = new Icon("down", 56, Ink.Cyan).Pin(0.5f, 0).At(0, 4);
        var centred = new UICenterizedScrollView { scrollRect = list, layoutGroup = rows, arrow = more.Host };
        list.Host.Add(more.Host);
        list.Host.Add(centred);
        list.Moved = centred.OnScroll;
        return list;
    }
}
