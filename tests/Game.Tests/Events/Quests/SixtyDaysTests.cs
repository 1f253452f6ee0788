/*
 * Lets players live through many days on a clock that the tests move, and checks what the game's
 * economy gives them. Open has to come first, and again after each new or restarted game: it ties
 * the machine's clock to the field now, answers for the server and places an ItemManager. A day is
 * then Fly, which books the results of battles, Collect, which claims until a round brings
 * nothing, and Pass, which moves the clock. Live adds Shopper's spending and keeps a save at each
 * wanted level; Damage loads such a save into a real ship game and measures it.
 */
namespace Torvane.Tests;

/// <summary>
/// Sixty days of players who claim all there is and spend it. Their battles are reckoned,
/// not flown; all else goes through the game's own services, each asked again and again.
/// </summary>
public sealed class SixtyDaysTests : IDisposable
{
    /// <summary>
    /// Asked is how often a claim or a video is tried again. MostLevel caps the levels that Fly
    /// reaches, so a mark above it would keep Live going without end.
    /// </summary>
    const int Days = 60, Asked = 3, FirstLevel = 5, MostLevel = 200, Ship = 3;

    TestGame game = new();
    /// <summary>
    /// Pass alone moves it. The clock's functions read the field each time they are asked, so a
    /// change counts at once.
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
        DecodeData.Set(GAMESTATE.LEVEL, FirstLevel);
        // days is what the game's own count of played days should say; lastUpgrade is the last day
        // on which a talent was learned.
        var (days, crystals, lastUpgrade) = (1, 0, 0);
        for (var day = 0; day < Days; day++)
        {
            Assert.Equal(days, ItemManager.GetDayTotalPlay());
            var before = Crystals;
            Fly(day, battles, levels);
            Assert.True(Collect() > 0, $"Day {day} has nothing to claim.");
            // The first week is left out, as is whatever learning talents may cost further down.
            // The other 53 days are the divisor of the average at the end.
            crystals += day < 7 ? 0 : Crystals - before;
            var wallet = (Gold, Crystals);
            // Collect has come to an empty round already, so more asking may neither find a claim
            // nor move the wallet.
            for (var again = 0; again < Asked; again++)
                Assert.Equal(0, Collect());
            Assert.Equal(wallet, (Gold, Crystals));
            // On days 4, 14, 24 and so on the game is restarted: what was claimed must be known
            // from the store, not only from memory.
            if (day % 10 == 4)
            {
                game.Restart();
                Open();
                Assert.Equal(0, Collect());
                Assert.Equal(wallet, (Gold, Crystals));
            }
            while (Talents.Learn() != null)
                lastUpgrade = day;
            // Three days without a talent are allowed, a fourth is not, unless the talents have
            // reached their limit.
            Assert.True(day - lastUpgrade <= 3 || Talents.Learned >= Talents.Limit, $"No upgrade from day {lastUpgrade} to {day}.");
            Purses.AssertNoneIsOverdrawn();
            // Now and then he stays away.
            Pass(TimeSpan.FromDays(day % 15 == 14 ? 4 : 1));
            // One more even after an absence of four days, since only days on which he plays are
            // counted.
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
        // Takes what the level and the thirty days have brought, so that it isn't counted as
        // income of the idle days.
        Collect();
        Pass(TimeSpan.FromHours(16)); // midnight
        var (days, gold, crystals) = (5, Gold, Crystals);
        // 120 hours, beginning at midnight, so that five whole days are measured. Each hour he
        // watches and claims three times.
        for (var hour = 0; hour < 24 * days; hour++)
        {
            for (var again = 0; again < Asked; again++)
            {
                Watch();
                Collect();
            }
            Pass(TimeSpan.FromHours(1));
        }
        // Whole numbers are divided, so the average is cut off: 54 crystals in five days still
        // count as 10.
        Assert.InRange((Gold - gold) / days, 1000, 120_000);
        Assert.InRange((Crystals - crystals) / days, 0, 10);
    }

