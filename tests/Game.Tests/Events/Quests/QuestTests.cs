/*
 * Plays through daily and weekly quests, the monthly pass, the newcomer's days, bought tracks and
 * the daily gift, partly by calls to the managers and partly by pressing buttons on loaded pages.
 * Time comes from the field now through MachineClock; Turn moves it by days and runs the calendar,
 * which starts the new day, week or season. Progress goes in through managers such as
 * NewQuestManager, claims go through QuestTrack or the manager itself, and saved balances show
 * what was paid. Restart starts the game again on the same saved data and must set the clock
 * again. Page tests run some frames after loading, before they touch a control.
 */
namespace Torvane.Tests;

/// <summary>Quests, the pass, the newcomer's week and the daily gift: what counts, and that each reward comes once.</summary>
public sealed class QuestTests : IDisposable
{
    readonly TestGame game = new();
    DateTime now = new(2026, 3, 4, 12, 0, 0); // a Wednesday

    public QuestTests() => SetClock();

    public void Dispose() => game.Dispose();

    static int Gold => DecodeData.Get(GAMESTATE.GOLD);
    static int Crystals => DecodeData.Get(GAMESTATE.CRYSTAl);

    /// <summary>
    /// The lambda reads the field now at each call, so later changes of the date need no new call.
    /// A restart does need one, which is why Restart calls this again.
    /// </summary>
    void SetClock() => (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, () => now);

    void Restart()
    {
        game.Restart();
        SetClock();
    }

    /// <summary>As in the game, where the calendar runs all the time.</summary>
    void Turn(int days)
    {
        // Zero days is a valid turn: it lets the calendar begin the current day, which many tests
        // do first.
        now = now.AddDays(days);
        // Reading Instance is enough to have the calendar running before the frames below.
        _ = Calendar.Instance;
        game.Run(12); // it waits so long for a server's time
    }

