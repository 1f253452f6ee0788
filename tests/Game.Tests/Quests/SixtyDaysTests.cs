/*
 * Simulates weeks of play to check the economy: rewards come daily, are never paid twice, and stay
 * within bounds. Open sets the clock, the server and the item manager, and must run again after a
 * restart. A day then goes through Fight and BeBusy, which raise the counters, and Collect, which
 * claims until nothing is left; Pass moves the clock to the next day. The wallet and all progress
 * live in the game's static and saved state, so the order of these steps matters.
 */
namespace Torvane.Tests;

/// <summary>
/// Sixty days of players who claim all there is and spend it. Their battles are reckoned, not flown; all else goes through the game's own services, each asked
/// again and again.
/// </summary>
public sealed class SixtyDaysTests : IDisposable
{
    const int Days = 60, Asked = 3, MostLevel = 200;

    readonly TestGame game = new();
    /// <summary>
    /// The game's clock reads this field; Pass is what moves it.
    /// </summary>
    DateTime now = new(2026, 3, 1, 8, 0, 0);

    public void Dispose() => game.Dispose();

    static int Gold => DecodeData.Get(GAMESTATE.GOLD);
    static int Crystals => DecodeData.Get(GAMESTATE.CRYSTAl);

    /// <param name="battles">A day.</param>
    /// <param name="levels">New ones a day.</param>
    [Theory, InlineData(3, 1.4), InlineData(10, 2.8), InlineData(25, 5.5), Trait("Category", "Long")]
    public void Each_day_pays_what_it_should_and_nothing_twice(int battles, double levels)
    {
        Open();
        DecodeData.Set(GAMESTATE.LEVEL, 5);
        // Counts the days on which he played, not those of the calendar: an absence of four days
        // adds just one.
        var (days, crystals, lastUpgrade) = (1, 0, 0);
        for (var day = 0; day < Days; day++)
        {
            Assert.Equal(days, ItemManager.GetDayTotalPlay());
            var before = Crystals;
            // The level grows in even steps through the day. With 3 battles and 1.4 levels a day,
            // the first day gives 5, 5 and 6, and the second ends at 5 + 2 = 7.
            for (var battle = 0; battle < battles; battle++)
                Fight(Math.Min(MostLevel, 5 + (int)(levels * (day + (battle + 1.0) / battles))));
            BeBusy(battles);
            Assert.True(Collect() > 0, $"Day {day} has nothing to claim.");
            // The first week is left out of the average, which is why the sum is later divided by
            // 53 days.
            crystals += day < 7 ? 0 : Crystals - before;
            var wallet = (Gold, Crystals);
            // Everything has been claimed, so further rounds must find nothing and leave gold and
            // crystals as they are.
            for (var again = 0; again < Asked; again++)
                Assert.Equal(0, Collect());
            Assert.Equal(wallet, (Gold, Crystals));
            // On days 4, 14, 24 and so on the game starts again, to show that claims are saved and
            // not just remembered while it runs.
            if (day % 10 == 4)
            {
                game.Restart();
                Open();
                Assert.Equal(0, Collect());
                Assert.Equal(wallet, (Gold, Crystals));
            }
            // Spends the gold until no talent can be learned. More than three days without one
            // fails, unless the limit is reached.
            while (Talents.Learn() != null)
                lastUpgrade = day;
            Assert.True(day - lastUpgrade <= 3 || Talents.Learned >= Talents.Limit, $"No upgrade from day {lastUpgrade} to {day}.");
            Assert.True(Gold >= 0 && Crystals >= 0 && ItemManager.GetPVPEnergy() >= 0);
            // Now and then he stays away.
            Pass(TimeSpan.FromDays(day % 15 == 14 ? 4 : 1));
            days++;
        }
        Assert.InRange(crystals / (Days - 7.0), 1, 40);
    }

    [Theory, InlineData(20), InlineData(120), Trait("Category", "Long")]
    public void A_day_without_a_battle_gives_little_however_often_one_asks(int level)
    {
        Open();
        DecodeData.Set(GAMESTATE.LEVEL, level);
        DecodeData.Set(GAMESTATE.SKIP_ADS_BUYED, 1); // all videos, at once
        WKEncryptedData.SetInt("DayTotalPlay", 30);
        // Takes what the start offers before the wallet is noted, so that it does not count as
        // daily income.
        Collect();
        Pass(TimeSpan.FromHours(16)); // midnight
        var (days, gold, crystals) = (5, Gold, Crystals);
        // Five days make 120 hours, and in each of them everything is asked for three times.
        for (var hour = 0; hour < 24 * days; hour++)
        {
            for (var again = 0; again < Asked; again++)
            {
                Watch();
                Collect();
            }
            Pass(TimeSpan.FromHours(1));
        }
        Assert.InRange((Gold - gold) / days, 1000, 120_000);
        Assert.InRange((Crystals - crystals) / days, 0, 10);
    }

