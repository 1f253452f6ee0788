/*
 * Follows single enemies through their attacks: roaming, habits, aiming, diving, teleporting and
 * the throws of big ones. Enemies come from the pool, get their attack fields set by hand, and are
 * started by a direct call instead of by a wave. The tests then run the game to chosen moments and
 * check the state on both sides of a change, so the run times within a test add up to one
 * timeline, and altering one shifts the later checks.
 */
namespace Torvane;

public class EnemyAttackTests
{
    /// <summary>
    /// Gives the enemy its figures but starts nothing; the tests set the attack fields and begin
    /// the attack themselves.
    /// </summary>
    static Enemy Spawn(Vector2 at)
    {
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", at);
        enemy.SetInfo(100, 30, 1, 10, 0, 4, false, false, false, 0, false, 0.1f, false, 0, 0, DropBonusEnemy.normal, false, 100, 0, false, 0, 0);
        return enemy;
    }

    [Theory]
    [InlineData("EnemyRoamer")]
    [InlineData("EnemyLeaper")]
    public void What_roams_the_field_shoots_and_goes_on(string kind)
    {
        using var game = new TestGame();
        var roamer = PoolUtils.Spawn<EnemyPupple>(kind, new(0, 3));
        var shots = 0;
        roamer.gunShot.onPreShot = _ => shots++;
        (roamer.rateAttack, roamer.On) = (100, true);
        game.Run(4);
        Assert.True(shots > 3, $"{shots} shots, which is one volley.");
        // With no chance to attack it should move on, which shows in its having left the place
        // where it was made.
        roamer.rateAttack = 0;
        game.Run(3);
        Assert.NotEqual(new(0, 3), roamer.Transform.Position);
    }

    [Fact]
    public void What_flies_in_with_its_wave_begins_nothing_before()
    {
        using var game = new TestGame();
        PoolUtils.Spawn("EnemyJelly", new(0, 3));
        // No frame has run yet, so this sees what spawning alone has begun.
        Assert.Empty(Scenes.FindAll<Sting>());
    }

    [Theory]
    [InlineData("EnemySawyer", typeof(Sawyer), "Rail", true)]
    [InlineData("EnemyJelly", typeof(Stinger), "Sting", false)]
    [InlineData("EnemyBeacon", typeof(Lighthouse), "Charge", true)]
    [InlineData("EnemyBeacon", typeof(Lighthouse), "Charge", false)]
    public void Who_is_held_by_ice_or_interference_begins_no_attack_of_its_habit(string kind, Type habit, string attack, bool isIce)
    {
        using var game = new TestGame();
        var enemy = PoolUtils.Spawn<Enemy>(kind, new(0, 3));
        enemy.SetHp(10);
        enemy.checkFrozen = isIce;
        // The interference lasts 60 seconds, far longer than the 3 that are watched.
        if (!isIce)
            enemy.GotHitByEMP(60);
        // The habit is switched on by hand, so that the hold is what keeps the attack back and not
        // a habit that never began.
        enemy.Host.AllInChildren<Component>().First(habit.IsInstanceOfType).On = true;
        Assert.False(game.RunUntil(IsSeen, 3));
        // Both holds are lifted whichever was applied, and the same attack must then appear within
        // the same time.
        enemy.checkFrozen = false;
        enemy.WearOffEMP();
        Assert.True(game.RunUntil(IsSeen, 3));

        bool IsSeen() => Scenes.FindAll<Component>().Exists(part => part.Host.Active && part.Host.Name.Replace("(Clone)", "") == attack);
    }

