/*
 * Opens pilots, drone looks and matrix pieces by the number of parts gathered in the weekly
 * collection, for tickets and sometimes crystals. Trades is rebuilt on every read and takes its
 * state from the counters behind GetCountExchange, so the tabs, the door and the road see the same
 * progress. The weekly quest has its own sign, which goes before that of the trades at the door.
 */
namespace Torvane;

/// <summary>The drone event: the collection of the week goes on for longer, and what it gathers opens pilots and looks of drones.</summary>
sealed class UIEventDrone : MiniEventPlace<UIEventDrone>
{
    const string Icon = "drone";
    /// <summary>
    /// This is the entry number of the matrix piece trade, not an amount; Trade compares with it to
    /// set the limit.
    /// </summary>
    const int Pieces = 2;

    protected override MiniEvent Kind => MiniEvent.DRONE_FORCE;

    protected override Element Wallet => new Wallet(
        (Purse.Tickets.Icon, static () => Purse.Tickets.Owned(), Purse.MoreTickets),
        (Purse.Crystals.Icon, static () => Purse.Crystals.Owned(), Purse.MoreCrystals));

    /// <summary>
    /// The shop tab is there only while the ticket sale is on; else an empty array is spread and
    /// the page has two tabs.
    /// </summary>
    protected override TabbedPage.Leaf[] Leaves =>
    [
        new("list", TasksTab, Tasks) { Sign = static () => WeekyQuestManager.IsReady ? 1 : 0 },
        new("star", TradesTab, () => Cards(Trades, Icon, Refresh).At(0, -20)) { Sign = Ready },
        .. ItemManager.isBestSaleTicket ? [new("shop", ShopTab, () => new Column(0) { BestSale.OfTickets }.At(0, 300))] : Array.Empty<TabbedPage.Leaf>(),
    ];

    protected override (string, Action)[] Tests =>
    [
        ("50 parts", static () => ItemManager.SetItemWeekyQuestEvent(50)),
        ("10 tickets", static () => ItemManager.SetTicketMiniship(10, false, "", TransactionSource.Cheat)),
    ];

    /// <summary>
    /// The numbers are entry, parts needed, tickets and crystals. Entries are saved in the
    /// counters' keys and should keep their numbers.
    /// </summary>
    static EventTrade[] Trades =>
    [
        Trade(0, 80, 30, 0, Pilot(GAMESTATE.EVENT_DRONE_PILOT, 1)), Trade(1, 250, 30, 0, Pilot(GAMESTATE.EVENT_DRONE_PILOT, 2)),
        Trade(Pieces, 40, 3, 0, new(TypeRewardAll.PIECE, 1)), Trade(3, 100, 40, 100, new(TypeRewardAll.DRONE5_SKIN2, 1)),
        Trade(4, 350, 40, 120, new(TypeRewardAll.DRONE8_SKIN2, 1)), Trade(5, 600, 40, 150, new(TypeRewardAll.DRONE9_SKIN3, 1)),
    ];

    [Gives]
    static Source Prizes() => Source.OfEvent(MiniEvent.DRONE_FORCE, KindsOf(Trades));

    /// <summary>
    /// A ready weekly quest gives 1 and hides the trades' sign; without it, any ready trade gives
    /// -1, and none gives 0.
    /// </summary>
    [Enters(MiniEvent.DRONE_FORCE)]
    static MiniEventDoor Door() => new(Show)
    {
        Sign = static () => WeekyQuestManager.IsReady ? 1 : -Math.Sign(Ready()),
        Prizes = static () => (Trades.Count(static trade => !trade.IsLocked), Trades.Length),
    };

    /// <summary>
    /// The version is in the key, so counts do not carry over to an event with another version.
    /// </summary>
    public static int GetCountExchange(int entry) => DecodeData.Get($"{GAMESTATE.MEVENT_COUNT_EXCHANGE}{GAMESTATE.versionMiniEvent}{entry}");

    /// <param name="add">Counts one more; else it begins anew.</param>
    public static void SetCountExchange(int entry, bool add) =>
        DecodeData.Set($"{GAMESTATE.MEVENT_COUNT_EXCHANGE}{GAMESTATE.versionMiniEvent}{entry}", add ? GetCountExchange(entry) + 1 : 0);

    static int Ready() => Trades.Count(static trade => trade.IsReady);

    /// <summary>
    /// The piece trade can be made 10 times at 3 tickets, 30 in all, and the others once. Parts are
    /// a goal and not a price: Costs holds tickets and crystals only.
    /// </summary>
    static EventTrade Trade(int entry, int need, int tickets, int crystals, PackItem gives) => new(gives)
    {
        Need = need, Collected = ItemManager.GetItemWeekyQuestEvent, Limit = entry == Pieces ? 10 : 1,
        Costs = [(Purse.Tickets, tickets), (Purse.Crystals, crystals)],
        Count = () => GetCountExchange(entry), CountOne = () => SetCountExchange(entry, add: true),
        Report = token => UpdateProfileBehaviour.OnExchangeMiniEvent(entry, token),
    };

    Sheet Tasks() => new("Tasks")
    {
        Stage(Icon, ItemManager.GetItemWeekyQuestEvent()),
        Road(Icon, Trades),
        new WeeklyQuestCard("MiniEvent", QuestRow.Width).At(0, -196),
        Play(),
    };
}
