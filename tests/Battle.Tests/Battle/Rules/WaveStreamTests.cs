/*
 * Plays endless stages and single waves in a TestGame and checks how LevelManager,
 * EndlessLevelGenerator and SpawnEnemy bring the waves on, end them and save the run. State has to
 * be stored before the scene is loaded, so Endless invokes its callback first and loads "EndLess"
 * after it. A test then polls with RunUntil until LevelManager reports the wave it waits for, and
 * clears that wave by destroying assignedWaveObj or by Kill. While a wave is fought, waveIndex is
 * its index from 0 and coutWave is one more; once it is over, waveIndex moves on. The managers are
 * reached through static members, so a test disposes its game when it ends.
 */
using System.Text.Json.Nodes;

namespace Torvane;

public class WaveStreamTests
{
    /// <summary>
    /// The later batch follows from the first one alone: 20 gives 10, 25 gives 6 and 30 gives 1.
    /// The super league outweighs the power: 150,000 would load 20 waves at first, but there it
    /// loads 30, as 2,000,000 does elsewhere.
    /// </summary>
    [Theory]
    [InlineData(150_000, false, 20, 10)]
    [InlineData(500_000, false, 25, 6)]
    [InlineData(2_000_000, false, 30, 1)]
    [InlineData(150_000, true, 30, 1)]
    public void A_match_loads_more_waves_for_the_strong(int combatPower, bool isSuperLeague, int first, int later)
    {
        Assert.Equal(first, LevelManager.FirstMatchBatch(combatPower, isSuperLeague));
        Assert.Equal(later, LevelManager.LaterMatchBatch(first));
    }

    /// <summary>
    /// Both arguments lower the chance. With no seconds left it falls from 100 to 10 after four
    /// skips, and with 100 seconds left from 30 to 5 after two.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 100)]
    [InlineData(0, 4, 10)]
    [InlineData(100, 0, 30)]
    [InlineData(100, 2, 5)]
    public void Who_skips_the_spin_sees_it_less(double secondsLeft, int skipped, int chance) =>
        Assert.Equal(chance, LevelManager.SpinChance(secondsLeft, skipped));

    /// <summary>
    /// The bosses are wave numbers counted from 1, and the last of them equals the count, which is
    /// how a stage ends with a boss. Their distance is not even: stage 22 has them at 165 and 170.
    /// </summary>
    [Theory]
    [InlineData(1, 10, new[] { 10 })]
    [InlineData(2, 15, new[] { 5, 15 })]
    [InlineData(22, 200, new[] { 20, 40, 60, 80, 95, 110, 125, 140, 165, 170, 185, 200 })]
    public void A_stage_has_its_waves_from_easy_to_hard_and_ends_with_a_boss(int stage, int count, int[] bosses)
    {
        using var game = new TestGame();
        var run = new EndlessLevelGenerator();
        // The generator counts stages from 0, so stage 1 is asked for as 0, here and at the
        // milestone below.
        run.GenerateLevel(stage - 1, false);
        Assert.Equal(count, run.levels.Count);
        // A wave is held by name, and a name without content would show up only when the wave is
        // due in play.
        Assert.All(run.levels, static wave => Assert.NotNull(LevelContent.Find(wave.LevelName)));
        Assert.Equal(bosses, Enumerable.Range(1, count).Where(number => run.levels[number - 1].isBossWave));
        Assert.Equal([1, 2, 3], run.levels.Take(3).Select(static wave => wave.wave));
        // The first three waves are fixed and bosses stand outside the climb, so both are taken
        // out before the rest is compared with its own sorted copy. Equal neighbours pass.
        var normal = run.levels.Skip(3).Where(static wave => !wave.isBossWave).Select(static wave => wave.SumWaveLevel).ToArray();
        Assert.Equal(normal.Order(), normal);
        Assert.DoesNotContain(run.levels, static wave => !wave.isBossWave && wave.level % 4 == 0 && wave.wave == 10);
        // The health of the last wave grows with the length of the stage: 10 waves give 3,000, and
        // 200 waves give 41,000.
        Assert.Equal(200 * count + 1000, run.levels[^1].hp);
        // No scene plays here, so the index is put on the last wave by hand before the milestone
        // is asked for.
        run.waveIndex = count - 1;
        Assert.True(run.IsReachMileStone(stage - 1));
    }

