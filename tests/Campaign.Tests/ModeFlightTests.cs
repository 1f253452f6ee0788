/*
 * Flies single modes straight from their scenes, without the menus, and judges the ModeFlight that
 * comes back: whether it was won, how long it took and how long its waves were. Each case hands
 * ModeFlight.Of a step that sets the stage, planet or boss, which runs after the level and ship
 * are set and before the scene loads. Most cases ask for one win among several seeds, since a
 * single flight may be lost.
 */
namespace Torvane;

/// <summary>Pilots fly the modes beside the campaign: each can be won by whoever has just reached it, and none is over at once.</summary>
[Trait("Category", "Long")]
public class ModeFlightTests
{
    [Theory]
    [InlineData(1, 10), InlineData(2, 13), InlineData(5, 27)]
    public void An_endless_stage_can_be_won(int stage, int level)
    {
        const int Tries = 10; // of the long ones he wins less than half
        Assert.Contains(Enumerable.Range(1, Tries).Select(seed =>
            ModeFlight.Of("EndLess", level, Skill.Average, seed, () => WKEncryptedData.SetInt("mileStoneWave", stage))), static flight => flight.IsWon);
    }

    [Theory]
    [InlineData(TypeChallenge.Crystal, 10, 2), InlineData(TypeChallenge.Ticket, 20, 3), InlineData(TypeChallenge.Piece, 30, 1), InlineData(TypeChallenge.Gold, 30, 1), InlineData(TypeChallenge.Stone, 40, 6)]
    public void A_planet_lets_a_pilot_past_its_first_boss(TypeChallenge planet, int level, int ship)
    {
        var flights = Fly(seed => ModeFlight.Of("LevelDailyChalenge", level, Skill.Average, seed, () => ItemManager.typeChallenge = planet, ship));
        // An entry is added only when the wave index changes, so the wave in which the flight ends
        // is not counted.
        Assert.Contains(flights, static flight => flight.Waves.Length >= 5);
        Assert.All(flights, static flight => Assert.True(flight.Seconds > 60, $"over after {flight.Seconds:0} s"));
    }

    /// <summary>Whoever is strong enough: the clock alone must not decide.</summary>
    [Theory]
    [InlineData(TypeChallenge.Crystal, 45, 2), InlineData(TypeChallenge.Ticket, 90, 3), InlineData(TypeChallenge.Piece, 90, 1), InlineData(TypeChallenge.Gold, 60, 1), InlineData(TypeChallenge.Stone, 90, 6)]
    public void A_planet_can_be_won(TypeChallenge planet, int level, int ship)
    {
        var flights = Fly(seed => ModeFlight.Of("LevelDailyChalenge", level, Skill.Good, seed, () => ItemManager.typeChallenge = planet, ship));
        Assert.Contains(flights, static flight => flight.IsWon);
    }

    [Theory]
    [InlineData(1, 12), InlineData(13, 20), InlineData(60, 60), InlineData(126, 120)]
    public void A_boss_of_the_rush_falls_in_time(int rush, int level)
    {
        // A flight that reaches the limit comes back as not won, so a slow victory does not count.
        var flights = Fly(seed => ModeFlight.Of("BossRush", level, Skill.Good, seed, () => NewbieEventManager.bossRushLevel = rush, atMost: 200));
        Assert.Contains(flights, static flight => flight.IsWon);
    }

    [Theory]
    [InlineData(1, 50), InlineData(5, 160)]
    public void A_hell_level_can_be_won(int hell, int level)
    {
        // Replaces the levelScene that ModeFlight.Of has just set from the level: for hell 5,
        // level 160 arms the ship, but scene level 5 is flown.
        var flights = Fly(seed => ModeFlight.Of("LevelHell", level, Skill.Good, seed, () => GameManager.levelScene = hell));
        Assert.Contains(flights, static flight => flight.IsWon);
        Assert.All(flights, static flight => Assert.All(flight.Waves, static seconds => Assert.True(seconds > 20, $"a wave took {seconds:0} s")));
    }

    /// <summary>A few such flights a day, and it falls.</summary>
    [Theory]
    [InlineData(40, 25), InlineData(100, 60), InlineData(160, 90)]
    public void A_flight_takes_its_part_of_a_clan_boss(int boss, int level)
    {
        // With a Boss of 1000 the whole is 20000: he starts at 15000, and more than 1000 must be
        // taken.
        var whole = (long)DifficultyCurve.Of(level).Boss * 20;
        var taken = 0f;
        // The check serves to read the damage at each step and keep the best of the three flights.
        // The maximum starts at 0, so it is never below 0 and never ends a flight.
        Fly(seed => ModeFlight.Of("ClanBossPlay", level, Skill.Average, seed, () => GAMESTATE.clanBoss = new() { level = boss, startHp = whole, currHp = whole * 3 / 4, maxDamage = whole / 8 }, atMost: 200,
            isOver: () => (taken = Math.Max(taken, ItemManager.totalDameInTurn)) < 0));
        Assert.True(taken > whole / 20, $"{taken / whole:0%}");
    }

    /// <summary>
    /// The array makes all three seeds fly at once, even where the caller drops the result and
    /// needs only what the flights record.
    /// </summary>
    static ModeFlight[] Fly(Func<int, ModeFlight> fly) => [.. Enumerable.Range(1, 3).Select(fly)];
}
