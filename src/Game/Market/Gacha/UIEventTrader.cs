using static Torvane.TypeRewardAll;

namespace Torvane.Gacha.UI;

/// <summary>Sells pieces of the great prizes for coins of the tide, when it is near its end.</summary>
sealed class UIEventTrader : SingletonPopup<UIEventTrader>
{
    const int LastDays = 8;

    /// <summary>The prize, how much of it, its price, and how often.</summary>
    static readonly (int Id, int Amount, int Cost, int Most)[] packs = [(18, 1, 15000, 5), (19, 1, 15000, 5), (20, 1, 20000, 4), (0, 25, 10000, 4)];

    static readonly Purse coins = new(COIN_EVENT, ItemManager.GetEventCoin, static (amount, token) =>
        ItemManager.SetEventCoin(-amount, EventCoinSource.EventTrader, TransactionSource.Event, token),
        static _ => ToastManager.Show(Text("msg_no_event_coin")));

    Grid grid;

    /// <summary>In the first days of the tide it is not there yet.</summary>
    public static bool IsThere => TimeEvent.status != 2 || TimeEvent.seconds < LastDays * 86400;

    /// <summary>It has come up in this run of the game, or need not.</summary>
    static bool isShown;

    public static void Show() => Instance.Open();

    /// <summary>Comes up by itself on a later visit to the summons, once, if no other offer has on that day.</summary>
    public static void Invite()
    {
        var key = "FirstBigEventOpenTime" + GAMESTATE.version;
        if (WKEncryptedData.GetInt(key) == 0)
        {
            WKEncryptedData.SetInt(key, 1);
            isShown = true;
        }
        Manager.Instance.After(0.3f, static () =>
        {
            if (isShown || !IsThere || Manager.Instance.place.Lit != Manager.Summons || !ItemManager.CheckShowPopupInapp())
                return;
            isShown = true;
            Show();
        });
    }

    protected override Element Build() => new PopupFrame(Text("title_event_trader"), 560, 830, Hide)
    {
        new CountdownPill("", 190) { Left = static () => TimeSpan.FromSeconds(TimeEvent.seconds) }.Pin(0.5f, 1).At(0, -62),
        new Grid(new(TradeCard.Width, TradeCard.High), 14, 2).At(0, -46).Out(out grid),
    };

    protected override void OnBegin() => Refresh();

    void Refresh()
    {
        while (grid.Transform.Count > 0)
            grid.Transform[0].Host.DestroyNow();
        for (var pack = 1; pack <= packs.Length; pack++)
            grid.Add(new TradeCard(Trade(pack), "star", () =>
            {
                Manager.Refresh();
                Refresh();
            }));
    }

    static EventTrade Trade(int pack)
    {
        var (id, amount, cost, most) = packs[pack - 1];
        var key = $"ETPB{pack}{GAMESTATE.version}";
        return new(new PackItem(GachaManager.GetRewardType(id), amount))
        {
            Costs = [(coins, cost)], Limit = most, Count = () => DecodeData.Get(key), CountOne = () => Stored.AddCode(key, 1),
            Report = token => UpdateProfileBehaviour.OnEventTraderBuy(pack, id, amount, token),
            Pieces = id == 0 ? 0 : GachaManager.GetRequired(id),
            // A piece is shown as if it had been summoned.
            Draw = id == 0 ? null : present => UIGachaResult.Show([GachaManager.Give(new(TransactionSource.Event, DetailSource.Gacha, present.Token), id)]),
        };
    }
}
