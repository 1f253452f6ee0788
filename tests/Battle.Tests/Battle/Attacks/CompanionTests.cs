/*
 * Builds mines, bombs, detonators, shot sets and pods in a simulated game and checks them after a
 * set stretch of game time. Each test creates its game first and disposes it at the end. Simple
 * cases put a component on a bare object through Place, while those that need pooled things load a
 * battle and spawn them by name. The seconds given to Run are what the assertions are timed
 * against.
 */
namespace Torvane;

/// <summary>What bosses and their chapters bring into the field: mines, bombs, eggs, ships.</summary>
public class CompanionTests
{
    static T Place<T>(T component, Vector2 at = default) where T : Component
    {
        new SceneObject("Thing", at: at) { component }.Place();
        return component;
    }

    /// <summary>
    /// The intro is cut to 0.01 seconds so that it takes up almost nothing of a half-second run,
    /// and no player is sought because the plain game has no level loaded.
    /// </summary>
    static WKAttractMine Mine(Vector2 at) => Place(new WKAttractMine { targetPlayer = false, introTime = 0.01f }, at);

    [Fact]
    public void Two_mines_that_touch_become_a_larger_one()
    {
        using var game = new TestGame();
        WKAttractMine older = Mine(default), younger = Mine(new(0.5f, 0)), distant = Mine(new(3, 0));
        game.Run(0.5);
        // Of two mines 0.5 apart, the one placed first survives at level 2 and the one placed
        // second expires.
        Assert.Equal((2, true, false), (older.level, younger.expired, older.expired));
        Assert.True(distant.Transform.Position.X < 3);
    }

    [Fact]
    public void A_caller_starts_with_each_call_and_comes_to_rest()
    {
        using var game = TestBattle.Load();
        var caller = PoolUtils.Spawn<Enemy>("EnemyCaller", new(0, 3));
        var visual = caller.wrapper.Find("Visual");
        caller.Host.InChildren<WKSpawner>().StartSpawning();
        // Only the local offset of the visual is watched, so movement of the whole enemy does not
        // count. The wait ends as soon as the offset passes 0.15, and the half second after it
        // must bring the visual back to zero.
        Assert.True(game.RunUntil(() => visual.LocalPosition.Y > 0.15f, 2));
        game.Run(0.5);
        Assert.Equal(default, visual.LocalPosition);
    }

    [Fact]
    public void A_mine_hurts_its_own_side_too()
    {
        using var game = TestBattle.Load();
        var mine = PoolUtils.Spawn<WKAttractMine>("AttractMine", new(0, 3));
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", new(0.4f, 3));
        enemy.SetInfo(500, 30, 1, 10, 0, 4, false, false, false, 0, false, 0.1f, false, 0, 0, DropBonusEnemy.normal, false, 100, 0, false, 0, 0);
        // Shots from the ship would lower the enemy's hp as well, and the difference taken below
        // would no longer be the mine's alone.
        PlayerController.Instance.shootBanned = true;
        game.Run(0.2);
        var before = enemy.hp;
        mine.Trigger();
        game.Run(1.4);
        Assert.Equal(60, before - enemy.hp, 0.5f);
    }

    /// <summary>
    /// The default grid yields 55 different points at most, and 5 when neither a column nor a row
    /// may be used twice. A negative count gives an empty result instead of failing.
    /// </summary>
    [Theory]
    [InlineData(true, true, 8, 5)]
    [InlineData(true, false, -3, 0)]
    [InlineData(false, false, 100, 55)]
    public void A_grid_hands_out_no_more_points_than_it_has(bool distinctX, bool distinctY, int asked, int expected)
    {
        using var game = new TestGame();
        var points = Place(new WKGridRandomPoints { distinctX = distinctX, distinctY = distinctY }).GetRandomPoints(asked);
        Assert.Equal(expected, points.Distinct().Count());
        if (distinctX)
            Assert.Equal(points.Count, points.Select(static point => point.X).Distinct().Count());
    }

    [Fact]
    public void What_was_thrown_is_there_for_the_next_throw()
    {
        using var game = TestBattle.Load();
        var seed = PoolUtils.Spawn<WKBomb>("Seed", default);
        // No time runs between the explosion and the next spawn, so the bomb must be back in its
        // pool at once. The check compares references: another bomb just like it would not do.
        seed.Explode();
        Assert.Same(seed, PoolUtils.Spawn<WKBomb>("Seed", default));
    }

