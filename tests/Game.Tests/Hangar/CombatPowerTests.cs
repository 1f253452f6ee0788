/*
 * Pins the figures for combat power and the ranges by which players are matched. Own writes saved
 * values, CombatPowerManager works out its sums from them, and no scene is loaded. The expected
 * numbers are written as sums and products, so that a failure points to the ship, skin or talent
 * behind it. Ships 1 to 3 are owned in each test that calls Own, and their 41,000 is the base on
 * which the total builds.
 */
namespace Torvane;

public sealed class CombatPowerTests : IDisposable
{
    readonly TestGame game = new();
    readonly CombatPowerManager power = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Writes the three ships first and the given values after them, so a test can add to this base
    /// or overwrite it.
    /// </summary>
    static void Own(params (string Key, int Value)[] things)
    {
        for (var ship = 1; ship <= 3; ship++)
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        foreach (var (key, value) in things)
            DecodeData.Set(key, value);
    }

    [Fact]
    public void All_games_come_to_the_same_figure()
    {
        Own();
        Assert.Equal((41000, 10000), (power.CalculateTotalCP(), power.CalculateStartCP()));
        Own((GAMESTATE.MINI_SHIP + 1, 1), (GAMESTATE.POWER_MINI_SHIP + 1, 20), (GAMESTATE.SUPER_WING + 5, 1), (GAMESTATE.SHIP_UNLOCK_EVOLVE + 2, 2),
            (GAMESTATE.TALENT_LEVEL + TalentID.DAMAGE, 12), (GAMESTATE.TALENT_LEVEL + TalentID.BOMB_DAMAGE, 1),
            (GAMESTATE.TALENT_LEVEL + TalentID.POWER_UP, 1));
        // A drone of 2,000 at its highest level, wing 5, 35 % of 15,000, and three talents.
        Assert.Equal(41000 + 5000 + 30000 + 5200 + 40000 + 1700 + 40000, power.CalculateTotalCP());
    }

    public static TheoryData<int, float, (string, int)[]> Ships => new()
    {
        { 4, 71200, [(GAMESTATE.POWER_UP_SHIP2 + 4, 60), (GAMESTATE.LIMIT_POWER2 + 4, 8)] },
        { 2, 25000 * 1.25f, [(GAMESTATE.SKIN + "21", 1)] },
        { 2, 50000 * 1.5f, [(GAMESTATE.SKIN + "27", 1), (GAMESTATE.SKIN + "25", 1)] },
        { 1, 50000 * 2 + 1000, [(GAMESTATE.SKIN + "17", 1), (GAMESTATE.TWIN_POWER + 1, 1)] },
        { 3, 15000 * 1.06f, [(GAMESTATE.EXPERT_RANK_SHIP + 3, 3)] },
    };

    /// <summary>
    /// The factor in an expected figure comes from the extras: rank 3 turns the 15,000 of ship 3
    /// into 15,000 * 1.06 = 15,900. The result is a float, hence the tolerance.
    /// </summary>
    [Theory]
    [MemberData(nameof(Ships))]
    public void A_ship_counts_with_all_that_it_has(int ship, float expected, (string, int)[] things)
    {
        // The ship under test is added first because ship 4 is not among the three that Own gives.
        // The results are indexed from 0.
        Own([(UpgradeWP.GetSpaceShipPrefsNew(ship), 1), .. things]);
        Assert.Equal(expected, power.CalculateAllShipCP()[ship - 1], 0.01f);
    }

    [Fact]
    public void Players_meet_others_of_their_range()
    {
        Assert.Equal([1, 2, 3, 4, 5], new[] { 150_000, 200_000, 600_000, 1_100_000, 1_800_000 }.Select(cp => power.GetPvPRangeByCombat(cp, null)));
        WKEncryptedData.SetInt("CheatCP", 300_000);
        var groups = power.GetDevideCPRange(null, 2);
        Assert.Equal([21, 23, 24], [groups[0], .. groups[3..]]);
        // The second and third groups may come in either order, so they are sorted before they are
        // compared; the other places are fixed.
        Assert.Equal([1, 22], groups[1..3].Order());
    }
}
