/*
 * Sells pilots, looks and matrix items for crystals, each trade opening against the number of
 * medals held. Trades and HunterShop are built anew on every read, so nothing is kept in them:
 * their Count and CountOne delegates go to saved counters, and the entry number ties a trade to
 * its counter and its report. Leaves turns the tables into tabs and hands Refresh to the cards,
 * while Door sums up the same Trades for whoever lists the events. The shop sells medals too,
 * which count toward the trades.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The boss hunt: each boss pays medals, and with enough of them pilots, looks and matrix items can be had.</summary>
sealed class UIEventBoss : MiniEventPlace<UIEventBoss>
{
    const string Icon = "medal";

    /// <summary>What a matrix item costs, by how many there were.</summary>
    static readonly int[] crystalEx = [6, 8, 10, 12, 14];

    /// <summary>
    /// Kept on the page, not in Shop, because Shop runs again at a redraw and the offer is to be
    /// reported once for this page object.
    /// </summary>
    bool isVideoOffered;

    /// <summary>
    /// The same value stands in Prizes and in the attribute of Door. An attribute takes only
    /// constants and cannot read this property, so change all three together.
    /// </summary>
    protected override MiniEvent Kind => MiniEvent.BOSS_HUNTER;

    /// <summary>
    /// A tap on the medals turns to the shop tab, where packs give more of them.
    /// </summary>
    protected override Element Wallet =>
        new Wallet((RewardLook.Of(BOSS_MEDAL).Icon, static () => ItemManager.GetBossMedal(), () => Instance.place.Turn(ShopTab)),
        (Purse.Crystals.Icon, static () => Purse.Crystals.Owned(), Purse.MoreCrystals));

    protected override TabbedPage.Leaf[] Leaves =>
    [
        new("target", TasksTab, Tasks),
        new("star", TradesTab, () => Cards(Trades, Icon, Refresh).At(0, -20)) { Sign = Ready },
        new("shop", ShopTab, Shop) { Sign = static () => HunterShop[0].IsReady ? -1 : 0 },
    ];

    protected override (string, Action)[] Tests => [("50 medals", static () => ItemManager.SetBossMedal(50))];

    /// <summary>
    /// The first number is the entry under which exchanges are saved, so renumbering gives a trade
    /// the count of another. The two drawn ones grow dearer by crystalEx: the first costs 6
    /// crystals, the second 8, the fifth 14. After five the index stays at 4, so the price can
    /// still be read once the limit is reached.
    /// </summary>
    static EventTrade[] Trades =>
    [
        Trade(0, 300, [Pilot(GAMESTATE.EVENT_BOSS_PILOT, 1)], 80), Drawn(1, 100, MatrixRank.RANK_A), Drawn(2, 200, MatrixRank.RANK_S),
        Trade(3, 800, [Pilot(GAMESTATE.EVENT_BOSS_PILOT, 2)], 80), Trade(4, 1200, [new(DRONE3_SKIN5, 1)], 150), Trade(5, 2500, [new(SKIN_SHIP_94, 1)], 250),
    ];

    /// <summary>
    /// Pack 0 must stay first: Leaves and Shop read HunterShop[0] as the one with the video.
    /// </summary>
    static EventTrade[] HunterShop =>
    [
        Pack(0, 5, 0, new(BOSS_MEDAL, 30), new(ENERGY, 10)), Pack(1, 10, 30, new(BOSS_MEDAL, 120), new(STONE_RANDOM, 2)),
        Pack(2, 5, 50, new(BOSS_MEDAL, 320), new(ZAROZED_KEY_PIECE, 5)), Pack(3, 3, 50, new(BOSS_MEDAL, 320), new(PIECE, 2)),
        Part(0, 400, 50), Part(1, 700, 30), Part(2, 1000, 30), Part(3, 1300, 15),
    ];

    [Gives]
    static Source Prizes() => Source.OfEvent(MiniEvent.BOSS_HUNTER, KindsOf([.. Trades, .. HunterShop]));

    /// <summary>
    /// Sign is -1 when at least one trade is ready and 0 when none is. Prizes pairs the trades no
    /// longer locked with the number of all in Trades; the shop is not counted.
    /// </summary>
    [Enters(MiniEvent.BOSS_HUNTER)]
    static MiniEventDoor Door() => new(Show)
    {
        Sign = static () => -Math.Sign(Ready()), Prizes = static () => (Trades.Count(static trade => !trade.IsLocked), Trades.Length),
    };

    /// <summary>
    /// The event's name is part of the key, so an event with another name has counts of its own.
    /// </summary>
    public static int GetCountExchange(int entry) => WKEncryptedData.GetInt(GAMESTATE.MEVENT_COUNT_EXCHANGE_BOSS + GAMESTATE.nameMiniEvent + entry);

    /// <param name="add">Counts one more; else it begins anew.</param>
    public static void SetCountExchange(int entry, bool add) =>
        WKEncryptedData.SetInt(GAMESTATE.MEVENT_COUNT_EXCHANGE_BOSS + GAMESTATE.nameMiniEvent + entry, add ? GetCountExchange(entry) + 1 : 0);

    static int Ready() => Trades.Count(static trade => trade.IsReady);

    /// <summary>
    /// Medals are only the goal here; the price in Costs is crystals alone.
    /// </summary>
    static EventTrade Trade(int entry, int need, PackItem[] gives, int crystals) => new(gives)
    {
        Need = need, Collected = ItemManager.GetBossMedal, Costs = [(Purse.Crystals, crystals)],
        Count = () => GetCountExchange(entry), CountOne = () => SetCountExchange(entry, add: true),
        Report = token => UpdateProfileBehaviour.OnExchangeEventBoss(entry, token),
    };

    /// <summary>A part of the look that is augmented with what fallen bosses leave, as often as the look takes it.</summary>
    static EventTrade Part(int part, int need, int crystals)
    {
        // First moves the counters of the parts to 10 to 13, clear of the entries 0 to 5 that
        // Trades uses under the same key.
        const int Ship = 14, Skin = 4, First = 10;
        return new(new PackItem(UIAugment.GetEnumFromShipSkinPart(Ship, Skin, part), 1))
        {
            // The limit comes from the augment config, so the ship, skin and part must exist
            // there.
            Need = need, Collected = ItemManager.GetBossMedal, Costs = [(Purse.Crystals, crystals)],
            Limit = LocalAugmentConfig.instance.augmentSlotTypes[Ship][Skin][part].require,
            Count = () => GetCountExchange(First + part), CountOne = () => SetCountExchange(First + part, add: true),
            Report = token => UpdateProfileBehaviour.OnExchangeEventBoss(First + part, token),
        };
    }

    /// <summary>A piece of a matrix item, which chance picks.</summary>
    static EventTrade Drawn(int entry, int need, MatrixRank rank) => new(new PackItem(BOOSTER_ITEM_RANDOM, 1, rank))
    {
        Need = need, Collected = ItemManager.GetBossMedal, Limit = crystalEx.Length,
        RisingCosts = () => [(Purse.Crystals, crystalEx[Math.Min(GetCountExchange(entry), crystalEx.Length - 1)])],
        Count = () => GetCountExchange(entry), CountOne = () => SetCountExchange(entry, add: true),
        Report = token => UpdateProfileBehaviour.OnExchangeEventBoss(entry, token),
    };

    /// <summary>
    /// Only pack 0 gets a video. The number from GetRemainHunterToday goes in as Count, where Trade
    /// puts the exchanges made so far.
    /// </summary>
    static EventTrade Pack(int pack, int aDay, int crystals, params PackItem[] gives) => new(gives)
    {
        Limit = aDay, Costs = [(Purse.Crystals, crystals)],
        Video = pack == 0 ? (PlacementName.MiniEventBoss, GAMESTATE.VIDEO_EVENT_BOSS_CD) : null, IsAsked = false,
        Count = () => ItemManager.GetRemainHunterToday(pack), CountOne = () => ItemManager.SetRemainHunterToday(pack, 1),
        Report = token => UpdateProfileBehaviour.OnBuyHunterShop(pack, token),
    };

    Grid Shop()
    {
        if (!isVideoOffered && HunterShop[0].IsReady)
        {
            isVideoOffered = true;
            AnalysticManager.VideoPopupShow(PlacementName.MiniEventBoss);
        }
        return Cards(HunterShop, Icon, Refresh).At(0, -20);
    }

    /// <summary>The bosses wait in all modes that have them.</summary>
    Sheet Tasks()
    {
        // Cards are picked by name, so a renamed one drops out of the list without an error.
        var ways = new Column(12);
        foreach (var card in CardAttribute.Of(Shelf.Solo).Where(static card => card.Name is "btn_boss" or "btn_boss_rush"))
            ways.Add(new EventRow(card));
        return new("Tasks")
        {
            Stage(Icon, ItemManager.GetBossMedal()),
            Road(Icon, Trades),
            ways.At(0, -236),
            Play(),
        };
    }
}
