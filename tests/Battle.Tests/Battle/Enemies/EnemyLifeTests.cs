/*
 * Takes ordinary enemies through whole lives: spawn, effects, damage, death, the pool and the next
 * life. Spawn fetches one from the pool and sets it up with SetInfo and then StartNew, leaving the
 * first frame to the test. Since the pool hands out the same object again, several tests kill or
 * despawn an enemy, check with Assert.Same that it came back, and look for anything left over.
 * Others check its looks when hit, the wave count, health by level and the pull of a hole.
 */
namespace Torvane;

public class EnemyLifeTests
{
    static Enemy Spawn(int type = 0, int hp = 100, bool isShield = false, bool isFrozenAttack = false)
    {
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", new(0, 3));
        enemy.SetInfo(hp, 0, 0, 10, 0, 4, false, false, false, 0, isShield, 1, isFrozenAttack, type, 0, DropBonusEnemy.normal, false, 100, 0, false, 0, 0);
        enemy.StartNew(0, 0);
        return enemy;
    }

    [Fact]
    public void A_killed_enemy_comes_back_from_the_pool_clean()
    {
        using var game = new TestGame();
        var enemy = Spawn(isFrozenAttack: true);
        game.Step(2);
        Assert.Contains(enemy, GameManager.aliveEnemies);
        // From here on it gets nearly everything that can cling to an enemy, with durations far
        // longer than the test lets it live, so that nothing wears off by itself before the kill.
        enemy.ApplyBurned(5, 1);
        enemy.ApplySlowed(5, 0.5f);
        enemy.ApplyStun(5);
        enemy.ApplyRuptured(5);
        enemy.GotHitByEMP(5);
        enemy.ApplyDoT(10, 5, DamageType.Pure);
        enemy.AddElementalStatus(ElementalStatus.Wet, 5);
        enemy.ApplyInjectedExplosion();
        enemy.SetInvincible(5);
        enemy.enableShield();
        enemy.ShowFrozen();
        enemy.SetAngry(true);
        enemy.GetPulled(new SceneObject("Hole").Place().Transform, 5);
        enemy.TakeDmg();
        enemy.isForceDropBonus = enemy.isMiniWave = true;
        game.Step(3);
        // These two make sure that there is something to clean up: the hole has moved the wrapper,
        // and seven effects hang on the enemy.
        Assert.NotEqual(0, enemy.wrapper.LocalPosition.Y);
        Assert.Equal(7, enemy.attachedEffects.Count);
        enemy.Kill();
        Assert.False(enemy.Host.Active);
        Assert.DoesNotContain(enemy, GameManager.aliveEnemies);
        game.Run(1);

        // The second life has another type and other health, so values kept from the first one
        // would show.
        Assert.Same(enemy, Spawn(type: 3, hp: 40));
        game.Step(2);
        Assert.Equal((40, 40), (enemy.hp, enemy.maxHp));
        // A duration of -1 means that the effect is not running, and a multiplier of 1 changes
        // nothing.
        Assert.Equal((-1, -1, -1, -1), (enemy.stunDuration, enemy.slowedDuration, enemy.burnedDuration, enemy.curEmpDur));
        Assert.Equal((1, 1), (enemy.currentSpeedMult, enemy.timeLoopMult));
        Assert.False(enemy.isRuptured || enemy.isInvincible || enemy.isAngry || enemy.isPulled || enemy.isFrozenAttack || enemy.bull6_injExp);
        Assert.False(enemy.HasElementalStatus(ElementalStatus.Wet) || enemy.protectByShield || enemy.objShield.Active || enemy.frozenObj.Active);
        Assert.False(enemy.isForceDropBonus || enemy.isMiniWave || enemy.checkTake);
        Assert.Equal(default, enemy.wrapper.LocalPosition);
        Assert.Equal(default, enemy.visualContainer.LocalPosition);
        Assert.Empty(enemy.attachedEffects);
        // The picture and its plain look are set anew too, not left tinted by the effects of the
        // last life.
        Assert.Same(Region.Around(GameManager.Instance).hulls.Plain, enemy.sprBody.Look);
        Assert.Equal("enemies/beetle", enemy.sprBody.Picture.Path);
        Assert.Contains(enemy, GameManager.aliveEnemies);
    }

