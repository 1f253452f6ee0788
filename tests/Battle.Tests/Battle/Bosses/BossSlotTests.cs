/*
 * Checks how WKBossVariant turns a boss template into one or two tuned bosses, and how anger and
 * stun change a boss's tempo. Slot places a variant in the scene, and nothing is spawned for the
 * test until it calls ApplyDifficult. The results are then read from the slot's lists of objects
 * and controllers.
 */
namespace Torvane;

/// <summary>What a level makes of its boss, and the tempo of that.</summary>
public class BossSlotTests
{
    /// <summary>
    /// setUp runs before the slot is placed, so that its settings are complete when it enters the
    /// scene.
    /// </summary>
    static WKBossVariant Slot(Action<WKBossVariant> setUp = null)
    {
        var slot = new WKBossVariant { prefab = Content.Load("Bosses/LanternMoth"), maxHP = 2000, pathPrefix = "Boss/Body/" };
        setUp?.Invoke(slot);
        new SceneObject("Wave") { slot }.Place();
        return slot;
    }

    [Fact]
    public void Applied_again_and_again_it_always_tunes_the_template()
    {
        using var game = new TestGame();
        var slot = Slot(slot =>
        {
            slot.canHeal = BoolState.False;
            // Paths are relative to pathPrefix. A bulletNum of 0 sets nothing, so the shot keeps 3
            // bullets, and a path that leads nowhere is passed over.
            slot.shotSettings =
            [
                new() { path = "WingL/Guns/P0_S0_0-1", bulletNum = 0, bulletSpeed = 5, acceSpeed = -2, isNegAcceSpeed = true, wayNum = 7, betweenAngle = 9 },
                new() { path = "Nowhere" },
            ];
            slot.disabledShots = [new() { array = [2] }];
        });
        slot.ApplyDifficult();
        slot.ApplyDifficult();
        game.Step();
        var boss = Assert.Single(WKBossController.instances);
        // Applied twice, the slot still yields one boss with 2000 times 1.8, that is 3600; tuning
        // the tuned boss again would raise it further.
        Assert.Equal(3600, boss.hp, 0.1f);
        Assert.False(boss.canHeal);
        Assert.Equal([2], boss.tmpDisabledShots[0].array);
        var shot = (QorNwayLockOnShot)slot.instObject.Transform.Find("Boss/Body/WingL/Guns/P0_S0_0-1").Host.Get<QorBaseShot>();
        Assert.Equal((3, 5, -2, 7, 9), (shot._BulletNum, shot._BulletSpeed, shot._AccelerationSpeed, shot._WayNum, shot._BetweenAngle));
    }

    [Fact]
    public void Two_bosses_stand_side_by_side_and_the_wave_ends_with_both()
    {
        using var game = new TestGame();
        var slot = Slot(slot => slot.spawnCount = 2);
        slot.ApplyDifficult();
        game.Step(2);
        var (first, second) = (slot.bossCtrls[0], slot.bossCtrls[1]);
        Assert.Equal((-1, 1), (slot.instObjects[0].Transform.Position.X, slot.instObjects[1].Transform.Position.X));
        Assert.Equal((second, first), (first.sibling, second.sibling));
        Assert.Equal(-0.54f, first.wkBossMove.listtranform[1].LocalPosition.X, 0.001f);
        int Order(int boss, Func<IEnumerable<int>, int> pick) => pick(slot.instObjects[boss].AllInChildren<SpriteRenderer>(inactive: true).Select(sprite => sprite.Order));
        // The highest sprite of the second boss lies below the lowest of the first, so their
        // sprites never interleave where they overlap. Inactive sprites are included, as they may
        // be shown later.
        Assert.True(Order(1, Enumerable.Max) < Order(0, Enumerable.Min));

        // The survivor mourns, and its clone comes back stronger.
        first.hasDieAnim = second.hasDieAnim = false;
        first.BossDes();
        game.Run(1.2);
        Assert.False(slot.IsDestroyed);
        // The clone is the newest object in the slot's list. It takes the place of the survivor,
        // which is switched off, so the wave goes on.
        var clone = slot.lstInstObjs[^1].InChildren<WKBossController>();
        Assert.True(clone.Host.Active);
        Assert.False(second.Host.Active);
        Assert.Equal(second.maxHp * 2, clone.hp, 0.1f);
        clone.hasDieAnim = false;
        clone.BossDes();
        game.Run(0.2);
        Assert.True(slot.IsDestroyed);
    }

    [Fact]
    public void Anger_quickens_all_of_it_and_a_stun_holds_all_of_it()
    {
        using var game = new TestGame();
        var boss = SmallBoss.Make(900, boss => (boss.phaseAngry, boss.angryIncrAnim) = ([false, true], 0.1f));
        boss.Part("A").Kill(false);
        game.Run(3.1);
        var speed = boss.anim.Speed;
        Assert.InRange(speed, 1.25f, 1.45f);
        // The stun is given to a part but stops the animator of the whole boss.
        boss.Part("B").ApplyStun(2);
        game.Run(1.5);
        Assert.Equal(0, boss.anim.Speed);
        Assert.True(boss.isUsingBeam);
        // Now 2.2 seconds have passed, more than the stun of 2, and the tempo comes back higher
        // than it was before.
        game.Run(0.7);
        Assert.True(boss.anim.Speed > speed);
        Assert.False(boss.isUsingBeam);
        boss.SetAngry(false, 0, 0);
        boss.SetAnimSpeedMult(2);
        // Exactly 2 shows that nothing of the anger is left in the speed.
        Assert.Equal(2, boss.anim.Speed);
    }
}
