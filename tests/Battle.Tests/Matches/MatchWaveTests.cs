/*
 * Checks the waves that PvPLevelGenerator draws for a match: where bosses stand, how strong each
 * place may be, how the list travels as JSON, and when it ends. The generator is one shared
 * instance whose Levels are replaced by each draw or successful parse, so a test must read them
 * before the next one. What is drawn depends on the number of matches played and on combat power,
 * which have to be set before the draw. Chance is met by repeating the draw many times.
 */
using Torvane.Tests;

namespace Torvane;

public sealed class MatchWaveTests : IDisposable
{
    readonly TestGame game = new();

    static PvPLevelGenerator Waves => PvPLevelGenerator.Instance;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Experience is read from this stored count; a low one keeps the special waves away.
    /// </summary>
    static void Play(int matches) => WKEncryptedData.SetInt("pvpMatchCount", matches);

    [Fact]
    public void Every_sixth_wave_is_a_boss_and_all_of_them_exist()
    {
        Play(300);
        for (var range = 1; range <= 6; range++)
        {
            Waves.CreateLevelData(range);
            Assert.Equal(48, Waves.Levels.Length);
            // Waves are counted from 1 and the array from 0, hence i + 1. Ordinary waves become 0
            // and are filtered out.
            Assert.Equal([6, 12, 18, 24, 30, 36, 42, 48], Waves.Levels.Select((wave, i) => wave.B ? i + 1 : 0).Where(static wave => wave > 0));
            Assert.All(Waves.Levels, static wave => Assert.True(LevelContent.Find(wave.ToLevelNamePath()) != null, wave.ToLevelNamePath()));
            // Levels above 600 are the special ones, which carry O, S and H besides L and W.
            Assert.All(Waves.Levels.Where(static wave => wave.L > 600), static wave => Assert.True(wave is { O: > 0, S: > 0, H: > 0 }));
        }
    }

    [Fact]
    public void Newcomers_meet_the_first_bosses()
    {
        Play(2);
        for (var i = 0; i < 40; i++)
        {
            Waves.CreateLevelData(1);
            Assert.DoesNotContain(Waves.Levels, static wave => wave.L > 600);
            // Index 5 is the sixth wave, the first boss. It must stay within levels 4 to 8 for a
            // newcomer after the change, too.
            Waves.ModifyData(1);
            Assert.InRange(Waves.Levels[5].L, 4, 8);
        }
    }

    [Fact]
    public void The_others_fly_the_same_and_nothing_that_is_not_there()
    {
        Play(300);
        Waves.CreateLevelData(3);
        var sent = Waves.ToJsonString();
        // Overwrites the list with another draw, so that the parse has something to restore.
        Waves.CreateLevelData(1);
        Waves.ParseLevelData(sent);
        Assert.Equal(sent, Waves.ToJsonString());
        // Each of these must be refused as a whole and leave the last good list in force: broken
        // or empty JSON, a missing element, a level that does not exist, a boss without H and one
        // with a negative H.
        foreach (var broken in new[]
        {
            "", "{", "[]", "[null]", "7", """[{"L":9999,"W":1}]""", """[{"L":5,"W":1,"B":true}]""", """[{"L":8,"W":1,"B":true,"H":-3}]""",
        })
            Waves.ParseLevelData(broken);
        Assert.Equal(sent, Waves.ToJsonString());
    }

    [Fact]
    public void A_small_boss_among_the_ordinary_waves_comes_and_can_be_beaten()
    {
        Waves.ParseLevelData("""[{"L":27,"W":8},{"L":8,"W":1,"B":true,"H":2000}]""");
        game.Load("SurvivalGame");
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies.Exists(static enemy => enemy.isBoss), 30));
        // H is not the final health of the boss: the 2000 sent arrive as 800 here.
        Assert.Equal(800, LevelManager.Instance.assignedWaveObj.Get<WKBossVariant>().maxHP);
    }

    [Fact]
    public void A_match_ends_with_its_waves_and_survival_never_does()
    {
        Waves.CreateLevelData(1);
        for (var i = 0; i < 48; i++)
        {
            // Asked before each wave is fetched: the end may be reported only when all 48 have
            // been handed out.
            Assert.False(Waves.IsLevelEnded(goesOn: false));
            Waves.GetNextWave(i);
        }
        Assert.True(Waves.IsLevelEnded(goesOn: false));
        Waves.CreateSurvivalLevelData();
        Assert.Equal(47, Waves.Levels.Length);
        HashSet<int> lengths = [];
        for (var i = 0; i < 150; i++)
        {
            // Called for its effect, the answer is ignored: with goesOn it lengthens the list in
            // time. It grows by 30 from 47, and 167 is enough for the 150 waves asked for.
            Waves.IsLevelEnded(goesOn: true);
            lengths.Add(Waves.Levels.Length);
            Assert.NotNull(Waves.GetNextWave(i));
        }
        Assert.Equal([47, 77, 107, 137, 167], lengths);
    }

    /// <summary>From the weakest to the strongest that may come at each place, for whom matches are new and for whom not.</summary>
    [Fact]
    public void Each_place_has_waves_as_strong_as_it_had()
    {
        const int Draws = 600;
        List<string> found = [];
        // Five newcomers, one for each range, then three players with 300 matches and growing
        // combat power.
        foreach (var (who, matches, power, range) in Enumerable.Range(1, 5).Select(static range => ("a newcomer", 0, 0, range))
            .Concat([("of old", 300, 0, 3), ("strong", 300, 1_200_000, 4), ("the strongest", 300, 1_500_000, 5)]))
        {
            Play(matches);
            ItemManager.combatPower = power;
            Tell($"{who} in range {range}", () => Waves.CreateLevelData(range));
        }
        // Runs with the settings the loop left behind, 300 matches and a power of 1,500,000, so
        // its place after the loop matters.
        Tell("survival", Waves.CreateSurvivalLevelData);
        Kept.Check("Matches", "Waves", found);

        void Tell(string who, Action draw)
        {
            // Keeps the array of each draw. This needs every draw to put a new array into Levels;
            // one refilled in place would show the last draw 600 times.
            var drawn = Enumerable.Range(0, Draws).Select(_ =>
            {
                draw();
                return Waves.Levels;
            }).ToArray();
            // Places counted from 1. The last is 47 because a survival list begins with no more
            // than that.
            found.Add($"{who}: {string.Join(", ", new[] { 1, 5, 6, 12, 13, 18, 24, 30, 36, 42, 47 }.Select(Describe))}");

            string Describe(int wave)
            {
                var all = drawn.Select(waves => waves[wave - 1]).ToArray();
                var (own, special) = (all.Where(static one => one.L < 600).ToArray(), all.Count(static one => one.L > 600));
                // Gives lowest and highest L, then W, of the ordinary waves; H is added for a
                // boss, and the range of the special waves with their highest S. Min throws on an
                // empty list, so each place needs at least one ordinary wave among its draws.
                return $"{wave}: {own.Min(static one => one.L)}–{own.Max(static one => one.L)}/{own.Min(static one => one.W)}–{own.Max(static one => one.W)}"
                    + (all[0].B ? $" with {all[0].H}" : "") + (special > 0 ? $" or {all.Where(static one => one.L > 600).Min(static one => one.L)}–{all.Max(static one => one.L)} at {all.Max(static one => one.S)}" : "");
            }
        }
    }

    [Fact]
    public void Waves_get_stronger_with_the_league()
    {
        PVPDifficultController.ChangePVPConfigHPAndSpeed(10, 2, out var bonus, out var wave);
        Assert.Equal((33, 10), (bonus, wave));
    }
}
