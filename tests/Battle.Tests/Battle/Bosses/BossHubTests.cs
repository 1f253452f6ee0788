/*
 * Calls the event hub of a boss directly, with the strings and numbers that its On methods take,
 * and reads the effect from bullets, parts or speed. SmallBoss.Make supplies a small boss and its
 * setup callback prepares guns or parts before the hub is used. Some effects show at once, while
 * others need one or more frames of game time first.
 */
namespace Torvane;

public class BossHubTests
{
    [Fact]
    public void It_fires_only_in_play_and_in_a_jump_only_what_may()
    {
        using var game = new TestGame();
        SceneObject Gun(string name) => new(name) { new QorLinearShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 1 } };
        var boss = SmallBoss.Make(100, boss =>
        {
            SceneObject plain = Gun("Plain"), crash = Gun("Crash");
            boss.anim.Host.Add(plain);
            boss.anim.Host.Add(crash);
            boss.anim.Get<WKAnimEvent>().baseShots = [plain.Get<QorBaseShot>(), crash.Get<QorBaseShot>()];
            boss.anim.Get<WKAnimEvent>().jumpingShotIds = ["Crash"];
        });
        // Counts the bullets before and after one OnFire call with no frame between, so bullets
        // from earlier calls don't disturb the result.
        int Fired(string id)
        {
            var before = Scenes.FindAll<QorBullet>().Count;
            boss.animEvent.OnFire(id);
            return Scenes.FindAll<QorBullet>().Count - before;
        }
        GameManager.state = GameManager.State.Pause;
        Assert.Equal(0, Fired("Plain"));
        GameManager.state = GameManager.State.Playing;
        Assert.Equal((1, 1, 0), (Fired("Plain"), Fired("Crash"), Fired("Nothing")));
        boss.animEvent.OnJump(1);
        // During the jump an id must be listed in jumpingShotIds to fire, which holds for Crash
        // alone.
        Assert.Equal((0, 1), (Fired("Plain"), Fired("Crash")));
        boss.animEvent.OnFirePath("Plain");
        Assert.Equal(0, Fired("Plain"));
    }

    [Fact]
    public void Calls_reach_things_by_path_and_what_names_nothing_does_nothing()
    {
        using var game = new TestGame();
        var boss = SmallBoss.Make(100, null, ["A", "B"]);
        var hub = boss.animEvent;
        hub.OnDisableObject("A");
        Assert.False(boss.Part("A").Host.Active);
        hub.OnUnhideModule("A");
        hub.OnHideModuleHitBox("A");
        Assert.True(boss.Part("A").Host.Active);
        Assert.False(boss.Part("A").hitBox.On);
        hub.OnEnableCollider("A|1");
        Assert.True(boss.Part("A").hitBox.On);
        // The invoked method runs with the next frame: B is still active right after the call and
        // inactive after one step.
        hub.OnInvoke("B|Hide");
        Assert.True(boss.Part("B").Host.Active);
        game.Step();
        Assert.False(boss.Part("B").Host.Active);
        // The arguments are an empty string, an unknown path and a known part with a value that
        // fits nothing. There is no assert, as the test fails if a call throws.
        foreach (var call in new Action<string>[]
        {
            hub.OnInvoke, hub.OnEnableObject, hub.OnPlayAnimator, hub.OnEnableCollider,
            hub.OnBlowAway, hub.OnPlayAudio, hub.OnTriggerAnim, hub.OnSetLayer, hub.OnStopFireGroup,
        })
            foreach (var argument in new[] { "", "Nowhere", "Nowhere|x", "A|x", "A|x|y" })
                call(argument);
    }

    [Fact]
    public void It_quickens_up_to_a_limit()
    {
        using var game = new TestGame();
        var hub = SmallBoss.Make().animEvent;
        var speeds = new List<float>();
        for (var i = 0; i < 4; i++)
        {
            hub.OnIncreaseAnimSpeed(1.5f);
            speeds.Add(hub.animSpeed);
        }
        // Three calls multiply by 1.5 each; the fourth would give 5.0625 and leaves 3.375 as it
        // is.
        Assert.Equal([1.5f, 2.25f, 3.375f, 3.375f], speeds);
    }

    [Fact]
    public void A_part_that_follows_the_ship_aside_is_held_until_it_returns()
    {
        using var game = new TestGame();
        game.Load("Level");
        var boss = SmallBoss.Make(100, boss => boss.anim.Get<WKAnimEvent>().bossTrackXTarget = boss.Part("A").Transform);
        PlayerController.Instance.Transform.Position = new(3, -4);
        boss.animEvent.OnBossTrackX(1);
        game.Run(1.1);
        var place = boss.Part("A").Transform;
        Assert.Equal(2, place.Position.X, 0.1f);
        // The part hangs under the boss, so holding it aside means keeping its world position
        // while the boss moves beneath it.
        boss.Transform.Position = new(1, 0);
        game.Run(0.5);
        Assert.Equal(2, place.Position.X, 0.1f);
        boss.animEvent.OnBossTrackXReturn(0);
        // A return with 0 takes effect in the call itself, with no frame run before the check.
        Assert.Equal(0, place.LocalPosition.X);
    }
}