    /// <summary>All three put whatever they have into the same ship.</summary>
    [Fact, Trait("Category", "Long")]
    public void At_the_same_level_all_are_about_as_strong()
    {
        int[] marks = [20, 40, 80];
        // Each call of Live throws away the game of the one before. The saves are plain text and
        // outlast it, which is why the damage can be measured afterwards.
        var (casual, average, keen) = (Live(3, 1.4, marks), Live(10, 2.8, marks), Live(25, 5.5, marks));
        for (var mark = 0; mark < marks.Length; mark++)
        {
            // The average player is the measure: if he does 100, the others must do between 70 and
            // 140 at the same mark.
            var usual = Damage(average.Saves[mark]);
            foreach (var (saves, _) in new[] { casual, keen })
                Assert.InRange(Damage(saves[mark]) / usual, 0.7, 1.4);
        }
        Assert.InRange(average.StonesPerLevel, 0.4, 0.8);
    }

    /// <summary>
    /// The campaign is made for one who claims every second day and stays with his first
    /// ship. If this fails the economy has changed, and "outfit" in Curve.json should follow.
    /// </summary>
    [Fact, Trait("Category", "Long")]
    public void The_campaign_knows_how_strong_a_player_is()
    {
        int[] marks = [20, 40, 60, 80, 100, 120, 160, 200];
        // He claims on days 0, 2, 4 and so on, but spends daily.
        var (saves, _) = Live(10, 2.8, marks, ship: 1, claimsEach: 2);
        Assert.All(marks.Zip(saves), static at =>
        {
            var curve = DifficultyCurve.Of(at.First);
            // His damage is divided by that of an empty save with the curve's own power and cap,
            // which leaves what all else he wears multiplies it by. If he does 600, the bare ship
            // 200 and Outfit is 3, the result is exactly 1.
            Assert.InRange(Damage(at.Second, 1) / Damage("{}", 1, (curve.Power, curve.Cap)) / curve.Outfit, 0.8, 1.25);
        });
    }

    /// <summary>What is won is used up, too: chests are opened, tickets played.</summary>
    [Fact, Trait("Category", "Long")]
    public void Nothing_that_is_bought_a_thousand_times_pays_for_itself()
    {
        const int Times = 1000, Purse = 10_000_000;
        Open();
        Videos.UseUp();
        DecodeData.Set(GAMESTATE.LEVEL, 120);
        (string Name, bool IsGold, Func<bool> Buy)[] goods =
        [
            .. new[] { TypeChest.NormalChest, TypeChest.EpicChest, TypeChest.MythicalChest }
            .Select(static chest => ($"{chest}", false, (Func<bool>)(() => Chests.Buy(chest)))),
            ("run on the board", false, () => RunBoard(all: false)),
            ("all runs on the board", false, () => RunBoard(all: true)),
            ("turn of the wheel", true, TurnWheel),
        ];
        MatrixBoard.Renew();
        foreach (var (name, isGold, buy) in goods)
        {
            // Filled anew for each of the goods, so that none lives on what another has won.
            DecodeData.Set(GAMESTATE.GOLD, Purse);
            DecodeData.Set(GAMESTATE.CRYSTAl, Purse);
            for (var time = 0; time < Times; time++)
            {
                Assert.True(buy(), name);
                // Winnings that stay unopened would hide a profit, so they are turned into what
                // they hold before the purses are compared.
                UseUp();
            }
            Assert.True((isGold ? Gold : Crystals) < Purse, $"{name}: {Gold - Purse} gold, {Crystals - Purse} crystals");
        }

        static bool RunBoard(bool all)
        {
            // Set before each run, so that a thousand runs all start from the same count.
            DecodeData.Set(GAMESTATE.MATRIX_PAID_TURN, MatrixBoard.MostPaid);
            return MatrixBoard.RunPaid(all) != null;
        }

        static bool TurnWheel()
        {
            // Pass clears secFreeSpin to bring the next day's turn; here it is kept above zero
            // before each turn, so that the gold is what pays for it.
            ItemManager.SetSpinRemainToday(0);
            ItemManager.secFreeSpin = 60;
            return new LuckySpin().Turn() != null;
        }
    }

    static void UseUp()
    {
        // The board comes before the chests, so that a chest won on it is still opened in the same
        // call.
        while (MatrixBoard.RunFree() != null)
            continue;
        foreach (var chest in new[] { TypeChest.NormalChest, TypeChest.EpicChest, TypeChest.MythicalChest })
            while (Chests.Open(chest) != null)
                continue;
    }