    [Fact]
    public void A_beam_lets_it_glow_without_a_flicker()
    {
        using var game = new TestGame();
        var (enemy, looks) = (Spawn(), new HashSet<Look>());
        for (var frame = 0; frame < 30; frame++)
        {
            // One point in each of 30 frames leaves 70 of its 100 health, so it glows without
            // dying.
            enemy.TakeDamage(1, DamageType.Beam);
            game.Step();
            // The first eleven frames are left out to let the glow settle. After that there must
            // be one and the same look in every frame; a flicker would add a second one to the
            // set.
            if (frame > 10)
                looks.Add(enemy.sprBody.Look);
        }
        Assert.InRange(Assert.Single(looks).Flash, 0.3f, 0.4f);
    }

    /// <summary>It is ten times as large then, and its light would flash.</summary>
    [Fact]
    public void What_it_carries_is_faint_as_it_drops_in_from_close_by()
    {
        using var game = new TestGame();
        var enemy = Drop();
        Assert.True(game.RunUntil(() => enemy.Transform.LocalScale.X > 5, 5));
        // Faint, but not gone: the lower bound makes sure that something can still be seen.
        Assert.All(enemy.Host.AllInChildren<SpriteRenderer>(), static sprite => Assert.InRange(sprite.Alpha, 0.01f, 0.2f));
        // It dies while its sprites are still faint. The next life must get them back to full
        // alpha and not keep the low one.
        enemy.Kill();
        Assert.Same(enemy, Drop()); // the next one, before the first would have been down
        game.Run(1);
        Assert.All(enemy.Host.AllInChildren<SpriteRenderer>(), static sprite => Assert.Equal(1, sprite.Alpha));

        static Enemy Drop()
        {
            var enemy = Spawn();
            // The effect is switched on so that there is something carried to be checked besides
            // the body.
            enemy.effectBigEnemy.SetActive(true);
            enemy.Get<EnemyFly>().StartFly(new() { isNewApear = EnemyFlyObject.FromCloseBy, paths = [new(0, 9), new(1, 2)] }, 0, false);
            return enemy;
        }
    }

    [Fact]
    public void The_ship_shoots_it_down()
    {
        using var game = new TestGame();
        GameManager.levelScene = 1;
        game.Load("Level");
        Assert.True(game.RunUntil(() => GameManager.Instance.countMove == 2, 5));
        var enemy = Spawn(hp: 15);
        // It is put straight above the ship, in the way of its shots. No damage is dealt by the
        // test itself.
        enemy.Transform.Position = new(Player.Instance.Transform.Position.X, 2);
        Assert.True(game.RunUntil(() => enemy.hp < 15, 5));
        game.Step();
        // The look during a hit must be one of the flashes prepared for this level's region.
        Assert.Contains(enemy.sprBody.Look, Region.OfLevel(1).hulls.Flashes);
        Assert.True(game.RunUntil(() => !enemy.Host.Active, 10));
        Assert.Equal(1, GameManager.Instance.totalEnemiesKilled);
        // At least its 15 health must have been counted. The last shot may do more than was left,
        // hence the room above.
        Assert.InRange(GameManager.Instance.totalDamageDealt, 15, 100);
    }

    [Fact]
    public void Nothing_of_it_goes_on_in_the_pool()
    {
        using var game = new TestGame();
        var enemy = Spawn();
        game.Step();
        var calls = 0;
        // A repeating timer on the enemy and a movement of its wrapper are both running when it
        // goes back to the pool.
        enemy.Every(0.1f, 0.1f, () => calls++);
        enemy.wrapper.MoveTo(new(3, 0), 2).Then(() => calls++);
        PoolUtils.Despawn(enemy.Transform, true);
        Assert.Same(enemy, Spawn());
        // Three seconds are longer than both would need. Neither may call back, not even by being
        // cut short, and the wrapper must not have been moved in the new life.
        game.Run(3);
        Assert.Equal(0, calls);
        Assert.Equal(default, enemy.wrapper.LocalPosition);
    }

    [Fact]
    public void Only_members_of_a_wave_lower_its_count()
    {
        using var game = new TestGame();
        SpawnEnemy.count = 10;
        var (plain, lucky, outside, small) = (Spawn(), Spawn(), Spawn(), Spawn());
        // Each of the three is exempt for a different reason, so only the plain one lowers the
        // count, from 10 to 9. Yet all four leave the list of the living.
        lucky.isLucky = outside.isNotInWave = small.isMiniWave = true;
        foreach (var enemy in new[] { plain, lucky, outside, small })
            enemy.Des();
        Assert.Equal(9, SpawnEnemy.count);
        Assert.Empty(GameManager.aliveEnemies);
    }

