/*
 * Checks a single pattern bullet after it has left its gun: speed, pauses, homing, lifetime, reuse
 * and the record of its shooter. Most tests build a one-bullet shot, send it through Fire, run the
 * game for a set time and compare the bullet's transform with a distance or angle worked out by
 * hand. Bullets come from a shared pool, so several tests fire twice and look for state that the
 * first life might leave to the second.
 */
namespace Torvane;

public class PatternBulletTests
{
    /// <summary>
    /// Takes the first bullet from the list that Gun.Place fills, so the shot must release at least
    /// one bullet at once.
    /// </summary>
    static QorBullet Fire(QorBaseShot shot)
    {
        var (placed, fired) = Gun.Place(shot);
        placed.Shot();
        return fired[0];
    }

    static QorCircleShot One(float speed) => new() { _BulletNum = 1, _BulletSpeed = speed };

    [Fact]
    public void It_speeds_up_to_its_limit_and_the_next_user_has_none()
    {
        using var game = new TestGame();
        var shot = One(1);
        (shot._AccelerationSpeed, shot._MaximumSpeed) = (10, 2);
        var bullet = Fire(shot);
        game.Run(2);
        // From 1 to the limit of 2 at 10 per second takes 0.1 s and covers 0.15; the other 1.9 s
        // at speed 2 add 3.8, which makes 3.95.
        Assert.InRange(bullet.Transform.Position.Y, 3.9f, 4);
        QorObjectPool.Instance.ReleaseGameObject(bullet.Host);
        var again = Fire(One(6));
        Assert.Same(bullet, again);
        game.Run(1);
        // A limit of 2 left over from the first life would hold the bullet far below 6. The
        // tolerance is about one frame of flight at this speed.
        Assert.Equal(6, again.Transform.Position.Y, 0.11f);
    }

    [Fact]
    public void It_stands_while_the_kits_clock_does_and_in_its_own_pause()
    {
        using var game = new TestGame();
        var shot = One(1);
        (shot._UsePauseAndResume, shot._PauseTime, shot._ResumeTime) = (true, 0.5f, 1);
        var bullet = Fire(shot);
        game.Run(0.9);
        Assert.Equal(0.5f, bullet.Transform.Position.Y, 0.02f);
        QorTimer.Instance.Pause();
        game.Run(3);
        QorTimer.Instance.Resume();
        // The kit's clock stood at 0.9 during the three seconds, so it now reads 1.5. The bullet
        // flew from 0 to 0.5 and from 1 to 1.5, which makes 1.
        game.Run(0.6);
        Assert.Equal(1, bullet.Transform.Position.Y, 0.05f);
    }

    [Theory]
    [InlineData(3, 0, -90)]   // a quarter turn to the right takes a second
    [InlineData(0, -20, 90)]  // straight behind it turns left
    [InlineData(0, 20, 0)]
    public void A_seeking_bullet_turns_the_short_way_and_not_faster_than_it_can(float x, float y, float after)
    {
        using var game = new TestGame();
        // The target is hundreds of units away and the bullet hardly moves, so the wanted angle
        // stays constant while it turns.
        var target = new SceneObject("Target", at: new Vector2(x, y) * 100).Place();
        var bullet = Fire(new QorHomingShot
        {
            _BulletNum = 1, _BulletSpeed = 0.01f, _HomingAngleSpeed = 90, _TargetTransform = target.Transform, useLocalAngle = true,
        });
        game.Run(0.5);
        Assert.Equal(after / 2, bullet.Transform.Rotation, 2f);
        game.Run(0.6);
        // After 1.1 s at 90 degrees a second the bullet with its target behind has reached 99 and
        // is still turning, while the quarter turn has stopped at -90.
        Assert.Equal(y < 0 ? 99 : after, bullet.Transform.Rotation, 3f);
    }

    [Fact]
    public void It_shrinks_and_goes_by_the_games_clock()
    {
        using var game = new TestGame();
        var shot = One(0.1f);
        (shot._AutoReleaseTime, shot.autoReleaseByScaleDur) = (2, 0.3f);
        var bullet = Fire(shot);
        QorTimer.Instance.Pause();
        // Shrinking takes the last 0.3 s of a life of 2 s, so it starts at 1.7. The kit's clock is
        // paused throughout, which shows that this life does not depend on it.
        game.Run(1.68);
        Assert.Equal(1, bullet.Transform.LocalScale.X);
        game.Run(0.2);
        Assert.InRange(bullet.Transform.LocalScale.X, 0.05f, 0.5f);
        game.Run(0.15);
        Assert.False(bullet.Host.ActiveSelf);
        // The scale must be whole again on release, or the next user of the pooled bullet would
        // start small.
        Assert.Equal(1, bullet.Transform.LocalScale.X);
    }

    [Fact]
    public void A_released_bullet_is_used_again_and_keeps_its_new_life_whole()
    {
        using var game = new TestGame();
        var shot = One(1);
        shot._AutoReleaseTime = 1;
        var bullet = Fire(shot);
        game.Run(0.6);
        bullet.Host.SetActive(false);
        shot.Shot();
        // The first life would have ended 0.4 s into this one; a timer left running would put the
        // bullet out here.
        game.Run(0.6);
        Assert.Same(bullet, shot.lastBullet);
        Assert.True(bullet.Host.ActiveSelf);
        game.Run(0.5);
        Assert.False(bullet.Host.ActiveSelf);
    }

    [Fact]
    public void Somebody_else_may_destroy_a_pooled_bullet()
    {
        using var game = new TestGame();
        var shot = One(1);
        var bullet = Fire(shot);
        bullet.Host.DestroyNow();
        shot.Shot();
        Assert.NotSame(bullet, shot.lastBullet);
    }

    [Fact]
    public void It_knows_who_fired_it()
    {
        using var game = new TestGame();
        var shot = One(1);
        shot.damage = 7;
        var enemy = new Enemy { excludeAliveEnemies = true };
        shot._BulletPrefab = EnemyBulls.Orb;
        new SceneObject("Enemy") { enemy, new SceneObject("Wing") { new SceneObject("Gun") { shot } } }.Place();
        shot.Shot();
        var bull = shot.lastBullet.ebull;
        Assert.Equal((enemy, shot, 7), (bull.fireEnemy, bull.sourceShot, bull.damage));
        // The path starts below the enemy, whose own name is left out.
        Assert.Equal("Wing/Gun", shot.GetWeaponPath());
    }
}
