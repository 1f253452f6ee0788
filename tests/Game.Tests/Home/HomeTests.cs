/*
 * Plays the home screen in a test game: its buttons, the reminders, guides and introductions that
 * a visit starts by itself, and its gifts. Open prepares a quiet visit, with offers and new
 * features marked as seen, and loads "Home"; a test about one of these sets its mark back. A press
 * on a way out shows in Next at once, while Scenes.Current follows after the transition. Tests
 * about dates replace the functions of MachineClock, and a few call static methods of
 * HomeController without a screen.
 */
namespace Torvane;

/// <summary>The home screen: what a visit does by itself, and where its buttons lead.</summary>
public sealed class HomeTests : IDisposable
{
    readonly TestGame game = new();

    static HomeController Home => HomeController.Instance;

    /// <summary>
    /// Null as long as no way out was taken, which is how tests prove that a press led nowhere.
    /// </summary>
    static string Next => WaitScene.Instance.nameSceneNext;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// What could open by itself is marked as seen before the load, so that it cannot cover the
    /// buttons. Tests that want an introduction set its FeatureStage back to 0 after Open.
    /// </summary>
    void Open(int level = 9, bool knowsCards = true)
    {
        WKEncryptedData.SetInt(TutorialMode.WayToCards, knowsCards ? 1 : 0);
        DecodeData.Set(GAMESTATE.LEVEL, level);
        ItemManager.CountOffer(); // that of the day was seen
        for (var stage = 1; stage <= 4; stage++)
            Prefs.SetInt("FeatureStage" + stage, 1); // and all that is new
        GAMESTATE.countLoading++; // he comes from a battle
        game.Load("Home");
        game.Run(0.7); // its parts have come to their places
    }

    [Fact]
    public void Each_way_leads_to_its_screen()
    {
        // The buttons come as functions because Open loads the screen anew in each round; a button
        // fetched here would belong to no screen or to an old one.
        foreach (var (button, scene) in new (Func<Button>, string)[]
        {
            (static () => Home.btnSingleplayer, "ChoseLevel"), (static () => Home.btnUpgrade, "Upgrade"), (static () => Home.btnDailyTask, "DailyTask"),
        })
        {
            Open();
            game.Press(button());
            Assert.Equal((scene, false), (Next, ItemManager.isHome));
            Assert.True(game.RunUntil(() => Scenes.Current == scene, 2));
        }
    }

    [Fact]
    public void The_sky_turns_with_the_days_also_for_who_stays()
    {
        var day = 0;
        // Date and elapsed time both read the captured day, so raising it moves the two clocks
        // together.
        MachineClock.UtcNow = () => new DateTime(2027, 1, 13, 12, 0, 0, DateTimeKind.Utc).AddDays(day);
        MachineClock.Elapsed = () => day * 86_400;
        Web.Server = LocalWorld.Answer;
        WKEncryptedData.SetInt("DayTotalPlay", 20); // the days of a newcomer are over
        Open(60);
        List<string> seen = [], now = [];
        // From the second round on, the day has changed under the open screen. The list seen notes
        // what that screen makes of it, and now what a freshly loaded one shows; equal lists mean
        // that a player who stays misses nothing.
        for (; day < 60; day += 6)
        {
            game.Run(1.1);
            seen.Add(Sky());
            Open(60);
            now.Add(Sky());
        }
        Assert.Equal(now, seen);
        Assert.Equal("THE TIDE, BOSS HUNTER", string.Join(", ", now.Distinct()));

        static string Sky() => Scenes.Find<SkyEvent>() is { shown: not null } sky ? sky.name.Text : "";
    }

