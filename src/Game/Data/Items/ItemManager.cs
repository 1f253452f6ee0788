namespace Torvane;

/// <summary>
/// Everything that the player owns and has done, value by value. The values are static and work without a scene; the one component does what
/// comes with the start, each second and the end of a run.
/// </summary>
public partial class ItemManager : Singleton<ItemManager>
{
    /// <summary>Marks a change that no action of the player's caused.</summary>
    const string RepairToken = "TODO" + nameof(ItemManager);

    const int SpinProtection = 10;

    /// <summary>Seconds that the game has run.</summary>
    public static int timeGame;

    /// <summary>Seconds to the next free spin.</summary>
    public static int secFreeSpin;

    public static int secProtectSpin = 1;

    /// <summary>Invitations, messages and news of friends may be shown.</summary>
    public static bool isReceiptNoti = true;

    /// <summary>The remote configuration has named the running mini event.</summary>
    public static bool isMiniEventVersionSet;

    /// <summary>This player sees what others will see later. The start finds out.</summary>
    public static bool hasEarlyAccess;

    /// <summary>One that was made because somebody asked for it is not the game's own, and goes at once.</summary>
    bool IsStray => Host.Name == Singletons.OnDemand<ItemManager>();

    /// <summary>Shows no news of friends while a match begins.</summary>
    public static void BlockRecieptNot()
    {
        const float Seconds = 10;
        isReceiptNoti = false;
        // Not on a timer of the game's: those end with the battle.
        WKCoroutineHost.instance.After(Seconds, () => isReceiptNoti = true);
    }

    /// <summary>Loads what is kept in memory beside the store, and gives every player what all have.</summary>
    public static void UpdateData()
    {
        UpdateValueBoss();
        if (GetSuperWingUsing() == 0)
            SetSuperWingUsing(1);
        SetSuperWing(1, 1, ItemSource.Compensation, "");
        vip = DecodeData.Get(GAMESTATE.VIP);
        for (var ship = 1; ship <= 3; ship++)
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        UpdateValue();
        UpdateSkin();
        UpdateDroneSkin();
        ConvertCardToTalent();
        TechManager.InitData();
        UpdateCP(fromStart: true, save: false);
        UpdateNumBoom(true);
        UpdateNumLife(true);
        UpdateNumPower(true);
        UpdateNumSuper(true);
        UpdateNumShield(true);
        UpdateNumSlowMotion(true);
        WaitForFreeSpin(WKEncryptedData.GetInt("SecFreeSpinNew3"));
        if (WKEncryptedData.GetInt("StartPackNew") == 1)
            WKEncryptedData.SetInt("StartPackNew2", 1);
    }

    protected override void OnWake()
    {
        if (IsStray)
            return;
        if (_instance != null && _instance != this)
            _instance.Host.Destroy();
        _instance = this;
        Host.Keep();
        WKDebug.publicDebugLog = WKEncryptedData.GetBool("PublicDebugLog");
        WKDebug.publicLogExtra = WKEncryptedData.GetBool("PublicLogExtra");
        WKDebug.showEnemyHp = WKEncryptedData.GetBool("ShowEnemyHp", WKDebugHotkey.instance != null);
        LogWindow.Show(WKDebug.showLogWindow = WKEncryptedData.GetBool("ShowLogWindow"));
        WKDebug.showWaveTimes = WKDebugHotkey.instance != null || WKEncryptedData.GetBool("ShowWaveTimes");
        GameManager.oriFixedDeltaTime = Time.PhysicsStep;
        LoadDataSprites();
    }

    protected override void OnBegin()
    {
        if (IsStray)
        {
            Host.Destroy();
            return;
        }
        WKDebug.Log(DevId.Quessa, "ItemManager Start");
        LoadRemoteConfigs();
        tournamentLeague = WKEncryptedData.GetInt("lastLeague", (int)RoomManager.CalcCPRange());
        WKEffectManager.Init();
        WKEncryptedData.SetString("buildVersion", WKUtils.AppVersion);
        totalDameBossWorld = WKEncryptedData.GetFloat("DamgeInBosWolrd");
        RepairOldProgress();
        UpdateData();
        CheckVipForUpdateOnly();
        StartTimeSpamInter();
        SetSessionOnDay();
        ConvertNewUpgrade();
        SetSessionPlay();
        Absence.Note();
        StartClocks();
        RepairSkins();
        UpdatePowerSkin();
        if (UpdateProfileBehaviour.config.clearCVW)
            ClearCountVideoWatched();
        CheckEventBoosterVersion();
        ConsistencyTest.Run();
        hasEarlyAccess = ExtraConfig.instance.ea?.Contains(WKEncryptedData.GetCurrentId()) == true;
        Every(1, 1, EachSecond);
        _ = Calendar.Instance;
        StoreNotice.Show();
    }