    [Fact]
    public void A_saved_run_goes_on_where_it_was_left()
    {
        // The three values together make a saved run: SaveGameNew 1 says that there is one,
        // SaveLife gives its lives, and EndlessWaveIndex 3 means that three waves are behind it.
        using var game = Endless(static () =>
        {
            WKEncryptedData.SetInt("SaveGameNew", 1);
            WKEncryptedData.SetInt("SaveLife", 2);
            WKEncryptedData.SetInt("EndlessWaveIndex", 3);
        });
        var level = LevelManager.Instance;
        game.Run(1.5);
        Assert.Equal(1, WKEncryptedData.GetInt("SaveGameNew")); // also before its first wave is there
        // A wave may consist of stones alone, so waiting for enemies only could time out.
        Assert.True(game.RunUntil(() => GameManager.aliveEnemies.Count + GameManager.aliveStones.Count > 0, 12));
        // Index 3 is the fourth wave, hence coutWave 4. The three before it are not built again,
        // and their places in the list stay null.
        Assert.Equal((3, 4), (level.waveIndex, level.coutWave));
        Assert.Equal([null, null, null], level.levelWaveObjs.Take(3));
        Assert.Equal(2, GameManager.Instance.endlessLife);
        // A program that is killed now comes back to this wave.
        Assert.Equal((1, 3), (WKEncryptedData.GetInt("SaveGameNew"), WKEncryptedData.GetInt("EndlessWaveIndex")));
    }

    [Fact]
    public void A_stage_is_won_behind_its_last_boss()
    {
        using var game = Endless(static () => DecodeData.Set(GAMESTATE.LEVEL, 12));
        var level = LevelManager.Instance;
        for (var wave = 1; wave <= 10; wave++)
        {
            // A wheel may open between two waves and hold up the next, so it is skipped at each
            // poll. The second half of the condition accepts a wave that is already over before
            // its object was seen, which is why the object may be null below.
            Assert.True(game.RunUntil(() =>
            {
                if (UISpinEndless.hasInstance)
                    UISpinEndless.Instance.ClickSkip();
                return level.coutWave == wave && (level.assignedWaveObj != null || level.waveIndex >= wave);
            }, 12), $"wave {wave}");
            level.assignedWaveObj?.Destroy();
        }
        // Ten is one past the last index, so the stage is over although its result is not shown
        // yet.
        Assert.True(game.RunUntil(() => level.waveIndex == 10, 1));
        Player.Instance.Die(); // in a last shot, too late to lose
        Assert.Equal((3, false), (GameManager.Instance.endlessLife, UIPause.IsPossible)); // nor can he leave without his victory
        // The saved milestone moves from this stage to the next, and coutWave staying at 10 shows
        // that no eleventh wave was called meanwhile.
        Assert.True(game.RunUntil(static () => EndlessLevelGenerator.GetSaveMileStone == 2, 12));
        Assert.Equal(10, level.coutWave);
        Assert.True(game.RunUntil(static () => UIGameplay.instance.dialogWin.Active, 3));
        var result = UIEndgameController.Instance;
        Assert.Equal("STAGE 1", result.txtLevel.Text);
        game.Run(2);
        // The difference leaves out goldMake, so what remains is the reward, which has to match
        // the number on the screen.
        Assert.Equal((true, "3,000", 3000),
            (result.rewardStage.Host.Active, result.rewardStage.amount.Text, DecodeData.Get(GAMESTATE.GOLD) - GameManager.goldMake));
        game.Press(result.btnOn);
        Assert.True(game.RunUntil(static () => UIChooseLevel.instance is { btnEndless.IsOpen: true }, 5));
    }

    /// <summary>It comes before the boss, and some of the last wave may still be there.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Who_has_lost_his_last_ship_meanwhile_turns_no_wheel(bool isLost)
    {
        // Index 7 lets the run start with wave 8. Once waves 8 and 9 are gone, index 9 stands for
        // the tenth, the boss, and that is where the wheel is due.
        using var game = Endless(static () =>
        {
            DecodeData.Set(GAMESTATE.LEVEL, 12);
            foreach (var (key, value) in new[] { ("SaveGameNew", 1), ("SaveLife", 1), ("EndlessWaveIndex", 7) })
                WKEncryptedData.SetInt(key, value);
        });
        var level = LevelManager.Instance;
        for (var wave = 8; wave <= 9; wave++)
        {
            Assert.True(game.RunUntil(() => level.coutWave == wave && level.assignedWaveObj != null, 12));
            level.assignedWaveObj.Destroy();
        }
        Assert.True(game.RunUntil(() => level.waveIndex == 9, 3));
        // The flag is part of the loop condition, so the case that is not lost skips the deaths
        // altogether. Nine calls are more than the one saved life needs.
        for (var hits = 0; isLost && hits < 9; hits++)
            Player.Instance.Die();
        // Both cases wait equally long. The one where the wheel does appear proves that five
        // seconds are enough, so its absence in the other is no mere delay.
        game.Run(5);
        Assert.Equal(!isLost, UISpinEndless.hasInstance);
    }

