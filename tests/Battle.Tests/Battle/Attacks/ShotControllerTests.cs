/*
 * Checks the controller that fires a list of shots one after another, with a pause after each.
 * Place builds three guns that note their letter just before they fire, so the tests can compare
 * the course as a string. The controller runs by itself after a delay or through StartShotRoutine,
 * and its pauses follow the kit's clock.
 */
namespace Torvane;

public class ShotControllerTests
{
    /// <summary>Three guns that write down the order in which they fire.</summary>
    static (QorShotCtrl Control, List<char> Fired) Place(QorShotCtrl control, float pause = 0.1f)
    {
        var fired = new List<char>();
        var host = new SceneObject("Enemy") { control };
        foreach (var name in "ABC")
        {
            var shot = new QorCircleShot { _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 1, onPreShot = _ => fired.Add(name) };
            host.Add(new SceneObject(name.ToString()) { shot });
            control._ShotList.Add(new(shot, pause));
        }
        // The host goes into the scene last, so that the list is complete before a controller that
        // starts by itself looks at it.
        host.Place();
        return (control, fired);
    }

    [Fact]
    public void Shots_come_in_order_for_ever()
    {
        using var game = new TestGame();
        var (control, fired) = Place(new() { _StartOnAwakeDelay = 0.5f });
        game.Run(0.45);
        Assert.Empty(fired);
        game.Run(0.4);
        // Shots fall at 0.5, 0.6, 0.7 and 0.8 s, and the list begins again after C.
        Assert.Equal("ABCA", string.Concat(fired));
        // A start while it is running changes nothing: B follows, where a restart would bring A.
        control.StartShotRoutine();
        game.Run(0.1);
        Assert.Equal("ABCAB", string.Concat(fired));
        QorTimer.Instance.Pause();
        game.Run(1);
        // Stopping must also work while the clock stands; otherwise the routine would go on after
        // Resume.
        control.StopShotRoutine();
        QorTimer.Instance.Resume();
        game.Run(1);
        Assert.Equal((5, false), (fired.Count, control.isShooting));
    }

    [Fact]
    public void By_lot_each_shot_comes_once_in_a_round()
    {
        using var game = new TestGame();
        var finished = false;
        var (control, fired) = Place(new() { _StartOnAwake = false, _AtRandom = true, _Loops = 1, onFinish = () => finished = true });
        game.Step();
        control.StartShotRoutine();
        game.Run(2);
        // One loop means one repeat, hence two rounds. The letters are sorted within a round
        // because their order is left to chance.
        Assert.Equal(["ABC", "ABC"], fired.Chunk(3).Select(round => string.Concat(round.Order())));
        Assert.True(finished);
    }

    [Fact]
    public void Delays_are_multiplied_and_may_be_one_for_all()
    {
        using var game = new TestGame();
        var (control, fired) = Place(new() { _StartOnAwake = false, globalAfterDelay = 0.25f });
        game.Step();
        control.SetAfterDelayMult(3);
        // The factor replaces the earlier one, and the common delay replaces the 0.1 s of the
        // single shots: 0.25 × 2 = 0.5 s between A and B.
        control.SetAfterDelayMult(2);
        control.StartShotRoutine();
        game.Run(0.48);
        Assert.Equal("A", string.Concat(fired));
        game.Run(0.05);
        Assert.Equal("AB", string.Concat(fired));
    }

    [Fact]
    public void A_start_delay_does_not_start_it_twice()
    {
        using var game = new TestGame();
        var (control, fired) = Place(new() { _StartOnAwake = false, startDelay = 0.2f }, pause: 1);
        game.Step();
        control.StartShotRoutine();
        // The second call comes during the start delay, before anything has been fired, and must
        // count as already running.
        control.StartShotRoutine();
        game.Run(0.5);
        Assert.Equal("A", string.Concat(fired));
    }

    [Fact]
    public void Without_any_delay_it_does_not_run()
    {
        using var game = new TestGame();
        // With all pauses at 0 an endless round would never give the frame back, so the controller
        // does not start at all.
        var (control, fired) = Place(new() { _StartOnAwakeDelay = 0 }, pause: 0);
        game.Run(0.5);
        Assert.Equal((0, false), (fired.Count, control.isShooting));
    }
}
