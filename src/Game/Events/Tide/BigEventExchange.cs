using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>What the second coins of the tide buy.</summary>
static class BigEventExchange
{
    static readonly Purse tidalCoins = new(SUB_EVENT_COIN, static () => ItemManager.GetSubEventCoin(false), static (amount, _) => ItemManager.SetSubEventCoin(-amount),
        static _ => ToastManager.Show(Text("msg_not_enough_of", Text("txt_tidal_coin"))));

    /// <summary>One press exchanges all that is left and can be paid.</summary>
    static bool isBuyMaxQuantity;

    static EventTrade[] Trades =>
    [
        Trade(1, 250, 1, new(MYTHICAL_CHEST, 1)), Trade(2, 60, 5, new(EPIC_CHEST, 1)), Trade(3, 90, 3, new(PIECE, 2)), Trade(4, 25, 10, new(TICKET_MINISHIP, 3)), Trade(5, 15, 10, new(GOLD, 5000)),
        Trade(6, 250, 1, new(ZAROZED_KEY, 1)), Trade(7, 250, 2, new(ZAROZED_CHEST, 1)), Trade(8, 60, 5, new(TICKET_MATRIX, 1)), Trade(9, 30, 5, new(OVERLOAD_BALL, 5)),
        Trade(10, 1200, 1, new(PilotManager.GetTypeRewardPilot(EventController.PilotSaling(1, 1)), 1)), Trade(11, 1600, 1, new(PilotManager.GetTypeRewardPilot(EventController.PilotSaling(1, 2)), 1)),
        Trade(12, 900, 1, new(AUGMENT_S12K5, 1)), Trade(13, 900, 1, new(AUGMENT_S13K4, 1)),
    ];

    /// <summary>What cannot be had otherwise.</summary>
    internal static TypeRewardAll[] Kinds => [RANDOM_PILOT, AUGMENT_S12K5, AUGMENT_S13K4];

    /// <param name="entry">From 1.</param>
    static EventTrade Trade(int entry, int price, int limit, PackItem gives)
    {
        var quantity = isBuyMaxQuantity ? Math.Max(1, Math.Min(limit - ItemManager.GetEventPackBuyed(entry), tidalCoins.Owned() / price)) : 1;
        return new(gives with { Amount = gives.Amount * quantity })
        {
            Costs = [(tidalCoins, price * quantity)], Limit = limit, Count = () => ItemManager.GetEventPackBuyed(entry), CountOne = () => ItemManager.SetEventPackBuyed(entry, quantity),
            Report = token => UpdateProfileBehaviour.OnExchangeEvent(entry - 1, quantity, token),
        };
    }

    static void OnToggleBuyMaxQuantity(bool isOn)
    {
        isBuyMaxQuantity = isOn;
        Manager.Refresh();
    }

    public static Element Make()
    {
        var grid = new Grid(new(TradeCard.Width, TradeCard.High), 12, 3) { Padding = new(18, 14, 0, 20) };
        // The pilots are what many save for.
        foreach (var trade in Trades.OrderByDescending(static trade => trade.Price[0].Price > 1000))
            grid.Add(new TradeCard(trade, "star", Manager.Refresh));
        return new Sheet("Exchange")
        {
            new ScrollView(720, 930, layout: grid).At(0, -53),
            new CheckBox(Text("txt_exchange_all"), isBuyMaxQuantity, OnToggleBuyMaxQuantity, 500).At(-80, 438),
        };
    }
}
