/*
 * Plays battles, mostly endless runs resumed at a chosen stage and wave, and checks what enemies,
 * bosses, hazards and shots do there. GoOn writes a saved run, loads the endless scene from it and
 * keeps the ship from shooting or dying, so enemies fall only when a test says so. The tests then
 * advance the game until a condition holds and read the static lists of living enemies and bosses.
 * Those lists belong to the running game, so each TestGame is disposed before the next one starts.
 */
using Torvane.Tests;

namespace Torvane;

public class LongStageTests
{
    /// <summary>
    /// Both numbers go straight into the saved run, and waves count from 0: (3, 15) resumes stage 3
    /// at its sixteenth wave.
    /// </summary>
    [Theory, InlineData(3, 15), InlineData(8, 38), InlineData(22, 190)]
    public void Few_fly_ahead_of_a_wave_however_many_bosses_have_come(int stage, int wave)
    {
        using var game = GoOn(stage, wave);
        var most = 0;
        // The condition returns false each time, so the game runs for the full 14 seconds and the
        // lambda serves only to note the highest count seen.
        game.RunUntil(() =>
        {
            most = Math.Max(most, GameManager.aliveEnemies.Count(static enemy => enemy.isMiniWave));
            return false;
        }, 14);
        // The lower bound matters too: with 0 no mini wave would have come, and the upper bound
        // would have proved nothing.
        Assert.InRange(most, 1, 30);
    }

    /// <summary>Some would be too tame there, or too tough.</summary>
    [Fact]
    public void Each_boss_on_the_way_is_as_strong_as_it_was()
    {
        List<string> found = [];
        for (var stage = 3; stage <= 8; stage++)
        {
            int[] bosses;
            // This game only reads the generated list of waves. The block ends it before the loop
            // below starts a game of its own for each boss.
            using (var first = GoOn(stage, 0))
            {
                Assert.True(first.RunUntil(static () => EndlessLevelGenerator.Instance.levels.Count > 0, 20));
                // Index() pairs each wave with its position from 0, which is the number GoOn
                // takes. The array is filled here because the list is not to be read once this
                // game is gone.
                bosses = [.. EndlessLevelGenerator.Instance.levels.Index().Where(static wave => wave.Item.isBossWave).Select(static wave => wave.Index)];
            }
            foreach (var wave in bosses)
            {
                using var game = GoOn(stage, wave);
                Assert.True(game.RunUntil(static () => WKBossController.instances.Count > 0 && GameManager.aliveBosses.Count > 0, 20));
                var boss = WKBossController.instances[0];
                // The invariant culture keeps the decimal point the same on every machine, so the
                // text can be compared. The wave is shown from 1: index 4 reads as wave 5.
                found.Add(FormattableString.Invariant(
                    $"Stage {stage}, wave {wave + 1}: health {boss.maxHp:0}, {boss.bulletNumberMult:0.##} times the shots, tempo {boss.animSpeedMult:0.##}"));
            }
        }
        Kept.Check("Waves", "bosses of long stages", found);
    }

    [Fact]
    public void A_swarm_draws_at_its_place_in_a_safe_field_however_low_its_wave_has_marched()
    {
        using var game = GoOn(3, 2);
        var level = LevelManager.Instance;
        SpawnEnemy wave = null;
        // The name is the mark by which the hazard's objects are found among all DestroySpawn
        // components below.
        Template danger = new("Danger", static () => new("Danger"));
        Assert.True(game.RunUntil(() =>
        {
            // Repeated at each check, so a spawner that is still waiting carries the hazard before
            // its turn comes. Those that have begun are left alone.
            foreach (var spawner in level.spawnEnemys.OfType<SpawnEnemy>().Where(static one => !one.startCheckEnd))
                spawner.hazard = danger;
            // An index outside the list gives null, as does a spawner of another type. The pattern
            // below fails on null, and the search goes on.
            wave = level.spawnEnemys.ElementAtOrDefault(level.waveIndex) as SpawnEnemy;
            if (wave is { startCheckEnd: true, finale.Enemies: not null })
                return true;
            // Clearing the current wave lets the level move on, until one comes that has a finale
            // with enemies.
            KillAll();
            return false;
        }, 120));
        // The wave's own swaying is stopped, both component and tween, so that it does not work
        // against the March added next.
        if (wave.Host.Get<MoveWave>() is { } sway)
        {
            sway.CancelAll();
            sway.On = false;
            Tweens.Stop(wave.Transform);
        }
        wave.Host.Add(new March());
        game.Run(20);
        // Makes sure the wave really has marched down; otherwise finding it near 0 at the end
        // would say nothing.
        Assert.True(wave.Transform.LocalPosition.Y < -1);
        Assert.Contains(Scenes.FindAll<DestroySpawn>(), static one => one.Host.Name.StartsWith("Danger"));
        KillAll();
        Assert.True(game.RunUntil(() => wave is { isFinale: true, HasAll: true }, 20));
        game.Run(2);
        Assert.Equal(0, wave.Transform.LocalPosition.Y, 0.1f);
        Assert.DoesNotContain(Scenes.FindAll<DestroySpawn>(), static one => one.Host.Name.StartsWith("Danger"));
    }

    [Fact]
    public void With_a_captain_all_shots_go()
    {
        using var game = GoOn(3, 2);
        Enemy captain = null;
        // The condition also stores what it finds: Find gives null while no enemy has a bigEnemy
        // other than 0, and the wait goes on.
        Assert.True(game.RunUntil(() => (captain = GameManager.aliveEnemies.Find(static enemy => enemy.bigEnemy != 0)) != null, 30));
        game.Run(3);
        var shot = PoolUtils.Spawn<EBull>("BullEnemy", new(0, -2));
        game.Step(2);
        // The shot must still fly while the captain lives, so that its end two steps after his
        // death can be put down to that death.
        Assert.True(shot.Host.Active);
        captain.TakeDame(int.MaxValue);
        game.Step(2);
        Assert.False(shot.Host.Active);
    }

    [Fact]
    public void Whoever_falls_behind_a_pale_shield_has_a_bright_one_in_his_next_life()
    {
        using var game = new TestGame();
        game.Load("Level");
        game.Step(2);
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", new(0, 3));
        game.Step(2);
        enemy.SetShielProtecedEne(true);
        enemy.TakeDame(int.MaxValue);
        game.Step(2);
        // The pool has to hand out the very same object, or the checks below would look at an
        // enemy that never had the pale shield.
        Assert.Same(enemy, PoolUtils.Spawn<Enemy>("EnemyNew", new(0, 3)));
        game.Step(2);
        enemy.enableShield();
        Assert.Equal((1, true), (enemy.sprShield.Alpha, enemy.animatorShield.On));
    }

    static void KillAll()
    {
        // Goes through a copy, because an enemy that dies may leave the list during the loop.
        foreach (var enemy in GameManager.aliveEnemies.ToArray())
            enemy.TakeDame(int.MaxValue);
    }

    /// <summary>With a run that was left in this wave, from 0.</summary>
    static TestGame GoOn(int stage, int wave)
    {
        // The order counts: the save is written after the game is made and before the scene loads,
        // while the ship exists only after loading.
        var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 150);
        foreach (var (key, value) in new[] { ("mileStoneWave", stage), ("SaveGameNew", 1), ("SaveLife", 2), ("EndlessWaveIndex", wave) })
            WKEncryptedData.SetInt(key, value);
        game.Load("EndLess");
        PlayerController.Instance.shootBanned = true;
        Player.Instance.canDie = false;
        return game;
    }
}