    /// <summary>Though the next wave was on its way.</summary>
    [Fact]
    public void A_run_whose_result_is_shown_cannot_be_taken_up_again()
    {
        using var game = Endless(static () => DecodeData.Set(GAMESTATE.LEVEL, 12));
        var level = LevelManager.Instance;
        // Waiting for nextWaveSpawed makes sure that the wave counts as begun, so that destroying
        // its object moves waveIndex on.
        Assert.True(game.RunUntil(() => level.coutWave == 1 && level.assignedWaveObj != null && level.nextWaveSpawed, 12));
        level.assignedWaveObj.Destroy();
        Assert.True(game.RunUntil(() => level.waveIndex == 1, 1));
        // The result is shown just after the index has moved, while the following wave is still to
        // come.
        GameManager.state = GameManager.State.GameOver;
        GameManager.Instance.ShowEndLess();
        // Two seconds leave that wave time to arrive. A running wave keeps SaveGameNew at 1, as
        // the saved run above shows, so a 0 here means that it did not store the run again.
        game.Run(2);
        Assert.Equal(0, WKEncryptedData.GetInt("SaveGameNew"));
    }

    /// <summary>Who comes down to the ship is red there, and so are many regions.</summary>
    [Fact]
    public void A_long_stage_begins_where_red_ones_are_seen()
    {
        using var game = new TestGame();
        WKEncryptedData.SetInt("mileStoneWave", 3);
        var mode = BattleMode.Of("EndLess");
        HashSet<EnvType> regions = [];
        // The region varies from one manager to the next, so many are made and the set keeps the
        // different ones. More than three must turn up, or the check for the unwanted regions
        // would say little.
        for (var run = 0; run < 100; run++)
        {
            mode.MakeManager();
            regions.Add(mode.Region.scenery);
        }
        Assert.True(regions.Count > 3);
        Assert.DoesNotContain(regions, static scenery => scenery is EnvType.Swamp or EnvType.Storm or EnvType.Inferno);
    }

    [Fact]
    public void Behind_each_boss_lies_another_region_and_behind_the_last_one_nobody()
    {
        using var game = Endless(static () =>
        {
            DecodeData.Set(GAMESTATE.LEVEL, 40);
            WKEncryptedData.SetInt("mileStoneWave", 3);
        });
        var (level, mode) = (LevelManager.Instance, GameManager.Instance.Mode);
        Player.Instance.canDie = false;
        // The list starts with the region before any boss and grows by one entry behind each, so
        // index 1 is the region behind the first boss.
        List<EnvType> regions = [mode.Region.scenery];
        for (var wave = 1; wave <= 20; wave++)
        {
            Assert.True(game.RunUntil(() =>
            {
                if (UISpinEndless.hasInstance)
                    UISpinEndless.Instance.ClickSkip();
                return level.coutWave == wave && level.assignedWaveObj != null && level.nextWaveSpawed;
            }, 12), $"wave {wave}");
            // These are sent right before the last boss falls, so that the empty field at the end
            // also covers enemies who do not belong to his wave.
            if (wave == 20)
                Outriders.Send();
            level.assignedWaveObj.Destroy();
            // This is asked before the game runs on, while the answer still concerns the wave that
            // was just destroyed.
            if (level.isBossWave)
            {
                game.Run(1.5);
                regions.Add(mode.Region.scenery);
                // The scenery on the screen is held to the region behind the first boss, after
                // later ones too. A single StarBackground shows that the old one was removed and
                // not just covered.
                Assert.Equal(regions[1], LevelEnvironment.instance.envType);
                Assert.Single(Scenes.FindAll<StarBackground>());
            }
        }
        Assert.True(regions[0] != regions[1] && regions[1] == regions[2], string.Join(' ', regions));
        Assert.Empty(GameManager.aliveEnemies);
    }