    [Fact]
    public void A_detonator_sets_each_bomb_off_once_and_tells_when_it_is_done()
    {
        using var game = new TestGame();
        var detonator = Place(new WKBombDetonator());
        WKBomb[] bombs = [.. Enumerable.Range(1, 5).Select(static x => Place(new WKBomb(), new(x, 3)))];
        detonator.bombs.AddRange(bombs);
        var isDone = false;
        detonator.DetonateAll(() => isDone = true);
        game.Run(0.1);
        // At least one bomb gone and at least one left after 0.1 seconds shows that they go off
        // one after another, not all in the same frame.
        Assert.InRange(bombs.Count(static bomb => bomb.Host.Active), 1, 4);
        game.Run(0.4);
        Assert.True(isDone && !Array.Exists(bombs, static bomb => bomb.Host.Active));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Its_zap_kills_whom_it_crosses_but_not_through_a_shield(bool isShielded)
    {
        using var battle = new ShipGame();
        // Invulnerability and shield are taken away first, so that isShielded alone decides
        // whether the ship dies.
        var (ship, at) = (battle.Ship, battle.Ship.Transform.Position);
        (ship.canDie, ship.invulUntil, ship.shieldUntil) = (true, 0, 0);
        if (isShielded)
            ship.SetShield(2);
        // Detonator and bomb lie two units to either side of the ship at its own height, so the
        // line between them runs through it.
        var detonator = Place(new WKBombDetonator(), at + new Vector2(-2, 0));
        detonator.bombs.Add(Place(new WKBomb(), at + new Vector2(2, 0)));
        detonator.DetonateAll();
        battle.Run(0.5);
        Assert.Equal(!isShielded, ship.IsDeath);
    }

    [Fact]
    public void A_bomb_that_was_swept_away_goes_off_no_more()
    {
        using var game = TestBattle.Load();
        var detonator = Place(new WKBombDetonator());
        var bomb = PoolUtils.Spawn<WKBomb>("Seed", default);
        detonator.bombs.Add(bomb);
        // The bomb goes back to the pool after it joined the detonator's list, so the detonator
        // must cope with an entry that is no longer in play.
        PoolUtils.Despawn(bomb.Transform, false);
        detonator.DetonateAll();
        game.Run(0.5);
        Assert.Empty(Scenes.FindAll<WKEBullExplosion>());
    }

    [Fact]
    public void A_set_of_shots_moves_on_by_time_and_never_back()
    {
        using var game = new TestGame();
        var set = Place(new WKBossShotSet { animNames = ["A", "B", "C"], switchTime = 1 });
        game.Run(1.2);
        Assert.Equal(1, set.phaseIndex);
        set.SetPhase(0);
        Assert.Equal(1, set.phaseIndex);
        // After 4.2 seconds four switches would have been due, but the index stops at 2, the last
        // of three names.
        game.Run(3);
        Assert.Equal(2, set.phaseIndex);
    }

    [Fact]
    public void A_pod_that_nobody_shoots_hatches_and_its_wave_waits_for_the_young()
    {
        using var game = new TestGame();
        Waves.Make(game, Waves.Write("""{ "who": "pod", "at": [0, 3], "path": "drop" }""")).Start();
        Assert.True(game.RunUntil(static () => GameManager.aliveEnemies.Count == 2, 12));
        Assert.All(GameManager.aliveEnemies, static enemy => Assert.StartsWith("EnemyHatched", enemy.Host.Name));
        Assert.Equal(2, SpawnEnemy.count);
    }

    [Fact]
    public void A_burr_opens_into_a_ring()
    {
        using var game = new TestGame();
        GameManager.state = GameManager.State.Playing;
        Place(new QorLinearShot { _BulletPrefab = EnemyBulls.Burr, _BulletNum = 1, _Angle = 180, hasExplosiveBullet = true }).Shot();
        game.Run(0.5);
        // One bullet is fired and is still whole after half a second; a second later the scene
        // holds eight.
        Assert.Single(Scenes.FindAll<QorBullet>());
        game.Run(1);
        Assert.Equal(8, Scenes.FindAll<QorBullet>().Count);
    }
}