    [Fact]
    public void Each_reminder_comes_three_times_or_until_it_is_followed()
    {
        AchivermentManager.levelPassCampaignMode = 9; // a star is waiting
        WKEncryptedData.SetInt("DayTotalPlay", 2);
        List<string> seen = [];
        for (var visit = 0; visit < 9; visit++)
        {
            // The waiting times are lifted before each visit, so that they cannot hold a reminder
            // back and the number of showings decides.
            foreach (var key in new[] { GAMESTATE.TIME_NOTI_FREE_TODAY, GAMESTATE.TIME_NOTI_SPIN, GAMESTATE.TIME_NOTI_ACHIVEMENT, GAMESTATE.TIME_NOTI_SHOWED })
                WKEncryptedData.SetFloat(key, float.MaxValue); // it was long ago
            Open();
            game.Run(3);
            // The reminder is known by the name of its handler, so renaming Tap makes this find
            // nothing.
            var reminder = GoldInapp.Instance.Host.AllInChildren<IconButton>().Find(static button => button.Clicked?.Method.Name == "Tap");
            seen.Add(reminder == null ? "" : Tests.PageText.Of(reminder));
            // The fifth visit is the second with the wheel. Following it ends it early, so the
            // wheel comes twice where gift and trophy come three times. The ninth visit has
            // nothing left, hence the space at the end of the expected text.
            if (visit == 4)
            {
                game.Press(reminder);
                game.Run(2);
                game.CloseAll();
            }
        }
        Assert.Equal("[gift] [gift] [gift] [wheel] [wheel] [trophy] [trophy] [trophy] ", string.Join(" ", seen));
    }

    [Fact]
    public void Rewards_lead_to_the_page_where_some_wait()
    {
        // The daily reward is claimed beforehand, so the star is what waits, and the button leads
        // to the achievements instead of "DailyTask".
        QuestTrack.Daily.AddProgress((int)NewDailyQuestID.LOGIN, 1);
        QuestTrack.Daily.ClaimAll();
        AchivermentManager.levelPassCampaignMode = 9; // a star is waiting
        Open();
        game.Press(Home.btnDailyTask);
        Assert.Equal("Achivement", Next);
    }

    [Fact]
    public void Play_leads_to_the_next_level_though_the_player_was_to_come_back_to_another()
    {
        // Level 7 is the leftover wish to return; Play has to pass over it and offer 9, the next
        // level.
        DecodeData.Set(GAMESTATE.LEVEL, 9);
        (ItemManager.isBackSelectLV, ItemManager.levelShowRecommend) = (true, 7); // and has gone home from the hangar
        Open();
        game.Press(Home.btnSingleplayer);
        Assert.True(game.RunUntil(static () => UICustomItem.hasInstance, 5));
        Assert.Equal(9, GameManager.levelScene);
    }

    [Fact]
    public void The_spin_event_is_announced_at_the_chests()
    {
        (ItemManager.isSpinEvent, ItemManager.timeSpinEvent) = (true, 100);
        Open();
        Assert.True(Home.spinEvent.Host.Active);
        ItemManager.isSpinEvent = false;
        // The screen is not loaded again, so it has to notice the end by itself.
        game.Run(1.1);
        Assert.False(Home.spinEvent.Host.Active);
    }

    [Fact]
    public void A_guide_shows_the_way_to_the_free_card_once()
    {
        Open(knowsCards: false);
        Assert.True(game.RunUntil(static () => ItemManager.isTutorial, 2));
        game.Run(1);
        for (var press = 0; press < 2; press++) // an impatient player
        {
            Input.PressKey(Key.Enter);
            game.Step(2);
            Input.ReleaseKey(Key.Enter);
            game.Step(2);
        }
        Assert.True(game.RunUntil(static () => Scenes.Current == "Card", 3));
        game.Run(1);
        Assert.True(CardManager.instance.tutorialMode.tutorialObj.Active); // there she points at the card
        game.Press(CardManager.instance.main);
        game.Run(1);
        Assert.Equal((1, false), (Cards.Level(Cards.Free), CardManager.instance.tutorialMode.tutorialObj.Active));
        // The mark is cleared once more, but the free card is already taken, so no guide may
        // start.
        Open(knowsCards: false);
        game.Run(2);
        Assert.False(ItemManager.isTutorial);
    }

    [Fact]
    public void What_a_victory_has_named_is_not_introduced_again()
    {
        Open();
        Prefs.SetInt("FeatureStage2", 0);
        Home.uiHomeBtn.CheckShowNewFeature();
        Assert.Equal(LocalizationManager.GetLocalizedValue("btn_torvane_shop"), UINewFeature.Instance.txtFeature.Text);
    }

