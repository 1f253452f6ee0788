/*
 * Runs the game against a clock that can be set to any date, and checks that progress, gifts,
 * limits and purchases are neither lost nor given twice. The field now is shared by the tests:
 * MachineClock reads it through a lambda, so a test assigns now first and then usually calls Come,
 * which restarts the game on that date. Most tests keep what was reached as text or a tuple, visit
 * wrong dates, go back to a time near today and compare. The last test leaves the clock right and
 * spoils the times in the server's answers instead.
 */
using System.Buffers.Binary;
using System.Text.RegularExpressions;
using Torvane.Clan;

namespace Torvane.Tests;

/// <summary>A clock that was ahead for a while, and a service whose clock is no clock at all.</summary>
public sealed partial class WrongClockTests : IDisposable
{
    const byte UnsignedLong = 0xCF, SignedLong = 0xD3; // what stands before a number of eight bytes

    /// <summary>
    /// A Wednesday at ten in the morning. The offsets in the tests rely on this: one day more is in
    /// the same week, eight hours less is the same day, and thirty hours less is Tuesday.
    /// </summary>
    static readonly DateTime today = new(2026, 3, 4, 10, 0, 0, DateTimeKind.Utc);

    readonly TestGame game = new();
    DateTime now = today;

    /// <summary>
    /// The lambda reads the field on each call, so assigning now is enough to move the game's
    /// clock. The zero offset makes local time and UTC agree, so days change at the same midnight
    /// in both.
    /// </summary>
    public WrongClockTests()
    {
        (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, () => now);
        Web.Server = LocalWorld.Answer;
        DecodeData.Set(GAMESTATE.LEVEL, 60);
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Thirteen digits that begin with 15 to 19, which is how milliseconds since 1970 look in these
    /// years: today is 1772618400000. The word boundaries keep it from matching part of a longer
    /// number.
    /// </summary>
    [GeneratedRegex("\\b1[5-9]\\d{11}\\b")]
    private static partial Regex Moment();

    [Theory, InlineData(900), InlineData(1)]
    public void What_a_clock_that_was_ahead_has_written_stops_nothing(int days)
    {
        // Everything up to the return is written with a date that lies one day or 900 days ahead
        // of the right one.
        now = today.AddDays(days);
        OfflineGold.Restart();
        ArenaLimitManage.PreventPlay();
        _ = new SurvivalJoinCost();
        SurvivalJoinCost.IncreaseMatchCount();
        HomeController.CheckDailyGift();
        UIChooseLevel.IsSendDurationPassed("a", 60);
        PVPFeeManager.ResetPastDay();

        now = today;
        // The stamp of the restart now lies in the future, and the time since then has to count as
        // none, not as a negative number of minutes.
        Assert.Equal(0, OfflineGold.minOffline);
        Assert.True(ArenaLimitManage.IsCanPlay());
        _ = new SurvivalJoinCost();
        Assert.Equal(0, SurvivalJoinCost.MatchCount);
        Assert.Equal(today.Date.AddDays(1), PVPFeeManager.GetRemainTimeToPlay());
        HomeController.CheckDailyGift(); // of the day that was only seen
        // The gift was only looked at on the wrong day, never taken, so the first one is still the
        // one that waits.
        Assert.Equal((1, true), (HomeController.dayReturn, HomeController.IsDailyGiftWaiting));

        // Seven hours after the return both waits are over, so they must not be measured from the
        // stamps that lie days ahead.
        now = today.AddHours(7);
        Assert.True(OfflineGold.IsOffered);
        Assert.True(UIChooseLevel.IsSendDurationPassed("a", 60));
    }

    [Fact]
    public void No_gift_on_the_way_of_the_days_is_passed_over()
    {
        // On this day the gift is looked at but not taken, which must not use up its number.
        const int OnlySeen = 3;
        List<int> gifts = [];
        // Days 0, 25, 1, 26, 2 and 4 give gifts 1 to 6 in that order. The second visits to 0 and 1
        // give nothing, and after day 3 was only seen, day 4 still gives the sixth gift and not
        // the seventh.
        foreach (var day in new[] { 0, 25, 0, 1, 26, 1, 2, OnlySeen, 4 })
        {
            now = today.AddDays(day);
            HomeController.CheckDailyGift();
            if (day != OnlySeen && HomeController.TakeDailyGift())
                gifts.Add(HomeController.dayReturn);
        }
        Assert.Equal([1, 2, 3, 4, 5, 6], gifts);
    }

    [Fact]
    public void Some_days_of_a_clock_that_jumps_take_and_double_nothing() => Jump(12);

    [Fact, Trait("Category", "Long")]
    public void A_year_of_a_clock_that_jumps_takes_and_doubles_nothing() => Jump(365);

    /// <summary>He comes home by another date.</summary>
    void Come()
    {
        // The clock and the server are set again after the restart and before the load, so that
        // the start screen already runs by now and is answered by LocalWorld.
        game.Restart(isKilled: false);
        (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, () => now);
        Web.Server = LocalWorld.Answer;
        game.Load("Start");
        Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 30));
        game.Run(2.5);
    }

    /// <summary>Quests of a day, a week and a mission, things that were collected, and the duels of today: what was done, and what can be claimed.</summary>
    static (string Today, string Week) Reached()
    {
        // The calls before the return are made for their effect on the saved state, so that the
        // text is built from what holds on the present date. Their order before the reading must
        // stay.
        var (daily, weekly) = (QuestTrack.Daily, QuestTrack.Weekly);
        ItemManager.UpdateTimeWeekyQuest();
        OnlineQuestManager.UpdateSeason();
        _ = new SurvivalJoinCost();
        return ($"{All(daily)}, {ItemManager.GetTodayPvPPoint()} points, {PVPFeeManager.VirtualAmount()} won, {WKEncryptedData.GetFloat("delta")} from survival, {PvPSeason.OfToday.Waiting} gifts, {DailyTaskManager.GetAllGoldMake()} gold",
            $"{All(weekly)}, {OnlineQuestManager.GetProgress(TypeBattleQuest.CAMPAIGN_QUEST)} of {OnlineQuestManager.GetCurrentQuest(TypeBattleQuest.CAMPAIGN_QUEST)} until "
                + $"{OnlineQuestManager.End:d}, {WeekyQuestManager.Collected} of {WeekyQuestManager.CurrentQuest}");

        // Login and play time are left blank because a visit alone moves them, and two visits
        // could then never be equal. The track is asked first, since the numbers of these daily
        // quests mean something else in the weekly table. A quest at 60 that was claimed reads
        // "60!".
        static string All(QuestTrack track) => string.Join(' ', track.Table.listQuest.Select((_, quest) =>
            track == QuestTrack.Daily && quest is (int)NewDailyQuestID.LOGIN or (int)NewDailyQuestID.PLAY_TIME ? "" : $"{track.GetProgress(quest)}{(track.IsClaimed(quest) ? "!" : "")}")) + $" {track.Waiting} waiting";
    }

    /// <summary>
    /// Moves every counter that Reached tells of, so a later comparison can notice a loss in any of
    /// them. Sixty battles also give 60 duel points and 1200 gold.
    /// </summary>
    static void Play(int battles)
    {
        for (var battle = 0; battle < battles; battle++)
            NewQuestManager.CountBattle(GamePlayMode.Campaign);
        NewQuestManager.SetWeeklyQuestProgress(NewWeekyQuestID.DEFEAT_BOSS, battles);
        OnlineQuestManager.Count(TypeBattleQuest.CAMPAIGN_QUEST, battles);
        // A whole-number division: 60 battles collect 6 things, 30 collect 3, and fewer than ten
        // none.
        ItemManager.SetItemWeekyQuest(battles / 10);
        MatchStake.CountForToday(battles);
        new PVPFeeManager().WinPVP(battles, 0, BetType.Crystal);
        _ = new SurvivalJoinCost();
        new SurvivalPVPPointCalculator().SaveDelta(battles);
        DailyTaskManager.UpdateData(20 * battles, 0, 0, 0);
    }

    /// <summary>
    /// The single bars matter: each claim is tried even when one before it has succeeded. With
    /// double bars the first success would leave the others unclaimed, and a second call would find
    /// them.
    /// </summary>
    static bool ClaimAll() => QuestTrack.Daily.ClaimAll() | QuestTrack.Weekly.ClaimAll() | PvPSeason.OfToday.Claim(0) | OnlineQuestManager.Claim(TypeBattleQuest.CAMPAIGN_QUEST, 0);

    [Theory, InlineData(25, 0), InlineData(25, 9), InlineData(400, -2000)]
    public void What_was_reached_is_there_again_once_the_clock_is_right_and_comes_once(int ahead, int later)
    {
        Come();
        Play(60);
        var reached = Reached();
        // The two wrong visits are on days 25 and 25, 25 and 34, or 400 and -1600, so the clock
        // also stands still or leaps far back between them.
        foreach (var wrong in new[] { ahead, ahead + later })
        {
            now = today.AddDays(wrong);
            Come();
            // A wrong date must not show today's progress as its own; otherwise the battles and
            // claims that follow would be made on the right day's account.
            Assert.NotEqual(reached.Today, Reached().Today);
            Play(30);
            ClaimAll();
        }
        now = today.AddHours(1);
        Come();
        Assert.Equal($"{reached}", $"{Reached()}");
        // Claims made on the wrong dates must not have used up those of the right day.
        Assert.True(ClaimAll());
        game.Run(1); // the clan has its share a moment later
        reached = Reached();

        // The wrong date was claimed during the loop, so coming back to it pays nothing more, and
        // neither does the right day afterwards.
        now = today.AddDays(ahead);
        Come();
        Assert.False(ClaimAll());
        now = today.AddHours(2);
        Come();
        Assert.Equal((reached, false), (Reached(), ClaimAll()));

        now = today.AddDays(ahead);
        Come();
        now = today.AddDays(1); // still Thursday of the same week
        Come();
        // The week's progress goes on into the next day, while the duel points of the day begin
        // again at 0.
        Assert.Equal((reached.Week, 0), (Reached().Week, ahead == 1 ? 0 : ItemManager.GetTodayPvPPoint()));
    }

    /// <summary>Also where the week before has ended on the same day.</summary>
    [Theory, InlineData(-8, 0), InlineData(-30, 0), InlineData(-1, 170)]
    public void What_has_just_begun_goes_on_when_the_time_is_put_back(int hours, int hoursSinceLast)
    {
        // 170 hours are seven days and two hours. Put back by one hour, the clock is still seven
        // days and one hour past that first visit, so the older week has ended at both times.
        now = today.AddHours(-hoursSinceLast);
        Come();
        now = today;
        Come();
        Play(60);
        var reached = Reached().Week;
        // First the clock is put back, then it is right again; the week must be the same one both
        // times and still be collecting.
        foreach (var at in new[] { hours, 0 })
        {
            now = today.AddHours(at);
            Come();
            Assert.Equal((reached, true), (Reached().Week, WeekyQuestManager.IsCollecting));
        }
    }

    [Fact]
    public void A_day_that_goes_on_in_a_month_of_long_ago_has_given_what_it_has_given()
    {
        Come();
        MatchStake.CountForToday(60);
        Assert.True(PvPSeason.OfToday.Claim(0));
        // Forty days back is another month, but a date that goes backwards does not open a new
        // day: the 60 points stay and the gift cannot be claimed again.
        now = today.AddDays(-40);
        Come();
        Assert.Equal((60, false), (ItemManager.GetTodayPvPPoint(), PvPSeason.OfToday.Claim(0)));
    }

    /// <summary>Energy, days that are counted, and a gift that comes once in four weeks. What a day's limit has left is the day's.</summary>
    [Fact]
    public void What_belongs_to_the_player_and_to_no_day_stays_wherever_the_clock_goes()
    {
        const int LastDayOfCycle = 28;
        DecodeData.Set(GAMESTATE.X_CURRENT_SEASON, 1);
        DecodeData.Set(GAMESTATE.PVP_SEASON_DAY, LastDayOfCycle);
        DecodeData.Set(GAMESTATE.PVP_POINT, 1000);
        At(0);
        // Energy adds up as follows: 5 on the first day, less 5, then 5 for the next day and 60
        // paid in, which makes the 65 expected in the loop. Only a date that is new adds to it.
        Assert.Equal((1, 5), (ItemManager.GetDayTotalPlay(), RaduvizoZManager.Instance.XEnergy));
        Pay(-5);
        At(1);
        Assert.Equal((2, 5), (ItemManager.GetDayTotalPlay(), RaduvizoZManager.Instance.XEnergy));
        Pay(60);
        Assert.True(PvPSeason.Cycle.Claim(0));
        DecodeData.Set(GAMESTATE.X_WATCH_X_ENERGY_REMAIN, 0);
        foreach (var day in new[] { 0, 1, 0, 1, 0 })
        {
            At(day);
            Assert.Equal((2, 65, 2), (ItemManager.GetDayTotalPlay(), RaduvizoZManager.Instance.XEnergy, NewbieEventManager.GetProgress(QuestData7DaySO.Type.Login)));
            // The videos left belong to the day: day 1 was set to 0 and keeps it, day 0 still has
            // its 3. The gift of the cycle was claimed on day 1 and is gone on both.
            Assert.Equal((false, 3 * (1 - day)), (PvPSeason.Cycle.Claim(0), DecodeData.Get(GAMESTATE.X_WATCH_X_ENERGY_REMAIN)));
        }
        Pay(-65);
        // Day 1 has given its energy already, so an empty purse stays empty; only the unseen day 2
        // brings 5 and counts as the third.
        At(1);
        Assert.Equal(0, RaduvizoZManager.Instance.XEnergy);
        At(2);
        Assert.Equal((3, 5), (ItemManager.GetDayTotalPlay(), RaduvizoZManager.Instance.XEnergy));

        void At(int day)
        {
            now = today.AddDays(day);
            Come();
        }

        static void Pay(int energy) => RaduvizoZManager.Instance.SetXEnergy(energy, TransactionSource.Event, "");
    }

    /// <summary>The services' seasons: damage to the bosses of all players and of the clan, points for the clan, and those of the raid league.</summary>
    [Fact]
    public void What_the_services_have_counted_counts_on_once_the_clock_is_right()
    {
        Come();
        Fight(9_000);
        var reached = Counted();
        // The 9,000 damage stands once for all players and once for the clan, and gives 9000 /
        // 1000 = 9 clan points. The pair is the raid league's points and league.
        Assert.StartsWith("9000, 9000, 9, (11, 1)", reached);
        foreach (var days in new[] { 30, 90, -20 })
        {
            now = today.AddDays(days);
            Come();
            Assert.NotEqual(reached, Counted());
            Fight(5_000);
        }
        now = today.AddHours(1);
        Come();
        // Fight has claimed the prizes of the right season already, so after the return there must
        // be nothing left to claim.
        Assert.Equal((reached, false), (Counted(), BossPrizes.Claim()));

        void Fight(int damage)
        {
            // The bosses are asked for first and given time to arrive, because the damage below is
            // sent with their ids. In the same way the raid is joined before it is damaged.
            ReadDataBossWorld.RequestDataBoss(Assert.True);
            ClanBossHome.Ask(new ReadClanBossRequest { userId = GAMESTATE.user_id });
            game.Run(0.2);
            BossPrizes.Add(damage);
            Assert.True(BossPrizes.Claim());
            PushDameUser.RequestDataBoss(new("me", "Me", GAMESTATE.bossWorld.id, damage, damage, 1), Assert.True);
            RequestBehaviour.PostRequest(new DamageClanBossRequest { userId = GAMESTATE.user_id, bossId = ClanBosses.Now.id, damage = damage }, static _ => { });
            PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.DailyQuest, damage / 1000);
            BossRushRequests.JoinBossRush(Assert.True);
            game.Run(0.2);
            BossRushRequests.DamageBossRush(1, 100);
            game.Run(0.5);
        }

        // Each reply adds its number when it arrives, so the order of the text is the order of the
        // replies. A player who is missing from a list adds null, which is written as nothing and
        // makes the texts differ. The run has to come before the text is built.
        string Counted()
        {
            List<object> all = [];
            ReadDataBossWorld.RequestDataBoss(Assert.True);
            RequestBehaviour.PostRequest(new ReadTopWorldBossRequest { id = "me", size = 1000 }, reply => all.Add(reply.records.Find(static row => row.id == "me")?.totalDamage));
            RequestBehaviour.PostRequest(new ReadClanBossRequest { userId = GAMESTATE.user_id }, reply => all.Add(reply.members.Find(static member => member.userId == GAMESTATE.user_id)?.point));
            RequestBehaviour.PostRequest(new ReadFullClanInfoRequest { userId = GAMESTATE.user_id }, reply => all.Add(reply.members.Find(static member => member.userId == GAMESTATE.user_id)?.point));
            BossRushRequests.JoinBossRush(_ => all.Add((GAMESTATE.raidLeague.point, GAMESTATE.raidLeague.league)));
            game.Run(0.5);
            return $"{string.Join(", ", all)}, {ItemManager.totalDameBossWorld}, {BossPrizes.Current}";
        }
    }

    [Fact]
    public void What_a_day_allows_in_the_clan_comes_once()
    {
        List<(int Points, int Flights)> days = [];
        foreach (var day in new[] { 0, 1, 0, 1 })
        {
            now = today.AddDays(day);
            Come();
            // Kept before the requests, so that the reply can tell how much this visit has added
            // and not the total of all visits.
            var points = AchivermentManager.getClanPoint;
            PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.BossWorld, 1000);
            PavoRequestBehaviour.VipBenefitClan(11);
            RequestBehaviour.PostRequest(new JoinClanBossRequest { userId = GAMESTATE.user_id }, reply => days.Add((AchivermentManager.getClanPoint - points, reply.freeTurn)));
            game.Run(0.5);
        }
        // Both sources together give 300 points on the first visit to a day. The second visits to
        // days 0 and 1 give no points and no free turn.
        Assert.Equal([(300, 1), (300, 1), (0, 0), (0, 0)], days);
    }

    /// <summary>Most have quests for each day of their week, the dice have the same all week.</summary>
    [Theory, InlineData(MiniEvent.LUCKY_LOTTERY, true), InlineData(MiniEvent.MYSTICAL_DIAMOND, true), InlineData(MiniEvent.DRAGON_NEST, true), InlineData(MiniEvent.LUCKY_DRAW, false)]
    public void The_quests_of_a_board_pay_once_on_each_day(MiniEvent kind, bool isDaily)
    {
        // Looks through eight weeks, beginning with that of today, for the first that has this
        // board. First throws if none of them has it, so a longer rotation would need a larger
        // range.
        var monday = Enumerable.Range(0, 8).Select(week => EventCalendar.Week(today.AddDays(7 * week)).Begin).First(begin => EventCalendar.Mini(begin) == kind);
        // Hour 34 falls on the second day of the week, and the returns at hours 35 and 36 on the
        // same day; four days, or 96 hours, lead to the fifth.
        now = monday.AddHours(34);
        Come();
        Play();
        var reached = Quests();
        now = monday.AddDays(4);
        Come();
        Assert.Equal(isDaily, reached != Quests());
        Play();
        Assert.True(Claim() > 0);
        now = monday.AddHours(35);
        Come();
        if (isDaily)
            Assert.Equal(reached, Quests());
        // The two claims run from left to right. Daily quests of the second day still pay once,
        // and the second claim finds nothing. Quests that last all week were paid on the fifth
        // day, so there both give nothing.
        Assert.Equal((isDaily, 0), (Claim() > 0, Claim()));
        foreach (var hours in new[] { 96, 36 })
        {
            now = monday.AddHours(hours);
            Come();
            Assert.Equal(0, Claim());
        }

        static void Play()
        {
            foreach (var quest in Enum.GetValues<NewDailyQuestID>().Where(static quest => quest != NewDailyQuestID.LOGIN))
                NewQuestManager.SetDailyQuestProgress(quest, 1000);
        }

        // Looked up on each call, because Come restarts the game between calls and a board that
        // was kept could belong to the game before.
        BoardManager Board() => new BoardManager[] { LuckLotteryManager.Instance, LuckyDrawManager.Instance, MysticalDiamondManager.Instance, DragonNestManager.Instance }.Single(board => board.kind == kind);

        string Quests() => string.Join(' ', Board().Saved.listQuest.Select((quest, at) => Board().Assets.listQuest[at].type is NewDailyQuestID.LOGIN or NewDailyQuestID.PLAY_TIME ? "" : $"{quest.counter}/{quest.claimed}"));

        // Tries each quest twenty times, since one quest may pay in several steps, and measures
        // the result by the currency that was gained. Claims that pay nothing leave the sum as it
        // is.
        int Claim()
        {
            var before = Board().Owned(Board().currency);
            for (var quest = 0; quest < Board().Saved.listQuest.Count; quest++)
                if (Board().Assets.listQuest[quest].type != NewDailyQuestID.LOGIN)
                    for (var step = 0; step < 20; step++)
                        Board().ClaimQuest(quest);
            return Board().Owned(Board().currency) - before;
        }
    }

    [Fact]
    public void An_hour_that_was_paid_for_is_an_hour_by_the_right_clock()
    {
        Credit.Have(2000);
        Come();
        Buy();
        // Each call moves the clock and restarts the game, in the order written. The visit thirty
        // days ahead finds no sale but does not end it: minute 55 is still within the hour, minute
        // 65 is not.
        Assert.Equal([false, true, false, false], [At(30, 0), At(0, 55), At(0, 65), At(0, 90)]);
        now = today.AddDays(30);
        Come();
        Buy();
        // The hour bought thirty days ahead begins when the clock is first right again, at minute
        // 100, and so lasts until 160: 155 is within it, 165 is past it.
        Assert.Equal([true, true, false], [At(0, 100), At(0, 155), At(0, 165)]);

        void Buy()
        {
            UIBuyPVPSale.Show();
            game.Settle();
            game.Press(UIBuyPVPSale.Instance.btnBuyBoth);
            game.Settle();
            game.Press(DialogConfirm.Instance.YesButton);
            game.Run(1);
            // Comes again at the minute of the purchase, so the sale must have been saved and not
            // only be in memory.
            Assert.True(At((now - today).Days, 0));
        }

        // What a duel asks.
        bool At(int days, int minutes)
        {
            now = today.AddDays(days).AddMinutes(minutes);
            Come();
            var isOn = ItemManager.PVPSaleActive(isWin: true) == 1;
            Assert.Equal(isOn ? 2 : 0, ItemManager.PVPSaleActive(isWin: false));
            return isOn;
        }
    }

    /// <summary>Each day the player comes once or twice by a wrong date, up to a year away, and then by the right one.</summary>
    void Jump(int days)
    {
        // The fixed seed gives the same wrong dates on each run, so a failure can be repeated. The
        // numbers beside it are what the player must have at least, or exactly.
        var (mind, dates, orders) = (new Random(3), new HashSet<DateTime>(), 0);
        var (experience, gold, chests) = (0, 0, 0);
        Visit();
        for (var day = 0; day < days; day++)
        {
            var right = today.AddDays(day);
            // A battle pass lasts for the calendar month, so on the first its experience starts
            // from zero and it is bought anew. From the first day to the end of that month 28 days
            // bring 2800, and the next day counts 100 again.
            if (day == 0 || right.Day == 1)
            {
                experience = 0;
                Buy(IapStatus.BattlePass, "battlepass999", 1);
            }
            if (day % 30 == 0)
                Buy(IapStatus.MonthlySubcription, "monthlysub1", 1);
            Buy(IapStatus.PVPPassPremium, "duelpass199", 1); // for this day
            ItemManager.AddEpicChest(1, CollectChest.Buy, "", TransactionSource.Chest);
            chests++;
            // Next leaves out its upper bound: there are none, one or two wrong visits, each
            // between 400 days before and 399 days after the right day.
            for (var wrong = mind.Next(3); wrong > 0; wrong--)
            {
                now = right.AddDays(mind.Next(-400, 400));
                Visit();
            }
            now = right;
            Visit();
            BattlePassManager.SetBattlePassEXP(100);
            experience += 100;
            Assert.Equal((1, experience, 1, true), (BattlePassManager.GetBattlePassBuyed(), BattlePassManager.GetBattlePassEXP(),
                WKEncryptedData.GetInt(GAMESTATE.MONTHLY_SUBSCRIPTION + "0"), PvPSeason.HasDayPass));
            Assert.True(ItemManager.GetEpicChest() >= chests);
            // Leaves the clock on the next right day, so that the purchases at the head of the
            // next round are made on that day and not on the one before.
            now = right.AddDays(1);
            Visit();
        }

        // Each purchase has an order id of its own, so that none is taken for a repetition of
        // another.
        void Buy(IapStatus family, string product, int pack) => InAppManager.Fulfil(new() { id = $"{orders++}", product = product, family = family, pack = pack });

        void Visit()
        {
            Come();
            dates.Add(now.Date);
            // The first date gives 200 and each new one 100 more, up to 10,000 at the 99th date.
            // Dates are kept in a set, so a second visit to one, right or wrong, must add nothing.
            Assert.Equal(Math.Min(10_000, 200 + 100 * (dates.Count - 1)), InAppManager.Credit);
            Assert.True(GoldInapp.gold >= gold);
            gold = GoldInapp.gold;
        }
    }

    [Theory, InlineData(long.MaxValue), InlineData(long.MinValue)]
    public void A_service_that_tells_an_impossible_time_does_not_keep_the_player_from_home(long time)
    {
        Web.Server = request =>
        {
            if (request.Url == TimeFromToGoogle.TimeServer)
                return WebReply.Failed("a test has no network");
            var reply = LocalWorld.Answer(request);
            // Text that begins with a brace has its times replaced by the pattern; any other reply
            // goes through Distort as a copy, since that writes into the array it is given.
            return reply is { Ok: true, Bytes: [(byte)'{', ..] }
                ? new(200, Moment().Replace(reply.Text, $"{time}"))
                : new(reply.Status, Distort([.. reply.Bytes]));
        };
        // Loads directly and not by Come, which would put LocalWorld's own answers back in place
        // of the spoiled ones.
        game.Load("Start");
        Assert.True(game.RunUntil(static () => Scenes.Current == "Home", 30));
        game.Run(5);
        Assert.Equal("Home", Scenes.Current);

        // Each number of eight bytes that is a time of these years.
        byte[] Distort(byte[] record)
        {
            // A marker and its number take nine bytes, so the last place to look is nine before
            // the end. The bytes that are written contain neither marker, so the search can walk
            // on through them.
            for (var at = 0; at + 8 < record.Length; at++)
                if (record[at] is UnsignedLong or SignedLong
                    && BinaryPrimitives.ReadInt64BigEndian(record.AsSpan(at + 1)) is > 1_500_000_000_000 and < 2_000_000_000_000)
                {
                    // The marker becomes the signed one, because the smallest time is negative and
                    // cannot be told by an unsigned number.
                    record[at] = SignedLong;
                    BinaryPrimitives.WriteInt64BigEndian(record.AsSpan(at + 1), time);
                }
            return record;
        }
    }
}
