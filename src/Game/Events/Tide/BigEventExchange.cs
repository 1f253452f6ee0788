/*
 * Makes the exchange page of the tide, where items are paid for with the event's second coins.
 * Make turns each configured item into a trade through Trade, which settles kind, quantity and
 * cost, and puts it on a card. The stored choice to exchange all changes those quantities, so
 * switching it refreshes the page.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>What the second coins of the tide buy.</summary>
static class BigEventExchange
{
    /// <summary>
    /// Spending hands over a negative amount: the setter takes a change, not a new total.
    /// </summary>
    static readonly Purse tidalCoins = new(SUB_EVENT_COIN, static () =>
        ItemManager.GetSubEventCoin(false), static (amount, _) => ItemManager.SetSubEventCoin(-amount),
        static _ => ToastManager.Show(Text("msg_not_enough_of", GAMESTATE.nameSubEventCoin)));

    /// <summary>One press exchanges all that is left and can be paid.</summary>
    static bool isBuyMaxQuantity
    {
        get => WKEncryptedData.GetBool("TideExchangeAll");
        set => WKEncryptedData.SetBool("TideExchangeAll", value);
    }

    static ChronoShopItem[] Items => MatrixExchangeConfig.instance.listItems;

    /// <summary>What cannot be had otherwise.</summary>
    internal static IEnumerable<TypeRewardAll> Kinds => Items.Skip(MatrixExchangeConfig.Counted).Select(static item => item.typeReward).Distinct();

    /// <param name="entry">From 1.</param>
    static EventTrade Trade(ChronoShopItem item, int entry)
    {
        var limit = item.limitCount.FirstOrDefault();
        // With a limit of 10, 4 bought, 350 coins and a price of 100, this is min(6, 3) = 3, for
        // 300 coins. It is at least 1, so a card that is sold out or too dear still shows one. The
        // inner Max keeps a price of 0 from dividing by zero.
        var quantity = isBuyMaxQuantity ? Math.Max(1, Math.Min(limit - ItemManager.GetEventPackBuyed(entry), tidalCoins.Owned() / Math.Max(1, item.price))) : 1;
        return new(new PackItem(KindOf(item, entry), item.amount * quantity))
        {
            Costs = [(tidalCoins, item.price * quantity)], Limit = limit, Count = () => ItemManager.GetEventPackBuyed(entry),
            CountOne = () => ItemManager.SetEventPackBuyed(entry, quantity),
            Report = token => UpdateProfileBehaviour.OnExchangeEvent(entry - 1, quantity, token),
        };
    }

    /// <summary>
    /// For a random pilot, the first entry after the counted ones asks for pilot 1, any other for
    /// pilot 2.
    /// </summary>
    static TypeRewardAll KindOf(ChronoShopItem item, int entry) =>
        item.typeReward == RANDOM_PILOT
            ? PilotManager.GetTypeRewardPilot(EventController.PilotSaling(1, entry == MatrixExchangeConfig.Counted + 1 ? 1 : 2))
            : item.typeReward;

    static void OnToggleBuyMaxQuantity(bool isOn)
    {
        isBuyMaxQuantity = isOn;
        Manager.Refresh();
    }

    public static Element Make()
    {
        // Entries are numbered before the sorting, so each trade keeps the purchase count of its
        // place in the config.
        var grid = new Grid(new(TradeCard.Width, TradeCard.High), 12, 3) { Padding = new(18, 14, 0, 20) };
        // The pilots are what many save for.
        foreach (var trade in Items.Select(static (item, i) => Trade(item, i + 1)).OrderByDescending(static trade => trade.Price[0].Price > 1000))
            grid.Add(new TradeCard(trade, "star", Manager.Refresh));
        return new Sheet("Exchange")
        {
            new ScrollView(720, 930, layout: grid).At(0, -53),
            new CheckBox(Text("txt_exchange_all"), isBuyMaxQuantity, OnToggleBuyMaxQuantity, 500).At(-80, 438),
        };
    }
}