    [Fact]
    public void What_the_player_has_found_is_not_introduced()
    {
        Open(13);
        Prefs.SetInt("FeatureStage3", 0);
        // Opening the card counts as finding it, so the introduction goes on to the videos.
        CardAttribute.Of(Shelf.Offers).Single(static card => card.Name == "title_piggy_bank").Press();
        game.CloseAll();
        Home.uiHomeBtn.CheckShowNewFeature();
        Assert.Equal(LocalizationManager.GetLocalizedValue("btn_videos"), UINewFeature.Instance.txtFeature.Text);
    }

    [Fact]
    public void A_visit_introduces_one_stage()
    {
        Open(13);
        for (var stage = 1; stage <= 3; stage++)
            Prefs.SetInt("FeatureStage" + stage, 0);
        Home.uiHomeBtn.CheckShowNewFeature();
        game.Settle();
        game.PressBack();
        // The first popup is gone, yet more is due: the rest waits for the next check and does not
        // follow on its own.
        Assert.Equal((false, true), (UINewFeature.hasInstance, Home.uiHomeBtn.IsShowNewFeature()));
        Home.uiHomeBtn.CheckShowNewFeature();
        Assert.Equal(LocalizationManager.GetLocalizedValue("title_piggy_bank"), UINewFeature.Instance.txtFeature.Text);
    }

