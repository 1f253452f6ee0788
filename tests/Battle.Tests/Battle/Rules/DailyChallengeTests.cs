/*
 * Plays a small daily challenge and checks its waves, countdown, shield, prizes and boss. Most
 * tests start from Challenge, which installs a config in static fields before the scene loads and
 * returns a running game that the caller disposes. A test may change the config through a
 * callback, often to give enemies so much health that they outlive what is measured. Waves are
 * then ended by hand, by destroying the wave object or the enemies, and the static stage and wave
 * numbers show how far the level has come.
 */
namespace Torvane;

public class DailyChallengeTests
{
    static GameManager Battle => GameManager.Instance;

    /// <summary>Two stages of three waves, of which the second is left out.</summary>
    static TestGame Challenge(Action<DailyChallengeTypeConfig> change = null)
    {
        var game = new TestGame();
        DailyChallengeTypeConfig.Wave Of(string variant) => new() { variants = [variant] };
        DailyChallengeTypeConfig.Stage Stage() => new() { waves = [Of("1-1"), Of("1-2"), Of("4-1")] };
        // waveHp runs through both stages, three entries each, and counts the skipped waves too.
        // Index 1 in skipWaves means the second wave of a stage.
        var config = new DailyChallengeTypeConfig
        {
            stages = [Stage(), Stage()], waveNum = [3, 3], skipWaves = [1], waveHp = [10, 20, 30, 40, 50, 60], boss = [1, 2], waveTime = 20, angryTime = 6,
        };
        // The change has to come before the load, which reads the config.
        change?.Invoke(config);
        DailyChallengeSO.instance = new() { types = { [TypeChallenge.Crystal] = config } };
        // The type must match the key under which the config was just stored.
        ItemManager.typeChallenge = TypeChallenge.Crystal;
        game.Load("LevelDailyChalenge");
        game.Step();
        return game;
    }

    /// <summary>
    /// Overwrites the array in place, so it works from the callback of Challenge, before the level
    /// takes its health values from there.
    /// </summary>
    static void LastForEver(DailyChallengeTypeConfig config) => Array.Fill(config.waveHp, 1_000_000);

    [Fact]
    public void Levels_from_a_sheet_choose_waves_of_which_none_comes_twice()
    {
        using var game = new TestGame();
        // Forty rows of three columns, each cell holding 30, as they would be copied from a
        // spreadsheet.
        Clipboard.Text = string.Join("\r\n", Enumerable.Repeat("30\t30\t30", 40));
        DailyChallengeSO.PasteLevels();
        // The last wave of each stage is left out here.
        var waves = ItemManager.newChallengeTypes.SelectMany(static type => DailyChallengeSO.instance.types[type].stages)
            .SelectMany(static stage => stage.waves[..^1]).Select(static wave => wave.variants).ToList();
        Assert.All(waves, static variants => Assert.Equal(2, variants.Length));
        // Two variants to a wave and no repeats among them means twice as many distinct names as
        // waves.
        Assert.Equal(2 * waves.Count, waves.SelectMany(static variants => variants).Distinct().Count());
        Assert.StartsWith("30-", waves[0][1]);
    }

