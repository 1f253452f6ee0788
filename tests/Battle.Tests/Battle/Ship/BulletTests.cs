/*
 * Checks how player bullets fly, hit, burst and return to the pool, in a loaded level that is
 * stepped frame by frame. A test makes a TestGame and lets Begin load the level, then places
 * enemies and a bullet, gives the bullet its values with setBull or setBullet, advances time and
 * looks at positions, health or the bullets left. Begin has to come before any spawning, as it
 * loads the scene and silences the ship in it. Targets start with 1000 health, so what is missing
 * from that is the damage done.
 */
namespace Torvane.Tests;

public class BulletTests
{
    /// <summary>
    /// Only spawns and turns the bullet; its damage and speed come from the setBull or setBullet
    /// call that has to follow.
    /// </summary>
    static BulletController Shoot(Vector2 at, float turn = 0) => PoolUtils.Spawn<BulletController>("BullPlayer", at, turn);

    static void Begin(TestGame game)
    {
        game.Load("Level");
        game.Step(2);
        // With the ship's own guns shut off, the bullets and the damage counted later come from
        // the test alone.
        PlayerController.Instance.shootBanned = true;
    }

    static Enemy Target(Vector2 at, float health = 1000)
    {
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", at);
        Frame.Step();
        // Set after one frame has passed, so that nothing the enemy does in its first frame can
        // overwrite the health.
        enemy.SetHp(health);
        return enemy;
    }

    [Fact]
    public void A_straight_shot_flies_at_half_its_speed_and_hits_once()
    {
        using var game = new TestGame();
        Begin(game);
        var enemy = Target(new(2, 3));
        var shot = Shoot(new(2, -1));
        shot.setBull(-1, 1, 50, 14);
        // 15 frames are a quarter of a second. At half of 14 the shot climbs 7 * 0.25 = 1.75, from
        // -1 to 0.75, and is still below the enemy at 3.
        game.Step(15);
        Assert.Equal(0.75f, shot.Transform.Position.Y, 0.15f);
        game.Run(1);
        Assert.False(shot.Host.Active);
        Assert.Equal(950, enemy.hp, 0.01f);
    }

    [Fact]
    public void A_rocket_that_has_hit_waits_for_its_trail_and_hurts_nobody_else()
    {
        using var game = new TestGame();
        Begin(game);
        var first = Target(new(2, 0));
        var next = Target(new(2, 0.6f));
        var rocket = PoolUtils.Spawn<BulletController>("Rocket", new(2, -1.5f));
        rocket.setBullet(50, 10, first.Transform);
        Assert.True(game.RunUntil(() => first.hp < 1000, 2));
        var at = rocket.Transform.Position;
        game.Step(5);
        Assert.True(rocket.Host.Active && !rocket.mSpriteRenderer.On);
        Assert.Equal(at, rocket.Transform.Position);
        game.Run(1);
        Assert.False(rocket.Host.Active);
        // Both healths together are 2000 less a single hit of 50, so the enemy close behind has
        // lost nothing.
        Assert.Equal(1950, first.hp + next.hp, 0.01f);
    }

    [Fact]
    public void A_homing_shot_turns_no_faster_than_it_can_and_finds_another_target()
    {
        using var game = new TestGame();
        Begin(game);
        var first = Target(new(3, 0));
        var shot = Shoot(new(0, -2));
        shot.setBullet(10, 10, first.Transform, dirMaxDelta: 5);
        Assert.Equal(DamageType.Homing, shot.damageType);
        // setBullet itself makes the first turn of 5 degrees, and three frames add 15 more, to
        // -20. The target lies about 56 degrees to the right, so the limit and not the aim decides
        // the angle.
        Assert.Equal(-5, shot.Transform.Rotation, 0.01f);
        game.Step(3);
        Assert.Equal(-20, shot.Transform.Rotation, 0.5f);

        var second = Target(new(-3, 4));
        // The other target already stands on the far left, so a shot that merely flew on would
        // miss it.
        first.Host.SetActive(false);
        Assert.True(game.RunUntil(() => second.hp < 1000, 3));
    }

    [Fact]
    public void Without_a_target_a_seeking_shot_straightens_up()
    {
        using var game = new TestGame();
        Begin(game);
        var shot = Shoot(new(0, -4), 60);
        shot.setBull(-1, 1, 10, 4, alwaysSeekTarget: true);
        game.Run(1);
        Assert.InRange(shot.Transform.Rotation, 0, 1);
        Assert.Equal(4, shot.mRigidbody2D.Velocity.Length(), 0.01f);
    }

