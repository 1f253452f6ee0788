/*
 * Checks how achievements count, pay and show their stars. Progress is written straight into the
 * stored data or the manager, and the result is read from AchivermentManager or from the rows of
 * the Achivement scene. The number of stars taken, stored under GetId, decides which goal comes
 * next, so several tests set it to reach a certain star. That scene has to be loaded before Row or
 * its list is used.
 */
namespace Torvane.Tests;

public sealed class AchievementTests : IDisposable
{
    /// <summary>
    /// Numbers of the achievements. Row finds them by index, since rows are sorted on the page.
    /// </summary>
    const int Levels = 0, BossOnMedium = 2, Experts = 30;

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    static int Crystals => DecodeData.Get(GAMESTATE.CRYSTAl);

    static AchivementModel Row(int achievement) => AchivementController.Instance.listAchivement.Find(row => row.index == achievement);

    [Fact]
    public void All_stars_that_are_reached_come_with_one_press_and_once()
    {
        AchivermentManager.levelPassCampaignMode = 12; // two stars are waiting
        DecodeData.Set(GAMESTATE.VIP, 6);
        game.Load("Achivement");
        var row = AchivementController.Instance.listAchivement[0];
        Assert.Equal((Levels, true), (row.index, row.success));
        row.btnGet.Click();
        // A second press right after the first must bring nothing more.
        row.ClickGetButton();
        // Seven crystals for the two stars of the levels and three for the achievement that counts
        // stars, 10 in all.
        var (ofLevels, ofStars) = (2 + 1 + 3 + 1, 2 + 1); // who has won levels has stars
        Assert.Equal((ofLevels + ofStars, 2, 0), (Crystals, AchivermentManager.GetStars(Levels), AchivermentManager.Waiting));
        var shares = AchivementController.Instance.listAchivement.OrderBy(static row => row.Transform.SiblingIndex).Select(static row => row.percent.Value).ToArray();
        Assert.Equal(shares.OrderDescending(), shares); // the nearest to its goal stands first
    }

    [Fact]
    public void Stars_of_bosses_are_counted_on_their_levels()
    {
        // A boss beaten on level 1 does not count for the medium one, level 2 does.
        WKEncryptedData.SetInt("StarBoss4", 1);
        Assert.False(AchivermentManager.CanClaim(BossOnMedium, -2));
        WKEncryptedData.SetInt("StarBoss4", 2);
        Assert.True(AchivermentManager.CanClaim(BossOnMedium, -2) && AchivermentManager.Waiting > 0);
        // With all its stars taken the achievement has no goal left, so the same boss can bring
        // nothing.
        WKEncryptedData.SetInt(AchivermentManager.GetId(BossOnMedium), AchivermentManager.Stars);
        Assert.False(AchivermentManager.CanClaim(BossOnMedium, -2));
    }

    [Fact]
    public void The_last_stars_ask_for_better_expert_items()
    {
        // The remainder spreads twelve items evenly: three each of the types 0, 1, 2 and 3.
        for (var id = 1; id <= 12; id++)
            Inventory.AddItem(new() { id = id, type = id % 4 }, ItemSource.Matrix);
        var counts = new List<int>();
        for (var stars = 2; stars <= 6; stars++)
        {
            WKEncryptedData.SetInt(AchivermentManager.GetId(Experts), stars);
            counts.Add(AchivermentManager.collectExpertItem);
        }
        // From two stars on, each star leaves one more type out: 12, 9, 6, 3. The 20 is more than
        // the items there are, so the last star does not simply count them.
        Assert.Equal([12, 9, 6, 3, 20], counts);
    }

    [Fact]
    public void Every_drone_and_every_skin_counts()
    {
        // The highest drone number, so a count that stops one too early would miss it.
        DecodeData.Set(GAMESTATE.MINI_SHIP + SyncDataUtil.MAX_DRONE, 1);
        foreach (var skin in new[] { 17, 151 })
            DecodeData.Set(GAMESTATE.SKIN + skin, 1);
        Assert.Equal((1, 2), (AchivermentManager.ownDrone, AchivermentManager.ownSkinSpaceship));
    }