    protected override void OnPause(bool paused)
    {
        if (paused)
            KeepTimeOfSpamInter();
    }

    protected override void OnQuit()
    {
        WKEncryptedData.SetInt("session", WKEncryptedData.GetInt("session", -1) + 1);
        KeepTimeOfSpamInter();
        if (GAMESTATE.isBossWorld)
            JoinBossWorld.RequestJoinBossWorld(true, GAMESTATE.bossWorld.id);
        WKEncryptedData.Save();
    }

    static void EachSecond()
    {
        CheckSpinEvent();
        NewQuestManager.CheckPlayTime();
        if (PlayerLevel > LastLevelWithoutQuests)
            UpdateTimeWeekyQuest();
        OnlineQuestManager.UpdateSeason();
        if (!GameManager.hasInstance)
            UpdateCP(save: false); // whatever the player was given, wherever that was
        timeGame++;
        WaitForFreeSpin(secFreeSpin - 1);
        WKEncryptedData.SetInt("SecFreeSpinNew3", secFreeSpin, save: false);
        secProtectSpin = secProtectSpin > 1 ? secProtectSpin - 1 : SpinProtection;
    }

    /// <summary>The time away counts, too, also that of a window which was put aside: no frames pass there.</summary>
    static void WaitForFreeSpin(int atMost) =>
        secFreeSpin = (int)Math.Clamp(Math.Ceiling((ReadTimestamp(LuckySpin.FreeAgain, DateTime.MaxValue) - Now).TotalSeconds), 0, Math.Max(0, atMost));

    static void LoadRemoteConfigs()
    {
        UpdateProfileBehaviour.DownloadConfig();
        DailyChallengeSO.LoadRemoteConfig("dcso");
        BattleGearConfig.LoadRemoteConfig("bagecfg");
        WingConfig.LoadRemoteConfig("wcfg");
        DragonNestAssetData.LoadRemoteConfig("dnad");
        Clan.ClanEventConfig.LoadRemoteConfig("cecfg");
        GachaConfig.LoadRemoteConfig("gacfg");
        CampaignConfig.LoadRemoteConfig("cmpcfg");
        BossConfig.LoadRemoteConfig("bosscfg");
        ShipConfig.LoadRemoteConfig("shipcfg");
        PvpConfig.LoadRemoteConfig("pvpcfg");
        ClanConfig.LoadRemoteConfig("clancfg");
        _ = TimeEvent.Instance;
        SetMiniEventVersion();
        EventConfig.LoadRemoteConfig("eventcfg", () =>
        {
            if (isMiniEventVersionSet)
                return;
            isMiniEventVersionSet = true;
            SetMiniEventVersion();
        });
        GameplayConfig.LoadRemoteConfig("gpcfg");
        ChronoShopConfig.LoadRemoteConfig("cscfg3");
        ChronoNormalShopConfig.LoadRemoteConfig("cnscfg");
        MatrixExchangeConfig.LoadRemoteConfig("mecfg");
        ExtraConfig.LoadRemoteConfig("xcfg", ApplyAccountSettings);
        LocalizationConfig.LoadRemoteConfig("locfg", encrypt: false, compress: true);
    }

    /// <summary>An older game goes on with the mini events before the current ones.</summary>
    static void SetMiniEventVersion()
    {
        if (!EventConfig.instance.IsPreviousMiniEventVersion())
            return;
        GAMESTATE.versionMiniEvent = EventConfig.instance.prevMiniEvVer;
        BrisaEventManager.StartEvent();
    }

    static void ApplyAccountSettings()
    {
        CrashReporter.Apply(ExtraConfig.instance);
        if (!ExtraConfig.instance.pxcs.TryGetValue(WKEncryptedData.GetCurrentId(), out var settings))
            return;
        GameManager.pxc = settings;
        if (settings.i > 1)
            WKEncryptedData.SetBool("Inspector", true);
    }

    static void KeepTimeOfSpamInter() => WKEncryptedData.SetInt("LastTimeSpam", (int)SecondsOfSpamInter());
}
