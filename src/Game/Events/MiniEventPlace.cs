namespace Torvane;

/// <summary>The place of a mini event that is fought for: what to do, what that buys, and perhaps a shop.</summary>
abstract class MiniEventPlace<T> : SingletonPopup<T>, IFollowsPlayer where T : MiniEventPlace<T>, new()
{
    protected const string TasksTab = "tab_quests", TradesTab = "tab_exchange", ShopTab = "btn_shop";

    protected TabbedPage place;

    protected abstract MiniEvent Kind { get; }

    protected abstract TabbedPage.Leaf[] Leaves { get; }

    protected abstract Element Wallet { get; }

    /// <summary>For developers.</summary>
    protected virtual (string, Action)[] Tests => [];

    internal override Action Again => () =>
    {
        if (ItemManager.CheckMiniEvent(Kind))
            Show();
    };

    public static void Show()
    {
        Instance.Open();
        ItemManager.isShowUIEventDrone = true;
    }

    protected override void OnDestroyed()
    {
        ItemManager.isShowUIEventDrone = false;
        base.OnDestroyed();
    }

    protected override Element Build()
    {
        place = new(Text(MiniEvents.NameOf(Kind)), new CountdownPill("", 172) { Left = static () => MiniEvents.Left }, null, Wallet, Leaves);
        if (Tests.Length > 0 && TestList.Of([.. Tests.Select(test => (test.Item1, test.Item2 + Refresh))]) is { } tests)
            place.page.Cover(tests);
        return place.page;
    }

    /// <summary>Its shop has all of it again each day.</summary>
    void IFollowsPlayer.Refresh() => Follow();

    protected virtual void Follow() => Refresh();

    protected void Refresh()
    {
        if (this != null && Host.Alive())
            place.Refresh();
    }

    /// <summary>The world of the event with what to do there, and how much the player has collected.</summary>
    protected Sheet Stage(string icon, int collected) => new("Stage")
    {
        new Image("ui/glow", 640, 480, Ink.Cyan.Fade(0.25f)) { Look = new() { Additive = 1 } }.At(0, 170),
        MiniEvents.PictureOf(Kind, 290).At(0, 172),
        new PriceTag(icon, collected, 52, Ink.Gold).At(0, -6),
        new Label(MiniEvents.TaskOf(Kind), 25, Ink.Ice, 640, 70, wrap: true) { Outline = 2 }.At(0, -74),
    };

    protected static MainButton Play() => new MainButton(Text("btn_play"), static () => WaitScene.LoadScene("ChoseLevel"), 420, 118).At(0, -424);

    /// <summary>The road on which the trades open.</summary>
    protected UIProgress Road(string icon, EventTrade[] trades)
    {
        var open = trades.OrderBy(static trade => trade.Need).ToArray();
        var road = new UIProgress(670, icon, [.. open.Select(static trade => trade.Need)], [.. open.Select(static trade => trade.Shown)])
        {
            OnChestClicked = _ => place.Turn(TradesTab),
        };
        road.SetItemQuantity(open[0].Collected());
        road.SetChestState([.. open.Select(static trade => trade.IsSold ? UIChest.State.Open : trade.IsLocked ? UIChest.State.Disable : UIChest.State.Close)]);
        return road.At(0, 405);
    }

    protected static Grid Cards(IEnumerable<EventTrade> trades, string icon, Action refresh)
    {
        var grid = new Grid(new(TradeCard.Width, TradeCard.High), 12, 3);
        foreach (var trade in trades)
            grid.Add(new TradeCard(trade, icon, refresh));
        return grid;
    }

    /// <summary>A pilot on sale stays the same for a week, whoever joins the player meanwhile.</summary>
    protected static int PilotOf(string key, int place)
    {
        key += GAMESTATE.nameMiniEvent + place;
        if (DecodeData.Get(key) is < 1 or > SyncDataUtil.MAX_PILOT)
            DecodeData.Set(key, EventController.PilotSaling(2, place));
        return DecodeData.Get(key);
    }

    /// <summary>Who will be the pilot next time nobody knows.</summary>
    protected static IEnumerable<TypeRewardAll> KindsOf(EventTrade[] trades) => trades.SelectMany(static trade => trade.Gives)
        .Select(static gift => RewardName.Of(gift.Kind).Family == RewardFamily.Pilot ? TypeRewardAll.RANDOM_PILOT : gift.Kind);

    protected static PackItem Pilot(string key, int place) => new(PilotManager.GetTypeRewardPilot(PilotOf(key, place)), 1);
}