    [Fact]
    public void A_dead_enemy_that_nobody_removed_goes_back_within_half_a_minute()
    {
        using var game = new TestGame().Expect("ZERO HP NO DESPAWN");
        var enemy = Spawn();
        // Health is written directly, so no hit is there to trigger the death. The enemy has to be
        // found out in time, and it says so with the message expected above.
        enemy.hp = 0;
        game.Run(31);
        Assert.False(enemy.Host.Active);
    }

    [Fact]
    public void It_may_hide_for_a_while_at_first_in_every_life()
    {
        using var game = new TestGame();
        game.Load("Level");
        for (var life = 0; life < 2; life++)
        {
            var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", new(3, 0));
            // The delay is drawn from 1 to 3 seconds. So it must be hidden at 0.9 and back at 3.1,
            // wherever in the range it falls.
            enemy.spawnActionDelay = [1, 3];
            enemy.SetHp(10);
            game.Step(2);
            Assert.False(enemy.Host.Active);
            game.Run(0.9);
            Assert.False(enemy.Host.Active);
            game.Run(2.2);
            Assert.True(enemy.Host.Active);
            // Giving it back lets the second round check the hiding on an enemy that has lived
            // before.
            enemy.Des();
        }
    }

    [Theory]
    [InlineData(100, 0, 100)]
    [InlineData(125, 0, 150)]
    [InlineData(125, 2, 300)]
    public void Late_levels_and_difficulties_make_it_tougher(int level, int difficulty, float health)
    {
        using var game = new TestGame();
        (GameManager.levelScene, GameManager.difficultLevelCampaign) = (level, difficulty);
        // The base is 100. Level 125 makes it half as much again, 150, and difficulty 2 doubles
        // that to 300.
        Assert.Equal(health, Spawn().maxHp);
    }

    [Fact]
    public void A_pull_holds_it_for_three_frames_and_then_it_slides_back()
    {
        using var game = new TestGame();
        var enemy = Spawn();
        game.Step(2);
        var hole = new SceneObject("Hole", at: new(3, 3)).Place().Transform;
        for (var frame = 0; frame < 30; frame++)
        {
            // The pull is renewed in every frame. From x = 0 towards the hole at x = 3 it settles
            // at 2, short of the hole.
            enemy.GetPulled(hole, 4);
            game.Step();
        }
        var pulled = enemy.wrapper.Position;
        Assert.Equal(2, pulled.X, 0.01f);
        enemy.wrapper.Position = default;
        // No new pull comes in this frame, yet the last one still holds and puts the wrapper back
        // where it was. Only later does it let go, and the wrapper returns to its own place.
        game.Step();
        Assert.Equal(pulled, enemy.wrapper.Position);
        game.Run(1);
        Assert.Equal(0, enemy.wrapper.LocalPosition.X, 0.0001f);
    }

    [Fact]
    public void A_wet_enemy_dries()
    {
        using var game = new TestGame();
        var enemy = Spawn();
        enemy.AddElementalStatus(ElementalStatus.Wet, 1);
        Assert.True(enemy.HasElementalStatus(ElementalStatus.Wet));
        game.Run(1.1);
        Assert.False(enemy.HasElementalStatus(ElementalStatus.Wet));
    }

    [Theory]
    [InlineData("EnemyOwl"), InlineData("EnemyShade")]
    public void A_hit_changes_the_colours_for_a_moment_only(string template)
    {
        using var game = TestBattle.Load();
        var enemy = PoolUtils.Spawn<Enemy>(template, new(0, 3));
        enemy.SetInfo(100, 30, 1, 10, 0, 4, false, false, false, 0, false, 0.1f, false, 0, 0, DropBonusEnemy.normal, false, 100, 0, false, 0, 0);
        enemy.StartNew(0, 0);
        // The flight is ended at once and the ship may not shoot, so the single hit below is the
        // one thing that can change the look.
        enemy.eFly.EndMove();
        PlayerController.Instance.shootBanned = true;
        game.Run(0.1);
        var look = enemy.sprBody.Look;
        Assert.NotNull(look);
        enemy.AddHealth(-10, DamageType.Projectile);
        // 0.04 seconds is short enough to catch the flash. Half a second later the very same look
        // object must be back, not merely a similar one.
        game.Run(0.04);
        Assert.NotSame(look, enemy.sprBody.Look);
        game.Run(0.5);
        Assert.Same(look, enemy.sprBody.Look);
    }
}
