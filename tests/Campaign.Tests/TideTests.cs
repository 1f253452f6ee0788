/*
 * Checks the levels of the tide from three sides. One test builds all of them for players of
 * several levels and looks up their waves and bosses, one holds the ship in place to see where the
 * water rises and falls, and a long one lets pilots fly them and reports the outcome. The last two
 * load the same scene, with the tide level put into GameManager.levelScene before it.
 */
using System.Globalization;

namespace Torvane;

/// <summary>Pilots fly the twenty levels of the tide.</summary>
public class TideTests
{
    [Fact]
    public void Each_level_has_its_waves_and_its_boss_for_every_player()
    {
        using var game = new TestGame();
        foreach (var player in new[] { 20, 37, 80, 200 })
        {
            // The player's level is stored before the levels are built, as their bosses are
            // measured against it below.
            DecodeData.Set(GAMESTATE.LEVEL, player);
            DecodeData.Set("TideEnteredAt" + GAMESTATE.version, 0);
            for (var number = 1; number <= TideLevel.Count; number++)
            {
                var level = new TideLevel(number);
                // The last entry names the boss and not a wave, so it is left out here and looked
                // up among the bosses in the next line.
                Assert.All(level.Waves[..^1], wave => Assert.True(LevelContent.FindWave("Level" + wave).Number > 0, wave));
                Assert.True(level.BossLevel < player && LevelContent.Find($"{LevelManager.Bosses}{level.Waves[^1]}-2") != null, $"{player}: {level.BossLevel}");
            }
        }
    }

    /// <summary>The ship has fled from the wave by the time the water takes its lanes: that below which it is now, and others with room between them.</summary>
    [Theory, InlineData(-2, 1.5f, 20, "1.8"), InlineData(0.4f, -2, 20, "-1.8, 3"), InlineData(0.4f, 2.4f, 1, "3"), InlineData(2.2f, 0.4f, 20, "-3, -0.6")]
    public void The_wave_rises_below_the_ship_and_falls_back_elsewhere(float place, float refuge, int level, string falls)
    {
        using var game = new TestGame();
        GameManager.levelScene = level;
        game.Load("LevelEvent");
        // A second round shows that the wave comes again and follows the same rules.
        for (var wave = 0; wave < 2; wave++)
        {
            // Stay comes first and answers true, so the ship is put back at each check, even while
            // there is no breaker yet.
            Assert.True(game.RunUntil(() => Stay(place) && Scenes.FindAll<Breaker>().Any(), 25));
            Assert.Equal(place, Scenes.FindAll<Breaker>().First().Transform.Position.X, 0.1f);
            // The ship moves to its refuge only after the breaker has chosen its lane, so the
            // falls can be compared with both places.
            Assert.True(game.RunUntil(() => Stay(refuge) && Falls().Any(), 5));
            Assert.Equal(falls, string.Join(", ", Falls().Order().Select(static fall => fall.ToString("0.#", CultureInfo.InvariantCulture))));
            // Waits until the water is gone, or the next round would count the old falls.
            Assert.True(game.RunUntil(() => Stay(refuge) && !Falls().Any(), 9));
        }

        static bool Stay(float at)
        {
            if (PlayerController.Instance is { } ship)
                (ship.Transform.Position, Player.Instance.canDie) = (new(at, -4), false);
            return true;
        }

        static IEnumerable<float> Falls() =>
            Scenes.FindAll<EffectRelease>().Where(static thing => thing.Host.Name.StartsWith("Ebb", StringComparison.Ordinal)).Select(static thing => thing.Transform.Position.X);
    }

    /// <summary>Writes down how it went, for <c>./fly tide</c>.</summary>
    [Theory, Trait("Category", "Long")]
    [InlineData(20), InlineData(80), InlineData(200)]
    public void Pilots_sail_the_tide(int player)
    {
        // PLAYER picks one of the cases; the others return at once and count as passed.
        if (Environment.GetEnvironmentVariable("PLAYER") is { Length: > 0 } wanted && wanted != player.ToString(CultureInfo.InvariantCulture))
            return;
        var tries = int.TryParse(Environment.GetEnvironmentVariable("TRIES"), out var some) ? some : 2;
        var first = int.TryParse(Environment.GetEnvironmentVariable("FROM"), out var from) ? from : 1;
        List<string> lines = [];
        var won = 0;
        for (var number = first; number <= TideLevel.Count; number++)
        {
            // The array flies them all now: setUp reads the loop's shared variable, which must not
            // have moved on, and the results are gone through several times.
            var flights = Enumerable.Range(1, tries)
                .Select(seed => Flight.Of(player, Skill.Average, seed, scene: "LevelEvent", setUp: () => GameManager.levelScene = number)).ToArray();
            var wins = flights.Count(static flight => flight.IsWon);
            // A level counts once, however many of its tries are won.
            won += Math.Sign(wins);
            lines.Add(string.Create(CultureInfo.InvariantCulture,
                $"{player,3} {number,2}: {wins}/{tries} won, {flights.Average(static flight => flight.Waves.Sum()):0} s, waves {string.Join(' ', flights[0].Waves.Select(static wave => $"{wave:0}"))}; lost to {string.Join(", ", flights.SelectMany(static flight => flight.Killers).GroupBy(static killer => killer).OrderByDescending(static same => same.Count()).Take(3).Select(static same => same.Key))}"));
            // Appended level by level, so the report holds what is done even when a long run is
            // broken off.
            if (Environment.GetEnvironmentVariable("REPORT") is { Length: > 0 } path)
                File.AppendAllText(path, lines[^1] + "\n");
        }
        // Half of the levels flown, rounded down, need a win: with twenty levels, 10 when starting
        // at 1 and 5 when starting at 11.
        Assert.True(won >= (TideLevel.Count - first + 1) / 2, string.Join('\n', lines));
    }
}
