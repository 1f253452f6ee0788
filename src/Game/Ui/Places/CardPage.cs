namespace Torvane;

/// <summary>
/// A page of cards over the home screen: what is played alone, the events, the offers. Each feature brings its card along. Narrow cards stand two by two.
/// </summary>
public sealed class CardPage : Sheet
{
    const float Gap = 18, Top = 162, Room = 1280 - Top, Come = 0.16f;

    static CardPage open;

    CardPage() { }

    CardPage(Shelf shelf) : base("Cards")
    {
        var (title, place) = shelf switch
        {
            Shelf.Offers => ("btn_offers", default(Place?)),
            Shelf.Me => ("btn_people", Place.People),
            _ => ("btn_modes", Place.Modes),
        };
        Add(new PageBackground());
        Add(List(CardAttribute.Of(shelf), place == null ? Room : Room - FootBar.Room).Pin(0.5f, 1).At(0, -Top));
        Add(new PlaceHead(Text(title)));
        if (place is { } at)
            Add(new FootBar(at, TabAttribute.Of(at).First(tab => tab.Cards == shelf).Name));
    }

    /// <summary>Shows it over the home screen, below the wallet.</summary>
    public static void Show(Shelf shelf)
    {
        Close();
        open = new(shelf);
        var look = new CanvasGroup { Alpha = 0 };
        open.Add(look);
        HomeController.Instance.ShowPage(open);
        look.FadeTo(1, Come).Unscaled();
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

    public static bool IsOpen => open != null;

    internal static ScrollView List(PlaceCard[] cards, float height)
    {
        var list = new ScrollView(720, height, layout: new Column(Gap, 720, 0, VerticalAlign.Top) { Padding = new(0, 26, 0, 20) });
        for (var i = 0; i < cards.Length; i++)
        {
            var row = new Row(Gap) { new PictureCard(cards[i]) };
            if (!cards[i].IsWide && i + 1 < cards.Length && !cards[i + 1].IsWide)
                row.Add(new PictureCard(cards[++i]));
            list.Add(row);
        }
        return list;
    }
}
