using Torvane.TZScript.Connections;
using Torvane.TZScript.UI;

namespace Torvane;

/// <summary>
/// The home screen: the player's ship, and the ways to everything else. Here is what each visit begins with, in an order that other parts rely on; buttons,
/// the daily gift, cards, replies of services and tuning have their own files.
/// </summary>
public partial class HomeController : Singleton<HomeController>
{
    /// <summary>Seconds until all doors are in their places. What is to come up waits for that, and for the next time if the player has gone by then.</summary>
    const float AtRest = 0.6f;

    /// <summary>Days of the year, from and to, on which crystals count twice.</summary>
    static readonly (int From, int To)[] doubleCrystalDays = [(326, 329), (334, 336)];

    static readonly string[] noticeTimes =
    [
        GAMESTATE.TIME_NOTI_GOLD_FREE, GAMESTATE.TIME_NOTI_SPIN, GAMESTATE.TIME_NOTI_DAILYQUEST, GAMESTATE.TIME_NOTI_ACHIVEMENT, GAMESTATE.TIME_NOTI_FREE_TODAY,
        GAMESTATE.TIME_NOTI_SHOWED,
    ];

    /// <summary>Matches that count as lost when the player was thrown out of them.</summary>
    static readonly PVPType[] rankedMatches =
    [
        PVPType.PvP1vs1, PVPType.PvP1vs1Super, PVPType.PvP1vs3, PVPType.PvP1vs3Super, PVPType.PvP2vs2, PVPType.PvP2vs2Super, PVPType.PVP1vs1Random,
        PVPType.PVP1vs3Random, PVPType.PvP1vs1Champion,
    ];

    public static bool loaded;

    /// <summary>How many battles there were in this run when something came up by itself the last time.</summary>
    static int cameUpAfter = -1;

    /// <summary>The player does not know it yet.</summary>
    static bool isMatchLost;

    /// <summary>The screen itself, without what lies over it.</summary>
    public Canvas canvas;

    public HomeMotion motion;
    public UIHomeButton uiHomeBtn;
    public TutorialMode tutorialMode;

    bool _loaded;

    /// <summary>Something has come up on this visit, or the player has come for something.</summary>
    bool hasComeUp;

    /// <summary>
    /// After each battle one thing comes up by itself, and only over the free screen: the rest waits at its place, with a sign, or for the next time. Nothing
    /// comes for who has only been in the hangar meanwhile. Whatever comes later than the screen asks this, too.
    /// </summary>
    internal bool MayComeUp => !hasComeUp && IsFree;

    static bool IsFree => ZELPlugins.PopupManager.IsScreenFree && !CardPage.IsOpen;

    /// <summary>The first visit since the game was started.</summary>
    static bool IsFirstVisit => ItemManager.countGoHome == 0;

    protected override void OnWake() => _instance = this;

    protected override void OnBegin()
    {
        loaded = _loaded = true;
        ForgetLastBattle();
        KeepRecords();
        CheckDoubleCrystals();
        Report();
        if (IsFirstVisit)
        {
            ClickResetNotiTime();
            AppsFlyerObjectScript.Open(LaunchOptions.Current.Link);
            Run(Source.ReadAhead());
        }
        CheckPvPSchedule();
        CopyTuning();
        if (IsFirstVisit)
            BuildFirstWins();
        CopyRewardsByDay();

        PvPPhotonEventHandler.Disconnect();
        WaitScene.HideLoading();
        CrossAdsManager.HideFloatAds();
        SoundManager.instance.PlayMenuMusicBg();
        ItemManager.isHome = true;
        ShowMenuSign();
        Every(1, 1, ShowMenuSign);
        ShowSpinEvent();
        Every(1, 1, ShowSpinEvent);
        Every(1, 1, ShowAward);
        SocketManager.Login();
        CheckVersion();
        ShowPlayer();
        RequestScores();
        AskServices();
        _ = TimeEvent.Instance;
        _ = NotificationManager.Instance;
        var saved = PiggyBank.Fill();
        if (!WayBack.IsAwaited) // else another page lies over this one
            CardStart.instance.ShowPiggyGain(saved);
        ItemManager.countGoHome++;
        // Who has come for something finds just that.
        hasComeUp = WayBack.IsAwaited || PlaceTab.IsOnTheWay || NewQuestManager.isGoSpin || TimeEvent.IsAwaited || cameUpAfter == GAMESTATE.countLoading;
        if (ItemManager.countGoHome == 1 && !hasComeUp && IsGiftDue)
            HoldPresses();
        if (WayBack.IsAwaited && TimeFromToGoogle.hasTimeGoogle)
            CheckDailyGift(); // the page that opens again may stay until midnight
        corDailyGift = Run(WaitCheckDailyGift());
        if (GoOnWithQuest())
            return;
        BookLostMatch();
        SaveOnline();
        UIDialogGiftCode.ShowFigures();
        if (WKDebugHotkey.instance != null)
            OpenForDevelopers();
        After(AtRest, Greet);
    }