    /// <summary>
    /// A new player, until he has come to the last of these levels: all that he has at each of them, and how many stones of his ship a level brought.
    /// </summary>
    /// <param name="claimsEach">So many days pass until he takes again what waits for him.</param>
    (List<string> Saves, double StonesPerLevel) Live(int battles, double levels, int[] marks, int ship = Ship, int claimsEach = 1)
    {
        // A new game for a new player. The clock is not set back: his first day follows the last
        // one of the player before him.
        game.Dispose();
        game = new();
        Open();
        DecodeData.Set(GAMESTATE.LEVEL, FirstLevel);
        BattleGearManager.SetTargetShip(ship);
        var (saves, spent) = (new List<string>(), 0);
        for (var day = 0; saves.Count < marks.Length; day++)
        {
            Fly(day, battles, levels, ship);
            if (day % claimsEach == 0)
            {
                MeetChallenge(battles);
                Collect();
            }
            spent += Shopper.Spend(ship);
            // Saved after the spending. A day may pass several marks, and then each of them gets
            // the same save.
            while (saves.Count < marks.Length && ItemManager.PlayerLevel >= marks[saves.Count])
                saves.Add(WKEncryptedData.GetDataString());
            Pass(TimeSpan.FromDays(1));
        }
        // Stones spent and stones left, over the levels gained: 40 spent and 5 left at level 95
        // make 45 / 90 = 0.5.
        return (saves, (spent + ItemManager.GetEvolveStone(ship)) / (double)(ItemManager.PlayerLevel - FirstLevel));
    }

    /// <summary>The planets of the day, about as far as most come, and the gear that they bring.</summary>
    void MeetChallenge(int battles)
    {
        const int FirstChallenge = 9, BattlesEach = 6;
        if (ItemManager.PlayerLevel < FirstChallenge)
            return;
        // 3 battles give 0 and are raised to 1 flight, 10 give 1, and 25 give 4, which is cut to
        // 3.
        var flights = Math.Clamp(battles / BattlesEach, 1, 3);
        ItemManager.AddMilitaryChest(flights, CollectChest.DailyChallenge, "", TransactionSource.DailyChalenge);
        GoldInapp.UpdateCrystal(flights, CollectCrystal.DailyChalenge, "", false, "", TransactionSource.DailyChalenge);
        ItemManager.SetTicketMiniship(flights, false, "", TransactionSource.DailyChalenge);
        for (; flights > 0; flights--)
        {
            var isOpen = false;
            // The gear comes through a callback some frames later, so the game runs on, for five
            // seconds at most, before the next one is opened.
            Chests.OpenGear(_ => isOpen = true);
            Assert.True(game.RunUntil(() => isOpen, 5));
        }
    }

    /// <summary>What a player's ship does in a second to one enemy and to a crowd, in the middle, with all that he wears.</summary>
    /// <param name="upgrades">Of the ship, in the place of his own.</param>
    static double Damage(string save, int ship = Ship, (int Power, int Weapon)? upgrades = null)
    {
        // The save is put in place before the ship is built, since it decides what the ship wears.
        using var game = new ShipGame(ship: ship, before: () =>
        {
            WKEncryptedData.SetDataString(save);
            ItemManager.UpdateSkin();
            ItemManager.UpdatePowerSkin();
            ItemManager.LendPVPEnergy(ItemManager.costEnergyCampaign); // wakes his pilots
        });
        // Read after the game has been built, so without given upgrades these are the levels of
        // the save just loaded.
        var (power, weapon) = upgrades ?? (DecodeData.Get(GAMESTATE.POWER_UP_SHIP2 + ship), PlayerController.CapOf(ship));
        var (one, crowd) = new DamageRange().Measure(ship, power, weapon);
        return (one + crowd) / 2;
    }