    /// <summary>All that a video gives outside a battle.</summary>
    void Watch()
    {
        const int Gifts = 6;
        for (var gift = 0; gift < Gifts; gift++)
            UIVideoRecord.ClickWatchVideo(gift);
        UIShopResources.GoldCard().Click();
        if (UIShopResources.HasCrystal)
            UIShopResources.CrystalCard().Click();
        new LuckySpin().Turn();
        new UINewSpin().TurnAside();
        foreach (var chest in new[] { TypeChest.NormalChest, TypeChest.EpicChest, TypeChest.MythicalChest })
            if (Chests.IsFree(chest))
                Chests.OpenFree(chest);
        game.Run(0.2);
    }

    /// <summary>
    /// Elapsed adds the real running time to now, so that waits pass while the game runs and also
    /// when Pass jumps ahead. The item manager is placed by hand because the empty scene is loaded.
    /// </summary>
    void Open()
    {
        (MachineClock.Offset, MachineClock.UtcNow, MachineClock.Elapsed) = (static () => TimeSpan.Zero, () => now, () => (now - TestContent.Start).TotalSeconds + Time.Real);
        Web.Server = LocalWorld.Answer;
        game.Load("Test/Empty");
        new SceneObject("Items") { new ItemManager() }.Place();
        game.Run(12); // it waits so long for a server's time
    }

    /// <summary>
    /// The time between is skipped, not run, so the wait for a free spin is cleared by hand.
    /// </summary>
    void Pass(TimeSpan time)
    {
        now += time;
        ItemManager.secFreeSpin = 0;
        game.Run(2);
    }

    /// <summary>What a won level brings, and what counts it.</summary>
    static void Fight(int level)
    {
        // Must be settled before the level is stored below, or no level would count as new. The
        // stored level never falls, even when an easier one is fought.
        var isNew = level > ItemManager.PlayerLevel;
        var gold = new EndGameGoldManager().LevelToGoldReward(level, 0, isNew ? 1 : 10);
        DecodeData.Set(GAMESTATE.LEVEL, Math.Max(level, ItemManager.PlayerLevel));
        if (isNew)
            NewbieEventManager.CompleteQuest(QuestData7DaySO.Type.Complete_Campaign_LV, 1);
        GoldInapp.UpdateGold(gold, CollectGold.Campaign, PVPType.PvP1vs1);
        DailyTaskManager.UpdateData(gold, 0, 0, 0);
        NewQuestManager.CountBattle(GamePlayMode.Campaign);
        NewQuestManager.SetWeeklyQuestProgress(NewWeekyQuestID.DEFEAT_KESTRUNE, 80);
        Inventory.SetExpExpert(3, 30);
        BattlePassManager.SetBattlePassEXP(90);
        if (WeekyQuestManager.IsCollecting)
            ItemManager.SetItemWeekyQuest(5);
        WeekyQuestManager.Claim("chooseLevel");
    }

    /// <summary>What else a player does in a day, beside his battles in the campaign.</summary>
    static void BeBusy(int battles)
    {
        // Bosses are reckoned from battles: 25 give 25 / 4 = 6, and 3 would give 0 and are raised
        // to 1.
        const int BossEach = 4;
        (NewDailyQuestID Quest, int Times)[] deeds =
            [(NewDailyQuestID.LOGIN, 1), (NewDailyQuestID.PLAY_ENDLESS, 1), (NewDailyQuestID.WATCH_ADS, 3), (NewDailyQuestID.UPGRADE, 1), (NewDailyQuestID.PLAY_TIME, 5 * battles)];
        foreach (var (quest, times) in deeds)
            NewQuestManager.SetDailyQuestProgress(quest, times);
        NewbieEventManager.CompleteQuest(QuestData7DaySO.Type.Watch_Video, 3);
        NewbieEventManager.CompleteQuest(QuestData7DaySO.Type.Upgrade_Ship, battles);
        NewQuestManager.SetWeeklyQuestProgress(NewWeekyQuestID.DEFEAT_BOSS, Math.Max(1, battles / BossEach));
        // Below this level the online quests are not counted, and ClaimEach does not claim them
        // either.
        if (ItemManager.PlayerLevel < OnlineQuestManager.FromLevel)
            return;
        OnlineQuestManager.Count(TypeBattleQuest.ENDLESS_QUEST, 10);
        OnlineQuestManager.CountBoss(OnlineQuestManager.GetBossCanPlay());
    }

