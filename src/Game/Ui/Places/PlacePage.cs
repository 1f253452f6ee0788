namespace Torvane;

/// <summary>
/// The frame of a page: space behind it, the way back and its name, the wallet,
/// and the tabs of its place with its own lit. The same for a scene and for a
/// popup that fills the screen. What is added lies between y 478 and -520.
/// </summary>
public class PlacePage : Sheet
{
    public PlaceHead head;
    public FootBar foot;

    readonly SceneObject content;

    protected PlacePage() { }

    /// <param name="tab">The page's own, by the key of its text.</param>
    /// <param name="title">None where a <see cref="Bench"/> tells it.</param>
    public PlacePage(Place place, string tab, string title = null, Element helper = null, string palette = null)
        : this(new FootBar(place, tab), tab, title, helper, palette, place == Place.Shop ? GoldInapp.ShopBar() : GoldInapp.Bar()) { }

    /// <summary>For a mode or an event with tabs of its own: the first plays, the others are what belongs to it.</summary>
    /// <param name="wallet">What is spent here, a <see cref="Wallet"/>; gold and crystals where there is none.</param>
    public PlacePage(PlaceTab[] tabs, string tab, string title, Element helper = null, string palette = null, Element wallet = null)
        : this(new FootBar(tabs, tab), tab, title, helper, palette, wallet ?? GoldInapp.Bar()) { }

    PlacePage(FootBar foot, string tab, string title, Element helper, string palette, Element wallet) : base(tab)
    {
        Add(new PageBackground(palette));
        var content = new Sheet("Content");
        Add(content);
        if (title != null)
            Add(new PlaceHead(title, helper).Out(out head));
        Add(foot);
        Add(wallet);
        (this.foot, this.content) = (foot, content.Host);
    }

    /// <summary>Over all of it, the tabs too.</summary>
    public void Cover(Element part) => Host.Add(part.Host);

    protected override SceneObject Inside => content ?? Host;
}