    [Fact]
    public void A_quest_and_its_gifts_are_claimed_once_and_begin_anew_the_next_day()
    {
        Turn(0);
        var daily = QuestTrack.Daily;
        const int Levels = (int)NewDailyQuestID.PLAY_CAMPAIGN, Videos = (int)NewDailyQuestID.WATCH_ADS;
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.PLAY_CAMPAIGN, 1);
        Assert.False(daily.Claim(Levels));
        // Progress adds up: this quest asks for two levels, so the claim after the first is
        // refused and the next one succeeds.
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.PLAY_CAMPAIGN, 1);
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.WATCH_ADS, 5);
        Assert.Equal((true, false, true), (daily.Claim(Levels), daily.Claim(Levels), daily.Claim(Videos)));
        // The two quests bring 25 points, which open one gift stage. That stage is what still
        // waits.
        Assert.Equal((25, 1), (daily.Points, daily.Waiting));

        Restart();
        // What was claimed stays claimed after a restart, and the open stage can still be taken,
        // once, for 1000 gold.
        Assert.Equal((false, true, false), (QuestTrack.Daily.Claim(Levels), QuestTrack.Daily.ClaimAll(), QuestTrack.Daily.ClaimAll()));
        Assert.Equal(1000, Gold);

        // Marks the last of the five stages as claimed by writing its key, so that the new day
        // must clear the flags of all five and not only that of the stage taken above.
        DecodeData.Set(GAMESTATE.CLAIM_DAILY_QUEST_STAGE + 4, 1);
        Turn(1);
        Assert.Equal((0, 0), (QuestTrack.Daily.Points, QuestTrack.Daily.GetProgress(Videos)));
        Assert.All(Enumerable.Range(0, 5), static stage => Assert.Equal(UIChest.State.Disable, QuestTrack.Daily.GetStageState(stage)));
    }

    [Fact]
    public void Who_has_the_free_gifts_can_buy_the_others_and_take_them()
    {
        RewardTrack[] tracks = [NewbieEventManager.ConsumeEnergyQuest, NewbieEventManager.ConsumeEnergyPaidQuest];
        // One amount of energy feeds both tracks. The paid one shows nothing waiting until its
        // flag is set, and then has the steps already reached.
        NewbieEventManager.CompleteConsumeEnergyQuest(240);
        game.Load("Test/Empty");
        Take(0);
        Assert.Equal((0, 0), (tracks[0].Waiting, tracks[1].Waiting));
        // The flag's key ends in the name of the running event. It is written directly, in place
        // of a purchase.
        DecodeData.Set(GAMESTATE.CONSUME_ENERGY_IS_PAID + GAMESTATE.nameMiniEvent, 1);
        Assert.NotEqual(0, tracks[1].Waiting);
        Take(1);
        Assert.Equal(0, tracks[1].Waiting);

        void Take(int track)
        {
            UIConsumeEnergy.Show();
            game.Settle();
            // The cells are found with the free track's first and the paid track's second. Taking
            // from one cell empties its whole track, as the Waiting counts show.
            game.Take(Scenes.FindAll<GiftCell>()[track]);
        }
    }

    [Fact]
    public void Three_quests_count_double_and_others_the_next_day()
    {
        Turn(0);
        var today = Doubled();
        Turn(1);
        // Three quests on each day and six in their union: no quest is doubled on two days
        // running.
        Assert.Equal((3, 3, 6), (today.Count, Doubled().Count, today.Union(Doubled()).Count()));

        // The quests are copied to a list at once, so today keeps the first day's choice after the
        // date has changed.
        static List<DailyQuestInfo> Doubled() =>
            [.. QuestTrack.Daily.Table.listQuest.Where(static (info, quest) => QuestTrack.Daily.PointsOf(quest) == 2 * info.questPoint)];
    }

    [Theory, InlineData(1, false), InlineData(2, true)]
    public void Event_coins_lead_to_the_tide_once_it_has_begun(int status, bool isLeading)
    {
        DecodeData.Set(GAMESTATE.LEVEL, EventController.FirstLevel);
        (TimeEvent.status, ItemManager.isCurrentEvent) = (status, true);
        // These two quests bring enough points for a gift stage, and ClaimAll then shows its
        // reward. The result appears for both states of the event, but the button to it only with
        // status 2.
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.PLAY_CAMPAIGN, 2);
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.WATCH_ADS, 5);
        QuestTrack.Daily.ClaimAll();
        game.Run(1);
        Assert.Equal((true, isLeading), (UIRewardAll.Instance.uiRewardResult.Host.Active, UIRewardAll.Instance.btnGoEvent.Host.Active));
    }

    [Theory, InlineData("Home"), InlineData("DailyTask")]
    public void Event_coins_lead_to_the_tide_whatever_lay_open(string scene)
    {
        now = new(2026, 3, 20, 12, 0, 0);
        Web.Server = LocalWorld.Answer;
        SyncDataUtil.SetNameUser("Me");
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        ItemManager.CountOffer();
        game.Load("Home");
        game.Run(3);
        // Closes whatever the home page has opened by itself, so that only the page under test
        // lies below the reward.
        game.CloseAll();
        CardPage.Show(Shelf.Events);
        if (scene != "Home")
            WaitScene.LoadScene(scene);
        else
            UIBattlePass.Show();
        game.Run(3);
        // Set by hand because ShowItem is called directly here, without a claim before it.
        UIRewardAll.isShowEvent = EventController.IsOpen;
        UIRewardAll.ShowItem(TypeRewardAll.COIN_EVENT, 5);
        game.Run(2);
        game.Press(UIRewardAll.Instance.btnGoEvent);
        Assert.True(game.RunUntil(static () => Scenes.Current == "Event", 10));
    }

    [Fact]
    public void Minutes_of_play_count_on_their_own_day_and_outlive_a_kill()
    {
        static int Played() => QuestTrack.Daily.GetProgress((int)NewDailyQuestID.PLAY_TIME);
        new SceneObject("Items") { new ItemManager() }.Place();
        // 130 seconds make two whole minutes. The restart counts as a kill, so they must have been
        // saved while the game ran.
        game.Run(130);
        game.Restart(isKilled: true);
        SetClock();
        Assert.Equal(2, Played());
        new SceneObject("Items") { new ItemManager() }.Place();
        // With the two minutes from before, this makes 20. Play beyond that must not show up as
        // progress on the next day.
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.PLAY_TIME, 18); // all that is asked
        game.Run(130);
        Turn(1);
        Assert.Equal(0, Played());
    }

    [Fact]
    public void A_week_keeps_its_quests_until_Sunday()
    {
        Turn(0);
        NewQuestManager.SetWeeklyQuestProgress(NewWeekyQuestID.DEFEAT_BOSS, 3);
        // An amount of 0 adds nothing and does not reset: the progress stays at 3.
        NewQuestManager.SetWeeklyQuestProgress(NewWeekyQuestID.DEFEAT_BOSS, 0);
        // From Wednesday, three days lead to Saturday, where the progress is kept. One more leads
        // to Sunday, where it is cleared.
        Turn(3);
        Assert.Equal(3, QuestTrack.Weekly.GetProgress((int)NewWeekyQuestID.DEFEAT_BOSS));
        Turn(1);
        Assert.Equal(0, QuestTrack.Weekly.GetProgress((int)NewWeekyQuestID.DEFEAT_BOSS));
    }

    [Fact]
    public void The_sign_counts_the_quest_that_opening_the_page_completes()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 9);
        var today = QuestWay.Tab(Place.Rewards, "tab_today");
        var before = today.Sign();
        game.Load("DailyTask");
        game.Run(0.5);
        // Opening the page completes the quest for logging in. The sign already counts it before,
        // so that its number does not change when the page opens.
        Assert.Equal((1, 1), (before, today.Sign()));
    }

    [Fact]
    public void The_page_claims_with_one_press_and_not_with_two()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 9);
        game.Load("DailyTask");
        game.Run(0.5);
        var screen = UINewQuest.Instance;
        const int Visit = (int)NewDailyQuestID.LOGIN;
        // A quest that can be claimed has its row directly below the gift stages.
        Assert.Equal(screen.stages.Transform.Parent.SiblingIndex + 1, screen.rows[Visit].Transform.SiblingIndex); // on top
        Input.PressKey(Key.Enter);
        game.Step(2);
        // The key claims the row on top, which brings 10 points and marks it as done.
        Assert.Equal((10, true), (QuestTrack.Daily.Points, screen.rows[Visit].done.Host.ActiveSelf));
        game.Run(0.1);
        game.Press(screen.rows[(int)NewDailyQuestID.PLAY_CAMPAIGN].go);
        // Checks only which scene was asked for, without waiting until it is loaded.
        Assert.Equal("ChoseLevel", WaitScene.Instance.nameSceneNext);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void On_the_page_of_the_week_one_press_takes_its_drops_along(bool isOnDrops)
    {
        DecodeData.Set(GAMESTATE.LEVEL, 40);
        game.Load("DailyTask");
        game.Run(0.5);
        const int Bosses = (int)NewWeekyQuestID.DEFEAT_BOSS;
        // Both the quest and the drops below get more than they ask, so each has something to
        // claim. Whichever of the two buttons is pressed, neither may be left waiting.
        QuestTrack.Weekly.AddProgress(Bosses, 100);
        ItemManager.SetItemWeekyQuest(100);
        var screen = UINewQuest.Instance;
        screen.ClickTab(QuestTrack.Weekly);
        game.Run(0.1);
        (isOnDrops ? Scenes.Find<WeeklyDropsCard>().claim : screen.rows[Bosses].claim).Click();
        Assert.Equal((0, false), (QuestTrack.Weekly.Waiting, WeekyQuestManager.IsReady));
    }

    [Fact]
    public void One_press_takes_all_that_is_done_and_the_gifts_that_it_opens()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 40);
        Turn(0);
        foreach (var (quest, done) in new[]
        {
            (NewDailyQuestID.LOGIN, 1), (NewDailyQuestID.PLAY_CAMPAIGN, 2), (NewDailyQuestID.WATCH_ADS, 3), (NewDailyQuestID.PLAY_TIME, 15),
        })
            NewQuestManager.SetDailyQuestProgress(quest, done);
        // Fills the day's tasks as well, since ClaimAll on the daily track must take these along
        // and leave none waiting.
        DailyTaskManager.UpdateData(1000, 200, 0, 0);
        Assert.Equal((true, false), (QuestTrack.Daily.ClaimAll(), QuestTrack.Daily.ClaimAll()));
        // The 45 points come from the four quests and open two stages, both taken by the same
        // press.
        Assert.Equal((45, 0, 0), (QuestTrack.Daily.Points, QuestTrack.Daily.Waiting, DailyTaskManager.Waiting));
        Assert.Equal((2000 + 500, 1), (Gold, ItemManager.GetTicketMiniship())); // of the first two stages, and for the day's first thousand
    }

    /// <summary>
    /// Levels 8 and 9 are the two sides of the border: up to 8 the event quest leads to the choice
    /// of levels, from 9 on to the daily challenge.
    /// </summary>
    [Theory]
    [InlineData(5, "ChoseLevel"), InlineData(8, "ChoseLevel"), InlineData(9, "DailyChallenge"), InlineData(10, "DailyChallenge"), InlineData(120, "DailyChallenge")]
    public void All_stages_of_the_day_can_be_reached_alone_and_without_a_purchase(int level, string placeOfEvent)
    {
        const int Event = (int)NewDailyQuestID.PLAY_EVENT;
        DecodeData.Set(GAMESTATE.LEVEL, level);
        game.Load("DailyTask");
        game.Run(0.5);
        var (quests, rows) = (QuestTrack.Daily.Table.listQuest, UINewQuest.Instance.rows);
        // A row is null where a quest is not shown. Without those and without shop, PVP and clan,
        // the plain points must still reach 100; doubling is not counted in.
        Assert.True(quests.Where((quest, index) => rows[index] != null && quest.goScene is not (GoSceneQuest.Shop or GoSceneQuest.PVP or GoSceneQuest.Clan)).Sum(static quest => quest.questPoint) >= 100);
        rows[Event].go.Click();
        Assert.Equal(placeOfEvent, WaitScene.Instance.nameSceneNext);
        var mode = placeOfEvent == "DailyChallenge" ? GamePlayMode.DailyChallenge : GamePlayMode.Campaign;
        // Counts battles of the mode that the button leads to until the quest is done. The limit
        // of 10 ends the loop if that mode does not count, and the claim below then fails.
        while (!QuestTrack.Daily.IsDone(Event) && QuestTrack.Daily.Asked(Event).Progress < 10)
            NewQuestManager.CountBattle(mode);
        Assert.Equal((true, false, 15), (QuestTrack.Daily.Claim(Event), QuestTrack.Daily.Claim(Event), QuestTrack.Daily.Points));
    }

    /// <summary>Where a place is called as what the quest counts, there it is done.</summary>
    [Fact]
    public void Quests_of_the_seven_days_lead_where_they_are_done() =>
        Assert.All(NewbieEventManager.QuestDatas.SelectMany(static day => day), static quest =>
            Assert.Equal(Enum.TryParse<GoSceneQuest>($"{quest.type}", out var place) ? place : quest.way, quest.way));

    [Fact]
    public void The_page_of_the_seven_days_follows_what_is_done_above_it_and_the_date()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 10);
        Turn(0);
        UINewbieEvent.Show();
        game.Settle();
        // Taken before anything is done, to prove later that the page shows more than it did.
        var before = NewbieEventManager.Waiting(0);
        DialogInapp.ShowItems();
        game.Settle();
        // Completes the first day's quests while another window lies on top. After going back, the
        // page must have as many active claim buttons as quests that wait.
        foreach (var quest in NewbieEventManager.QuestDatas[0])
            NewbieEventManager.CompleteQuest(quest.type, quest.totalProgress);
        game.PressBack();
        game.Settle();
        var shown = UINewbieEvent.Instance.uiQuests.Host.AllInChildren<QuestRow>().Count(static row => row.claim.Host.Active);
        Assert.Equal((true, NewbieEventManager.Waiting(0)), (shown > before, shown));
        DialogInapp.ShowItems();
        // The date changes under an open window: the page selects the tab of the second day, and
        // the window stays on top.
        Turn(1);
        Assert.Equal((1, DialogInapp.Instance), (UINewbieEvent.Instance.tabButtons.Selected, ZELPlugins.PopupManager.Instance.Top));
    }

    [Fact]
    public void What_was_done_until_a_place_opens_still_counts_on_that_day()
    {
        const int Event = (int)NewDailyQuestID.PLAY_EVENT;
        DecodeData.Set(GAMESTATE.LEVEL, 8);
        Turn(0);
        // At level 8 this quest is done by playing the campaign. Reaching level 9 later that day
        // does not change what it asks, so the claim holds; only the next day brings the real
        // event.
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.PLAY_CAMPAIGN, 4);
        DecodeData.Set(GAMESTATE.LEVEL, 9);
        Assert.True(QuestTrack.Daily.Claim(Event));
        Turn(1);
        Assert.Equal(GoSceneQuest.Daily_Event, QuestTrack.Daily.Asked(Event).Quest.goScene);
    }

    [Theory]
    [InlineData(0, 1, 0), InlineData(1999, 1, 1999), InlineData(2000, 2, 0), InlineData(57_999, 29, 1999), InlineData(58_000, 30, 0), InlineData(99_000, 30, 1000)]
    public void Experience_makes_levels_of_the_pass(int experience, int level, int rest)
    {
        BattlePassManager.SetBattlePassEXP(experience);
        Assert.Equal((level, rest), (BattlePassManager.GetBattlePassLevel(), BattlePassManager.GetExpCurrent()));
    }

    [Fact]
    public void The_pass_gives_each_gift_once_and_ends_with_the_month()
    {
        Turn(0);
        // Experience of 2000 is level 2, which opens the gifts at index 0 and 1 but not at 2.
        BattlePassManager.SetBattlePassEXP(2000);
        Assert.Equal((true, false, false), (BattlePassManager.Claim(0, false), BattlePassManager.Claim(0, false), BattlePassManager.Claim(2, false)));
        // The paid gift is refused before the purchase and costs nothing. After it, and even after
        // a restart, it comes once.
        Assert.Equal((false, 2000), (BattlePassManager.Claim(1, true), Gold));
        InAppManager.Fulfil(new() { id = "1", product = "battlepass999", family = IapStatus.BattlePass, pack = 1 });
        Restart();
        Assert.Equal((true, false), (BattlePassManager.Claim(1, true), BattlePassManager.Claim(1, true)));
        Assert.Equal(0, BattlePassManager.Waiting);
        // Thirty days lead into April, a new season: back to level 1, without the paid pass, and
        // with its first gift waiting.
        Turn(30);
        Assert.Equal((1, 0, 1), (BattlePassManager.GetBattlePassLevel(), BattlePassManager.GetBattlePassBuyed(), BattlePassManager.Waiting));
    }

    [Fact]
    public void A_pass_that_was_paid_for_outlives_clocks_that_are_wrong()
    {
        Turn(0);
        BattlePassManager.SetBattlePassEXP(900);
        BattlePassManager.SetBattlePassBuyed(1);
        // Four jumps go through the next four months, and -124 returns to the start; later a year
        // is added and taken back. In total the date moves by two days, so it is March again and
        // the paid season must still have its 900.
        foreach (var days in new[] { 31, 31, 31, 31, -124, 1, 365, -365, 1 })
        {
            Turn(days);
            // Gives the later seasons records of their own, so that the paid one has to survive
            // next to them.
            if (days == 31)
                BattlePassManager.SetBattlePassEXP(100);
        }
        Assert.Equal((900, 1), (BattlePassManager.GetBattlePassEXP(), BattlePassManager.GetBattlePassBuyed()));
        Turn(31);
        BattlePassManager.SetBattlePassEXP(100);
        // The key ends in the season's number, so it must be built while that season is the
        // current one.
        var unpaid = GAMESTATE.BATTLE_PASS_EXP_NEW + BattlePassManager.GetSeasonNumber();
        // The record of a season without a paid pass is still there one and two months later, and
        // is gone after the third.
        for (var month = 0; month < 3; month++)
        {
            Assert.True(WKEncryptedData.HasKey(unpaid));
            Turn(31);
            BattlePassManager.SetBattlePassEXP(100);
        }
        Assert.False(WKEncryptedData.HasKey(unpaid));
    }

    [Fact]
    public void Each_day_of_play_opens_quests_that_have_counted_from_the_first()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 8);
        Turn(0);
        // Progress is counted once for all days, so these 16 also serve the second day's quest,
        // which is refused only because its day is not open yet.
        NewbieEventManager.CompleteQuest(QuestData7DaySO.Type.Campaign, 16);
        const int Levels = 2;
        Assert.Equal((true, false), (NewbieEventManager.ClaimNewbieQuest(0, Levels), NewbieEventManager.ClaimNewbieQuest(1, Levels)));
        Turn(3); // days without play do not count
        Assert.Equal((1, true, false),
            (NewbieEventManager.GetDayTime(), NewbieEventManager.ClaimNewbieQuest(1, Levels), NewbieEventManager.ClaimNewbieQuest(1, Levels)));
        // Two claimed quests brought one crystal and 50 event items each. These 100 fill the first
        // chest but not the second.
        Assert.Equal((2, 100), (Crystals, NewbieEventManager.GetCurrentEventItem()));
        Assert.Equal((true, false, false),
            (NewbieEventManager.ClaimNewbieChest(0), NewbieEventManager.ClaimNewbieChest(0), NewbieEventManager.ClaimNewbieChest(1)));
        Assert.Equal(1, ItemManager.GetEvolveStone(1));
        // Five turns lead from day 1 to day 6, counted from 0, which is the last one. The next
        // turn ends the event.
        for (var day = 3; day <= 7; day++)
            Turn(1);
        Assert.Equal((6, true), (NewbieEventManager.GetDayTime(), NewbieEventManager.IsNewbieEvent()));
        Turn(1);
        Assert.False(NewbieEventManager.IsNewbieEvent());
    }

    [Fact]
    public void One_press_claims_all_quests_of_the_newcomer_and_the_chest_that_they_fill()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 8);
        Turn(0);
        NewbieEventManager.CompleteQuest(QuestData7DaySO.Type.Campaign, 16);
        NewbieEventManager.CompleteQuest(QuestData7DaySO.Type.Upgrade_Ship, 100);
        UINewbieEvent.Show();
        game.Step(3);
        // Read before the press. Each quest pays one crystal, so the crystals must afterwards
        // equal this number.
        var ready = NewbieEventManager.Waiting();
        // The button of the first row claims for all rows, and opens the chest that the items
        // fill.
        game.Press(UINewbieEvent.Instance.uiQuests.Transform[0].Host.Get<QuestRow>().claim);
        Assert.True(ready > 1);
        Assert.Equal((0, ready, 1), (NewbieEventManager.Waiting(), Crystals, ItemManager.GetEvolveStone(1)));
    }

    /// <summary>VIP players have gold besides, and later twice the gift.</summary>
    [Theory, InlineData(0, 1000), InlineData(9, 3000)]
    public void The_gift_of_the_day_waits_until_it_is_claimed(int vip, int gold)
    {
        UIDailyGiftNew.Show();
        game.Run(0.5);
        // Leaving the window without a claim must not use up the gift: it is still there after the
        // restart.
        game.PressBack();
        game.Settle();
        Assert.False(UIDailyGiftNew.hasInstance);
        Restart();
        ItemManager.vip = vip;
        UIDailyGiftNew.Show();
        game.Run(0.5);
        var gift = UIDailyGiftNew.Instance;
        gift.btnClaim.Click();
        // A second claim right after the button must pay nothing more, so the gold is that of one
        // claim.
        gift.ClickGetDailyGift();
        Assert.Equal((gold, true), (Gold, UIRewardAll.IsShowing()));
        game.Run(2);
        // Going on from the reward also closes the gift's window, and the home page no longer
        // reports a gift.
        UIRewardAll.GoOn();
        game.Settle();
        Assert.Equal((false, false), (UIDailyGiftNew.hasInstance, HomeController.IsDailyGiftWaiting));
    }

    [Fact]
    public void A_track_pays_what_was_bought_and_reached()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 21);
        var track = NewbieEventManager.ClearedCampaignQuests[0];
        // The level is high enough for the first step, but without the purchase nothing is paid.
        Assert.False(track.Claim(0));
        InAppManager.Fulfil(new() { id = "1", product = "clearedcampaign1", family = IapStatus.ClearedCampaign, pack = 1, extra = 0 });
        // At level 21 the first two steps are reached and the third is not, so the purchase alone
        // does not open it.
        Assert.Equal((true, false, true, false), (track.Claim(0), track.Claim(0), track.Claim(1), track.Claim(2)));
        Assert.Equal((60, 20_000), (Crystals, Gold));
        // The same purchase also adds to the money spent, which readies one step of another track.
        Assert.Equal((1499, 1), (NewbieEventManager.GetTotalRechargeMoney(), NewbieEventManager.AniversaryQuests.Waiting));
    }

    /// <summary>No level after it counts it as passed.</summary>
    [Theory]
    [InlineData(0, UIChest.State.Disable)]
    [InlineData(1, UIChest.State.Close)]
    public void The_last_level_brings_its_gift_once_it_is_won(int stars, UIChest.State gift)
    {
        DecodeData.Set(GAMESTATE.LEVEL, SyncDataUtil.MAX_LEVEL);
        // The last level's gift depends on its saved stars: with 0 it stays disabled although
        // LEVEL is at its highest, with 1 it can be taken.
        DecodeData.Set(GAMESTATE.PASS_CAMPAIGN + SyncDataUtil.MAX_LEVEL, stars);
        var track = NewbieEventManager.ClearedCampaignQuests[^1];
        Assert.Equal(gift, track.GetState(track.Steps.Length - 1));
    }

    [Fact]
    public void The_tables_are_whole()
    {
        Assert.All([QuestTrack.Daily, QuestTrack.Weekly],
            static track => Assert.True(track.Table.listQuest.Sum(static quest => quest.questPoint) >= 100 && track.Table.rewardStage.Length == 5));
        Assert.Equal((30, 7, 8), (BattlePassManager.soBattleReward.Length, NewbieEventManager.QuestDatas.Length, NewbieEventManager.ChestDatas.Length));
        var rush = NewbieEventManager.bossRushSO;
        // The health table has 325 values for 65 bosses, five for each. The coin table checked
        // here is as long.
        Assert.Equal((65, 50, 325, 325),
            (rush.listBossRush.Length, rush.listBossRush.Count(static boss => boss.typeBoss == 0), rush.bossHP.Length, rush.raidCoin[4].Length));
        // The rates of the items for one place in the shop must add up to exactly 100.
        Assert.All(Enumerable.Range(0, RaidShopSO.Places),
            static place => Assert.Equal(100, NewbieEventManager.raidShopSO.itemSlot.Where(item => item.place == place).Sum(static item => item.rate)));
        var gifts = BattlePassManager.soBattleReward.SelectMany(static level => new[] { level.Free, level.Paid }).Concat(QuestTrack.Daily.Table.rewardStage)
            .Concat(QuestTrack.Weekly.Table.rewardStage)
            .Concat(NewbieEventManager.ChestDatas.SelectMany(static chest => chest.Rewards));
        // Two kinds are let through without CanGrant: an empty gift, and the random stone.
        Assert.All(gifts,
            static gift =>
                Assert.True(gift.Kind is TypeRewardAll.NONE or TypeRewardAll.STONE_RANDOM || RewardAllManager.CanGrant(gift.Kind), gift.Kind.ToString()));
    }

    /// <summary>Whatever he buys first, his money is not left without a stone to go with it.</summary>
    [Fact]
    public void The_first_day_brings_the_stones_for_the_first_upgrades()
    {
        const int FirstShip = 1, FirstWithStone = 4, OfFirstBoss = 1;
        // All event items that the first day's quests can bring. Only chests that ask for no more
        // than this count as reachable on that day.
        var ofDay = QuestData7DaySO.EventItem * NewbieEventManager.QuestDatas[0].Length;
        var stones = NewbieEventManager.ChestDatas.Where(chest => chest.RequirementValue <= ofDay).SelectMany(static chest => chest.Rewards)
            .Where(static reward => reward.Kind == TypeRewardAll.EVOLVE_STONE_1).Sum(static reward => reward.Amount);
        // The three first purchases that may cost stones. Their sum is compared, so the order in
        // which a player buys does not matter.
        ShipPrice[] first = [ShipPrice.OfPower(FirstShip, FirstWithStone), ShipPrice.OfLimit(FirstShip, 0), ShipPrice.OfLimit(FirstShip, 1)];
        Assert.True(stones + OfFirstBoss >= first.Sum(static price => price.Stones));
    }

    [Theory]
    [InlineData(1, 2, 2), InlineData(-1, 1, 2)]
    public void Turns_are_used_up_and_given_back(int change, int left, int afterReset)
    {
        // The case written as 1 passes 0, which fills the turns up to 2. A negative number is
        // added and leaves 1, and the 0 after it restores 2.
        NewbieEventManager.SetBossRushFreeTurn(change == 1 ? 0 : change);
        Assert.Equal(left, NewbieEventManager.GetBossRushFreeTurn());
        NewbieEventManager.SetBossRushFreeTurn(0);
        Assert.Equal(afterReset, NewbieEventManager.GetBossRushFreeTurn());
    }

    [Theory]
    [InlineData(false, 0, 0), InlineData(true, 99, 102), InlineData(true, 100, 100)]
    public void Letters_come_after_a_battle_until_the_day_has_given_enough(bool isEvent, int before, int after)
    {
        ItemManager.isCurrentEvent = isEvent;
        // The limit is checked before the letters are added: 99 is still below it and becomes 102,
        // while 100 gets nothing. Without the event nothing is added either.
        NewbieEventManager.SetLetterCollected(before);
        NewbieEventManager.ShowRandomLetter(true, false, null);
        Assert.Equal(after, NewbieEventManager.GetLetterCollected());
    }
}