    /// <summary>Rewards that are on view, as those of a subscription, go first. The gift of the day comes after this: in each frame its routine looks later.</summary>
    void Greet()
    {
        if (UIRewardAll.IsShowing() || UIRewardAll.HasJustGone)
            After(0, Greet);
        else if (IsFree)
            ComeUp(() => UIWelcomeBack.Show(Absence.End(), ShowNext));
    }

    /// <summary>Shows what nobody has asked for, if it has anything to show.</summary>
    internal void ComeUp(Action show)
    {
        show();
        if (ZELPlugins.PopupManager.Instance.Top is not { } popup)
            return;
        (hasComeUp, cameUpAfter) = (true, GAMESTATE.countLoading);
        popup.WaitForEyes();
    }

    /// <summary>The first that is due. What makes the player stronger goes before what is told, and that before what is sold.</summary>
    void ShowNext()
    {
        TellOfLostMatch();
        AskForName();
        if (!MayComeUp || IsGiftDue || TellMessage())
            return;
        if (UISelectMatrixPiece.HasOwed)
            UISelectMatrixPiece.ShowOwed();
        else if (UISelectPilotIAP.Owed > 0)
            UISelectPilotIAP.ShowOwed();
        else if (UICampaignWon.IsDue)
            UICampaignWon.Show();
        else if (Cards.HasGift && TalentManager.IsOpen && WKEncryptedData.GetInt(TutorialMode.WayToCards) == 0)
            Introduce(TutorialMode.CardAtHome);
        else if (ShipRecommender.GetShipInReach() is > 0 and var ship)
            UIShipUnlocked.Show(ship);
        else if (ItemManager.countGoHome < 2 || BestSale.IsOn || !uiHomeBtn.CheckShowNewFeature())
            UIRecommendPlay.Invite(otherwise: () => ComeUp(MakeOffers));
    }

    /// <summary>The guide points at a door.</summary>
    public void Introduce(int mode)
    {
        (hasComeUp, cameUpAfter) = (true, GAMESTATE.countLoading);
        tutorialMode.ShowTutorial(mode);
    }

    /// <summary>Also when the makers name one while the screen is open.</summary>
    public static void ShowHomeVideo()
    {
        if (UIHomeVideo.IsDue && Instance.MayComeUp)
            Instance.ComeUp(UIHomeVideo.Show);
    }

    protected override void OnFrame()
    {
        hasComeUp |= ZELPlugins.PopupManager.Instance.popupStacks.Count > 0 || CardPage.IsOpen;
        if (allowBestSale && !ItemManager.isShowDailyGift && BestSale.IsOn && !GAMESTATE.CHINA_VERSION)
        {
            allowBestSale = false;
            Run(WaitCheckBestSale());
        }
        if (ItemManager.isTutorial || !IsFree) // a guide has the keys to herself
            return;
        if (Input.Down(Key.Enter))
            EnterKey.Press(btnSingleplayer);
        else if (btnUpgrade.Host.Active && Input.Down(Key.Tab))
            btnUpgrade.Click();
    }

    void ShowMenuSign() => notiMenu.Count = UIService.GiftSign;

    void ShowSpinEvent() => spinEvent.Host.SetActive(ItemManager.isSpinEvent && !btnChests.door.IsLocked);

    /// <summary>Puts a page over the whole screen, below the wallet.</summary>
    public void ShowPage(Element page)
    {
        canvas.Add(page);
        GoldInapp.Instance.HideAllNoti();
        page.Transform.SiblingIndex = GoldInapp.Instance.Transform.SiblingIndex;
    }

    /// <summary>The reminders of an earlier run say nothing about this one.</summary>
    public static void ClickResetNotiTime()
    {
        foreach (var key in noticeTimes)
            WKEncryptedData.SetFloat(key, 0);
    }

    static void ForgetLastBattle()
    {
        Sortie.Renew();
        ItemManager.retryBooster = ItemManager.retryShip = ItemManager.retrySkin = ItemManager.retryDrone = 0;
        ItemManager.isPassCampaign = ItemManager.isBackSelectLV = false;
        (ItemManager.firstStarterPrice, ItemManager.firstCrystalPrice, ItemManager.starterPackGroup) = (3, 2, 2);
    }

    static void KeepRecords()
    {
        foreach (var points in new[] { 50, 100 })
            if (DecodeData.Get(GAMESTATE.VIP_POINT) >= points)
                Prefs.SetInt("VipPoint" + points, 1);
        DataProcessor.Update();
        EnergyTimeManager.FillForVip();
    }

    static void CheckDoubleCrystals()
    {
        var day = ItemManager.Now.DayOfYear;
        ItemManager.isBlackFriday = Array.Exists(doubleCrystalDays, days => day >= days.From && day <= days.To);
        if (ItemManager.isBlackFriday)
            WKEncryptedData.SetInt("x2Crystal", 1);
        if (GoldInapp.instanceExists)
            GoldInapp.Instance.ActiveSpriteSale();
    }

