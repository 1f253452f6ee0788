/*
 * Checks the numbers behind a match: levels and leagues from points, what a win or a loss is
 * worth, and how strong the enemies are. The calculators take part of their input from shared
 * state, such as the config of the match controller, stored values and static settings, so the
 * tests set these before they ask. Opponents are remembered in storage and not only in the
 * calculator, which is why a new one still knows them.
 */
namespace Torvane;

public sealed class MatchPointTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Puts the kind of match into the shared controller's config and then makes a calculator; a
    /// later call changes the kind for the whole game.
    /// </summary>
    static PVPPointCalculator Make(PVPType kind = PVPType.PvP1vs1)
    {
        PvPGameFlowHandler.Instance.PVPController.mPvPGameConfig = new() { pvpType = kind };
        return new();
    }

    /// <summary>
    /// A level begins exactly at its bound: 49 is still 0 and 50 is 1. Points below zero count as
    /// level 0.
    /// </summary>
    [Fact]
    public void Points_make_levels()
    {
        Assert.Equal([0, 0, 1, 14, 15], new[] { -5, 49, 50, 29_999, 30_000 }.Select(PVPPointCalculator.GetLevelPvP));
        Assert.Equal([14, 15], new[] { 99_999, 100_000 }.Select(PVPPointCalculator.GetLevelPvPOld));
    }

    /// <summary>
    /// Here the bound belongs to the lower league, unlike the levels above: 50 is still 0 and 51 is
    /// 1.
    /// </summary>
    [Fact]
    public void The_edge_of_a_league_still_belongs_to_it() =>
        Assert.Equal([0, 0, 1, 3, 14, 14], new[] { 0, 50, 51, 230, 30_000, 35_000 }.Select(MultiDialogWinLose.GetUserPVPRank));

    /// <summary>
    /// Equals in a duel win 20 or lose 15; with 0 against 30,000 it is 35 and 0. The super kind
    /// takes 7 off the win and 5 off the loss, which can bring the loss to -5, and the champion
    /// kind doubles both.
    /// </summary>
    [Theory]
    [InlineData(PVPType.PvP1vs1, 0, 0, 20, 15)]
    [InlineData(PVPType.PvP1vs1Super, 0, 0, 13, 10)]
    [InlineData(PVPType.PvP1vs1, 30_000, 0, 21, 42)]
    [InlineData(PVPType.PvP1vs1, 0, 30_000, 35, 0)]
    [InlineData(PVPType.PvP1vs1Super, 0, 30_000, 28, -5)]
    [InlineData(PVPType.PvP1vs1Champion, 0, 0, 40, 30)]
    public void The_weaker_one_wins_more_and_loses_less(PVPType kind, int mine, int his, int win, int lose)
    {
        var points = Make(kind);
        Assert.Equal((win, lose), (points.GetPVP2WinPoint(1, mine, "he", his, out var bonus), points.GetPVP2LosePoint(1, mine, "he", his)));
        Assert.Equal(0, bonus);
    }

    [Fact]
    public void The_same_opponent_is_worth_less_and_less()
    {
        Assert.Equal([20, 20, 20, 20, 20, 10, 10, 6, 4, 2, 2], Worth(PVPType.PvP1vs1));
        // Forgets the opponent, or the second row would begin with eleven matches already counted.
        WKEncryptedData.SetString("lastOpponent", "");
        Assert.Equal([40, 40, 40, 20, 20, 12, 12, 8, 4, 2, 2], Worth(PVPType.PvP1vs1Champion));

        static int[] Worth(PVPType kind) => [.. Enumerable.Range(0, 11).Select(_ =>
        {
            // Asked before the opponent is added, so the first number is for somebody never met. A
            // new calculator each time shows that the count comes from storage.
            var points = Make(kind).GetPVP2WinPoint(1, 0, "he", 0, out var _);
            Make(kind).AddOpponents("he");
            return points;
        })];
    }

    [Fact]
    public void Nineteen_opponents_are_remembered()
    {
        var points = Make();
        points.AddOpponents("");
        // "first" and nineteen times "other" are one too many, so the oldest drops out.
        for (var i = 0; i < 20; i++)
            points.AddOpponents(i == 0 ? "first" : "other");
        Assert.Equal((0, 19), (points.GetPlayCountThisOpponent("first"), new PVPPointCalculator().GetPlayCountThisOpponent("other")));
    }

    [Fact]
    public void A_streak_adds_what_the_stage_allows()
    {
        ItemManager.combatPower = 1_300_000;
        // Three wins in a row at this combat power add 5 to the plain 20.
        for (var i = 0; i < 3; i++)
            ItemManager.SetWinStreak(1);
        Assert.Equal(25, Make().GetPVP2WinPoint(1, 0, "he", 0, out var bonus));
        Assert.Equal(5, bonus);
        DuelOffers.Give(isWin: true, hours: 1);
        DuelOffers.Give(isWin: true, hours: 1);
        Assert.Equal(2, PaidTime.Left(GAMESTATE.PVP_SALE_WIN).TotalHours, 0.01);
        // The paid offer doubles the 20 but not the bonus: 2 × 20 + 5 = 45.
        Assert.Equal(45, Make().GetPVP2WinPoint(1, 0, "he", 0, out _));
        Assert.True(ItemManager.boosterX2);
    }

    [Fact]
    public void Four_players_stake_more_and_lose_less()
    {
        var points = Make(PVPType.PvP1vs3);
        string[] ids = ["a", "b", "c"];
        Assert.Equal((30, 10), (points.GetPVP4WinPoint(1, [0, 0, 0], ids, out _), points.GetPVP4LosePoint(1, [0, 0, 0], ids)));
        Assert.Equal((20, 15), (points.GetPVP2Vs2WinPoint(1, [0, 0], ids[..2], [0, 0], out _), points.GetPVP2Vs2LosePoint(1, [0, 0], ids[..2], [0, 0])));
    }

    [Fact]
    public void Who_wins_much_meets_stronger_enemies()
    {
        WKEncryptedData.SetInt("WinMulti2", 1);
        WKEncryptedData.SetInt("impactWinPoint", 5);
        var rating = PVPDifficultController.Instance;
        // Twelve wins bring 75 on top of the stored 5.
        for (var i = 0; i < 12; i++)
            rating.Win(pvp2: true);
        Assert.Equal(5 + 75, rating.WinPoint);
        Assert.Equal((0, 0), (rating.GetBonusHPPercentage(40, 90), rating.GetBonusCooldownShipDuration()));
        Assert.Equal((11, 1.1f), (rating.GetBonusHPPercentage(20, 30), rating.GetBonusCooldownShipDuration(25)));
        game.Restart(isKilled: false);
        for (var i = 0; i < 9; i++)
            PVPDifficultController.Instance.Lose(pvp2: true);
        Assert.Equal(0, PVPDifficultController.Instance.WinPoint);
    }

    /// <summary>
    /// After one match enemies jump from wave 7 on but not at wave 6; after three they do
    /// everything at wave 7.
    /// </summary>
    [Theory]
    [InlineData(0, 6, false, false, false)]
    [InlineData(1, 6, false, false, false)]
    [InlineData(1, 7, true, false, false)]
    [InlineData(3, 7, true, true, true)]
    [InlineData(9, 2, true, true, true)]
    public void Beginners_meet_gentle_enemies(int matches, int wave, bool jumps, bool bursts, bool dives)
    {
        var rules = new PVPDifficultyHandler(matches);
        Assert.Equal((jumps, bursts, dives), (rules.IsEnemyMoveToPlayerEnable(wave), rules.IsEnemyExploseEnable(wave), rules.IsEnemyFlyAttackEnable(wave)));
    }

    [Fact]
    public void Weak_enemies_grow_with_the_ships_that_meet_them()
    {
        // Two of the four places are empty. A health of 20 stays as it is while 2 is raised to 4,
        // and full skill doubles the replacement from 7 to 14.
        PvPPlayerData[] players = [new() { shipSkill = 7, startLevelBullet = 2 }, new() { shipSkill = 0, startLevelBullet = 0 }, null, null];
        var health = new PVPStartHPController(players, leagueIndex: 0, effectiveMultiplier: 0.5f);
        Assert.Equal((7, 20), (health.GetReplaceHP(), health.GetEnemyHP(20)));
        Assert.Equal(4, health.GetEnemyHP(2));
        ItemManager.isPvpFullSkill = true;
        Assert.Equal(14, health.GetReplaceHP());
    }
}