    /// <summary>In the first stages whoever falls is followed by another one, and the next wave is called while a few are left.</summary>
    [Fact]
    public void Nobody_waits_for_the_last_few_of_an_endless_wave()
    {
        using var game = Endless(static () => DecodeData.Set(GAMESTATE.LEVEL, 12));
        var level = LevelManager.Instance;
        // The ship may neither shoot nor die, so the number of enemies changes by the test's own
        // kills and by the spawner.
        PlayerController.Instance.shootBanned = true;
        Player.Instance.canDie = false;
        // The counter and the list of living enemies have to agree first, or the size taken below
        // would belong to a wave that is still coming in.
        Assert.True(game.RunUntil(() => level.spawnEnemys is [SpawnEnemy { startCheckEnd: true }, ..] && GameManager.aliveEnemies.Count == SpawnEnemy.GetEnemyCount(), 20));
        var first = (SpawnEnemy)level.spawnEnemys[0];
        var size = SpawnEnemy.GetEnemyCount();
        // Two thirds fall while the spawner still has followers to send. After two steps the count
        // must be above the third that was left, so somebody has come in for the fallen.
        Leave(size / 3);
        game.Step(2);
        Assert.True(SpawnEnemy.GetEnemyCount() > size / 3);
        // From HasAll on nobody follows, so the three who are left stay three, and the next wave
        // is called over their heads.
        Assert.True(game.RunUntil(() => first.HasAll, 12));
        Leave(3);
        Assert.True(game.RunUntil(() => level.waveIndex == 1, 1));
        Assert.Equal(3, GameManager.aliveEnemies.Count);
        Assert.True(game.RunUntil(() => level.spawnEnemys[1] is SpawnEnemy { HasAll: true } or SpawnEnemy { encores: > 0, startCheckEnd: true }, 12));
        Leave(0);
        game.Step(5);
        // The variable still holds its object, so this is true only through the type's own ==
        // operator, which treats a destroyed object as null. Assert.Null would look at the
        // reference and fail.
        Assert.True(first == null);

        static void Leave(int left) => Kill(GameManager.aliveEnemies.Skip(left));
    }

    [Fact]
    public void A_wave_lasts_as_long_as_the_mini_boss_who_joins_it()
    {
        using var game = Endless(static () =>
        {
            WKEncryptedData.SetInt("mileStoneWave", 3);
            WKEncryptedData.SetInt("SaveGameNew", 1);
            WKEncryptedData.SetInt("SaveLife", 2);
            WKEncryptedData.SetInt("EndlessWaveIndex", 2);
        });
        var level = LevelManager.Instance;
        PlayerController.Instance.shootBanned = true;
        Player.Instance.canDie = false;
        // The small ones die at each poll and bosses are spared, so for the following thirty
        // seconds nothing but the mini boss can keep the wave from ending.
        Assert.True(KillUntil(60, static () => GameManager.aliveBosses.Count > 0));
        var wave = level.waveIndex;
        Assert.False(KillUntil(30, () => level.waveIndex > wave));
        LevelManager.idBossEndless = 8; // the last great one, whose crystal is his alone
        Assert.Null(BattleMode.Current.CrystalOf(GameManager.Instance));
        Kill(GameManager.aliveBosses);
        Assert.True(KillUntil(15, () => level.waveIndex > wave));
        Assert.Equal(0, SpawnEnemy.GetEnemyCount());

        // The kill sits inside the condition, so it is repeated at each poll and also strikes
        // enemies who arrive later.
        bool KillUntil(double seconds, Func<bool> isDone) => game.RunUntil(() =>
        {
            Kill(GameManager.aliveEnemies.Except(GameManager.aliveBosses));
            return isDone();
        }, seconds);
    }

    [Fact]
    public void At_the_end_of_some_waves_of_a_long_stage_a_swarm_draws_pictures()
    {
        using var game = Endless(static () => WKEncryptedData.SetInt("mileStoneWave", 3));
        Assert.All(new LongStage().pictures, static name => Assert.True(LongStage.SwarmOf(name).Count > 9, name));
        var level = LevelManager.Instance;
        PlayerController.Instance.shootBanned = true;
        Player.Instance.canDie = false;
        // The index can point past the spawners made so far, and a wave need not have a
        // SpawnEnemy. Both give null, which fails the pattern below and lets the killing go on.
        SpawnEnemy Now() => level.spawnEnemys.ElementAtOrDefault(level.waveIndex) as SpawnEnemy;
        // Ordinary waves are cleared as they come. At the finale the killing stops, and the wait
        // goes on until the whole swarm is there, so the size taken next is its full one.
        Assert.True(game.RunUntil(() =>
        {
            if (Now() is { isFinale: true } swarm)
                return swarm.HasAll;
            Kill(GameManager.aliveEnemies);
            return false;
        }, 120));
        var (wave, size) = (level.waveIndex, GameManager.aliveEnemies.Count);
        game.Run(3);
        Assert.Equal(wave, level.waveIndex);
        // Three quarters and one more are enough to end it. Of 40, for example, 31 fall and 9
        // remain.
        Kill(GameManager.aliveEnemies.Take(3 * size / 4 + 1));
        Assert.True(game.RunUntil(() => level.waveIndex > wave, 1));
    }

