using Torvane.TZScript.UI;

namespace Torvane;

/// <summary>What the buttons of the home screen do, and from which level on.</summary>
public partial class HomeController
{
    public const int FirstQuestLevel = 5;

    public const int FirstShopLevel = 5;
    const int FirstClanLevel = 20, FirstEventLevel = 12;
    const float TutorialDelay = 0.5f;

    /// <summary>Through a door to its place.</summary>
    public void Enter(PlaceDoor door) => AfterTutorial(door.Enter);

    /// <summary>The button names a level, so the map goes on to it by itself. The road above it only leads to the map.</summary>
    public void ClickPlay()
    {
        ItemManager.isPassCampaign = true;
        ClickSingleplayer();
    }

    public void ClickSingleplayer()
    {
        motion.LeapAhead();
        LoadScene("ChoseLevel");
    }

    public void ClickUpgrade() => AfterTutorial(static () =>
    {
        if (ItemManager.clickUpgradeHome == 0)
            ItemManager.clickUpgradeHome = 1;
        LoadScene("Upgrade");
    });

    /// <summary>To the card that costs nothing.</summary>
    public void GoCard()
    {
        ItemManager.cardRecommend = Cards.Free;
        LoadScene(TalentManager.Scene);
    }

    /// <summary>To a certain ship in the hangar.</summary>
    public void ClickShip(int ship)
    {
        ItemManager.clickUpgradeHome = 2; // no other ship is pointed out
        ItemManager.shipRecommend = ship;
        LoadScene("Upgrade");
    }

    /// <summary>To what waits first behind it, else to the quests of the day.</summary>
    public void ClickDailyTask()
    {
        if (IsOpen(FirstQuestLevel))
            btnDailyTask.door.Enter();
    }

    public void ClickVip() => LoadScene("Vip");

    public void ClickMultiplayer() => AfterTutorial(GoMulti);

    /// <summary>To the lobby of the matches against others.</summary>
    public static void GoMulti()
    {
        if (!IsOpen(GAMESTATE.LEVEL_PVP_UNLOCK))
            return;
        AsynDateTime.Instance.AsynInternetTime(null);
        ItemManager.isReplayPvP = false;
        if (!RoomManager.CheckConnection())
            return;
        if (SyncDataUtil.GetNameUser("") == "")
        {
            DialogInputName.Show(GoMulti);
            return;
        }
        if (PVPRandomModeController.isInit)
        {
            LoadScene("EndLessChose");
            return;
        }
        Log.Info("Load PVP Setting");
        WaitScene.ShowLoading();
        AskSchedule(static schedule =>
        {
            WaitScene.HideLoading();
            if (schedule.status != Reply.OK)
            {
                ToastManager.Show(Text("msg_check_internet"));
                return;
            }
            TakeSchedule(schedule);
            LoadScene("EndLessChose");
        });
    }

    public void ClickClan()
    {
        if (IsOpen(FirstClanLevel + 1))
            AfterTutorial(GoClan);
    }

    public void GoClan()
    {
        if (RoomManager.CheckConnection())
            EnterClan();
    }

    /// <summary>To the player's clan. Whoever has no name yet gives himself one first.</summary>
    public static void EnterClan()
    {
        if (!GAMESTATE.isClan)
            ToastManager.Show(Text("msg_coming_soon"));
        else if (!IsOpen(FirstClanLevel))
            return;
        else if (SyncDataUtil.GetNameUser("") is not { Length: > 0 } name)
            DialogInputName.Show(EnterClan);
        else
        {
            (GAMESTATE.user_id, GAMESTATE.name) = (WKMonoAccount.primeAccountId, name);
            PavoRequestBehaviour.InitClan();
        }
    }

    public void ClickService() => UIService.Show();

    /// <summary>Opens the player's own profile, unless something else is going on.</summary>
    public void ClickAvatar()
    {
        if (PopupManager.Instance.popupStacks.Any(static popup => popup.Alive()) || !_loaded || BasePopup.hidingPopup != null || GAMESTATE.isWaitting
            || ItemManager.isShowDailyGift || ItemManager.isRewardDailyGift || ItemManager.isTutorial || ItemManager.isPlayingMiniEvent)
            return;
        CheckShowAvatar(false);
        UIFriendLeaderboard.ShowOwn();
    }

    /// <summary>It has a present, once.</summary>
    public static bool MaySignIn => Built.Popup<DialogEmailRegister>() && ItemManager.PlayerLevel > LastLevelWithoutMail
        && !WKMonoAccount.GetAccountLinked(AccountType.Email) && WKEncryptedData.GetInt("ClaimFirstLoginEmail") == 0;

    public static void ClickFirstLoginFB() => DialogEmailRegister.Show();

    public void ClickRaduvizoZ()
    {
        WaitScene.LoadScene("RaduvizoZHome");
        RaduvizoZManager.CheckingCurrentSeason();
    }

    public void ClickGuardian() => WaitScene.LoadScene("LoadingGuardian");

    public void ClickEventMKTVideo() => WaitScene.LoadScene("LoadingVideo");

    public void ClickGoBigEvent() => EventController.ClickEvent();

    public static void ClickEvent()
    {
        if (IsOpen(FirstEventLevel))
            UIEventList.Show();
    }

    static void LoadScene(string scene)
    {
        ItemManager.isHome = false;
        WaitScene.LoadScene(scene);
    }

    /// <summary>Tells the player from which level on it is.</summary>
    static bool IsOpen(int level)
    {
        if (ItemManager.PlayerLevel >= level)
            return true;
        ToastManager.Show(Text("msg_require_level", level));
        return false;
    }

    /// <summary>The guide that points at the button goes first. Whoever has opened something else by then stays with that.</summary>
    void AfterTutorial(Action go)
    {
        if (!ItemManager.isTutorial)
        {
            go();
            return;
        }
        var guide = tutorialMode.OrNull();
        var way = guide?.goal ?? go;
        After(TutorialDelay, () =>
        {
            if (IsFree)
                way();
        });
        guide?.HideTutorial();
    }
}
