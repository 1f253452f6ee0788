namespace Torvane;

/// <summary>The cards at the sides, each there when what it leads to is, and what they tell: progress, time that is left, rewards that wait.</summary>
public partial class HomeController
{
    const int PassLevels = 30, ExpOfPassLevel = 2000;
    const int FirstLevelWithEvents = 5, FirstLevelWithWeekly = 30, LastLevelWithoutMail = 9, NewbieDays = 7;

    public MainButton btnSingleplayer;
    public HomeTile btnUpgrade, btnDailyTask;
    public SideCard btnMultiplayer, btnLeader, btnShop, btnSpin, btnClan, btnFirsttime, btnCard, btnDailyChallenge, btnLoginFB, btnRaduvizoZ, btnGuardian,
        btnBestSale, btnVip, btnEvent7Day, btnWeeklyMission, btnBattlePass, btnEvent;

    /// <summary>The service panel; a dot asks new players to look.</summary>
    public IconButton btnMenu;
    public Badge notiMenu;

    public Button btnAvatar;
    public Image imgAvatar;
    public SceneObject avatarFrame;
    public Label txtLevelMax, txtPvPPoint, txtStars;

    public User user = new();

    /// <summary>The week of the torvane mission.</summary>
    public bool isCountTimeQuest;
    public DateTime timeWaittingQuest;
    public TimeSpan countWaitting;

    /// <summary>Popups hide the avatar while they cover it.</summary>
    public void CheckShowAvatar(bool isShow)
    {
        if (!isShow || !(UIFriendLeaderboard.hasInstance && UIFriendLeaderboard.Instance.isAnimatingShow))
            avatarFrame?.SetActive(isShow);
    }

    /// <summary>The last popup is gone, and the ship and the avatar come back.</summary>
    public void OnGoBackToHome()
    {
        Log.Info("OnGoBackToHome");
        CheckShowAvatar(true);
        CardStart.instance.OrNull()?.CheckFavouriteShip();
    }

    public void CheckBattlePass()
    {
        if (btnBattlePass == null)
            return;
        var (level, exp) = (BattlePassManager.GetBattlePassLevel(), BattlePassManager.GetExpCurrent());
        btnBattlePass.note.Text = level < PassLevels ? $"{exp}/{ExpOfPassLevel}" : Text("btn_done");
        CheckNotiBattlePass();
    }

    /// <summary>A reward of the pass waits.</summary>
    public void CheckNotiBattlePass()
    {
        if (btnBattlePass == null)
            return;
        var isPaid = BattlePassManager.GetBattlePassBuyed() == 1;
        var isWaiting = Enumerable.Range(0, BattlePassManager.GetBattlePassLevel())
            .Any(level => !BattlePassManager.GetBattleFreeClaimed(level) || isPaid && !BattlePassManager.GetBattlePaidClaimed(level));
        btnBattlePass.badge.Count = isWaiting ? -1 : 0;
    }

    public void CheckDailyQuest()
    {
        NewQuestManager.CheckPlayTime();
        btnDailyTask.badge.Count = NewQuestManager.CheckNotiQuest() || ItemManager.PlayerLevel >= FirstLevelWithEvents && AchivermentManager.CheckNoti() ? -1 : 0;
    }

    /// <summary>Opens the ways that this player has.</summary>
    void ShowWays()
    {
        if (ItemManager.PlayerLevel >= FirstLevelWithEvents)
        {
            var isNewbie = ItemManager.GetDayTotalPlay() <= NewbieDays && DecodeData.Get(GAMESTATE.NEWBIE_EVENT_ACTIVE) == 1;
            Show(btnVip, !isNewbie);
            Show(btnEvent7Day, isNewbie);
            if (btnEvent7Day != null && isNewbie)
            {
                NewbieEventManager.SetTimeEvent7Day(btnEvent7Day.note);
                btnEvent7Day.badge.Count = NewbieEventManager.IsNotiNewbieEvent() ? -1 : 0;
            }
        }
        Show(btnFirsttime, !GAMESTATE.CHINA_VERSION);
        Show(btnGuardian, WKDebugHotkey.instance != null);
        Show(btnLoginFB, ItemManager.PlayerLevel > LastLevelWithoutMail && !WKMonoAccount.GetAccountLinked(AccountType.Email)
            && WKEncryptedData.GetInt("ClaimFirstLoginEmail") == 0);
        if (ItemManager.combatPower > StrongPlayer)
            btnSpin?.icon.Set("crown");
        if (spinNoti != null)
            spinNoti.CheckNoti();
        notiMenu.Count = WKEncryptedData.GetInt("CountShowNotiMenu") == 0 && ItemManager.PlayerLevel >= FirstLevelWithEvents ? -1 : 0;
    }

    void ShowPlayer()
    {
        txtLevelMax.Text = Text("txt_lv_x", ItemManager.PlayerLevel);
        txtStars.Text = Grouped(ItemManager.GetAllCurrentStar());
        ShowPvPPoints();
        SetAvatarFB();
        CheckShowAvatar(true);
    }

    void SetAvatarFB()
    {
        user = GAMESTATE.Us;
        var avatar = user.offlineAvatar >= 1 && user.offlineAvatar <= GAMESTATE.avatarOffline.Count ? user.offlineAvatar : 0;
        WKEncryptedData.SetInt("OfflineAva1", avatar);
        if (avatar > 0)
            imgAvatar.Picture = GAMESTATE.avatarOffline[avatar - 1];
        const int KnownAvatars = 25, KeyLength = 10;
        if (WKMonoAccount.socialAccountType == AccountType.SocialNetwork
            && (FBManager.IsLoggedIn || user.offlineAvatar is >= 1 and <= KnownAvatars && user.k is { Length: KeyLength }))
            FBAvatarDownloader.DownloadAvatar(imgAvatar, user.k, user.offlineAvatar);
    }

    void CheckWeeklyMission()
    {
        if (ItemManager.PlayerLevel < FirstLevelWithWeekly || btnWeeklyMission == null)
            return;
        Show(btnWeeklyMission, true);
        timeWaittingQuest = ItemManager.ReadTimestamp("TimeBattlePass", ItemManager.Now);
        countWaitting = timeWaittingQuest - ItemManager.Now;
        if (countWaitting <= TimeSpan.Zero || countWaitting.TotalSeconds >= ItemManager.timeResetWeek)
            BeginWeek();
        isCountTimeQuest = true;
        btnWeeklyMission.badge.Count = OnlineQuestManager.IsNotiQuestDone() ? -1 : 0;
    }

    void StepWeeklyMission()
    {
        if (!isCountTimeQuest)
            return;
        countWaitting = timeWaittingQuest - ItemManager.Now;
        if (countWaitting <= TimeSpan.Zero)
        {
            BeginWeek();
            return;
        }
        OnlineQuestManager.strTime = btnWeeklyMission.note.Text = countWaitting.TotalDays < 1 ? countWaitting.ToStringDDHHMMSS() : Text("txt_event_day", countWaitting.Days);
    }

    void BeginWeek()
    {
        OnlineQuestManager.ResetAll();
        timeWaittingQuest = ItemManager.Now.AddSeconds(ItemManager.timeResetWeek);
        ItemManager.WriteTimestamp("TimeBattlePass", timeWaittingQuest);
        countWaitting = timeWaittingQuest - ItemManager.Now;
    }

    static void Show(Component part, bool isShown) => part?.Host.SetActive(isShown);
}