    [Fact]
    public void A_gun_that_shakes_rests_in_its_place_when_its_enemy_is_gone()
    {
        using var game = new ShipGame();
        var roamer = PoolUtils.Spawn<EnemyPupple>("EnemyRoamer", new(0, 3)).InChildren<PupbleEneAnimCtr>();
        var tower = PoolUtils.Spawn<BelvedereEnemy>("EnemyTower", new(2, 3));
        roamer.StopLookAtChar();
        tower.On = true;
        tower.StartLaserGun();
        game.Run(0.1);
        Transform[] guns = [roamer.Transform, tower.anim.Transform];
        // Both guns must be out of place first, or finding them at zero afterwards would prove
        // nothing.
        Assert.All(guns, static gun => Assert.NotEqual(default, gun.LocalPosition));
        // No frame runs between this and the check, so the guns must be put back by the
        // deactivation itself.
        roamer.enePupble.Host.SetActive(false);
        tower.Host.SetActive(false);
        Assert.All(guns, static gun => Assert.Equal(default, gun.LocalPosition));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void Who_leaves_at_the_end_of_its_path_does_not_aim_from_there(bool leaves)
    {
        using var game = TestBattle.Load();
        game.Run(3);
        var sniper = PoolUtils.Spawn<Enemy>("EnemyNew", new(0, 3));
        sniper.typeEnemy = Enemy.AimingType;
        // The path takes 0.5 seconds, so at 0.7 the enemy has reached its end. One that stays is
        // active and has fired a needle; one that leaves is gone and has fired none.
        sniper.eFly.StartFly(new() { paths = [new(0, 3), new(0, 2)], durationMove = 0.5f }, 0, leaves);
        game.Run(0.7);
        Assert.Equal((!leaves, !leaves), (sniper.Host.Active, Scenes.FindAll<EBull>().Exists(static shot => shot.Host.Name.StartsWith("Needle"))));
    }

    [Fact]
    public void What_appears_on_a_mark_begins_only_when_it_stands_there()
    {
        using var game = new TestGame();
        var roamer = PoolUtils.Spawn<EnemyPupple>("EnemyRoamer", new(0, 9));
        roamer.Get<EnemyFly>().StartFly(new() { isNewApear = 3, paths = [new(0, 9), new(1, 2)] }, 0, false);
        // At 1.4 seconds the mark is on show while the roamer still waits at the first point of
        // its path.
        game.Run(1.4);
        Assert.Equal((new(0, 9), true),
            (roamer.Transform.Position, Scenes.FindAll<SpriteRenderer>().Exists(static sprite => sprite.Host.Name.StartsWith("NotiApear"))));
        // It stands exactly on the last point, but does not act until up to 0.6 seconds later.
        Assert.True(game.RunUntil(() => roamer.Transform.Position == new Vector2(1, 2), 1));
        Assert.False(roamer.On);
        game.Run(0.6);
        Assert.True(roamer.On);
    }

    /// <summary>
    /// Places at x 1 and x 4.5 are on the field and off it: the first enemy returns, the second is
    /// switched off.
    /// </summary>
    [Theory]
    [InlineData(1, true)]
    [InlineData(4.5f, false)]
    public void A_diving_enemy_comes_back_to_its_place_if_that_is_on_the_field(float x, bool stays)
    {
        using var game = new TestGame();
        var enemy = Spawn(new(x, 4));
        game.Step(2);
        // Without a parent the place of return stays where it is while other things move.
        enemy.posReturn.SetParent(null);
        (enemy.isFast, enemy.rateTargetPlayer, enemy.loopFastAttack) = (true, 0, 0.5f);
        enemy.StartFastAttack();
        // At 2.4 seconds the enemy is down in its dive and shielded; at 4.7 it is back in its
        // place with the shield off, or gone.
        game.Run(2.4);
        Assert.InRange(enemy.Transform.Position.Y, -8, 2);
        Assert.True(enemy.protectByShield);
        game.Run(2.3);
        Assert.Equal(stays, enemy.Host.Active);
        if (stays)
            Assert.Equal((x, 4, false), (enemy.Transform.Position.X, enemy.Transform.Position.Y, enemy.protectByShield));
    }

    [Fact]
    public void A_teleporting_enemy_cannot_be_hit_until_it_shows_again_on_the_ships_side()
    {
        using var game = new TestGame();
        var enemy = Spawn(new(0, 4));
        game.Step(2);
        enemy.posReturn.SetParent(null);
        enemy.isTeleAttack = true;
        enemy.StartTeleAttack();
        // After 5 seconds it is away and cannot be hit. The flicker that follows marks the new
        // place, but the hit box stays off while it lasts.
        game.Run(5);
        Assert.Equal((true, false), (enemy.isTeleporting, enemy.isHitBoxOn));
        // Half a second before, its picture flickers there.
        Assert.True(game.RunUntil(static () => Scenes.FindAll<Flicker>().Count > 0, 1.8));
        Assert.Equal(enemy.newPosTele, Scenes.FindAll<Flicker>()[0].Transform.Position);
        Assert.False(enemy.isHitBoxOn);
        // 0.8 seconds outlast the half second of flicker, so the enemy is there and can be hit.
        game.Run(0.8);
        Assert.Equal((false, true), (enemy.isTeleporting, enemy.boxCollider.On));
        Assert.Equal(enemy.newPosTele.Y, enemy.VisualTransform.Position.Y, 0.01f); // it stands there at first, and is seen
        game.Run(2.3);
        // It has gone back to the height at which it was spawned.
        Assert.Equal(4, enemy.VisualTransform.Position.Y, 0.01f);
    }

    [Fact]
    public void Big_enemies_throw_what_their_kind_has()
    {
        using var game = new TestGame();
        // A bare object with the Player tag is enough for these attacks; no ship logic takes part.
        new SceneObject("Ship", at: new(0, -4), tag: "Player").Place();
        // The counts are functions so that the scene is searched anew before and after the throw.
        foreach (var (kind, count) in new (int, Func<int>)[]
        {
            (0, () => Scenes.FindAll<Ebomb>().Count),
            (1, () => Scenes.FindAll<QorBullet>().Count),
            (3, () => Scenes.FindAll<BulletBomb>().Count),
        })
        {
            var enemy = Spawn(new(0, 4));
            game.Step(2);
            (enemy.bigEnemy, enemy.typeBigEnemy) = (1, kind);
            enemy.BigEnemyAtack();
            // Nothing is thrown by 2.9 seconds, and by 3.6 there are three missiles, or one for
            // kind 3.
            game.Run(2.9);
            Assert.Equal(0, count());
            game.Run(0.7);
            Assert.Equal(kind == 3 ? 1 : 3, count());
            enemy.Host.DestroyNow();
            // Gives what was thrown time to go before the next kind is tried.
            game.Run(5);
        }
    }
}