    [Fact]
    public void Stages_and_health_pass_over_the_waves_that_are_left_out()
    {
        using var game = Challenge();
        var level = LevelManager.Instance;
        // With the middle wave skipped a stage keeps two, the second of them the boss, so two
        // stages make a length of four.
        Assert.Equal(["Level1-1", "DataBossCampaign/LevelBoss4-1"], level.listLevelDailyChallenge[1]);
        Assert.Equal(4, level.waveLength);
        Assert.True(ItemManager.listLuckWave is [1 or 2] && !ItemManager.isCanDropReward);
        // Pins the lucky wave, which is drawn as 1 or 2, to the second, so that the boss wave
        // below reads BONUS WAVE while the first reads WAVE 1 / 2.
        ItemManager.listLuckWave = [2];
        level.InitDailyChallengeTrimmedWaveHp();
        // Of 10 to 60, the second value of each stage falls out, 20 and 50.
        Assert.Equal([10, 30, 40, 60], level.dailyChallengeTrimmedWaveHp);
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies.Count > 0, 10));
        Assert.Equal("WAVE 1 / 2", WaveDisplay.Instance.waveText.Text);

        // On to the first boss, then to the next stage.
        level.assignedWaveObj.Destroy();
        Assert.True(game.RunUntil(static () => LevelManager.dailyChWave == 1));
        Assert.Equal(0, LevelManager.dailyChStage);
        game.Run(1.5);
        Assert.Equal(("LANTERN MOTH - I", "BONUS WAVE"), (NameBossView.Instance.nameBoss.Text.ToUpperInvariant(), WaveDisplay.Instance.waveText.Text));
        level.assignedWaveObj.Destroy();
        Assert.True(game.RunUntil(static () => LevelManager.dailyChStage == 1));
        Assert.Equal(0, LevelManager.dailyChWave);
    }

    [Fact]
    public void The_countdown_warns_and_remembers()
    {
        // Nobody may die early here, or the next wave would start a countdown of its own.
        using var game = Challenge(LastForEver);
        Player.Instance.SetInvul(60);
        Assert.True(game.RunUntil(static () => Battle.dailyChCountingTime, 5));
        var text = UIGameplay.instance.txtRemainingTime;
        Assert.Equal("00:20", text.Text);
        game.Run(15);
        // Five seconds left are still white; the red begins below that.
        Assert.Equal(("00:05", Color.White), (text.Text, text.Tint));
        game.Run(1);
        Assert.Equal(("00:04", new Color(1, 0, 0)), (text.Text, text.Tint));

        Battle.StartCountdownDailyChallenge(10);
        // The ten seconds become the time left and are also added to the maximum, 20 + 10 = 30, so
        // the time already used is not lost.
        Assert.Equal((10, 30), (Battle.dailyChallengeWaveTime, Battle.dailyChallengeWaveTimeMax));
        Battle.StartCountdownDailyChallenge(0);
        // Starting anew closes the current wave and notes the maximum less what was left, 30 - 10
        // = 20.
        Assert.Equal([20f], Battle.dailyChWaveTimes);
        game.Run(2);
        GameManager.state = GameManager.State.WaitWin;
        // Leaving for WaitWin closes the running wave as well, with the two seconds since the last
        // start. The change to GameOver after it must not add a third entry.
        Assert.Equal([20f, 2f], Battle.dailyChWaveTimes);
        Assert.StartsWith("Wave time\n\n", UIGameplay.instance.txtWaveTimes.Text);
        GameManager.state = GameManager.State.GameOver;
        Assert.Equal([20f, 2f], Battle.dailyChWaveTimes);
    }

    /// <summary>
    /// Past times are cut to whole seconds, 12.4 to 12, and 21 is red because a wave has 20. The
    /// running time is cyan. After three entries a new row begins, even if only the running time
    /// stands in it.
    /// </summary>
    [Theory]
    [InlineData(new float[0], "<color=cyan>05</color>")]
    [InlineData(new float[] { 12.4f, 21 }, "12   <color=red>21   </color><color=cyan>05</color>")]
    [InlineData(new float[] { 1, 2, 3 }, "01   02   03   \n<color=cyan>05</color>")]
    [InlineData(new float[] { 1, 2, 3, 4 }, "01   02   03   \n04   <color=cyan>05</color>")]
    public void The_times_of_the_waves_stand_in_rows_of_a_stage(float[] times, string text)
    {
        using var game = Challenge();
        // Once the countdown runs its maximum is 20, so the 15 set below as time left makes the
        // running time 05.
        Assert.True(game.RunUntil(static () => Battle.dailyChCountingTime, 5));
        Battle.dailyChWaveTimes = [.. times];
        Battle.dailyChallengeWaveTime = 15;
        Battle.UpdateDailyChallengeWaveTimes();
        Assert.Equal(text, UIGameplay.instance.txtWaveTimes.Text);
    }

    [Fact]
    public void Enemies_that_outlast_their_time_leap_and_burst()
    {
        using var game = Challenge(static config =>
        {
            config.waveTime = 6;
            LastForEver(config);
        });
        // With a million health each, these enemies can only vanish by bursting, not by being shot
        // down in time.
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies.Count > 4, 10));
        Player.Instance.SetInvul(60);
        // Holds the index of the wave that has leapt, so 0 means the first one.
        Assert.True(game.RunUntil(static () => LevelManager.Instance.dailyChJumpedWave == 0, 10));
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies.Count == 0, 4));
    }

    /// <summary>A hit, or a boss that is still there when his time is up. What it takes is there again with the next stage, but never twice; at the easiest with the next wave.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Each_stage_forgives_one_mistake(int difficulty)
    {
        using var game = Challenge(LastForEver);
        ItemManager.DificultMode = difficulty;
        var ship = Player.Instance;
        // The first stage is ended by a plain hit and the second by a forced death, so both kinds
        // of mistake meet the shield.
        for (var stage = 0; stage < 2; stage++)
        {
            Assert.True(game.RunUntil(() => LevelManager.dailyChStage == stage && GameManager.aliveEnemies.Count > 0, 10));
            Assert.True(game.RunUntil(() => ship.safeZone.ActiveSelf, 3));
            ship.Die(forced: stage == 1, "a test");
            // The shield is spent in place of the ship.
            Assert.Equal((false, false), (ship.IsDeath, ship.safeZone.ActiveSelf));
            if (stage == 1)
                break;
            LevelManager.Instance.assignedWaveObj.Destroy();
            Assert.True(game.RunUntil(static () => LevelManager.dailyChWave == 1));
            game.Run(3);
            // After the next wave has begun the shield is back at difficulty 0 and still gone at
            // difficulty 1.
            Assert.Equal(difficulty == 0, ship.safeZone.ActiveSelf);
            LevelManager.Instance.assignedWaveObj.Destroy();
        }
        game.Step();
        // The shield of the second stage is already used, so the same forced death now counts.
        ship.Die(forced: true, "a test");
        Assert.True(ship.IsDeath);
    }

    [Fact]
    public void Who_carries_something_shows_it_and_hides_it_soon()
    {
        using var game = Challenge(LastForEver);
        Player.Instance.SetInvul(60);
        static bool IsBearer(Enemy enemy) => enemy.isDropBonusDailyChallenge;
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies.Any(static enemy => IsBearer(enemy) && enemy.isInsideScreen), 10));
        game.Run(5);
        // There is one sign on screen for each enemy that carries something.
        Assert.Equal(GameManager.aliveEnemies.Count(IsBearer), Scenes.FindAll<CarriedPrize>().Count());
        Assert.Contains(GameManager.aliveEnemies, IsBearer);
        game.Run(8);
        Assert.DoesNotContain(GameManager.aliveEnemies, IsBearer);
    }

    [Fact]
    public void The_next_wave_does_not_wait_for_the_last_enemy_but_a_boss_does()
    {
        using var game = Challenge(static config =>
        {
            // Nothing is skipped, so two ordinary waves precede the boss and the change between
            // them can be seen.
            config.skipWaves = [];
            LastForEver(config);
        });
        var level = LevelManager.Instance;
        Player.Instance.SetInvul(60);
        Assert.True(game.RunUntil(() => level.spawnEnemys[0] is SpawnEnemy { HasAll: true }, 15));
        // One enemy stays alive on purpose; the copy is needed because removing enemies changes
        // the list.
        foreach (var enemy in GameManager.aliveEnemies.Skip(1).ToArray())
            enemy.Des();
        Assert.True(game.RunUntil(() => level.spawnEnemys[1] is SpawnEnemy { HasAll: true }, 15));
        // The second wave has fully arrived while the survivor of the first is still counted among
        // the living.
        Assert.Equal((1, GameManager.aliveEnemies.Count), (level.waveIndex, SpawnEnemy.GetEnemyCount()));
        // The first in the list is still able to drop something after its own wave is over.
        Assert.NotNull(GameManager.aliveEnemies[0].Drop(BonusController.BULLET_ITEM_INDEX));
        foreach (var enemy in GameManager.aliveEnemies.Skip(1).ToArray())
            enemy.Des();
        game.Run(2);
        // Two seconds with one enemy left bring no boss; removing that last one does, within
        // three.
        Assert.False(level.isBossWave);
        GameManager.aliveEnemies[0].Des();
        Assert.True(game.RunUntil(() => level.isBossWave, 3));
    }

    [Fact]
    public void A_prize_that_is_shot_helps_on_each_planet_in_another_way()
    {
        using var game = Challenge(LastForEver);
        Player.Instance.SetInvul(60);
        // More than four on screen leave others besides the carrier for the freeze to reach.
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies.Count(static enemy => enemy.isInsideScreen) > 4, 15));
        var carrier = GameManager.aliveEnemies.First(static enemy => enemy.isInsideScreen);
        Shoot(TypeChallenge.Stone);
        Assert.True(PlayerController.Instance.super);
        Shoot(TypeChallenge.Ticket);
        Assert.Contains(MiniShipManager.instance.miniships, static drone => drone is { Host.Active: true });
        Shoot(TypeChallenge.Piece);
        Assert.Contains(GameManager.aliveEnemies, enemy => enemy != carrier && enemy.checkFrozen);

        // The prize type is swapped for the one call and then put back, because this challenge has
        // a config for Crystal alone.
        void Shoot(TypeChallenge prize)
        {
            ItemManager.typeChallenge = prize;
            CarrierTrick.Use(carrier);
            ItemManager.typeChallenge = TypeChallenge.Crystal;
        }
    }

    [Fact]
    public void They_spread_over_the_middle_of_the_field()
    {
        // The heights come in no promised order, so they are sorted first. Each of four bands of
        // 1.5 must hold one: -4 to -2.5, -2.5 to -1, -1 to 0.5 and 0.5 to 2.
        var heights = LevelManager.JumpHeights(4, 8, 3).Order().ToArray();
        for (var i = 0; i < 4; i++)
            Assert.InRange(heights[i], -4 + i * 1.5f, -2.5f + i * 1.5f);
    }
}
