using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The numbers are told to the profile service.</summary>
public enum BrisaEventType { LuckLottery, LuckyDraw, MysticalDiamond, DragonNest }

/// <summary>The board events: one of them runs every other week.</summary>
public static partial class BrisaEventManager
{
    static readonly BoardManager[] boards =
    [
        LuckLotteryManager.Instance, LuckyDrawManager.Instance, MysticalDiamondManager.Instance, DragonNestManager.Instance,
    ];

    /// <summary>Called whenever the events turn: from then on the keys are those of the new week.</summary>
    public static void StartEvent()
    {
        foreach (var board in boards)
            board.StartEvent();
    }

    /// <summary>The board's quests count the same as those of the day.</summary>
    public static void ChangeQuestData(NewDailyQuestID quest, int value) => Running?.ChangeQuestData(quest, value);

    /// <summary>What only the boards know.</summary>
    internal static readonly TypeRewardAll[] counted =
    [
        EVENT_LUCKYDRAW_STAR, EVENT_LUCKYDRAW_DICENORMAL, EVENT_LUCKYDRAW_DICESPECIAL, EVENT_LUCKLOTTERY_TICKET, EVENT_LUCKLOTTERY_POINTEX,
        EVENT_MYSTICALDIAMOND_ENERGY, EVENT_MYSTICALDIAMOND_LAMP, EVENT_MYSTICALDIAMOND_REMOTE, EVENT_MYSTICALDIAMOND_DIAMONDRED,
        EVENT_MYSTICALDIAMOND_DIAMONDORANGE, EVENT_MYSTICALDIAMOND_DIAMONDBLUE, EVENT_MYSTICALDIAMOND_DIAMONDGREEN, DRAGON_BALL,
    ];

    internal static void Count(TypeRewardAll kind, int amount, TransactionSource source, string token) =>
        Array.Find(boards, board => board.IsCounted(kind))?.Change(kind, amount, source, token);

    /// <summary>What the player has for the board that runs: the profile keeps a copy.</summary>
    internal static IEnumerable<(TypeRewardAll Kind, Func<int> Get, Action<int> Set)> Balances =>
        Running is not { } board ? [] : board.counters.Select(counter => (counter.Key, counter.Value.Get, (Action<int>)(value =>
    {
        counter.Value.Set(value);
        board.SaveAndShow();
    })));

    [Gives]
    static Source Lottery() => LuckLotteryManager.Instance.Offers();

    [Gives]
    static Source Dice() => LuckyDrawManager.Instance.Offers(OLD_WING_RANDOM, SHIP_RANDOM);

    [Gives]
    static Source Diamond() => MysticalDiamondManager.Instance.Offers();

    [Gives]
    static Source Nest() => DragonNestManager.Instance.Offers(DragonNestAssetData.instance.listGrandPrize.Select(static prize => prize.index));

    static BoardManager Running => Array.Find(boards, static board => board.eventActive);

    [Each(Turn.Day, 27)]
    [Each(Turn.Back, 27)]
    static void RenewBoards() => Running?.ResetNewDayData();

    /// <summary>A pack that comes when its event is over is worth crystals.</summary>
    [Grants(IapStatus.EventLuckLottery)]
    [Grants(IapStatus.EventLuckyDraw)]
    [Grants(IapStatus.EventMysticalDiamond)]
    [Grants(IapStatus.EventDragonNest)]
    static void GivePack(Purchase purchase)
    {
        var board = Array.Find(boards, board => board.family == purchase.Family);
        foreach (var (kind, amount, _) in PackTable.Of(board.family, purchase.Pack))
            if (kind == board.currency && purchase.Extra != GAMESTATE.versionMiniEvent)
                purchase.Give(CRYSTAL, amount * board.price);
            else
                purchase.Give(kind, amount);
        if (purchase.Extra == GAMESTATE.versionMiniEvent)
            board.CountPack(purchase.Pack);
    }
}