    /// <summary>He comes by the way that players take, and not as tests load a screen.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Who_comes_home_meets_what_is_new_unless_he_has_come_for_something(bool isAsked)
    {
        Open(13);
        Prefs.SetInt("FeatureStage3", 0);
        // Open has loaded Home directly. Leaving for "ChoseLevel" first lets Home start by the
        // usual transition, or by a tab that asks for one of its pages.
        game.Load("ChoseLevel");
        GAMESTATE.countLoading++; // he has flown there
        if (isAsked)
            TabAttribute.Of(Place.Modes)[0].Press();
        else
            WaitScene.LoadScene("Home");
        Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 2));
        game.Run(0.8);
        Assert.Equal((!isAsked, isAsked), (UINewFeature.hasInstance, CardPage.IsOpen));
        if (isAsked)
            return;
        var first = UINewFeature.Instance.txtFeature.Text;
        // An Enter that comes soon after the popup opened must not turn it to the next feature; a
        // second later it does.
        Assert.Equal(first, AfterEnter()); // he wanted to play
        game.Run(1);
        Assert.NotEqual(first, AfterEnter());

        string AfterEnter()
        {
            Input.PressKey(Key.Enter);
            game.Step(2);
            Input.ReleaseKey(Key.Enter);
            game.Step(2);
            return UINewFeature.Instance.txtFeature.Text;
        }
    }

    /// <summary>
    /// Stages 2 and 3 are due. The first return is cut short before anything shows, so the
    /// introduction has to come on the second, where an early click must not close it. The third
    /// return follows no battle and shows nothing; the fourth does, because countLoading rose
    /// again.
    /// </summary>
    [Fact]
    public void What_is_new_stops_nobody_who_is_quick_and_comes_once_after_a_battle()
    {
        Open(13);
        Prefs.SetInt("FeatureStage2", 0);
        Prefs.SetInt("FeatureStage3", 0);
        GAMESTATE.countLoading++;
        Return();
        game.Run(0.4);
        Input.PressKey(Key.Enter);
        game.Step(2);
        Input.ReleaseKey(Key.Enter);
        Assert.True(game.RunUntil(static () => Scenes.Current == "ChoseLevel", 2));
        Return();
        Assert.True(game.RunUntil(static () => UINewFeature.hasInstance, 1)); // it was not lost
        game.Run(0.5);
        Click(); // meant for PLAY
        Assert.True(UINewFeature.Instance.IsShowed);
        game.Settle();
        game.Run(0.4);
        Click();
        Assert.False(UINewFeature.hasInstance);
        Return();
        game.Run(2);
        Assert.False(UINewFeature.hasInstance);
        GAMESTATE.countLoading++;
        Return();
        Assert.True(game.RunUntil(static () => UINewFeature.hasInstance, 1));

        void Return()
        {
            game.Load("ChoseLevel");
            WaitScene.LoadScene("Home");
            Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 2));
        }

        void Click()
        {
            Input.Press(default);
            game.Step(2);
            Input.Release();
            game.Run(0.3);
        }
    }

    [Fact]
    public void The_next_ship_shows_its_price_and_leads_to_itself()
    {
        DecodeData.Set(GAMESTATE.GOLD, 5000);
        for (var owned = 1; owned <= 3; owned++)
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(owned), 1);
        Open();
        var road = Scenes.Find<Road>();
        // Ships 1 to 3 are owned, so 4 is next, and 5000 of its 20000 gold are 25%.
        Assert.Equal((4, "25%"), (road.ship, road.shipNote.Text));
        game.Press(road.shipStop);
        Assert.True(game.RunUntil(static () => IconPickUpgrade.instance != null && IconPickUpgrade.instance.index == 4, 2));
    }

    [Fact]
    public void Gold_that_comes_in_on_the_home_screen_counts_for_the_next_ship_at_once()
    {
        for (var owned = 1; owned <= 3; owned++)
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(owned), 1);
        Open();
        var road = Scenes.Find<Road>();
        // The sum is the full price of the next ship. Home is not loaded again, so the note must
        // update itself.
        GoldInapp.UpdateGold(ShipPrice.OfUnlock(road.ship).Amount, CollectGold.GoldOffline, PVPType.PvP1vs1);
        Assert.True(game.RunUntil(() => road.shipNote.Text == "100%", 2));
    }

    /// <summary>
    /// Level, gold, and the ship that is announced, 0 for none. One gold less than 20000 or one
    /// level less than 9 is not enough.
    /// </summary>
    [Theory]
    [InlineData(9, 20000, 4), InlineData(9, 19999, 0), InlineData(8, 20000, 0)]
    public void A_ship_that_came_into_reach_is_announced_once(int level, int gold, int ship)
    {
        DecodeData.Set(GAMESTATE.GOLD, gold);
        Open(level);
        Assert.Equal(ship != 0, UIShipUnlocked.hasInstance);
        if (ship == 0)
            return;
        UIShipUnlocked.Instance.ClickGetNow();
        Assert.True(game.RunUntil(() => IconPickUpgrade.instance != null && IconPickUpgrade.instance.index == ship, 4));
        Open(level);
        Assert.False(UIShipUnlocked.hasInstance);
    }

    [Fact]
    public void A_page_lies_over_what_was_open_and_the_screen_rests_under_it()
    {
        Open();
        DialogConfirm.Show("Now?");
        game.Settle();
        DialogInapp.ShowItems();
        game.Settle();
        game.Step();
        // The higher sibling index lies on top, so the page covers the older dialog.
        Assert.True(DialogInapp.Instance.Transform.SiblingIndex > DialogConfirm.Instance.Transform.SiblingIndex);
        // Alpha 0 hides the home canvas while the page covers it. Closing the page has to bring it
        // back, or the player would face an empty screen.
        Assert.Equal(0, Home.canvas.Get<CanvasGroup>().Alpha);
        game.PressBack();
        game.Settle();
        Assert.Equal(1, Home.canvas.Get<CanvasGroup>().Alpha);
    }

    /// <summary>
    /// The first stops expected from a level on; the level itself can be one, as 12 at level 12
    /// shows. The road may show more than are listed. For 198 none are listed, so there the check
    /// of the range does the work.
    /// </summary>
    [Theory]
    [InlineData(2, 3, 4), InlineData(9, 10, 12), InlineData(12, 12, 16), InlineData(13, 16, 20), InlineData(198)]
    public void The_road_shows_what_the_next_levels_bring(int level, params int[] stops)
    {
        Open(level);
        var shown = Scenes.Find<Road>().levels;
        Assert.Equal(stops, shown.Take(stops.Length));
        Assert.All(shown, static at => Assert.InRange(at, 1, SyncDataUtil.MAX_LEVEL));
    }

    /// <summary>Who has won all levels and owns all ships has no level to look forward to, but stars, parts of golden ships, and bosses.</summary>
    [Fact]
    public void After_the_last_level_the_road_shows_what_is_left_and_leads_there()
    {
        // A value of 1 for each level adds up to MAX_LEVEL of the 210 in the first goal.
        for (var level = 1; level <= SyncDataUtil.MAX_LEVEL; level++)
            DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + level, 1);
        for (var owned = 1; owned <= IconPickUpgrade.LastSoldShip; owned++)
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(owned), 1);
        WKEncryptedData.SetInt("CampaignWon", 1);
        Open(SyncDataUtil.MAX_LEVEL);
        var road = Scenes.Find<Road>();
        // A ship of 0 means that none is left to buy.
        Assert.Equal((0, 3), (road.ship, road.goals.Count));
        Assert.Equal([$"{SyncDataUtil.MAX_LEVEL}/210", "0/8"], road.goals.Take(2).Select(static goal => goal.Host.InChildren<Label>().Text));
        game.Press(road.goals[0]);
        Assert.True(game.RunUntil(static () => Scenes.Current == "ChoseLevel", 2));
    }

    [Fact]
    public void A_screen_that_is_left_as_soon_as_it_opens_takes_no_more_presses()
    {
        Open();
        WaitScene.LoadScene("ChoseLevel");
        Assert.True(game.RunUntil(static () => Scenes.Current == "ChoseLevel", 2));
        // The next request comes while the transition still uncovers the screen. The loading cover
        // has to be up again within eight steps, although the scene is still the old one, so that
        // presses cannot reach it.
        game.Run(0.2); // it is still clearing
        WaitScene.LoadScene("Home");
        game.Step(8);
        Assert.Equal(("ChoseLevel", true), (Scenes.Current, WaitScene.Instance.contentLoading.Active));
    }

    [Fact]
    public void A_ship_that_was_just_bought_greets_the_player_until_he_chooses_another()
    {
        DecodeData.Set(GAMESTATE.GOLD, 20000);
        for (var owned = 1; owned <= 3; owned++)
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(owned), 1);
        Look(4);
        game.Press(IconPickUpgrade.instance.upgradeUnlock.button);
        game.Press(DialogConfirm.Instance.YesButton);
        game.Settle();
        Assert.Equal(4, Greeting());
        Look(2);
        game.Press(IconPickUpgrade.instance.btnFavourite);
        Assert.Equal(2, Greeting());
        Inventory.SetUnlockShipSkin("21", 1, SkinUnlockType.Gold, "");
        Look(2);
        IconPickUpgrade.instance.ShowSkin(1);
        game.Press(UIUpgradeShip.instance.skins.equip);
        ItemManager.SetSuperWing(5, 1, ItemSource.Compensation, "");
        // The wing is number 5 in the inventory but place 4 for equipping, and wingIndex reads 5
        // again.
        ItemManager.SetSuperWingEquip(2, 4);
        Assert.Equal((2, 1, 5), (Greeting(), CardStart.instance.shipContainer.Skin.skinIndex, CardStart.instance.shipContainer.currentSuperWing.wingIndex));

        void Look(int ship)
        {
            game.Load("Upgrade");
            game.Run(0.3);
            IconPickUpgrade.instance.HandClickSpaceship(ship);
            game.Run(0.6);
        }

        int Greeting()
        {
            Open();
            // shipIndex counts from 0, ship numbers from 1.
            return CardStart.instance.shipContainer.Skin.shipIndex + 1;
        }
    }

    [Fact]
    public void What_the_level_has_not_opened_says_so_and_stays()
    {
        Open(level: 4);
        // The button can still be pressed at level 4, but it answers with a toast that names level
        // 5.
        game.Press(Home.btnDailyTask);
        Assert.Null(Next);
        Assert.Equal(LocalizationManager.GetLocalizedValue("msg_require_level", 5), ToastManager.Instance.textToast.Text);
        Assert.Contains(LocalizationManager.GetLocalizedValue("txt_level_x", 5), Home.btnDailyTask.Host.AllInChildren<Label>().Select(static label => label.Text));
    }

    [Fact]
    public void Back_closes_the_panel_then_asks_before_the_game_ends()
    {
        Open();
        game.Press(Home.btnMenu);
        Assert.Equal((true, false), (UIService.hasInstance, Home.avatarFrame.Active));
        game.PressBack();
        Assert.Equal((false, true), (UIService.hasInstance, Home.avatarFrame.Active));
        game.Run(0.5);
        game.PressBack();
        Assert.Equal(LocalizationManager.GetLocalizedValue("popup_quit_game"), DialogConfirm.Instance.textContent.Text);
        // Back on the question must not count as a yes.
        game.PressBack();
        Assert.Null(Next);
    }

    [Fact]
    public void Enter_takes_the_reward_on_view_before_it_plays()
    {
        Open();
        UIRewardAll.ShowGold(100);
        Assert.True(game.RunUntil(static () => !UIRewardAll.IsShowing(), 10));
        PressEnter(); // too late for the reward that has left by itself
        UIRewardAll.ShowGold(100);
        game.Run(2);
        PressEnter();
        // Next is still null after two presses of Enter: one came just after the first reward had
        // left, the other closed the second reward. The third one plays.
        Assert.Equal((false, null), (UIRewardAll.IsShowing(), Next));
        PressEnter();
        Assert.Equal("ChoseLevel", Next);

        void PressEnter()
        {
            Input.PressKey(Key.Enter);
            game.Step(2);
            Input.ReleaseKey(Key.Enter);
            game.Step(1);
        }
    }

    [Fact]
    public void A_reward_waits_for_the_pointer_and_keeps_a_late_press_from_what_lies_below()
    {
        Open();
        UIRewardAll.ShowGold(100);
        // Twenty moves of 0.1, spread over six seconds, keep the reward open.
        for (var moves = 0; moves < 20; moves++)
        {
            Input.Move(new(0, moves * 0.1f));
            game.Run(0.3);
        }
        Assert.True(UIRewardAll.IsShowing());
        // Moves of 0.02 are too small to count, so the reward leaves within three seconds. The
        // condition moves the pointer itself, as it is asked again while the game runs.
        Assert.True(game.RunUntil(static () =>
        {
            Input.Move(new(0, Input.Pointer.Y == 2 ? 2.02f : 2)); // a hand at rest trembles
            return !UIRewardAll.IsShowing();
        }, 3));
        // Back and Play come right after the reward has gone, and both are swallowed; half a
        // second later Play works.
        game.PressBack();
        game.Press(Home.btnSingleplayer);
        Assert.Equal((false, null), (DialogConfirm.hasInstance, Next));
        game.Run(0.5);
        game.Press(Home.btnSingleplayer);
        Assert.Equal("ChoseLevel", Next);
    }

    [Fact]
    public void What_was_lent_or_chosen_for_the_last_battle_ends()
    {
        (ItemManager.shipTryNow, ItemManager.skinTryNow, ItemManager.activeBoom, ItemManager.levelSpecial, ItemManager.isPassCampaign) = (4, 2, true, 3, true);
        ItemManager.SetShipUnlockEvolve(2, 3);
        Open();
        Assert.Equal((0, 0, false, 0, false),
            (ItemManager.shipTryNow, ItemManager.skinTryNow, ItemManager.activeBoom, ItemManager.levelSpecial, ItemManager.isPassCampaign));
        // The evolve level is the player's own and has to outlast the visit. The array counts
        // ships from 0, so [1] is ship 2.
        Assert.Equal(3, ItemManager.evolveLevel[1]);
    }

    /// <summary>
    /// On the first day the values of 0 are replaced by defaults. On the third, the later rewards
    /// change to the small numbers 1 and 2, while the 0.05 that was set by then stays.
    /// </summary>
    [Fact]
    public void Tuning_is_brought_up_to_date_on_each_visit()
    {
        (ItemManager.time_save_me_count, ItemManager.typeStarterPack1, ItemManager.rate_Slow_Motion) = (0, 0, 0);
        WKEncryptedData.SetInt("DayTotalPlay", 1);
        Open();
        Assert.Equal((10, 4, 0.1f), (ItemManager.time_save_me_count, ItemManager.typeStarterPack1, ItemManager.rate_Slow_Motion));
        Assert.Equal(("1000,2000,4000", "500,2000,5000"), (ItemManager.daily_video_reward, ItemManager.daily_quest_reward));
        WKEncryptedData.SetInt("DayTotalPlay", 3);
        ItemManager.rate_Slow_Motion = 0.05f;
        Open();
        Assert.Equal(("1000,2000,1", "500,1,2", 0.05f), (ItemManager.daily_video_reward, ItemManager.daily_quest_reward, ItemManager.rate_Slow_Motion));
    }

    [Fact]
    public void Expected_wins_are_read_as_far_as_they_go()
    {
        // An entry that is no number becomes 0, the space before the 2 is ignored, and places
        // beyond the list keep their value, here the 7. The minimum is a fifth of the wins: 1.5
        // gives 0.3 and 2 gives 0.4.
        ItemManager.first_win_default = "1.5,x, 2";
        ItemManager.first_win_level[3] = 7;
        HomeController.BuildFirstWins();
        Assert.Equal([1.5f, 0, 2, 7], ItemManager.first_win_level[..4]);
        Assert.Equal([0.3f, 0, 0.4f], ItemManager.first_win_level_min[..3].Select(static wins => MathF.Round(wins, 4)));
        // A list of 250 entries fills the table to its end, and any surplus must do no harm.
        ItemManager.first_win_default = string.Join(',', Enumerable.Repeat("3", 250));
        HomeController.BuildFirstWins();
        Assert.All(ItemManager.first_win_level, static wins => Assert.Equal(3, wins));
    }

    /// <summary>
    /// Today is day 101 of 2026. A gift yesterday raises number and streak, and number 28 is
    /// followed by 1. After a missed day the number still rises, but the streak falls to 0. On the
    /// same day both stay. The gift from day 360 of 2025 keeps its streak despite the gap and gives
    /// 4 and 5.
    /// </summary>
    [Theory]
    // Year and day of the last gift, its number, the streak; then today's number and streak.
    [InlineData(2026, 100, 28, 4, 1, 5), InlineData(2026, 99, 3, 4, 4, 0), InlineData(2026, 101, 3, 4, 3, 4), InlineData(2025, 360, 3, 4, 4, 5), InlineData(0, 0, 0, 0, 1, 1)]
    public void A_gift_comes_once_a_day(int year, int day, int number, int streak, int numberToday, int streakToday)
    {
        MachineClock.Offset = static () => TimeSpan.Zero;
        MachineClock.UtcNow = static () => new DateTime(2026, 1, 1, 12, 0, 0).AddDays(100);
        WKEncryptedData.SetInt(GAMESTATE.YEAR_GAME_NEW, year);
        WKEncryptedData.SetInt(GAMESTATE.DAY_GAME_NEW, day);
        WKEncryptedData.SetInt("DayReturn", number);
        WKEncryptedData.SetInt("AllDayReturn", streak);
        // A second look on the same day must change nothing.
        for (var looks = 0; looks < 2; looks++)
        {
            HomeController.CheckDailyGift();
            Assert.Equal((numberToday, streakToday), (WKEncryptedData.GetInt("DayReturn"), WKEncryptedData.GetInt("AllDayReturn")));
        }
        Assert.Equal((true, false), (HomeController.TakeDailyGift(), HomeController.TakeDailyGift()));
        MachineClock.UtcNow = static () => new DateTime(2026, 1, 1, 12, 0, 0).AddDays(101);
        Assert.True(HomeController.TakeDailyGift());
        // A clock that is set back brings no second gift, while the same day a year later does.
        MachineClock.UtcNow = static () => new DateTime(2026, 1, 1, 12, 0, 0).AddDays(100);
        Assert.False(HomeController.TakeDailyGift());
        MachineClock.UtcNow = static () => new DateTime(2027, 1, 1, 12, 0, 0).AddDays(100);
        HomeController.CheckDailyGift();
        Assert.True(HomeController.TakeDailyGift());
    }

    [Fact]
    public void No_day_counts_while_nobody_can_hand_out_its_gift()
    {
        // Twelve seconds outlast the wait for a server's time, and the count must still be 0 then.
        Open();
        game.Run(12);
        Assert.Equal(0, WKEncryptedData.GetInt("DayReturn"));
    }

    /// <summary>
    /// The stored state is cleared to 0 in all cases. Where the player is told, the match also
    /// costs the win streak, which falls from 1 to 0.
    /// </summary>
    [Theory]
    [InlineData(7, false), InlineData(12, false), InlineData(16, true), InlineData(1, true)]
    public void A_match_that_was_broken_off_is_told_once(int match, bool isTold)
    {
        WKEncryptedData.SetInt("PVPSSTATE", match);
        ItemManager.SetWinStreak(1);
        Open();
        Assert.Equal((isTold, 0, isTold ? 0 : 1), (DialogConfirm.hasInstance, WKEncryptedData.GetInt("PVPSSTATE"), ItemManager.GetWinStreak()));
    }

    /// <summary>
    /// Day of the year, then 1 where crystals are doubled on that day and on the one after. Day 328
    /// is followed by another such day, while 329 and 336 are each the last of theirs.
    /// </summary>
    [Theory]
    [InlineData(325, 0, 1), InlineData(328, 1, 1), InlineData(329, 1, 0), InlineData(336, 1, 0)]
    public void Some_days_double_crystals(int day, int doubled, int doubledTomorrow)
    {
        MachineClock.Offset = static () => TimeSpan.Zero;
        MachineClock.UtcNow = () => new DateTime(2026, 1, 1, 12, 0, 0).AddDays(day - 1);
        Open();
        _ = Calendar.Instance;
        game.Run(12); // it waits so long for a server's time
        Assert.Equal(doubled, WKEncryptedData.GetInt("x2Crystal"));
        // The clock reads the captured day, so this lets the next day begin under the open screen.
        day++;
        game.Run(2);
        Assert.Equal(doubledTomorrow, WKEncryptedData.GetInt("x2Crystal"));
    }

    [Fact]
    public void The_present_of_a_link_comes_once()
    {
        GAMESTATE.Instance.deepLinkRespone = new UseOnelinkResponse { gold = 500, stone = 3, code = "x" };
        var gold = DecodeData.Get(GAMESTATE.GOLD);
        Open();
        game.Run(1.2);
        Open();
        game.Run(1.2);
        Assert.Equal(gold + 500, DecodeData.Get(GAMESTATE.GOLD));
        // One stone arrives in all although the field stone is 3, so that number is not an amount.
        Assert.Equal(1, Enumerable.Range(1, 10).Sum(ItemManager.GetEvolveStone));
    }

    [Fact]
    public void It_tells_which_match_is_open_today()
    {
        Web.Server = LocalWorld.Answer;
        MachineClock.Offset = static () => TimeSpan.Zero;
        // 1 January 2027 is a Friday, and both clocks are driven by now. The five days run from
        // Friday to Tuesday, and on the last no match is open.
        DateTime friday = new(2027, 1, 1, 12, 0, 0, DateTimeKind.Utc), now = friday;
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => now, () => (now - friday).TotalSeconds);
        _ = Calendar.Instance;
        WKEncryptedData.SetInt("PvP1Played", 1);
        List<string> days = [];
        for (; days.Count < 5; now = now.AddDays(1)) // in one run of the game
        {
            if (days.Count < 3) // the last two begin while he looks on
                Open(20);
            game.Run(2);
            days.Add(Home.openMatch.Host.Active ? Home.openMatch.text.Text : "");
        }
        Assert.Equal(["Random ships", "Squads", "Random ships", "1 vs 100", ""], days);
    }
}
