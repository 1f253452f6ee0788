using Torvane.TZScript.UI;
using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>
/// Where one can go from the home screen, and from which level on. A tab or card comes up by itself as soon as what it leads to is built; who builds a place
/// may take its tabs along.
/// </summary>
public partial class HomeController
{
    public const int FirstQuestLevel = 5;

    const int FirstClanLevel = 20, FirstShopLevel = 5, FirstCardLevel = 9, FirstEventLevel = 12;
    const float TutorialDelay = 0.5f;

    /// <summary>Through a door to its place.</summary>
    public void Enter(PlaceDoor door) => AfterTutorial(door.Enter);

    public void ClickSingleplayer()
    {
        ChatHandler.Disconnected();
        motion.LeapAhead();
        LoadScene("ChoseLevel");
    }

    public void ClickUpgrade()
    {
        if (ItemManager.clickUpgradeHome == 0)
            ItemManager.clickUpgradeHome = 1;
        LoadScene("Upgrade");
    }

    /// <summary>To a certain ship in the hangar.</summary>
    public void ClickShip(int ship)
    {
        ItemManager.clickUpgradeHome = 2; // no other ship is pointed out
        ItemManager.shipRecommend = ship;
        LoadScene("Upgrade");
    }

    [Tab(Place.Rewards, 50)]
    static PlaceTab AwardsTab() => new("trophy", "btn_awards")
    {
        Scene = "DailyTask", FromLevel = FirstQuestLevel, Sign = static () => NewQuestManager.CheckNotiQuest() || AchivermentManager.CheckNoti() ? -1 : 0,
    };

    public void ClickDailyTask()
    {
        if (IsOpen(FirstQuestLevel))
            LoadScene("DailyTask");
    }

    [Card(Shelf.Solo, 40)]
    static PlaceCard ChallengeCard() => !Built.Screen("DailyChallenge") ? null : new("btn_challenge", static () => Instance.ClickDailyChallenge())
    {
        Palette = "card-gold", Picture = static () => new Icon("skull", 150),
    };

    public void ClickDailyChallenge() => LoadScene("DailyChallenge");

    [Card(Shelf.Offers, 50)]
    static PlaceCard VipCard() => !Built.Screen("Vip") || IsNewbie ? null : new("btn_vip", static () => Instance.ClickVip()) { Palette = "card-gold", Picture = static () => new Icon("vip", 150) };

    public void ClickVip() => LoadScene("Vip");

    /// <summary>A page of a single card would be a detour.</summary>
    [Tab(Place.Modes, 10)]
    static PlaceTab SoloTab() => CardAttribute.Of(Shelf.Solo).Length < 2 ? null : new("planet", "tab_solo") { Scene = "Home", Cards = Shelf.Solo };

    [Tab(Place.Modes, 20)]
    static PlaceTab RivalsTab() => !Built.Screen("EndLessChose") ? null : new("swords", "tab_rivals", static () => Instance.GoMulti()) { Scene = "Home", FromLevel = GAMESTATE.LEVEL_PVP_UNLOCK };

    public void ClickMultiplayer() => AfterTutorial(GoMulti);

    /// <summary>To the lobby of the matches against others.</summary>
    public void GoMulti()
    {
        if (!IsOpen(GAMESTATE.LEVEL_PVP_UNLOCK, "msg_pass_x_lv_campaign_first"))
            return;
        AsynDateTime.Instance.AsynInternetTime(null);
        ItemManager.isReplayPvP = false;
        ChatHandler.Disconnected();
        if (!RoomManager.CheckConnection())
            return;
        if (SyncDataUtil.GetNameUser("") == "")
        {
            DialogInputName.Show(null);
            return;
        }
        if (PVPRandomModeController.isInit)
        {
            LoadScene("EndLessChose");
            return;
        }
        Log.Info("Load PVP Setting");
        WaitScene.ShowLoading();
        PavoRequestBehaviour.RequestPvPSetting(static schedule =>
        {
            WaitScene.HideLoading();
            if (schedule.status != Reply.OK)
            {
                ToastManager.Show(Text("msg_check_internet"));
                return;
            }
            if (schedule.pvpR is { } random)
                PVPRandomModeController.Init(random.ontime, random.ontime ? random.tillEndMs : random.tillNextMs);
            TakeSchedule(schedule);
            LoadScene("EndLessChose");
        });
    }

