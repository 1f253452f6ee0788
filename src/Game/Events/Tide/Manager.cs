namespace Torvane;

/// <summary>The scene of the tide: its voyage of twenty levels, and the pages on which its coins are won and spent.</summary>
public sealed partial class Manager : ZELPlugins.Singleton<Manager>, IFollowsPlayer
{
    public const string Voyage = "tab_voyage", Pass = "tab_pass", Tasks = "tab_quests", Board = "tab_board", Exchange = "tab_exchange", Summons = "tab_summon";

    const int TaskOfVisits = 0;

    /// <summary>The page on which the scene opens the next time; null for the voyage.</summary>
    public static string back;

    public TabbedPage place;

    /// <summary>The level that is shown and played.</summary>
    int levelSelect;

    Badge notiFreeCoin;

    static TimeSpan Left => TimeSpan.FromSeconds(TimeEvent.seconds);

    static (string, Action)[] Tests =>
    [
        ("5,000 coins", Do(static () => ItemManager.SetEventCoin(5000, default, default, ""))),
        ("10 more rolls", Do(static () => Stored.AddCode(GAMESTATE.BIG_EVENT_MATRIX + GAMESTATE.version, 10))),
        ("A level won", Do(static () => DecodeData.Set("Level" + GAMESTATE.version, Math.Min(TideLevel.Count, TideLevel.Reached + 1)))),
        ("Pass anew", Do(HalloweenPassManager.ClickResetReward)),
        ("Tasks done", Do(static () => HalloweenTaskManager.SetAll(2000))), ("Tasks anew", Do(static () => HalloweenTaskManager.SetAll(0))),
        ("Rolls end at random", static () => BigEventMatrix.slotCheated = -1),
        ("Rolls end on the look", static () => BigEventMatrix.slotCheated = BigEventMatrix.Special),
        ("Rolls end on a key", static () => BigEventMatrix.slotCheated = 1),
        ("5 of each letter", Do(UILetterManager.ClickCheatLetter)), ("Letter shop anew", Do(UILetterManager.RenewShop)),
    ];

    [Scene("Event")]
    internal static IEnumerable<SceneObject> Build()
    {
        var manager = new Manager { levelSelect = TideLevel.Reached };
        var wallet = new Wallet(
            (Atlas.Load("ui/icons/energy"), static () => ItemManager.GetPVPEnergy(), () => PopupBonusEnergy.Show()),
            (RewardLook.Of(TypeRewardAll.COIN_EVENT).Icon, static () => ItemManager.GetEventCoin(), UIEventCoins.Show),
            (RewardLook.Of(TypeRewardAll.SUB_EVENT_COIN).Icon, static () => ItemManager.GetSubEventCoin(false), static () => Instance.place.Turn(Board)));
        wallet[0].Form = EnergyTimeManager.Amount;
        manager.place = new(Text("title_event_tide"), new CountdownPill("", 172) { Left = static () => Left }, "green-space", wallet,
            new("planet", Voyage, manager.MakeVoyage),
            new("medal", Pass, HalloweenPassManager.Make) { Sign = HalloweenPassManager.Waiting },
            new("list", Tasks, HalloweenTaskManager.Make) { Sign = HalloweenTaskManager.Waiting },
            new("matrix", Board, BigEventMatrix.Make) { Sign = BigEventMatrix.Waiting },
            new("star", Exchange, BigEventExchange.Make),
            new("pilot", Summons, Gacha.UI.UIGacha.Make) { Sign = Gacha.UI.UIGacha.Waiting })
        { IsPlaying = static () => ItemManager.isBigEventMatrix };
        // A video for coins is ready: on the plus behind them.
        manager.place.page.Cover(new Badge(0, 30).At(96, 610).Out(out manager.notiFreeCoin));
        if (TestList.Of(Tests) is { } tests)
            manager.place.page.Cover(tests);
        yield return new Canvas("Event") { manager, manager.place.page }.Host;
        yield return new("Back") { new EventBackButton { type = EventBackButton.BigEvent } };
    }

    /// <summary>What waits there to be claimed, for the ways in.</summary>
    public static int Waiting() => !EventController.IsOpen ? 0
        : (TideAward.IsWaiting ? 1 : 0) + HalloweenPassManager.Waiting() + HalloweenTaskManager.Waiting() + BigEventMatrix.Waiting()
            + UILetterManager.Waiting;

    static Action Do(Action test) => test + Refresh;

    /// <summary>What was won or spent may show on any page. The board, while it plays, does so at its end.</summary>
    public static void Refresh()
    {
        if (hasInstance && !ItemManager.isBigEventMatrix)
            Instance.place.Refresh();
    }

    /// <summary>Who is here as a day begins has come on it, too.</summary>
    void IFollowsPlayer.Refresh()
    {
        ItemManager.SetProgressTaskHalloween(TaskOfVisits, 1);
        Refresh();
    }

    /// <summary>The back key: closes what is open, goes back to the voyage, or leaves the event.</summary>
    public static void Back()
    {
        if (ItemManager.isBigEventMatrix || GAMESTATE.isWaitting || PopupManager.Instance.SequenceHidePopup())
            return;
        if (Instance.place.Lit != Voyage)
            Instance.place.Turn(Voyage);
        else
            WaitScene.LoadScene(WayBack.Origin());
    }

    protected override void OnBegin()
    {
        if (back != null)
            place.Turn(back);
        back = null;
        WaitScene.HideLoading();
        ItemManager.AddProgressTaskHalloween(TaskOfVisits, 1);
        if (EventConfig.instance.umem > 0)
            SoundManager.instance.PlayMergedMusic("Event Intro", "Event");
        else
            SoundManager.instance.PlayMenuMusicBg();
        Gacha.GachaManager.RequestReward(0);
        PushEvent.Requestt(ItemManager.GetEventCoinWon(), TideLevel.Reached);
        UIEventCoinSale.Invite();
        TideAward.Tell();
        Every(0, 1, () => notiFreeCoin.Count = UIEventCoins.HasFree ? -1 : 0);
    }

    public void StartEventGame() => Play(levelSelect);

    public static void Play(int level)
    {
        if (!EnergyTimeManager.CheckEnoughEnergy(ItemManager.costEnergyCampaign))
        {
            PopupBonusEnergy.Show(ItemManager.costEnergyCampaign);
            return;
        }
        AnalysticManager.PlayEvent(level);
        UITideShip.Take();
        Sortie.Renew(level);
        BattleFare.Pay(ItemManager.costEnergyCampaign);
        WaitScene.LoadScene("LoadingEvent");
    }
}
