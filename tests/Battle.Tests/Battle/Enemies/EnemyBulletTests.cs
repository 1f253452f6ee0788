/*
 * Follows enemy bullets from the shot to their end: how many are fired, how fast they fly, what
 * stops them and how they return to the pool. Bullets come either straight from the pool through
 * Spawn, or from an enemy made by Shooter or Waves.FlyIn when Fire or StartFire is called. Wall
 * puts an obstacle in the way whose tag and layer vary. Time moves only through the game's Run, so
 * the seconds in a test are chosen to fall just before and just after the expected change.
 */
namespace Torvane;

public class EnemyBulletTests
{
    static EBull Spawn(Vector2 at = default) => PoolUtils.Spawn<EBull>("BullEnemy", at);

    /// <summary>Something with a tag, across the bullet's way.</summary>
    static SceneObject Wall(string tag, int layer, string name = "Wall")
    {
        // It is centred one unit below the origin, where Spawn puts a bullet by default, and
        // bullets fly down into it.
        var wall = new SceneObject(name, layer, new(0, -1), tag: tag) { new BoxCollider(2, 0.3f) };
        return wall.Place();
    }

    [Theory]
    [InlineData("hornet", 1)]
    [InlineData("twin", 2)]
    [InlineData("spider", 3)]
    [InlineData("star", 8)]
    public void Some_kinds_fire_more_than_one_bullet(string kind, int bullets)
    {
        using var game = new TestGame();
        // The long delayStartFire keeps the enemy's own shots out of the count, so what is found
        // comes from the single Fire below.
        var enemy = Waves.FlyIn(game, $$"""{ "who": "{{kind}}", "at": [0, 3], "path": "drop", "delayStartFire": 100 }""").enemy;
        enemy.Fire();
        Assert.Equal(bullets, Scenes.FindAll<EBull>().Count);
    }

    [Fact]
    public void It_flies_down_and_ends_beyond_the_field()
    {
        using var game = new TestGame();
        var bullet = Spawn(new(0, 1));
        bullet.speed = 6;
        game.Run(1);
        // From 1 at speed 6 it gets to 1 - 6 = -5. The tolerance of 0.11 is worth less than 0.02
        // seconds of flight.
        Assert.Equal(-5, bullet.Transform.Position.Y, 0.11f);
        // After 2.4 seconds it is near 1 - 14.4 = -13.4 and still alive, after 2.6 near -14.6 and
        // gone, so the limit lies between the two.
        game.Run(1.4);
        Assert.True(bullet.Host.ActiveSelf);
        game.Run(0.2);
        Assert.False(bullet.Host.ActiveSelf);
        Assert.Same(bullet, Spawn());
    }

    /// <summary>
    /// A row holds the obstacle's tag and layer, a change to the bullet, and whether it is stopped.
    /// "somebody" shares its layer with obstacles that do stop bullets, so the layer alone must not
    /// be enough.
    /// </summary>
    public static TheoryData<string, int, Action<EBull>, bool> Obstacles => new()
    {
        { "Player", Layers.Player, _ => { }, true },
        { "shield", Layers.Breaker, _ => { }, true },
        { "shield", Layers.Breaker, bullet => bullet.canPierceShield = true, false },
        { "destroyall", Layers.Breaker, _ => { }, true },
        { "flore", Layers.Breaker, _ => { }, true },
        { "somebody", Layers.Breaker, _ => { }, false },
    };

    [Theory, MemberData(nameof(Obstacles))]
    public void It_breaks_on_what_stops_bullets(string tag, int layer, Action<EBull> setUp, bool isStopped)
    {
        using var game = new TestGame();
        Wall(tag, layer);
        var bullet = Spawn();
        setUp(bullet);
        game.Run(0.5);
        Assert.Equal(!isStopped, bullet.Host.ActiveSelf);
    }

    [Fact]
    public void One_that_lingers_touches_nobody_and_comes_back_whole()
    {
        using var game = new TestGame();
        Wall("flore", Layers.Breaker);
        var bullet = Spawn();
        (bullet.floorDestroyDelay, bullet.disableDelay) = (0.3f, 0.3f);
        // It has met the floor by now but still has its collider. At 0.7 seconds the collider is
        // off while the host remains, and at 1.0 the host is gone too.
        game.Run(0.5);
        var circle = bullet.Get<CircleCollider>();
        Assert.True(circle.On);
        game.Run(0.2);
        Assert.Equal((true, false), (bullet.Host.ActiveSelf, circle.On));
        game.Run(0.3);
        Assert.False(bullet.Host.ActiveSelf);
        // Lingering has switched a collider off, and a bullet from the pool must not inherit that.
        // It is spawned aside, away from the wall.
        Assert.True(Spawn(new(3, 3)).Get<CircleCollider>().On);
    }