    [Card(Shelf.Me, 20)]
    static PlaceCard ClanCard() => !Built.Screen("ClanHome") ? null : new("btn_clan", static () => Instance.ClickClan()) { FromLevel = FirstClanLevel + 1, Picture = static () => new Icon("clan", 150) };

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
        else if (!IsOpen(FirstClanLevel, "msg_pass_x_lv_campaign_first"))
            return;
        else if (SyncDataUtil.GetNameUser("") is not { Length: > 0 } name)
            DialogInputName.Show(PavoRequestBehaviour.InitClan);
        else
        {
            (GAMESTATE.user_id, GAMESTATE.name) = (WKMonoAccount.primeAccountId, name);
            ChatHandler.Disconnected();
            PavoRequestBehaviour.InitClan();
        }
    }

    [Tab(Place.Shop, 10)]
    static PlaceTab ShopTab() => !Built.Popup<DialogInapp>() ? null : new("shop", "btn_shop", static () => DialogInapp.Show(3, true, null, 1)) { FromLevel = FirstShopLevel };

    public void ClickShop()
    {
        if (!IsOpen(FirstShopLevel))
            return;
        CheckShowAvatar(false);
        DialogInapp.Show(3, true, null, 1);
    }

    [Tab(Place.Hangar, 60)]
    static PlaceTab CardTab() => !Built.Screen("Card") ? null : new("talent", "btn_cards") { Scene = "Card", FromLevel = FirstCardLevel };

    public void ClickCard()
    {
        if (IsOpen(FirstCardLevel))
            AfterTutorial(GoCard);
    }

    [Tab(Place.Chests, 10)]
    static PlaceTab ChestTab() => !Built.Popup<SpinController>() ? null : new("chest", "btn_chests", static () => SpinController.Show());

    public void ClickSpin()
    {
        CheckShowAvatar(false);
        SpinController.Show();
    }

    public void ClickService()
    {
        UIService.Show();
        notiMenu.Count = 0;
        WKEncryptedData.SetInt("CountShowNotiMenu", 1);
    }

    [Tab(Place.People, 40)]
    static PlaceTab RanksTab() => !Built.Screen("NewLeaderBoard") ? null : new("trophy", "btn_ranking", static () => Instance.ClickLeaderboard()) { Scene = "Home", FromLevel = FirstClanLevel + 1 };

    public void ClickLeaderboard()
    {
        if (!Web.Reachable)
        {
            ToastManager.Show(Text("msg_check_internet"));
            return;
        }
        ItemManager.isLoginFBInvite = false;
        if (!FirebaseManager.GEttop30)
        {
            LoadScene("NewLeaderBoard");
            return;
        }
        UIWating.Show();
        TestQueryLeaderboard.RequestLeaderBoardGlobal(isRead => Next(isRead, () => TestQueryLeaderboard.RequestLeaderBoardCountry(
            isRead => Next(isRead, () =>
            {
                UIWating.Hide();
                LoadScene("NewLeaderBoard");
            }), Fail)), Fail);

        // A board that cannot be read must not hold the player.
        static void Next(bool isRead, Action next)
        {
            if (isRead)
                next();
            else
                Fail(Text("msg_check_internet"));
        }

        static void Fail(string error) => UIWating.Hide(error);
    }

    [Tab(Place.People, 10)]
    static PlaceTab ProfileTab() => !Built.Part<UIFriendLeaderboard>() ? null : new("user", "tab_me", static () => Instance.ClickAvatar()) { Scene = "Home" };

    /// <summary>Opens the player's own profile, unless something else is going on.</summary>
    public void ClickAvatar()
    {
        if (PopupManager.Instance.popupStacks.Any(static popup => popup.Alive()) || !_loaded || BasePopup.hidingPopup != null || GAMESTATE.isWaitting
            || ItemManager.isShowDailyGift || ItemManager.isRewardDailyGift || ItemManager.isTutorial || ItemManager.isPlayingMiniEvent)
            return;
        CheckShowAvatar(false);
        user = GAMESTATE.Us;
        if (WKMonoAccount.socialAccountType == AccountType.None && SyncDataUtil.GetNameUser("") == "")
            DialogInputName.Show(() => CheckShowAvatar(true));
        else
            PopupManager.Instance.Show_Profile(user, imgAvatar.Picture, true, "--", "--");
    }

    public void ClickFirstLoginFB() => DialogEmailRegister.Show();

    [Card(Shelf.Solo, 10)]
    static PlaceCard RaduvizoZCard() => !Built.Screen("RaduvizoZHome") ? null : new("btn_raduvizoz", static () => Instance.ClickRaduvizoZ())
    {
        IsWide = true, Palette = "card-purple", Picture = static () => ShipPicture.OfPlayer(200),
    };

    public void ClickRaduvizoZ()
    {
        WaitScene.LoadScene("RaduvizoZHome");
        RaduvizoZManager.CheckingCurrentSeason();
        ItemManager.isQuestAvaiable = false;
    }

    public void ClickGuardian() => LoadBattle("LoadingGuardian");

    public void ClickEventMKTVideo() => LoadBattle("LoadingVideo");

    [Card(Shelf.Sky, 20)]
    static PlaceCard BigEventCard() => !Built.Screen("Event") ? null : new("btn_big_event", static () => Instance.ClickGoBigEvent());

    public void ClickGoBigEvent() => WaitScene.LoadScene("Event");

    [Tab(Place.Modes, 30)]
    static PlaceTab EventsTab() => !Built.Popup<UIEventList>() ? null : new("planet", "btn_events", static () => Instance.ClickEvent()) { Scene = "Home", FromLevel = FirstEventLevel };

    public void ClickEvent()
    {
        if (!IsOpen(FirstEventLevel, "msg_pass_level_to_unlock"))
            return;
        UIEventList.Show();
    }

    [Card(Shelf.Offers, 60)]
    static PlaceCard ChronoCard() => !Built.Popup<UIChronoShop>() ? null : new("btn_chrono_shop", static () => Instance.ClickChronoShop()) { FromLevel = FirstEventLevel, Picture = static () => new Icon("clock", 150) };

    public void ClickChronoShop()
    {
        if (IsOpen(FirstEventLevel, "msg_pass_level_to_unlock"))
            UIChronoShop.Show();
    }

    [Tab(Place.Rewards, 30)]
    static PlaceTab PassTab() => !Built.Popup<UIBattlePass>() ? null : new("medal", "btn_battle_pass", ShowBattlePass)
    {
        FromLevel = FirstEventLevel + 1, Sign = static () => IsPassWaiting ? -1 : 0,
    };

    public void ClickShowBattlePass() => ShowBattlePass();

    [Tab(Place.Rewards, 40)]
    static PlaceTab MissionTab() => !Built.Popup<UIOnlineQuest>() ? null : new("target", "btn_mission", static () => UIOnlineQuest.Show())
    {
        FromLevel = FirstLevelWithWeekly, Sign = static () => OnlineQuestManager.IsNotiQuestDone() ? -1 : 0,
    };

    public void ClickShowMission() => UIOnlineQuest.Show();

    [Card(Shelf.Sky, 10)]
    static PlaceCard SevenDaysCard() => !Built.Popup<UINewbieEvent>() || !IsNewbie ? null : new("btn_seven_days", static () => Instance.ClickEvent7Day())
    {
        Sign = static () => NewbieEventManager.IsNotiNewbieEvent() ? -1 : 0,
    };

    public void ClickEvent7Day() => UINewbieEvent.Show();

    [Card(Shelf.Offers, 80)]
    static PlaceCard GratefulCard() => !Built.Popup<UIGrateful>() ? null : new("btn_gratitude", static () => Instance.ClickGrateful()) { Palette = "card-red", Picture = static () => new Icon("heart", 150) };

    public void ClickGrateful() => UIGrateful.Show();

    [Card(Shelf.Offers, 70)]
    static PlaceCard TorvaneShopCard() => !Built.Popup<UITorvaneShop>() ? null : new("btn_torvane_shop", static () => Instance.ClickTorvaneShop()) { Palette = "card-purple", Picture = static () => new Icon("crown", 150) };

    public void ClickTorvaneShop() => UITorvaneShop.Show();

    [Card(Shelf.Me, 30)]
    static PlaceCard EmotesCard() => !Built.Popup<UIEmoteCollection>() ? null : new("btn_emotes", static () => Instance.ClickOpenEmotionCollection()) { Picture = static () => new Icon("chat", 150) };

    public void ClickOpenEmotionCollection() => UIEmoteCollection.Show();

    static void ShowBattlePass()
    {
        BattlePassManager.Type = BattlePassManager.MAIN;
        UIBattlePass.Show();
    }

    static bool IsPassWaiting
    {
        get
        {
            var isPaid = BattlePassManager.GetBattlePassBuyed() == 1;
            return Enumerable.Range(0, BattlePassManager.GetBattlePassLevel())
                .Any(level => !BattlePassManager.GetBattleFreeClaimed(level) || isPaid && !BattlePassManager.GetBattlePaidClaimed(level));
        }
    }

    static void GoCard()
    {
        ItemManager.cardRecommend = Rand.Looks.Range(0, 10);
        LoadScene("Card");
    }

    static void LoadBattle(string scene)
    {
        WaitScene.LoadScene(scene);
        ItemManager.isQuestAvaiable = false;
    }

    static void LoadScene(string scene)
    {
        ItemManager.isHome = false;
        WaitScene.LoadScene(scene);
    }

    /// <summary>Tells the player from which level on it is.</summary>
    static bool IsOpen(int level, string message = "msg_require_level")
    {
        if (ItemManager.PlayerLevel >= level)
            return true;
        ToastManager.Show(Text(message, level));
        return false;
    }

    /// <summary>The guide that points at the button goes first.</summary>
    void AfterTutorial(Action go)
    {
        if (!ItemManager.isTutorial)
        {
            go();
            return;
        }
        tutorialMode.OrNull()?.HideTutorial();
        After(TutorialDelay, go);
    }
}