    /// <summary>A train of fourteen, two trains that cross already, and a formation; besides these, each has a great one.</summary>
    [Theory]
    [InlineData("Level21-4", 14)]
    [InlineData("Level23-6", 0)]
    [InlineData("Level24-8", 0)]
    public void Whoever_crosses_the_field_of_a_long_stage_comes_from_both_sides(string name, int more)
    {
        using var game = Endless(static () => WKEncryptedData.SetInt("mileStoneWave", 4));
        // The run has to be generated first, because Prepare is called by hand below.
        Assert.True(game.RunUntil(static () => EndlessLevelGenerator.Instance.isGenerated, 5));
        var alone = Small(WaveRows.Read(name)).Count;
        // Index 0 gets the wave as it is written, and index 2 gets the additions, so the first
        // pass is the measure for the second.
        foreach (var (wave, size) in new[] { (0, alone), (2, alone + more) })
        {
            LevelManager.Instance.waveIndex = wave;
            var spawner = new SpawnEnemy { nameData = name };
            BattleMode.Current.Prepare(LevelManager.Instance, spawner);
            Assert.Equal(size, Small(spawner.eData).Count);
            // A record that had the same path and the same start as another would fly exactly on
            // top of it. Counting the distinct ones finds such a pair even when the total is
            // right.
            Assert.Equal(size, Small(spawner.eData).Select(static record => $"{record["x0"]} {record["x1"]} {record["x2"]} {record["delayTimeStart"]}").Distinct().Count());
            if (wave > 0)
                Assert.Single(spawner.eData.AsArray(), static record => record["bigEnemy"].ToInt() > 0);
        }

        static List<JsonNode> Small(JsonNode wave) => [.. wave.AsArray().Where(static record => record["bigEnemy"].ToInt() == 0)];
    }

    /// <summary>Twenty mantas on their way round a star.</summary>
    [Fact]
    public void Some_of_those_who_only_fly_shoot_in_a_way_of_their_own()
    {
        using var game = new TestGame();
        var alone = WaveRows.Read("Level10-3").AsArray();
        var all = WaveRows.With(alone, "twin", 6);
        var others = all.Where(static record => (string)record["template"] == "EnemyTwin").ToList();
        // The number of records stays, so some are changed and none added. The share is a whole
        // division: 20 fitting records would give 3 with a twin for every sixth.
        Assert.Equal((alone.Count, alone.Count(static record => record["typeEnemy"].ToInt() == 2) / 6), (all.Count, others.Count));
        Assert.All(others, record => Assert.True(record["isFire"].ToBool() && record["Hp"].ToInt() > 2 * alone[1]["Hp"].ToInt()));
        // The rows that were read must not change, so With has to work on copies.
        Assert.DoesNotContain(alone, static record => (string)record["template"] == "EnemyTwin");
    }

    [Theory]
    [InlineData(8), InlineData(-5)]
    public void Whoever_hatches_out_of_reach_comes_where_he_can_be_hit(float birth)
    {
        // The two births lie above and below the range checked at the end, and the ban on shooting
        // keeps the young one alive until then.
        using var game = new TestGame();
        game.Load("Level");
        game.Step(2);
        PlayerController.Instance.shootBanned = true;
        var young = PoolUtils.Spawn<Enemy>("EnemyHatched", new(0, birth));
        game.Run(1);
        Assert.InRange(young.VisualTransform.Position.Y, -0.5f, 5.7f);
    }

    [Fact]
    public void A_wave_that_is_missing_is_passed_over()
    {
        using var game = new TestGame();
        game.Load("GameTournament");
        var level = LevelManager.Instance;
        // The first wave is taken away before the game has run a step. Reaching index 1 is not
        // enough, the second wave must also bring somebody.
        level.levelWaveObjs[0] = null;
        Assert.True(game.RunUntil(() => level.waveIndex == 1 && GameManager.aliveEnemies.Count + GameManager.aliveStones.Count > 0, 15));
    }

    static void Kill(IEnumerable<Enemy> enemies)
    {
        // A kill can change the list that is being walked through, so the loop runs over a copy.
        foreach (var enemy in enemies.ToArray())
            enemy.TakeDame(int.MaxValue);
    }

    /// <summary>The bosses of the first stages may not be there yet.</summary>
    static TestGame Endless(Action before = null)
    {
        var game = new TestGame();
        if (!Content.Exists("DataBossCampaign/LevelBoss8-1"))
            game.Expect("LevelBoss8-1");
        // The callback has to come before the load, since the run reads its saved values while the
        // scene starts.
        before?.Invoke();
        game.Load("EndLess");
        return game;
    }
}