    /// <summary>Until nothing is left: what one gift holds may bring the next. Answers how many things it got.</summary>
    int Collect()
    {
        const int Endless = 50;
        var (all, rounds) = (0, 0);
        // Each round tries everything once, and a round that gets nothing ends the loop. The
        // fiftieth round that still gets something fails the test, so a gift that pays forever
        // cannot hang it.
        for (int claimed; (claimed = ClaimEach()) > 0; all += claimed)
            Assert.True(++rounds < Endless, "Something never ends to pay.");
        return all;
    }

    /// <summary>
    /// One pass over all sources of rewards. Claims that are refused return false or null and are
    /// not counted, so the sum is 0 when nothing was due.
    /// </summary>
    int ClaimEach()
    {
        var claimed = 0;
        if (HomeController.IsDailyGiftWaiting)
        {
            HomeController.CheckDailyGift();
            UIDailyGiftNew.Instance.ClickGetDailyGift();
            claimed++;
        }
        foreach (var track in new[] { QuestTrack.Daily, QuestTrack.Weekly })
        {
            Count(track.Table.listQuest.Length, track.Claim);
            Count(QuestTrack.pointStage.Length, track.ClaimStage);
        }
        Count(DailyTaskManager.Tasks, DailyTaskManager.Claim);
        if (NewbieEventManager.IsNewbieEvent())
        {
            for (var day = 0; day < NewbieEventManager.Days; day++)
                Count(NewbieEventManager.QuestDatas[day].Length, quest => NewbieEventManager.ClaimNewbieQuest(day, quest));
            Count(NewbieEventManager.ChestDatas.Length, NewbieEventManager.ClaimNewbieChest);
        }
        Count(BattlePassManager.MaxLevel, static level => BattlePassManager.Claim(level, isPaid: false));
        Count(BattlePassManager.MaxLevel, static level => BattlePassManager.Claim(level, isPaid: true));
        foreach (var track in (RewardTrack[])[.. NewbieEventManager.ClearedCampaignQuests, NewbieEventManager.ConsumeEnergyQuest, NewbieEventManager.SpendCrystalQuests, NewbieEventManager.AniversaryQuests])
            Count(track.Steps.Length, track.Claim);
        if (ItemManager.PlayerLevel >= OnlineQuestManager.FromLevel)
        {
            foreach (var line in OnlineQuestManager.Lines)
                Count(OnlineQuestManager.Steps, step => OnlineQuestManager.Claim(line, step));
            // Gifts are numbered from 1, while Count hands out numbers from 0.
            Count(OnlineQuestManager.Gifts, static gift => OnlineQuestManager.ClaimGift(gift + 1));
        }
        if (UINewSpin.TakeTicket())
            claimed++;
        while (LuckySpin.IsFree && new LuckySpin().Turn() != null)
            claimed++;
        // The conditions are checked before Turn, so no spin is tried without a ticket or beyond
        // today's number.
        while (WKEncryptedData.GetInt("NumSpin") > 0 && ItemManager.GetSpinRemainToday() > 0 && new UINewSpin().Turn() != null)
            claimed++;
        while (MatrixBoard.RunFree() != null)
            claimed++;
        foreach (var chest in new[] { TypeChest.NormalChest, TypeChest.EpicChest, TypeChest.MythicalChest })
            while (Chests.Open(chest) != null)
                claimed++;
        // The claims leave reward windows open; they are passed one by one before the popups are
        // hidden, so that the next round starts from an empty screen.
        while (UIRewardAll.IsShowing())
            UIRewardAll.GoOn();
        ZELPlugins.PopupManager.Instance.HideAllPopup(static () => { });
        game.Run(1);
        return claimed;

        // Offers each number from 0 to count - 1 and adds up the successes. The claiming happens
        // inside the predicate, so it has to be called for every number; stopping at the first
        // success would leave gifts behind.
        void Count(int count, Func<int, bool> claim) => claimed += Enumerable.Range(0, count).Count(claim);
    }
}