    /// <summary>All that a video gives outside a battle.</summary>
    void Watch()
    {
        // Gifts, gold and both wheels are pressed without asking whether they are ready: the game
        // itself must refuse what has been used up. Only the crystal card and the chests are asked
        // first.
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
    /// No offset makes the local midnight that of UTC. Elapsed grows with now and with the frames,
    /// while UtcNow moves by Pass alone. Clock and server are set before the scene loads, because
    /// loading may already ask them.
    /// </summary>
    void Open()
    {
        (MachineClock.Offset, MachineClock.UtcNow, MachineClock.Elapsed) = (static () => TimeSpan.Zero,
            () => now, () => (now - TestContent.Start).TotalSeconds + Time.Real);
        Web.Server = LocalWorld.Answer;
        game.Load("Test/Empty");
        new SceneObject("Items") { new ItemManager() }.Place();
        game.Run(12); // it waits so long for a server's time
    }

    /// <summary>
    /// The two seconds let the running game notice the new time before anyone claims.
    /// </summary>
    void Pass(TimeSpan time)
    {
        now += time;
        ItemManager.secFreeSpin = 0;
        game.Run(2);
    }

    static void Fly(int day, int battles, double levels, int ship = Ship)
    {
        // The day's new levels are spread over its battles and cut to whole ones. With 3 battles
        // and 1.4 levels, day 0 flies levels 5, 5, 6 and day 1 flies 6, 7, 7; a level flown again
        // counts as an old one.
        for (var battle = 0; battle < battles; battle++)
            Fight(Math.Min(MostLevel, FirstLevel + (int)(levels * (day + (battle + 1.0) / battles))), ship);
        BeBusy(battles);
    }

    /// <summary>A boss gives one when it is first beaten, and now and then a battle drops another: how often is the sum over its waves.</summary>
    static void FindStones(int level, bool isNew, int ship)
    {
        const float Chance = 0.3f, ChanceAgain = 0.2f;
        // The first boss, at level BossEvery, has entry 0 of the table.
        if (isNew && level % LevelManager.BossEvery == 0)
            ItemManager.SetEvolveStone(ItemManager.typeStoneBoss[level / LevelManager.BossEvery - 1], 1, "", TransactionSource.None);
        // A random number is drawn only from the level on that opens evolving. A new level drops a
        // stone in three of ten cases, an old one in two of ten.
        if (level < SyncDataUtil.LEVEL_EVOLVE_OPEN || Rand.Value >= (isNew ? Chance : ChanceAgain))
            return;
        var kind = ItemManager.GetTypeStoneDrop(ship - 1);
        // A stone that drops must still fit under the cap of its kind; one that does counts
        // against the day's limit as well.
        if (!new GameManager().CheckCappingStone(kind))
            return;
        ItemManager.SetStoneLimitDropToday(kind, 1);
        ItemManager.SetEvolveStone(kind, 1, "", TransactionSource.None);
        Stored.AddInt(GAMESTATE.STONE_COLLECT_GAMEPLAY + kind, 1);
    }

    /// <summary>What a won level brings, and what counts it.</summary>
    static void Fight(int level, int ship)
    {
        // Decided before the level is stored below, or no level would ever be new.
        var isNew = level > ItemManager.PlayerLevel;
        var gold = new EndGameGoldManager().LevelToGoldReward(level, 0, isNew ? 1 : 10);
        DecodeData.Set(GAMESTATE.LEVEL, Math.Max(level, ItemManager.PlayerLevel));
        if (isNew)
            NewbieEventManager.CompleteQuest(QuestData7DaySO.Type.Complete_Campaign_LV, 1);
        GoldInapp.UpdateGold(gold, CollectGold.Campaign, PVPType.PvP1vs1);
        FindStones(level, isNew, ship);
        DailyTaskManager.UpdateData(gold, 0, 0, 0);
        NewQuestManager.CountBattle(GamePlayMode.Campaign);
        NewQuestManager.SetWeeklyQuestProgress(NewWeekyQuestID.DEFEAT_KESTRUNE, 80);
        Inventory.SetExpExpert(ship, 30);
        BattlePassManager.SetBattlePassEXP(90);
        if (WeekyQuestManager.IsCollecting)
            ItemManager.SetItemWeekyQuest(5);
        WeekyQuestManager.Claim("chooseLevel");
    }

    /// <summary>What else a player does in a day, beside his battles in the campaign.</summary>
    static void BeBusy(int battles)
    {
        // At least one boss a week's quest counts each day: 3 battles give 1, 10 give 2, 25 give
        // 6.
        const int BossEach = 4;
        (NewDailyQuestID Quest, int Times)[] deeds =
            [(NewDailyQuestID.LOGIN, 1), (NewDailyQuestID.PLAY_ENDLESS, 1), (NewDailyQuestID.WATCH_ADS, 3), (NewDailyQuestID.UPGRADE, 1), (NewDailyQuestID.PLAY_TIME, 5 * battles)];
        foreach (var (quest, times) in deeds)
            NewQuestManager.SetDailyQuestProgress(quest, times);
        NewbieEventManager.CompleteQuest(QuestData7DaySO.Type.Watch_Video, 3);
        NewbieEventManager.CompleteQuest(QuestData7DaySO.Type.Upgrade_Ship, battles);
        NewQuestManager.SetWeeklyQuestProgress(NewWeekyQuestID.DEFEAT_BOSS, Math.Max(1, battles / BossEach));
        if (ItemManager.PlayerLevel < OnlineQuestManager.FromLevel)
            return;
        OnlineQuestManager.Count(TypeBattleQuest.ENDLESS_QUEST, 10);
        OnlineQuestManager.CountBoss(OnlineQuestManager.GetBossCanPlay());
    }

    /// <summary>Until nothing is left: what one gift holds may bring the next. Answers how many things it got.</summary>
    int Collect()
    {
        // A round that claims nothing ends it. Up to 49 rounds may pay; the fiftieth that does is
        // taken for an endless gift.
        const int Endless = 50;
        var (all, rounds) = (0, 0);
        for (int claimed; (claimed = ClaimEach()) > 0; all += claimed)
            Assert.True(++rounds < Endless, "Something never ends to pay.");
        return all;
    }

    int ClaimEach()
    {
        var claimed = 0;
        if (HomeController.IsDailyGiftWaiting)
        {
            HomeController.CheckDailyGift();
            UIDailyGiftNew.Show();
            UIDailyGiftNew.Instance.ClickGetDailyGift();
            claimed++;
        }
        foreach (var track in new[] { QuestTrack.Daily, QuestTrack.Weekly })
        {
            // Quests are claimed one by one first; ClaimAll adds one if it still finds something.
            Count(track.Table.listQuest.Length, track.Claim);
            claimed += track.ClaimAll() ? 1 : 0;
        }
        if (NewbieEventManager.IsNewbieEvent())
        {
            for (var day = 0; day < NewbieEventManager.Days; day++)
                Count(NewbieEventManager.QuestDatas[day].Length, quest => NewbieEventManager.ClaimNewbieQuest(day, quest));
            Count(NewbieEventManager.ChestDatas.Length, NewbieEventManager.ClaimNewbieChest);
        }
        // Every level is asked, reached or not: one that is locked or claimed has to refuse, and
        // only successes count.
        Count(BattlePassManager.MaxLevel, static level => BattlePassManager.Claim(level, isPaid: false));
        Count(BattlePassManager.MaxLevel, static level => BattlePassManager.Claim(level, isPaid: true));
        foreach (var track in (RewardTrack[])[.. NewbieEventManager.ClearedCampaignQuests, NewbieEventManager.ConsumeEnergyQuest, NewbieEventManager.SpendCrystalQuests, NewbieEventManager.AniversaryQuests])
            Count(track.Steps.Length, step => track.Claim(step));
        if (ItemManager.PlayerLevel >= OnlineQuestManager.FromLevel)
        {
            foreach (var line in OnlineQuestManager.Lines)
                Count(OnlineQuestManager.Steps, step => OnlineQuestManager.Claim(line, step));
            // Gifts are numbered from one.
            Count(OnlineQuestManager.Gifts, static gift => OnlineQuestManager.ClaimGift(gift + 1));
        }
        if (UINewSpin.TakeTicket())
            claimed++;
        while (LuckySpin.IsFree && new LuckySpin().Turn() != null)
            claimed++;
        while (WKEncryptedData.GetInt("NumSpin") > 0 && ItemManager.GetSpinRemainToday() > 0 && new UINewSpin().Turn() != null)
            claimed++;
        while (MatrixBoard.RunFree() != null)
            claimed++;
        foreach (var chest in new[] { TypeChest.NormalChest, TypeChest.EpicChest, TypeChest.MythicalChest })
            while (Chests.Open(chest) != null)
                claimed++;
        // The claims leave windows open. They are closed, and the game runs for a second, so that
        // the next round starts from a settled state.
        while (UIRewardAll.IsShowing())
            UIRewardAll.GoOn();
        ZELPlugins.PopupManager.Instance.HideAllPopup(static () => { });
        game.Run(1);
        return claimed;

        // Count asks every index, where Any would stop at the first success. The old value of
        // claimed is read before the claims run, so a claim must not change it itself.
        void Count(int count, Func<int, bool> claim) => claimed += Enumerable.Range(0, count).Count(claim);
    }
}
