/*
 * Checks components that switch guns, lasers or arms on and off by time, by health or by step.
 * Most tests build plain SceneObjects as guns, hand them to the component's fields, and put both
 * into the scene through Place. They then let game time pass and read which objects are active.
 * The guns need no shots of their own, since only their active state counts.
 */
namespace Torvane;

/// <summary>Guns that bosses change by the clock, by their health, or by tearing off what carries them.</summary>
public class TimedGunTests
{
    /// <summary>
    /// Puts the component on an object of its own and the others below it as children. Guns have to
    /// be passed here as well as set in the component's fields, since a field alone does not bring
    /// them into the scene.
    /// </summary>
    static T Place<T>(T component, params SceneObject[] with) where T : Component
    {
        var thing = new SceneObject(typeof(T).Name) { component };
        foreach (var other in with)
            thing.Add(other);
        thing.Place();
        return component;
    }

    static SceneObject Gun(bool active = false) => new("Gun", active: active);

    /// <summary>
    /// The pairs sit on both sides of each limit: 60 still shows the first gun and 61 the second,
    /// 150 still the second and 151 the third.
    /// </summary>
    [Theory]
    [InlineData(60, 1), InlineData(61, 2), InlineData(150, 2), InlineData(151, 3)]
    public void A_world_boss_changes_its_guns_with_the_time(int seconds, int shown)
    {
        using var game = new TestGame();
        SceneObject[] guns = [Gun(), Gun(), Gun()];
        var clock = new TimeController { timebonus = seconds };
        Place(new BossWorldGunController { anim = new(), Gun1 = guns[0], Gun2 = [guns[1]], Gun3 = [guns[2]], timeController = clock }, guns);
        game.Step(2);
        Assert.Equal([shown == 1, shown == 2, shown == 3], guns.Select(static gun => gun.Active));
    }

    [Theory]
    [InlineData(51, false), InlineData(50, true)]
    public void From_half_its_health_on_a_boss_fires_other_guns(float health, bool isHalf)
    {
        using var game = new TestGame();
        SceneObject slow = Gun(true), fast = Gun();
        var boss = new Enemy { hp = 100 };
        Place(new ctrl_gun { currentBoss = boss, Gun100 = [slow], Gun50 = [fast] }, slow, fast);
        // One frame at full health comes first, so the component sees the health fall. The limit
        // itself belongs to the lower half: 51 of 100 keeps the slow gun, 50 brings the fast one.
        game.Step();
        boss.hp = health;
        game.Step();
        Assert.Equal((!isHalf, isHalf), (slow.Active, fast.Active));
    }

    [Fact]
    public void A_laser_warns_for_two_seconds_before_it_burns()
    {
        using var game = new TestGame();
        SceneObject sign = Gun(), laser = Gun();
        Place(new BossLaserControl { obNotiLaser = sign, obLaser = laser, timeDelayStart = 1, timeLife = 1, timeNextTurn = 1 }, sign, laser);
        List<(bool, bool)> seen = [];
        for (var second = 0; second < 6; second++)
        {
            // The first run is half a second, so each look falls in the middle of a second and not
            // on a switch. The sign shows at 1.5 and 2.5, the laser at 3.5, nothing at 4.5 and the
            // sign again at 5.5.
            game.Run(second == 0 ? 0.5 : 1);
            seen.Add((sign.Active, laser.Active));
        }
        Assert.Equal([(false, false), (true, false), (true, false), (false, true), (false, false), (true, false)], seen);
    }

    [Fact]
    public void After_a_minute_a_laser_burns_again_and_again()
    {
        using var game = new TestGame();
        SceneObject calm = Gun(true), storm = Gun(), laser = Gun();
        Place(new BossWorldGunController1 { anim = new(), Gun1 = calm, Gun2 = [storm], Lazer = laser }, calm, storm, laser);
        List<bool> seen = [];
        // These are waits, not times of day: the looks come at 65, 67, 71, 77 and 81 seconds, and
        // the laser burns at 67 and 77.
        foreach (var seconds in new[] { 65, 2, 4, 6, 4 })
        {
            game.Run(seconds);
            seen.Add(laser.Active);
        }
        Assert.Equal([false, true, false, true, false], seen);
        Assert.Equal((false, true), (calm.Active, storm.Active));
    }

    /// <summary>A stunned boss hides its guns for a while.</summary>
    [Fact]
    public void Guns_by_the_clock_go_on_after_a_stun()
    {
        using var game = new TestGame();
        SceneObject[] guns = [.. Enumerable.Range(0, 3).Select(static _ => new SceneObject("Gun") { new QorShotCtrl { _StartOnAwake = false } })];
        var hands = new Animator { new Clip("One", 1, loop: true).To("Two", If.Is("State", 1)), new Clip("Two", 1, loop: true) };
        var clock = Place(new Boss128controller { Gun1 = guns[0], Gun2 = guns[1], Gun3 = guns[2], animBoss = hands }, guns);
        clock.Host.Add(hands);
        game.Run(5);
        // The boss is shown for 5 seconds, hidden for 1 and shown for 30 more. After 35 shown
        // seconds the hands are still at One, and after 41 they have gone to Two, which needs
        // State to be 1.
        clock.Host.SetActive(false);
        game.Run(1);
        clock.Host.SetActive(true);
        game.Run(30);
        Assert.Equal("One", hands.State);
        game.Run(6);
        Assert.Equal("Two", hands.State);
    }

    /// <summary>Three one by one, then a charge, then the rest.</summary>
    [Fact]
    public void A_star_of_five_arms_has_none_left_after_five_steps()
    {
        using var game = new TestGame();
        var arms = new SceneObject("Arms") { new WKMirrorContainer() };
        for (var i = 0; i < 5; i++)
            arms.Add(new SceneObject("Arm") { new SceneObject("Look") });
        var shedding = new WKBossES2019_P0_P1 { wingPath = "Look" };
        new SceneObject("Body") { new WKAnimEvent(), arms, new SceneObject("Shedding") { shedding } }.Place();
        List<int> left = [];
        for (var step = 0; step < 6; step++)
        {
            shedding.Next();
            left.Add(shedding.wings.Count);
        }
        // Steps one to three take an arm each, the fourth takes none, and the fifth takes the last
        // two. The sixth call finds no arms and must pass without harm.
        Assert.Equal([4, 3, 2, 2, 0, 0], left);
        game.Run(2);
        Assert.All(shedding.pieceContainer.GetChildren(), static piece => Assert.False(piece.Host.Active));
    }
}
