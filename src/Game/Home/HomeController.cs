using Torvane.TZScript.Connections;
using Torvane.TZScript.UI;

namespace Torvane;

/// <summary>
/// The home screen: the player's ship, and the ways to everything else. Here is what each visit begins with, in an order that other parts rely on; buttons,
/// the daily gift, cards, replies of services and tuning have their own files.
/// </summary>
public partial class HomeController : Singleton<HomeController>
{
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

    /// <summary>The screen itself, without what lies over it.</summary>
    public Canvas canvas;

    public HomeMotion motion;
    public UIHomeButton uiHomeBtn;
    public TutorialMode tutorialMode;

    bool _loaded;

    /// <summary>Something has come up on this visit. One thing is enough: the rest waits at its place, with a sign, or for the next visit.</summary>
    bool hasComeUp;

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
        CardStart.instance.ShowPiggyGain(PiggyBank.Fill());
        ItemManager.countGoHome++;
        UIWelcomeBack.Show(Absence.End(), ShowNext);
        if (ZELPlugins.PopupManager.Instance.popupStacks.Count > 0)
            Input.Rest(Key.Enter, 1); // it was meant for the screen
    }

    /// <summary>What else comes up by itself.</summary>
    void ShowNext()
    {
        // Who has come for something finds just that.
        hasComeUp |= WayBack.IsAwaited || PlaceTab.IsOnTheWay || NewQuestManager.isGoSpin || ZELPlugins.PopupManager.Instance.popupStacks.Count > 0;
        allowBestSale = !hasComeUp && (ItemManager.GetSessionOnDay() > 0 || ItemManager.countGoHome > 1);
        if (allowBestSale)
            Log.Info("Home allowBestSale");
        // The gift of the day goes first, and what was paid for.
        if (!GAMESTATE.CHINA_VERSION && !hasComeUp && UIService.GiftSign == 0 && !UISelectMatrixPiece.HasOwed)
            MakeOffers();
        corDailyGift = Run(WaitCheckDailyGift());
        if (GoOnWithQuest())
            return;
        TellOfLostMatch();
        SaveOnline();
        AskForName();
        UIDialogGiftCode.ShowFigures();
        if (WKDebugHotkey.instance != null)
            OpenForDevelopers();
        if (hasComeUp || UIService.GiftSign != 0 || !ZELPlugins.PopupManager.IsScreenFree)
            return;
        if (UISelectMatrixPiece.HasOwed)
            UISelectMatrixPiece.ShowOwed();
        else if (UIHomeVideo.IsDue)
            ShowHomeVideo();
        else if (UICampaignWon.IsDue)
            UICampaignWon.Show();
        else if (ShipRecommender.GetShipInReach() is > 0 and var ship)
            UIShipUnlocked.Show(ship);
        else if (Cards.HasGift && TalentManager.IsOpen && WKEncryptedData.GetInt(TutorialMode.WayToCards) == 0)
            Introduce(TutorialMode.CardAtHome);
        else
        {
            UIRecommendPlay.Invite();
            ShowNews();
        }
    }

    /// <summary>The guide points at a door, as soon as all doors are in their places.</summary>
    public void Introduce(int mode)
    {
        const float AtRest = 1.2f;
        After(AtRest, () =>
        {
            if (!ZELPlugins.PopupManager.IsScreenFree || CardPage.IsOpen)
                return;
            hasComeUp = true;
            tutorialMode.ShowTutorial(mode);
        });
    }

    /// <summary>Also when the makers name one while the screen is open.</summary>
    public static void ShowHomeVideo()
    {
        if (UIHomeVideo.IsDue && ZELPlugins.PopupManager.IsScreenFree && !CardPage.IsOpen)
            UIHomeVideo.Show();
    }

    protected override void OnFrame()
    {
        hasComeUp |= ZELPlugins.PopupManager.Instance.popupStacks.Count > 0 || UIRewardAll.IsShowing() || CardPage.IsOpen;
        if (allowBestSale && !ItemManager.isShowDailyGift && BestSale.IsOn && !GAMESTATE.CHINA_VERSION)
        {
            allowBestSale = false;
            Run(WaitCheckBestSale());
        }
        if (!ZELPlugins.PopupManager.IsScreenFree || CardPage.IsOpen)
            return;
        if (Input.Down(Key.Enter))
            EnterKey.Press(ItemManager.isTutorial ? tutorialMode.lifted : btnSingleplayer);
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

    /// <summary>At most one thing comes up by itself, and nothing on the first visit of a run.</summary>
    void MakeOffers()
    {
        const string Shown = "CountShowFirstInapp";
        if (isGiftTaken)
            OfferAfterGift();
        if (BestSale.IsOn || !ZELPlugins.PopupManager.IsScreenFree)
            return;
        var days = ItemManager.GetDayTotalPlay();
        if (ItemManager.countGoHome >= 2)
            ShowFeatureOrSale(days);
        if (WKEncryptedData.GetInt(Shown) > 1 || days < 2 || ItemManager.isShowFirstInapp || InAppManager.Credit == 0
            || ItemManager.Now.DayOfYear != SyncUtils.GetDayGameNew() || ItemManager.GetSessionOnDay() != 2
            || DecodeData.Get(GAMESTATE.VIP) != 0 || !ItemManager.CheckShowPopupInapp())
            return;
        ItemManager.isShowFirstInapp = true;
        Stored.AddInt(Shown, 1);
        UIFirstInappShow.Show();
    }

    /// <summary>A new feature comes before a sale, of which one a run is enough.</summary>
    void ShowFeatureOrSale(int days)
    {
        const int OfferChance = 30;
        if (uiHomeBtn.IsShowNewFeature())
            uiHomeBtn.CheckShowNewFeature();
        else if (days > DaysOfStarter)
        {
            if (days % TurnsOfOffers == 1 && Rand.Looks.Range(0, 100) < OfferChance && !ItemManager.isShowSaleSession)
                ActiveSalePack();
        }
        else
            OfferStarterPack();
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

    static void TellOfLostMatch()
    {
        var type = WKEncryptedData.GetInt(GAMESTATE.PVP_SAVE_STATE);
        WKDebug.Log(DevId.Lestrel, "Pvp State: " + type);
        var isRanked = rankedMatches.Contains((PVPType)type);
        if (MatchLedger.LoseOpen() | isRanked)
            DialogConfirm.Show(Text("msg_match_cut_off"), null, static () => { });
        if (isRanked)
            ItemManager.SetWinStreak(0);
        WKEncryptedData.SetInt(GAMESTATE.PVP_SAVE_STATE, 0);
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
            if (news is { Count: > 0 } && this != null && !hasComeUp && ZELPlugins.PopupManager.IsScreenFree && !CardPage.IsOpen && !GameManager.hasInstance)
                UIWatchNews.Show(news);
        });
    }

    /// <summary>What the makers gave and have to say, as soon as there is room for it.</summary>
    static void ShowAward()
    {
        if (GAMESTATE.instanceExists && GAMESTATE.Instance.deepLinkRespone is UseOnelinkResponse present)
            GiveLinkPresent(present);
        if (!ZELPlugins.PopupManager.IsScreenFree || ItemManager.isTutorial)
            return;
        if (FirebaseManager.award is { } award)
        {
            FirebaseManager.award = null;
            award.Show();
        }
        else if (GAMESTATE.Mes is { Content: { Length: > 0 } message } && Stored.Note("messages", $"{ItemManager.Now:yyyyMMdd}"))
            UIDialogMessage.Show(message);
    }
}