    [Theory]
    [InlineData(false, 0, true)]
    [InlineData(true, 0, false)]
    public void Shots_that_wipe_bullets_spare_some(bool canIgnoreDestroyers, int typeBull, bool isGone)
    {
        using var game = new TestGame();
        // The wall acts as a player's shot that destroys enemy bullets. typeBull is 0 in both
        // rows, so canIgnoreDestroyers alone makes the difference.
        Wall("bull", Layers.Breaker).Add(new BulletController { canDestroyEBulls = true, typeBull = typeBull, hasSpriteRenderer = false });
        var bullet = Spawn();
        bullet.canIgnoreDestroyers = canIgnoreDestroyers;
        game.Run(0.5);
        Assert.Equal(isGone, !bullet.Host.ActiveSelf);
    }

    [Theory]
    [InlineData(0, 4, 0, 4.4f)]
    [InlineData(1, 4, 0.25f, 4.2f)]
    [InlineData(2, 4, 0, 6)]
    public void Its_speed_follows_the_difficulty_and_the_players_talent(int difficulty, float speed, float slowed, float expected)
    {
        using var game = new TestGame();
        // The enemy's speed is only a base. At difficulty 0 a 4 becomes 4 × 1.1 = 4.4 and at
        // difficulty 2 it becomes 4 × 1.5 = 6; the row for difficulty 1 has the slowing talent in
        // it as well.
        GameManager.difficultLevelCampaign = difficulty;
        var enemy = Shooter(speed);
        enemy.speedSlowPer = slowed;
        enemy.Fire();
        Assert.Equal(expected, Scenes.Find<EBull>().speed, 0.001f);
        Assert.Same(enemy, Scenes.Find<EBull>().Source);
    }

    [Fact]
    public void Shots_wait_for_what_holds_the_enemy_and_never_come_faster_than_twice_a_second()
    {
        using var game = new TestGame();
        var enemy = Shooter(4);
        (enemy.isLoop, enemy.timeLoop) = (true, 0.1f);
        enemy.StartFire(0.5f);
        // Ice comes after StartFire but before the first shot is due. The half second must not run
        // out meanwhile: it is waited for in full after the thaw.
        enemy.checkFrozen = true;
        game.Run(2);
        Assert.Null(Scenes.Find<EBull>());
        enemy.checkFrozen = false;
        game.Run(0.45);
        Assert.Null(Scenes.Find<EBull>());
        // 1.65 seconds after the thaw there are shots from about 0.5, 1.0 and 1.5, which makes
        // three. A timeLoop of 0.1 taken literally would give about a dozen.
        game.Run(1.2);
        Assert.Equal(3, Scenes.FindAll<EBull>().Count);
    }

    [Fact]
    public void A_bomb_arms_near_the_ship_or_at_the_bottom_and_its_blast_grows()
    {
        using var game = new TestGame();
        var enemy = Shooter(9);
        enemy.isFireBomb = true;
        enemy.Fire();
        var bomb = Scenes.Find<Ebomb>();
        // Firing a bomb lowers the enemy's own speedBullet from 9 to 6, and the bomb then gets the
        // same tenth on top as a bullet: 6 × 1.1 = 6.6.
        Assert.Equal((6, 6.6f), (enemy.speedBullet, MathF.Round(bomb.speed, 3)));
        // There is no ship here, so the bottom has to arm it. At 6.6 a second it falls about 3.6
        // in 0.55 seconds and 4.3 in 0.65.
        game.Run(0.55);
        Assert.False(bomb.isActiveBomd);
        game.Run(0.1);
        Assert.True(bomb.isActiveBomd);
        game.Run(1.3);
        Assert.Equal(1.05f, bomb.collider.Radius);
        game.Run(0.7);
        Assert.False(bomb.Host.ActiveSelf);
    }

    [Fact]
    public void A_web_slows_the_ship_for_a_while()
    {
        using var game = new TestGame();
        GameManager.levelScene = 1;
        game.Load("Level");
        game.Run(3);
        var ship = PlayerController.Instance;
        // Spawned right on the ship, it needs no flight to touch it. The slowness shows after 0.1
        // seconds and is over by 1.6.
        PoolUtils.Spawn("Bull_StickyBomb", ship.Transform.Position);
        game.Run(0.1);
        Assert.True(ship.isSlow);
        game.Run(1.5);
        Assert.False(ship.isSlow);
    }

    static Enemy Shooter(float speed)
    {
        // The fields are filled in before Place, so they are there when the enemy starts.
        // speedBullet is what Fire scales, not the speed a bullet ends up with.
        var enemy = new Enemy { isFire = true, speedBullet = speed, excludeAliveEnemies = true };
        new SceneObject("Enemy") { enemy }.Place();
        return enemy;
    }
}