    /// <summary>Crystals that count twice do so for a day.</summary>
    [Each(Turn.Day, 83)]
    internal static void EndDoubleCrystals()
    {
        WKEncryptedData.SetInt("x2Crystal", 0);
        CheckDoubleCrystals();
    }

    void Report()
    {
        ZELAnalyticManager.FirstOpenReport();
        AccountLoginMonitor.CheckFourLogoutState();
        if (WKEncryptedData.GetInt("loadAds") == 0)
            After(3, LoadAds);
        if (IsFirstVisit)
            AnalysticManager.SessionStart();
    }

    static void LoadAds() => WKEncryptedData.SetInt("loadAds", 1);

    static void CheckVersion()
    {
        if (GAMESTATE.isCheckUpdate)
            return;
        GAMESTATE.isCheckUpdate = true;
        PavoRequestBehaviour.CheckVersionUpdate(static (isNeeded, message, isForced) =>
        {
            if (isNeeded)
                PopupUpdate.Show(isForced, message);
        });
    }

    /// <summary>What is sold, and what the makers have to say.</summary>
    void MakeOffers()
    {
        allowBestSale = ItemManager.GetSessionOnDay() > 0 || ItemManager.countGoHome > 1;
        if (allowBestSale)
            Log.Info("Home allowBestSale");
        if (!GAMESTATE.CHINA_VERSION)
            OfferPack();
        if (MayComeUp && UIHomeVideo.IsDue)
            UIHomeVideo.Show();
        else if (MayComeUp)
            ShowNews();
    }

    /// <summary>A quest has sent the player here to spin.</summary>
    static bool GoOnWithQuest()
    {
        if (NewQuestManager.isGoMatrix)
            MatrixController.Show();
        else if (NewQuestManager.isGoSpin)
            SpinController.Show();
        else
            return false;
        return true;
    }

    static void BookLostMatch()
    {
        var type = WKEncryptedData.GetInt(GAMESTATE.PVP_SAVE_STATE);
        WKDebug.Log(DevId.Lestrel, "Pvp State: " + type);
        var isRanked = rankedMatches.Contains((PVPType)type);
        isMatchLost |= MatchLedger.LoseOpen() | isRanked;
        if (isRanked)
            ItemManager.SetWinStreak(0);
        WKEncryptedData.SetInt(GAMESTATE.PVP_SAVE_STATE, 0);
    }

    static void TellOfLostMatch()
    {
        if (isMatchLost)
            DialogConfirm.Show(Text("msg_match_cut_off"), null, static () => { });
        isMatchLost = false;
    }

    static void SaveOnline()
    {
        const int LastLevelToReset = 9;
        if (WKEncryptedData.GetInt("FixedLevelReset") == 0 && ItemManager.PlayerLevel <= LastLevelToReset)
            SyncGameManager.SaveData(null, false, SendSaveReason.LevelReset, true);
        if (SyncUtils.GetPassword() == "")
            SyncGameManager.SaveBatchData(true, true, SendSaveReason.EmptyPw);
    }

    /// <summary>Whoever has a name that he did not choose may choose one, once a run.</summary>
    static void AskForName()
    {
        if (ItemManager.countGoHome == 1 && SyncDataUtil.GetNameUser("") != "" && !WKEncryptedData.GetBool("ChangedName"))
            UIInputName.Show(null);
    }

    /// <summary>By themselves only as a run begins, and only if nothing else has come up by the time they are there. Else their tab has a sign.</summary>
    void ShowNews()
    {
        if (ItemManager.countGoHome > 1 || UIWatchNews.Sign == 0)
            return;
        FetchNewsBehaviour.FetchNewsData(news =>
        {
            if (news is { Count: > 0 } && this != null && MayComeUp)
                ComeUp(() => UIWatchNews.Show(news));
        });
    }

    /// <summary>What the makers gave and have to say, as soon as there is room for it and somebody to see it.</summary>
    static void ShowAward()
    {
        if (GAMESTATE.instanceExists && GAMESTATE.Instance.deepLinkRespone is UseOnelinkResponse present)
            GiveLinkPresent(present);
        if (!ZELPlugins.PopupManager.IsScreenFree || ItemManager.isTutorial || untilBack is { Ended: false })
            return;
        if (FirebaseManager.award is { } award)
        {
            FirebaseManager.award = null;
            award.Show();
        }
        else if (Instance.MayComeUp && !IsGiftDue)
            Instance.ComeUp(static () => TellMessage());
    }

    /// <summary>That of the day, once.</summary>
    static bool TellMessage()
    {
        if (GAMESTATE.Mes is not { Content: { Length: > 0 } message } || !Stored.Note("messages", $"{ItemManager.Now:yyyyMMdd}"))
            return false;
        UIDialogMessage.Show(message);
        return true;
    }
}