    [Fact]
    public void The_next_life_of_a_shot_knows_nothing_of_the_last()
    {
        using var game = new TestGame();
        Begin(game);
        var shot = Shoot(new(2, 0));
        shot.hitsBeforeDes = 3;
        shot.Destroy();
        // Each call uses up one of the three hits: two leave the bullet active, and the third,
        // after its values are changed below, sends it back.
        shot.Destroy();
        Assert.True(shot.Host.Active);
        shot.setBull(-1, 1, 10, 4, reHitSameTarget: false, isInviBull: true, damagePerEnemy: 3);
        shot.isSkill10 = true;
        shot.bossMult = 5;
        shot.oneShotImpactId = "EffBossHit";
        shot.SetScaleFade(0.5f, 2);
        shot.Destroy();
        Assert.False(shot.Host.Active);

        var again = Shoot(new(2, 0));
        // The pool must hand out the very same object, or the comparison below would say nothing
        // about the reset.
        Assert.Same(shot, again);
        Assert.Equal((1, 1, true, false, false, 0, null), (again.hitsBeforeDes, again.bossMult, again.reHitSameTarget, again.isSkill10, again.InvisibleBullet,
            again.dmgPerEnemy, again.oneShotImpactId));
        Assert.Equal((1, Vector2.One), (again.mSpriteRenderer.Alpha, again.Transform.LocalScale));
    }

    [Theory]
    [InlineData(5, 6)]
    [InlineData(10, 8)]
    [InlineData(15, 10)]
    [InlineData(0, 0)]
    public void Some_shots_burst_on_an_enemy(int type, int splinters)
    {
        using var game = new TestGame();
        Begin(game);
        var enemy = Target(new(2, 3));
        var shot = Shoot(new(2, 0));
        shot.setBull(-1, 1, 60, 4, type: type);
        var before = Scenes.FindAll<BulletController>().Count;
        // The hit is reported by hand, so the test needs no flight, and the count changes only by
        // the splinters.
        shot.OnGetHit(new SceneObject("Body", Layers.Enemy, tag: "Ebull"));
        var all = Scenes.FindAll<BulletController>();
        Assert.Equal(splinters, all.Count - before);
        // With 6 splinters, 60 * 1.5 = 90 is shared out as 15 each, and times 1.5 again that makes
        // 22.5.
        if (splinters > 0)
            Assert.Equal(60 * 1.5f / splinters * 1.5f, all[^1].dmg, 0.01f);
        game.Run(0.5);
        Assert.True(Scenes.FindAll<BulletController>().Count <= 1);
    }

    [Theory]
    [InlineData(0, 100)]
    [InlineData(12, 120)]
    public void The_damage_talent_counts_in_every_shot(int talent, float damage)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.TALENT_LEVEL + TalentID.DAMAGE, talent);
        Begin(game);
        var shot = Shoot(new(2, 0));
        shot.setBull(-1, 1, 100, 4);
        Assert.Equal(damage, shot.dmg, 0.01f);
        // With this set the talent no longer counts: the same call that gave 120 at level 12 gives
        // 100.
        ItemManager.isPvpFullSkill = true;
        shot.setBull(-1, 1, 100, 4);
        Assert.Equal(100, shot.dmg);
    }

    [Fact]
    public void Shots_leave_the_field_quietly()
    {
        using var game = new TestGame();
        Begin(game);
        foreach (var turn in new[] { 0f, 90, 180, -90 })
            Shoot(default, turn).setBull(-1, 1, 10, 40);
        game.Run(1);
        Assert.Null(Scenes.Find<BulletController>());
    }

    [Fact]
    public void A_shot_that_moves_itself_hurts_an_enemy_once()
    {
        using var game = new TestGame();
        Begin(game);
        var enemy = Target(new(2, 1));
        var shot = new SceneObject("Wave", Layers.PlayerBullet, new(2, 0), tag: "bull")
        {
            new BulletController { useVelocity = false, destroyedOnHit = false, hasSpriteRenderer = false },
        }.Place().Get<BulletController>();
        // With useVelocity off, nonVelSpeed carries the shot 2 units in the second that follows.
        // It overlaps the enemy for several frames, and reHitSameTarget: false keeps the loss at
        // 100.
        shot.setBull(-1, 1, 100, 4, reHitSameTarget: false, nonVelSpeed: 2);
        game.Run(1);
        Assert.Equal(2, shot.Transform.Position.Y, 0.1f);
        Assert.Equal(900, enemy.hp, 0.01f);
    }
}