    [Fact]
    public void A_duel_rank_is_asked_for_by_the_name_that_the_season_gives_it()
    {
        const int DuelRank = 24;
        var goal = AchivermentManager.GetGoal(DuelRank);
        // Exactly the points at which the wanted rank begins, so the limit itself has to count.
        DecodeData.Set(GAMESTATE.PVP_POINT, PVPPointCalculator.PointDatas[goal.Number]);
        Assert.True(AchivermentManager.CanClaim(DuelRank, AchivermentManager.getPVPRankLevel));
        Assert.Contains(PvPSeason.NameOf(PvPSeason.League), AchivermentManager.Write(goal));
    }

    [Fact]
    public void A_defeat_takes_no_star_away_that_duels_have_reached()
    {
        const int Streak = 18, Rank = 24;
        AchivermentManager.timeWinPVPConsecutive = 2;
        DecodeData.Set(GAMESTATE.PVP_POINT, PVPPointCalculator.PointDatas[2]);
        // Records the streak and the rank while they are high. Both are set to zero only
        // afterwards.
        AchivermentManager.Instance.UpdateData();
        AchivermentManager.timeWinPVPConsecutive = 0;
        DecodeData.Set(GAMESTATE.PVP_POINT, 0);
        // What was reached must come from the stored data and not from memory.
        game.Restart();
        int[] Figures() => [.. new[] { Streak, Rank }.Select(static row => AchivermentManager.DataPerform()[row])];
        Assert.Equal([2, 2], Figures());
        // Taking a star uses the record up, and both figures fall back to the present zero.
        foreach (var row in new[] { Streak, Rank })
            WKEncryptedData.SetInt(AchivermentManager.GetId(row), 1);
        Assert.Equal([0, 0], Figures()); // the next star begins with how he stands now
    }

    [Fact]
    public void Common_items_bring_no_star_that_asks_for_rare_ones()
    {
        for (var id = 1; id <= 20; id++)
            Inventory.AddItem(new() { id = id }, ItemSource.Matrix);
        game.Load("Achivement");
        Row(Experts).ClickGetButton();
        // Items without a type are type 0. They serve for the first three stars, and the next one
        // asks for at least type 1, so a press that takes all it can stops at 3.
        Assert.Equal(3, AchivermentManager.GetStars(Experts));
    }

    [Fact]
    public void Its_sign_can_be_asked_for_every_second()
    {
        DecodeData.Set(GAMESTATE.LEVEL, SyncDataUtil.MAX_LEVEL);
        for (var achievement = 0; achievement < SyncDataUtil.MAX_ACHIVEMENT; achievement++)
            WKEncryptedData.SetInt(AchivermentManager.GetId(achievement), AchivermentManager.Stars);
        // This first call also keeps one-time allocations out of the measurement below.
        Assert.Equal(0, AchivermentManager.Waiting);
        var before = GC.GetAllocatedBytesForCurrentThread();
        _ = AchivermentManager.Waiting;
        // A small allowance is left, but building lists or texts for each achievement would go
        // beyond it.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 4000);
    }

    [Fact]
    public void The_tutorial_moves_no_level()
    {
        AchivermentManager.levelPassCampaignMode = 9;
        GameContext.Instance.isTutorial = true;
        AchivermentManager.levelPassCampaignMode++;
        // Nine levels passed are stored as level 10. If the tutorial had counted, it would be 11.
        Assert.Equal(10, DecodeData.Get(GAMESTATE.LEVEL));
    }

    [Fact]
    public void Every_goal_is_told_and_rises()
    {
        for (var achievement = 0; achievement < SyncDataUtil.MAX_ACHIVEMENT; achievement++)
        {
            // Starts anew for each achievement, as goals are only compared within one.
            var last = 0;
            for (var stars = 0; stars < AchivermentManager.Stars; stars++)
            {
                WKEncryptedData.SetInt(AchivermentManager.GetId(achievement), stars);
                var goal = AchivermentManager.GetGoal(achievement);
                Assert.Contains("{0}", LocalizationManager.GetLocalizedValue(goal.Title));
                // Equal goals in a row are allowed, a smaller one is not, and each star must pay
                // something.
                Assert.True(goal.Crystal > 0 && goal.Number >= last, $"Achievement {achievement}, star {stars}");
                last = goal.Number;
            }
        }
        WKEncryptedData.SetInt(AchivermentManager.GetId(Levels), AchivermentManager.Stars);
        game.Load("Achivement");
        Assert.True(Row(Levels).imgDone.Host.Active);
    }
}
