/*
 * Shows one page for each gear in ChronoShopConfig and crafts its levels in order for shards. Show
 * fills the popup through Setup before opening it. A press on a page's button reaches ClickCraft,
 * which hands the gear's next level to ChronoManager.ExchangeItem. ChronoManager.Changed then
 * leads back to Setup, which throws the old pages away and builds new ones from the current
 * progress.
 */
namespace Torvane;

/// <summary>Gear that is crafted of chrono shards, one level after the other.</summary>
public class UIChronoShop : SingletonPopup<UIChronoShop>
{
    public const int FromLevel = 12;

    Element shown;
    int page;

    [Gives]
    static Source Prizes() =>
        new("btn_chrono_shop", Card,
            ChronoShopConfig.instance.features.SelectMany(static gear => gear.listFeaturedItems).Select(static level => level.typeReward));

    /// <summary>
    /// Below level 12 there is no card at all. The sign is -1 when the shards suffice for the next
    /// level of at least one gear, and 0 otherwise.
    /// </summary>
    [Card(Shelf.Offers, 60)]
    static PlaceCard Card() => ItemManager.PlayerLevel < FromLevel ? null : new("btn_chrono_shop", Show)
    {
        Icon = "clock", Palette = "card-night", Picture = static () => new Icon("offers/chrono-shop", 150),
        Sign = static () => ChronoShopConfig.instance.features.Any(CanCraft) ? -1 : 0,
    };

    public static void Show()
    {
        Instance.Setup();
        Instance.Open();
    }

    /// <param name="group">From 0.</param>
    public void ClickCraft(int group)
    {
        SoundManager.PlayClick();
        // The next level is looked up again at the press, so a gear whose last level is crafted
        // yields null and nothing is exchanged. The -1 takes the place of a position in the day's
        // list, which gear levels don't have.
        if (Next(ChronoShopConfig.instance.features[group]) is { } level)
            ChronoManager.ExchangeItem(level, -1);
    }

    protected override Element Build() => new Sheet("Chrono");

    /// <summary>
    /// The event belongs to the type and outlives the popup, so OnDestroyed must remove this
    /// handler, or Setup would run on a destroyed popup.
    /// </summary>
    protected override void OnBegin() => ChronoManager.Changed += Setup;

    protected override void OnDestroyed()
    {
        ChronoManager.Changed -= Setup;
        Manager.Refresh(); // the summons show how far the next level is
    }

    /// <summary>
    /// A finished gear has no next level and counts as not craftable, however many shards there
    /// are.
    /// </summary>
    static bool CanCraft(ChronoFeaturedItem group) => Next(group) is { } level && ItemManager.GetChronoShard() >= level.price;

    /// <summary>What there is still to craft, or nothing.</summary>
    internal static ChronoShopItem Next(ChronoFeaturedItem group) => group.listFeaturedItems.ElementAtOrDefault(ChronoManager.GetCurrentFeaturedItem(group));

    void Setup()
    {
        shown?.Host.DestroyNow();
        // The page last turned to is kept in a field and passed to the new pages, so a redraw
        // after crafting stays on the same gear.
        shown = new OfferPages([.. ChronoShopConfig.instance.features.Select(Bench)], page, turned => page = turned);
        if (ChronoShards.Tests(Setup) is { } tests)
            shown.Add(tests);
        Host.Add(shown.Host);
    }

    PopupFrame Bench(ChronoFeaturedItem group, int index)
    {
        var levels = group.listFeaturedItems;
        var current = ChronoManager.GetCurrentFeaturedItem(group);
        // With two levels, current runs 0, 1, 2. At 2 the index is held at 1, so a finished gear
        // still shows its last level. The gear needs at least one level, as an empty list would
        // give the index -1.
        var item = levels[Math.Min(current, levels.Length - 1)];
        var cells = new Row(16);
        for (var level = 0; level < levels.Length; level++)
        {
            // Levels below current are marked as crafted and those above it as locked. With
            // current at 1 of two levels, the first is chosen and the second is plain, being the
            // one on offer.
            var cell = new ItemCell("gift", Text("txt_lv_x", level + 1), RewardLook.Of(levels[level].typeReward).Tier, 112)
            {
                Chosen = level < current, Locked = level > current,
            };
            cell.icon.Picture = RewardLook.Of(levels[level].typeReward).Icon;
            cells.Add(cell);
        }
        PriceTag owned;
        var frame = new PopupFrame(Text(group.featureItemName), OfferFrame.Wide, 900, Hide)
        {
            new Rays(420, Ink.Purple).At(0, 270),
            new Icon("gift", 200) { Picture = RewardLook.Of(item.typeReward).Icon }.At(0, 270),
            cells.At(0, 90),
            new Label(UIPvpBoosterSelector.Describe(group.descriptionKey), 23, Ink.Ice, 540, 290, wrap: true).At(0, -124),
            new PriceTag("crystal", ItemManager.GetChronoShard(), 26, Ink.Ice).Out(out owned).Pin(0, 1).At(30, -58),
        };
        owned.icon.Picture = ChronoShards.Icon;
        // The craft button passes the gear's index, not the level. Once current reaches the number
        // of levels, the owned sign replaces it.
        frame.Add(current < levels.Length ? ChronoShards.Button(Text("btn_craft"), () => ClickCraft(index), item.price).Pin(0.5f, 0).At(0, 40)
            : new PriceTag("check", Text("txt_owned"), 34, Ink.Green).Pin(0.5f, 0).At(0, 80));
        return frame;
    }
}
