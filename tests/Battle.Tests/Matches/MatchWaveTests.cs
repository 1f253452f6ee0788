namespace Torvane;

public sealed class MatchWaveTests : IDisposable
{
    readonly TestGame game = new();

    static PvPLevelGenerator Waves => PvPLevelGenerator.Instance;

    public void Dispose() => game.Dispose();

    static void Play(int matches) => WKEncryptedData.SetInt("pvpMatchCount", matches);

    [Fact]
    public void Every_sixth_wave_is_a_boss_and_all_of_them_exist()
    {
        Play(300);
        for (var range = 1; range <= 6; range++)
        {
            Waves.CreateLevelData(range);
            Assert.Equal(48, Waves.Levels.Length);
            Assert.Equal([6, 12, 18, 24, 30, 36, 42, 48], Waves.Levels.Select((wave, i) => wave.B ? i + 1 : 0).Where(static wave => wave > 0));
            Assert.All(Waves.Levels, static wave => Assert.True(LevelContent.Find(wave.ToLevelNamePath()) != null, wave.ToLevelNamePath()));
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
        Waves.CreateLevelData(1);
        Waves.ParseLevelData(sent);
        Assert.Equal(sent, Waves.ToJsonString());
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
        Assert.Equal(800, LevelManager.Instance.assignedWaveObj.Get<WKBossVariant>().maxHP);
    }

    [Fact]
    public void A_match_ends_with_its_waves_and_survival_never_does()
    {
        Waves.CreateLevelData(1);
        for (var i = 0; i < 48; i++)
        {
            Assert.False(Waves.IsLevelEnded(goesOn: false));
            Waves.GetNextWave(i);
        }
        Assert.True(Waves.IsLevelEnded(goesOn: false));
        Waves.CreateSurvivalLevelData();
        Assert.Equal(47, Waves.Levels.Length);
    }

    [Fact]
    public void Waves_get_stronger_with_the_league()
    {
        PVPDifficultController.ChangePVPConfigHPAndSpeed(10, 2, out var bonus, out var wave);
        Assert.Equal((33, 10), (bonus, wave));
    }
}
