/*
 * Plays the game over the ends of its events on a clock that the tests own, and checks what
 * happens to coins, gifts, passes and open screens. The constructor ties the machine's clock to
 * the field now, loads Home and clears the screen. A test then fills a purse, moves now through
 * Pass, closes what has popped up through Clear, and compares amounts. Steps such as 7, -7, 7
 * cross the same end twice, so a gift that came twice would show. xUnit creates a new instance for
 * each test, so now starts from day again, while the clock, the server and the stored data are
 * reached through statics.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>From one event to the next, over midnights and with clocks that jump.</summary>
public sealed class EventTurnTests : IDisposable
{
    /// <summary>
    /// The constructor also measures Elapsed from here, and dates such as 18 April are reached as a
    /// distance from it.
    /// </summary>
    static readonly DateTime day = new(2027, 1, 13, 10, 0, 0, DateTimeKind.Utc); // hunting bosses, and the tide runs

    readonly TestGame game = new();
    /// <summary>
    /// Holds only the jumps. The time that runs while the game plays is Time.Real, which the clock
    /// adds on top.
    /// </summary>
    DateTime now = day;

    /// <summary>
    /// The game already exists here, made by its field initializer. Clock, server and player data
    /// are set before Home loads, so that the first scene already sees them.
    /// </summary>
    public EventTurnTests()
    {
        Web.Server = LocalWorld.Answer;
        MachineClock.Offset = static () => TimeSpan.Zero;
        // The lambda reads now at each call, so a plain assignment to now is enough to make the
        // clock jump.
        MachineClock.UtcNow = () => now.AddSeconds(Time.Real);
        // Moves by the same amount as UtcNow, backwards too, so the two clocks agree about every
        // jump.
        MachineClock.Elapsed = () => (now - day).TotalSeconds + Time.Real;
        DecodeData.Set(GAMESTATE.LEVEL, 40);
        Credit.Have(999);
        WKEncryptedData.SetInt(TutorialMode.WayToCards, 1);
        game.Load("Home");
        game.Run(2);
        Clear();
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Closes popups from the top of the stack until the screen is free. Closing one can bring the
    /// next, hence the loop with a run in each round. Twenty tries bound it, and the assertion then
    /// names the popups that are still there, so a test fails here and not at some later amount.
    /// </summary>
    void Clear()
    {
        for (var tries = 0; tries < 20 && !ZELPlugins.PopupManager.IsScreenFree; tries++)
        {
            UIRewardAll.GoOn();
            ZELPlugins.PopupManager.Instance.popupStacks.LastOrDefault()?.Hide();
            game.Run(1);
        }
        Assert.True(ZELPlugins.PopupManager.IsScreenFree, string.Join(" ", ZELPlugins.PopupManager.Instance.popupStacks));
        game.Run(2);
    }

    /// <summary>
    /// Jumps in one step and then lets the game notice. The days between are not played: 21 days
    /// are one jump over several ends of weeks. A negative time sets the clock back, and zero only
    /// runs the game.
    /// </summary>
    void Pass(TimeSpan time)
    {
        now += time;
        game.Run(3);
    }

    [Fact]
    public void An_event_that_ends_under_an_open_screen_keeps_its_purse_until_home_is_free()
    {
        // The rest of the test rests on this start: the boss event has to be the running one.
        Assert.Equal((2, MiniEvent.BOSS_HUNTER), (TimeEvent.status, MiniEvents.Current.type));
        ItemManager.SetBossMedal(500);
        UIEventBoss.Show();
        game.Settle();
        // A week later the calendar has moved on, but the boss screen is still open. Purse and
        // current event must both stay as they were.
        Pass(TimeSpan.FromDays(7));
        Assert.Equal((500, MiniEvent.BOSS_HUNTER), (ItemManager.GetBossMedal(), MiniEvents.Current.type));
        // Closing the screen frees Home, and only then may the event turn and the 500 medals go.
        Clear();
        game.Run(3);
        Assert.Equal(0, ItemManager.GetBossMedal());
        Assert.NotEqual(MiniEvent.BOSS_HUNTER, MiniEvents.Current.type);
    }

    [Fact]
    public void A_page_of_cards_that_stays_open_follows_the_events()
    {
        ItemManager.SetEventCoin(700, default, default, "");
        var gold = GoldInapp.gold;
        CardPage.Show(Shelf.Events);
        // No Clear follows, because the page has to live through the change while it is open.
        Pass(TimeSpan.FromDays(21));
        // 700 coins at two gold each make 1400. Time left above zero shows that a running event
        // has taken the place of the old one.
        Assert.Equal((gold + 1400, true), (GoldInapp.gold, MiniEvents.Left > TimeSpan.Zero));
        // The open page must carry the name of the event that runs now, so it has to have written
        // itself anew.
        Assert.Contains(Scenes.FindAll<Label>(), static label => label.Text == GameText.Text(MiniEvents.NameOf(MiniEvents.Current.type)));
    }

    [Fact]
    public void What_is_left_of_an_event_becomes_gold_once()
    {
        ItemManager.SetEventCoin(700, default, default, "");
        var gold = GoldInapp.gold;
        // This leads to 1 February, when the month of the tide is over but its coins are not yet
        // changed into gold.
        Pass(TimeSpan.FromDays(19)); // its awards still wait
        Clear();
        Assert.Equal(gold, GoldInapp.gold);
        // Set without Pass, so that RunUntil can catch the moment at which the reward window
        // opens.
        now += TimeSpan.FromDays(2);
        Assert.True(game.RunUntil(UIRewardAll.IsShowing, 5));
        Assert.Equal(gold + 1400, GoldInapp.gold);
        // The window has to stay until somebody closes it, however long the game runs on here.
        game.Run(3);
        Assert.True(UIRewardAll.IsShowing()); // he reads why
        Clear();
        // Ten days back lie inside the tide again, on 24 January. Crossing its end a second time
        // must not pay the 700 coins again.
        Pass(TimeSpan.FromDays(-10));
        Clear();
        Pass(TimeSpan.FromDays(10));
        Clear();
        Assert.Equal(gold + 1400, GoldInapp.gold);
    }

    /// <summary>One free chest and two tickets, three times as many for who has bought them.</summary>
    [Theory, InlineData(false, 1), InlineData(true, 4)]
    public void Energy_gifts_that_nobody_has_claimed_come_once_when_their_week_is_over(bool isPaid, int times)
    {
        // These gifts run in the same week as the boss event, and without them the test would
        // prove nothing.
        Assert.True(ItemManager.CheckMiniEvent(MiniEvent.CONSUME_ENERGY));
        DecodeData.Set(GAMESTATE.CONSUME_ENERGY_IS_PAID + GAMESTATE.nameMiniEvent, isPaid ? 1 : 0);
        // The amount is a change, so -60 uses energy up.
        ItemManager.SetPVPEnergy(-60);
        // Read before the week ends, so that the rounds below compare with one fixed start.
        var (chests, tickets) = (ItemManager.GetNormalChest(), ItemManager.GetTicketMiniship());
        // Over the end, back into the week and over the end again. Unpaid it stays at 1 chest and
        // 2 tickets, paid at 1 + 3 = 4 chests and 8 tickets, in each round.
        foreach (var days in new[] { 7, -7, 7 })
        {
            Pass(TimeSpan.FromDays(days));
            Clear();
            Assert.Equal((chests + times, tickets + 2 * times), (ItemManager.GetNormalChest(), ItemManager.GetTicketMiniship()));
        }
    }

    /// <summary>
    /// Ten seconds before the end the purchase still brings the pass, ten seconds after it 60
    /// crystals in its place.
    /// </summary>
    [Theory, InlineData(-10, true, 0), InlineData(10, false, 60)]
    public void Energy_gifts_that_are_paid_after_their_week_are_crystals(int secondsLate, bool isPass, int crystals)
    {
        // Starting from zero lets the assertion name the crystals as they are, without a
        // difference.
        DecodeData.Set(GAMESTATE.CRYSTAl, 0);
        UIConsumeEnergy.Show();
        game.Settle();
        // Opens the question only. The answer comes after the jump, so the time of the
        // confirmation decides and not the time of the click.
        UIConsumeEnergy.Instance.ClickPaid();
        // Pass adds to now alone, so the time already played has to be taken off. The clock then
        // stands exactly secondsLate from the end of the week.
        Pass(EventCalendar.Week(now).End.AddSeconds(secondsLate) - now.AddSeconds(Time.Real));
        game.Press(DialogConfirm.Instance.YesButton);
        game.Run(2);
        Assert.Equal((isPass, crystals), (NewbieEventManager.GetIsConsumeEnergyPaid(), GoldInapp.ReadCrystal()));
        // In both cases the button must be gone: the pass is either owned or no longer to be had.
        Assert.False(UIConsumeEnergy.Instance.buyButton.Host.Active);
    }

    [Theory, InlineData(0, true, 0), InlineData(7, false, 60)]
    public void Energy_gifts_that_an_older_game_has_ordered_are_theirs_in_any_week_that_has_them(int days, bool isPass, int crystals)
    {
        DecodeData.Set(GAMESTATE.CRYSTAl, 0);
        Pass(TimeSpan.FromDays(days));
        // The order names no week, so it is judged by the week in which it is granted: the first
        // one has the gifts, the next one does not.
        InAppManager.Fulfil(new() { id = "1", product = "consumeenergy999", family = IapStatus.ConsumeEnergy });
        Assert.Equal((isPass, crystals), (NewbieEventManager.GetIsConsumeEnergyPaid(), GoldInapp.ReadCrystal()));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void A_full_collection_waits_for_its_claim(bool comesDroneEvent)
    {
        // Fills the first quest without claiming it. Then either the drone event or a new week
        // comes in between.
        ItemManager.SetItemWeekyQuest(10);
        if (comesDroneEvent)
        {
            GAMESTATE.miniEventInfor = [new() { enable = true, type = MiniEvent.DRONE_FORCE }];
            MiniEvents.Begin();
        }
        else
            now = now.AddDays(8);
        // This update sees the change while a full quest is waiting. It must leave the quest
        // alone, or the claim below would fail.
        ItemManager.UpdateTimeWeekyQuest();
        Assert.True(WeekyQuestManager.Claim("test"));
        // With the claim done nothing holds the change back, and the collection starts at quest 1
        // with nothing in it.
        ItemManager.UpdateTimeWeekyQuest();
        Assert.Equal((1, 0), (WeekyQuestManager.CurrentQuest, ItemManager.GetItemWeekyQuest()));
    }

    /// <summary>In the drone event enemies drop on while nothing is collected.</summary>
    [Fact]
    public void Who_is_through_with_the_chain_begins_the_next_week_with_nothing()
    {
        ItemManager.UpdateTimeWeekyQuest();
        // From quest 1 it takes MAX_QUEST_WEEKLY - 1 steps to stand at the last one.
        for (var quest = 1; quest < ItemManager.MAX_QUEST_WEEKLY; quest++)
            ItemManager.SetCurrentWeekyQuest(isReset: false);
        ItemManager.SetItemWeekyQuest(1000);
        Assert.True(WeekyQuestManager.Claim("test"));
        // Comes after the last claim, when no quest is left to take it. This is the amount that
        // must not reach the next week.
        ItemManager.SetItemWeekyQuest(1000);
        // Eight days are more than a week, so a new one has begun on whatever weekday the test
        // starts.
        now = now.AddDays(8);
        ItemManager.UpdateTimeWeekyQuest();
        Assert.Equal((true, 0), (WeekyQuestManager.IsCollecting, WeekyQuestManager.Collected));
    }

    /// <summary>And does not go on with the one that the drone event has ended.</summary>
    [Fact]
    public void Who_waits_for_no_week_begins_the_collection_anew_once_he_is_through()
    {
        // With this rank the chain starts over at once: the last assertion expects quest 1 though
        // the clock has not moved since the drone event began.
        ItemManager.vip = 12;
        ItemManager.UpdateTimeWeekyQuest();
        // Leaves the weekly collection at quest 2, which tells it apart from a fresh one at the
        // end.
        Collect(1);
        now = now.AddDays(1);
        GAMESTATE.miniEventInfor = [new() { enable = true, type = MiniEvent.DRONE_FORCE }];
        MiniEvents.Begin();
        // Collect first checks that quest 1 is the current one, so the drone event must have begun
        // a chain of its own.
        Collect(ItemManager.MAX_QUEST_WEEKLY);
        // A 2 here would be the interrupted collection coming back.
        Assert.Equal(1, WeekyQuestManager.CurrentQuest);

        // Claims the given number of quests in a row, beginning at quest 1. Each gets exactly its
        // target, and the update after the claim brings the next one, whose number the following
        // round checks.
        static void Collect(int quests)
        {
            for (var quest = 1; quest <= quests; quest++)
            {
                Assert.Equal(quest, WeekyQuestManager.CurrentQuest);
                ItemManager.SetItemWeekyQuest(WeekyQuestManager.Current.target);
                Assert.True(WeekyQuestManager.Claim("test"));
                ItemManager.UpdateTimeWeekyQuest();
            }
        }
    }

    [Fact]
    public void Mini_events_of_long_ago_are_forgotten()
    {
        const int Weeks = 12;
        for (var week = 0; week < Weeks; week++)
        {
            // One medal is enough to leave a stored key for the week.
            ItemManager.SetBossMedal(1);
            Pass(TimeSpan.FromDays(7));
            Clear();
        }
        // Twelve weeks have passed, so the current number less twelve is the week in which the
        // test began.
        var first = EventCalendar.Week(now).Number - Weeks;
        var known = Enumerable.Range(first, Weeks).Where(static week => WKEncryptedData.HasKey($"{GAMESTATE.BOSS_MEDAL}minievent{week}_")).ToArray();
        // What is left must be the latest weeks without a gap: if six keys are known, they are the
        // last six of the twelve.
        Assert.Equal(Enumerable.Range(first, Weeks).TakeLast(known.Length), known);
        Assert.InRange(known.Length, 5, 8);
        // The clock was wrong.
        Pass(TimeSpan.FromDays(-7 * Weeks));
        Clear();
        // The clock is back in the first week, whose key may be gone, so a medal writes it anew.
        ItemManager.SetBossMedal(1);
        Pass(TimeSpan.FromDays(7));
        Clear();
        // The week just played must survive the next turn, although keys with much higher numbers
        // are stored. Age has to be judged by the clock and not by the highest number.
        Assert.True(WKEncryptedData.HasKey($"{GAMESTATE.BOSS_MEDAL}minievent{first}_"));
    }

    /// <summary>Of 700 that were paid 600 are spent, and 500 more come. Before the event is over the clock goes wrong once more.</summary>
    [Theory]
    [InlineData(COIN_EVENT, MiniEvent.BOSS_HUNTER, 2), InlineData(SUB_EVENT_COIN, MiniEvent.BOSS_HUNTER, 100)]
    [InlineData(EVENT_COIN_PVP, MiniEvent.PVP_CHAMPION, 5), InlineData(NONE, MiniEvent.BOSS_HUNTER, 30)] // letters are of no kind
    [InlineData(EVENT_LUCKLOTTERY_TICKET, MiniEvent.LUCKY_LOTTERY, 600), InlineData(EVENT_LUCKLOTTERY_POINTEX, MiniEvent.LUCKY_LOTTERY, 20)]
    public void What_is_won_after_a_clock_was_ahead_is_paid_as_well(TypeRewardAll coin, MiniEvent week, int goldOfOne)
    {
        // Goes on week by week to the first one with the wanted event. The game does not run
        // meanwhile, and Turn(0) lets it notice. An event that the calendar lacks would keep this
        // loop going for ever.
        while (EventCalendar.Mini(now) != week)
            now += TimeSpan.FromDays(7);
        Turn(0);
        Change(700);
        var gold = GoldInapp.gold;
        // Pays for 700 coins. With COIN_EVENT, at two gold each, that is 1400.
        Turn(21);
        Assert.Equal(gold + 700 * goldOfOne, GoldInapp.gold);
        Turn(-21);
        // Back in the event the purse is open again: 700 - 600 + 500 leaves 600 in it, but 1200
        // were won in all.
        Change(-600);
        Change(500);
        // Sixty days back and 81 on end at the same moment as the first payment, with one more
        // wrong clock on the way.
        Turn(-60);
        Turn(81);
        // Only the 500 new coins may be added. With COIN_EVENT the total is 2400 gold. Paying by
        // what the purse holds would give another figure.
        Assert.Equal(gold + 1200 * goldOfOne, GoldInapp.gold);

        void Turn(int days)
        {
            Pass(TimeSpan.FromDays(days));
            game.Run(2);
            Clear();
        }

        // Each kind has its own purse and setter, and by is a change that may be negative. NONE
        // means the letters, of which number 11 is used, and whatever is left goes to the lottery.
        void Change(int by)
        {
            if (coin == COIN_EVENT)
                ItemManager.SetEventCoin(by, default, default, "");
            else if (coin == SUB_EVENT_COIN)
                ItemManager.SetSubEventCoin(by);
            else if (coin == EVENT_COIN_PVP)
                ItemManager.SetEventCoinPVP(by);
            else if (coin == NONE)
                NewbieEventManager.SetLetterNum(11, by);
            else
                LuckLotteryManager.Instance.Change(coin, by, default, "");
        }
    }

    [Fact]
    public void Gifts_of_the_tide_that_nobody_took_come_when_it_is_over()
    {
        ItemManager.SetHalloweenLevelProgress(4); // three are won: coins, tickets and a chest
        ItemManager.SetHalloweenPremiumRewardState(true);
        var (gold, chests) = (GoldInapp.gold, ItemManager.GetChest(TypeChest.NormalChest));
        Pass(TimeSpan.FromDays(21));
        game.Run(2);
        // No Clear comes before this, so the gifts must be booked by now, even if a window that
        // shows them is still open.
        Assert.Equal((gold + 800, chests + 3, 1), (GoldInapp.gold, ItemManager.GetChest(TypeChest.NormalChest), ItemManager.GetSuperWing(31)));
    }

    [Fact]
    public void What_was_reached_in_the_first_seven_days_comes_on_the_eighth()
    {
        // The value is dropped, the access itself is what counts.
        _ = Calendar.Instance;
        game.Run(2);
        // Puts the player on the last of the days, so that one more midnight ends them.
        WKEncryptedData.SetInt("DayTotalPlay", NewbieEventManager.Days);
        // A thousand for each type of quest is meant to be enough for its goal.
        Array.ForEach(Enum.GetValues<QuestData7DaySO.Type>(), static type => NewbieEventManager.CompleteQuest(type, 1000));
        Assert.Equal(0, PilotManager.GetPilotUnlock(3));
        Pass(TimeSpan.FromDays(1));
        Clear();
        // Nobody has claimed anything by hand, yet the pilot is there and nothing is left waiting.
        Assert.Equal((1, 0), (PilotManager.GetPilotUnlock(3), NewbieEventManager.Waiting()));
    }

    [Fact]
    public void Who_has_a_pilot_by_then_gets_a_key_for_him_from_the_first_seven_days()
    {
        // Owned before the claim, so that one of the gifts finds its pilot already there.
        PilotManager.SetPilotUnlock(1, 1, PilotSource.NONE, "");
        Array.ForEach(Enum.GetValues<QuestData7DaySO.Type>(), static type => NewbieEventManager.CompleteQuest(type, 1000));
        WKEncryptedData.SetInt("DayTotalPlay", NewbieEventManager.Days);
        var keys = ZarozedManager.GetZarozedKey();
        // Claims directly, without a midnight, so the exchange for a key is tested apart from the
        // turn of the days.
        Assert.True(NewbieEventManager.ClaimAll());
        Assert.Equal((keys + 1, 1), (ZarozedManager.GetZarozedKey(), PilotManager.GetPilotUnlock(2)));
    }

    [Fact]
    public void Gift_boxes_that_are_left_break_when_they_are_over_and_what_they_reach_comes_along()
    {
        _ = Calendar.Instance;
        // Subtracting dates ignores their kind, so this ends at midnight of 18 April on the game's
        // clock.
        Pass(new DateTime(2027, 4, 18) - day);
        Clear();
        // Twelve broken and three left make 15, which is the first stage. The pilot comes only if
        // the remaining boxes are counted too.
        ItemManager.SetEasterEggBreak(12);
        ItemManager.SetTotalEasterEgg(3, "", default);
        var pilots = Pilots();
        // To 8 May, back to 18 April, and on to 7 June. The pilot must come in the first round and
        // never again.
        foreach (var days in new[] { 20, -20, 50 })
        {
            Pass(TimeSpan.FromDays(days));
            Clear();
            Assert.Equal(pilots + 1, Pilots());
        }
        ItemManager.SetTotalEasterEgg(15, "", default); // paid for in time, and granted late
        Clear();
        // Back on 18 April the counters of that season can be read: 15 + 15 = 30 are broken, none
        // is left, and the first stage counts as claimed.
        Pass(TimeSpan.FromDays(-50));
        Assert.Equal((0, 30, 1), (ItemManager.GetTotalEasterEgg(), ItemManager.GetEasterEggBreak(), ItemManager.GetEasterEggClaimed(0)));
        // A year later the boxes come again and must start from zero.
        Pass(new DateTime(2028, 4, 10) - now);
        Assert.Equal((0, 0), (ItemManager.GetEasterEggBreak(), ItemManager.GetEasterEggClaimed(0)));

        // Counts all unlocked pilots, so the test need not know which one the boxes give.
        static int Pilots() => Enumerable.Range(1, SyncDataUtil.MAX_PILOT).Count(static pilot => PilotManager.GetPilotUnlock(pilot) != 0);
    }

    [Fact]
    public void Who_has_all_pilots_gets_a_key_from_the_gift_boxes()
    {
        _ = Calendar.Instance;
        Pass(new DateTime(2027, 4, 10) - day);
        Clear();
        // With every pilot unlocked the stage has none left to give.
        for (var pilot = 1; pilot <= SyncDataUtil.MAX_PILOT; pilot++)
            PilotManager.SetPilotUnlock(pilot, 1, PilotSource.NONE, "");
        // Reaches the first stage, the one that is claimed below by hand.
        ItemManager.SetEasterEggBreak(15);
        var keys = ZarozedManager.GetZarozedKey();
        UIEasterHoliday.Show();
        UIEasterHoliday.Instance.ClaimRewardStage(0);
        Assert.Equal(keys + 1, ZarozedManager.GetZarozedKey());
    }

    [Fact]
    public void What_came_free_with_packs_of_the_tide_comes_once_though_nobody_took_it()
    {
        Buy(1, GAMESTATE.version);
        Buy(2, GAMESTATE.version);
        Clear();
        // Read after the purchases and their windows, so that only what comes later is counted.
        var (military, mythical) = (ItemManager.GetMilitaryChest(), ItemManager.GetMythicalChest());
        foreach (var days in new[] { 21, -21, 21 })
        {
            Pass(TimeSpan.FromDays(days));
            Clear();
            // The sums stay the same in all three rounds: 5 and 2 once, not again at the second
            // end.
            Assert.Equal((military + 5, mythical + 2), (ItemManager.GetMilitaryChest(), ItemManager.GetMythicalChest()));
        }
        Buy(1, GAMESTATE.version - 1); // paid for, and granted only now
        // Five more, directly from Fulfil: no turn of the tide is awaited, since that one is
        // already over.
        Assert.Equal(military + 10, ItemManager.GetMilitaryChest());

        // The tide is part of the order, in its id and as extra, so a late order can still be told
        // apart from one for the running tide.
        static void Buy(int pack, int tide) =>
            InAppManager.Fulfil(new() { id = $"{pack} {tide}", product = "tidecombo", family = IapStatus.EventCombo, pack = pack, extra = tide });
    }

    [Fact]
    public void What_would_only_be_a_piece_of_the_tide_s_look_is_worth_coins_when_it_is_over()
    {
        Stored.AddCode(GAMESTATE.BIG_EVENT_MATRIX + GAMESTATE.version, 30); // two chests: 50 coins, and a hit in place of 100
        var gold = GoldInapp.gold;
        Pass(TimeSpan.FromDays(21));
        game.Run(2);
        // 50 + 100 are 150 coins, and at 100 gold each they make 15,000.
        Assert.Equal(gold + 15_000, GoldInapp.gold);
    }

    [Fact]
    public void Back_from_the_map_leads_to_the_event_that_sent_the_player_there()
    {
        WKEncryptedData.SetInt(GAMESTATE.FIRST_PLAY_BOSS, 1); // else the map introduces them first
        WKEncryptedData.SetInt(GAMESTATE.FIRST_PLAY_ENDLESS, 1);
        UIEventBoss.Show();
        game.Settle();
        game.Press(UIEventBoss.Instance.InChildren<MainButton>());
        // Waits for the scene and for the end of the change to it. Pressing back in between would
        // meet a scene that is still leaving.
        Assert.True(game.RunUntil(static () => Scenes.Current == "ChoseLevel" && !WaitScene.IsLeaving, 5));
        game.Run(3);
        // Makes sure that the boss screen is gone, so that its presence at the end can only come
        // from the way back.
        Assert.False(UIEventBoss.hasInstance);
        Clear(); // the map's own
        game.PressBack();
        game.Run(3);
        Assert.Equal(("Home", true), (Scenes.Current, UIEventBoss.hasInstance));
    }

    [Fact]
    public void Pieces_are_not_sold_to_who_lacks_none()
    {
        // Medals and crystals are there, so a missing question cannot be due to an empty purse.
        ItemManager.SetBossMedal(500);
        DecodeData.Set(GAMESTATE.CRYSTAl, 100);
        // The pool is copied before the first piece is given, and each piece gets just the number
        // that is still lacking.
        foreach (var item in MatrixPieces.Pool(MatrixRank.RANK_A).ToArray())
            MatrixPieces.Give(MatrixRank.RANK_A, item, ItemSource.Event, "", MatrixPieces.Lacking(MatrixRank.RANK_A, item));
        UIEventBoss.Show();
        game.Settle();
        game.Press(UIEventBoss.Instance.Host.InChildren<FootBar>().buttons[1]);
        game.Settle();
        // Rank A has to come first: the question for rank S stays open and would make the check
        // for rank A fail.
        foreach (var (rank, isAsked) in new[] { ("Rank A", false), ("Rank S", true) })
        {
            game.Press(Scenes.FindAll<TradeCard>().Single(card => card.InChildren<Label>().Text.Contains(rank, StringComparison.Ordinal)));
            Assert.Equal(isAsked, DialogConfirm.hasInstance);
        }
    }

    /// <summary>Skins of a drone and of a ship.</summary>
    [Theory, InlineData("Sentry S5", false), InlineData("Sentry S5", true), InlineData("Glacier Crevasse", false), InlineData("Glacier Crevasse", true)]
    public void A_skin_is_sold_to_who_has_what_wears_it(string skin, bool hasIt)
    {
        // Both purses are filled in all four cases, so only what the player owns can make the
        // difference.
        ItemManager.SetBossMedal(2500);
        DecodeData.Set(GAMESTATE.CRYSTAl, 500);
        // Gives the drone and the ship together, so the same lines serve both skins.
        if (hasIt)
        {
            ItemManager.SetMiniShip(3);
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(9), 1);
        }
        UIEventBoss.Show();
        game.Settle();
        game.Press(UIEventBoss.Instance.Host.InChildren<FootBar>().buttons[1]);
        game.Settle();
        game.Press(Scenes.FindAll<TradeCard>().Single(card => card.InChildren<Label>().Text == skin));
        Assert.Equal(hasIt, DialogConfirm.hasInstance);
    }

    /// <summary>A day of play is worth two dice, and three levels one. A die is worth 600.</summary>
    [Theory, InlineData(false, 0), InlineData(true, 1800)]
    public void Quests_of_the_week_of_dice_that_nobody_has_claimed_are_gold_for_who_took_part(bool tookPart, int worth)
    {
        const int Star = 20;
        while (EventCalendar.Mini(now) != MiniEvent.LUCKY_DRAW)
            now += TimeSpan.FromDays(7);
        // A jump of zero: it only lets the game take up the week that the loop has found.
        Pass(default);
        Clear();
        // Three levels bring one die, and with two for the day that makes 3 * 600 = 1800 gold.
        LuckyDrawManager.Instance.ChangeQuestData(NewDailyQuestID.PLAY_CAMPAIGN, 3);
        if (tookPart)
            LuckyDrawManager.Instance.Change(EVENT_LUCKYDRAW_STAR, 1, default, "");
        // The star that marks taking part is changed into gold as well, so its 20 are added
        // beforehand.
        var gold = GoldInapp.gold + (tookPart ? Star : 0);
        foreach (var days in new[] { 7, -7, 7 })
        {
            Pass(TimeSpan.FromDays(days));
            Clear();
            Assert.Equal(gold + worth, GoldInapp.gold);
        }
    }

    [Fact]
    public void A_clock_that_jumps_a_year_and_back_finds_the_same_purses()
    {
        ItemManager.SetBossMedal(500);
        UIEventBoss.SetCountExchange(1, add: true);
        ItemManager.SetEventCoin(70, default, default, "");
        ItemManager.SetEventBooster(GAMESTATE.EVENT_BOOSTER_10, 2);
        Pass(TimeSpan.FromDays(365));
        Clear();
        // A year later other events run, and their purses must be empty.
        Assert.Equal((0, 0, 0, 0), Purses());
        Pass(TimeSpan.FromDays(-365));
        Clear();
        // Purses belong to their own event, so returning to its time has to bring back the same
        // four amounts.
        Assert.Equal((500, 1, 70, 2), Purses());

        static (int, int, int, int) Purses() =>
            (ItemManager.GetBossMedal(), UIEventBoss.GetCountExchange(1), ItemManager.GetEventCoin(), WKEncryptedData.GetInt(GAMESTATE.EVENT_BOOSTER_10));
    }

    [Fact]
    public void Who_is_in_the_tide_when_it_ends_can_spend_what_he_has()
    {
        // Enough for two draws at 500, so that one draw leaves a rest.
        const int Two = 2 * 500;
        // Leaves one minute before the month ends, in which the event scene is loaded and the
        // coins are given.
        Pass(new DateTime(2027, 1, 31, 23, 59, 0, DateTimeKind.Utc) - now);
        game.Load("Event");
        game.Run(2);
        ItemManager.SetEventCoin(Two, default, default, "");
        Pass(TimeSpan.FromDays(3));
        // Three days after the end the draw must still work, because the player has not left the
        // scene.
        Gacha.GachaManager.RequestReward(1);
        game.Run(1);
        Assert.Equal(Two / 2, ItemManager.GetEventCoin());
        game.Load("Home");
        game.Run(3);
        Clear();
        // Home is where the tide turns: the version follows the calendar, and the 500 coins left
        // are no longer in the purse.
        Assert.Equal((EventCalendar.Tide(ItemManager.Now).Number, 0), (GAMESTATE.version, ItemManager.GetEventCoin()));
    }

    [Fact]
    public void From_the_hangar_a_way_leads_to_each_place_that_gives_something_and_back()
    {
        const int Pilot = 7;
        DecodeData.Set(GAMESTATE.LEVEL, 100);
        SyncDataUtil.SetNameUser("Stranger");
        HashSet<string> seen = ["btn_hangar"]; // he is there
        // Some places are there only in certain weeks. The last round stands thirteen weeks after
        // the start, on 14 April, when the gift boxes are out.
        for (var week = 0; week < 14; week++)
        {
            // Takes places whose line is nothing but their name. The name is marked as seen only
            // after that check, so a place that fails it now is tried again in a later week. The
            // array is made before the loop leaves the scene.
            foreach (var place in Enum.GetValues<TypeRewardAll>().SelectMany(Source.Of).Where(place => place.Line == LocalizationManager.GetLocalizedValue(place.Name) && seen.Add(place.Name)).ToArray())
            {
                game.Load("Upgrade");
                game.Run(1);
                UIPilotForce.Show();
                UIPilotForce.Instance.ClickSelectPilot(Pilot);
                game.Settle();
                Assert.True(place.OpenWay != null, place.Name);
                place.OpenWay.Press();
                Assert.True(game.RunUntil(static () => !IsAtPilots && !WaitScene.IsLeaving, 5), place.Name);
                game.Run(2);
                if (place.Name == "tab_rivals")
                    continue; // its way back leads home
                // A way may lead through several screens, so up to five steps back are allowed.
                for (var tries = 0; tries < 5 && !IsAtPilots; tries++)
                {
                    game.PressBack();
                    game.Run(2);
                }
                // Being at the pilots is not enough: the one chosen before must still be chosen.
                Assert.True(IsAtPilots && UIPilotForce.Instance.idPilot == Pilot, place.Name);
            }
            game.Load("Home");
            Pass(TimeSpan.FromDays(7));
            Clear();
        }
        Assert.Contains("txt_gift_box", seen); // the last to come
    }

    /// <summary>
    /// Looks at the bottom of the stack, so popups lying above the pilots do not matter.
    /// </summary>
    static bool IsAtPilots => Scenes.Current == "Upgrade" && ZELPlugins.PopupManager.Instance.popupStacks.FirstOrDefault() is UIPilotForce;
}
