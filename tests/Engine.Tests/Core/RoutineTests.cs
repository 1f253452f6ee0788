/*
 * Checks routines, which are enumerators that yield how long to wait, and the delayed calls made
 * with After and Every. Worker notes its progress in a list of its own, and the tests step the
 * game frame by frame, 60 to the second, and look at what was noted. Run carries a routine to its
 * first wait before it returns; later parts need steps. The two kinds end differently: hiding the
 * object ends its routines but leaves its delayed calls.
 */
namespace Torvane.Tests;

public class RoutineTests
{
    sealed class Worker : Component
    {
        public readonly List<string> heard = [];
        public void Note() => heard.Add("call");

        public IEnumerator<Wait> Count()
        {
            heard.Add("first");
            // A number is a wait in seconds of game time, and 0 means the next frame.
            yield return 0;
            heard.Add("next frame");
            yield return 0.5f;
            heard.Add("half a second");
            // Waits until the inner routine has ended, including its own waits.
            yield return Run(Inner());
            heard.Add("after the inner one");
        }

        IEnumerator<Wait> Inner()
        {
            yield return Wait.EndOfFrame;
            heard.Add("end of frame");
            yield return Wait.Real(0.1f);
        }
    }

    static Worker Place()
    {
        var worker = new Worker();
        new SceneObject("Worker") { worker }.Place();
        return worker;
    }

    [Fact]
    public void Waits_pass_in_the_right_frames()
    {
        using var game = new TestGame();
        var worker = Place();
        game.Step();
        var routine = worker.Run(worker.Count());
        Assert.Equal(["first"], worker.heard);
        game.Step();
        Assert.Equal("next frame", worker.heard[^1]);
        // Half a second is 30 frames, so 29 are not enough. The thirtieth ends the wait, starts
        // the inner routine and, in the same step, reaches the end of the frame.
        game.Step(29);
        Assert.Equal("next frame", worker.heard[^1]);
        game.Step();
        Assert.Equal("end of frame", worker.heard[^1]);
        // Game time stands still from here, but the inner wait counts real time: 0.1 seconds are 6
        // frames, and a seventh leaves room for rounding.
        Time.Scale = 0;
        game.Step(7);
        Assert.Equal("after the inner one", worker.heard[^1]);
        Assert.True(routine.Ended);
    }

    [Fact]
    public void Hiding_ends_routines_for_good_and_leaves_delayed_calls()
    {
        using var game = new TestGame();
        var worker = Place();
        var routine = worker.Run(worker.Count());
        worker.After(0.1f, worker.Note);
        worker.Every(0.2f, 0.1f, worker.Note);
        worker.Host.SetActive(false);
        // On a hidden object the routine is over before it runs at all, so "first" is noted only
        // once.
        Assert.True(worker.Run(worker.Count()).Ended);
        worker.Host.SetActive(true);
        // Within 0.35 seconds After calls once at 0.1, and Every calls at 0.2 and 0.3.
        game.Run(0.35);
        Assert.True(routine.Ended);
        Assert.Equal(["first", "call", "call", "call"], worker.heard);
        // This creates a new delegate, but delegates with the same target and method are equal, so
        // the repeated call is found.
        worker.Cancel(worker.Note);
        game.Run(1);
        Assert.Equal(4, worker.heard.Count);
    }

    [Fact]
    public void A_component_that_is_switched_off_ends_its_routines_and_may_start_others()
    {
        using var game = new TestGame();
        var worker = Place();
        var before = worker.Run(worker.Count());
        worker.On = false;
        Assert.True(before.Ended);
        // Switching off ends what was running, yet a new routine may start as long as the object
        // itself is shown. Hiding the object then ends that one too.
        var after = worker.Run(worker.Count());
        game.Step(2);
        Assert.False(after.Ended);
        Assert.Equal("next frame", worker.heard[^1]);
        worker.Host.SetActive(false);
        Assert.True(after.Ended);
    }

    [Fact]
    public void A_routine_that_hides_its_object_or_fails_is_over_at_once()
    {
        using var game = new TestGame().Expect("no luck");
        var worker = Place();
        IEnumerator<Wait> Hide()
        {
            // Runs inside Run, before the first wait. Showing the object again does not save the
            // routine, so the note after the wait is never made.
            worker.Host.SetActive(false);
            worker.Host.SetActive(true);
            yield return Wait.Frame;
            worker.Note();
        }
        IEnumerator<Wait> Fail()
        {
            yield return Wait.Frame;
            throw new InvalidOperationException("no luck");
        }
        Assert.True(worker.Run(Hide()).Ended);
        var failing = worker.Run(Fail());
        game.Step(3);
        Assert.True(failing.Ended);
        Assert.Empty(worker.heard);
    }

    [Fact]
    public void Waiting_for_a_routine_that_never_began_takes_a_frame()
    {
        using var game = new TestGame();
        var worker = Place();
        Routine none = null;
        IEnumerator<Wait> Steps()
        {
            // A routine that is null turns into a wait of one frame instead of an error.
            yield return none;
            worker.Note();
        }
        worker.Run(Steps());
        game.Step();
        Assert.Single(worker.heard);
    }

    [Fact]
    public void Delayed_calls_end_with_their_object_or_when_told()
    {
        using var game = new TestGame();
        Worker worker = Place(), other = Place(), gone = Place();
        foreach (var each in new[] { worker, other, gone })
        {
            each.After(0.1f, each.Note);
            each.Every(0.1f, 0.1f, each.Note);
        }
        worker.CancelAll();
        gone.Host.DestroyNow();
        game.Run(0.25);
        // The one left alone gets one call from After at 0.1 and two from Every, at 0.1 and 0.2.
        Assert.Equal((0, 3, 0), (worker.heard.Count, other.heard.Count, gone.heard.Count));
    }

    [Fact]
    public void A_routine_may_start_its_successor_and_stop_itself()
    {
        using var game = new TestGame();
        var worker = Place();
        var runs = 0;
        Routine current = null;
        IEnumerator<Wait> Again()
        {
            runs++;
            yield return Wait.Frame;
            // The routine stops itself here while it is running. Its code still goes on to the end
            // of this part, so it can start the next one, which the stop must not touch.
            worker.Halt(current);
            if (runs < 3)
                current = worker.Run(Again());
        }
        // Run returns at the first wait, so the variable is set before the routine goes on and
        // halts itself through it.
        current = worker.Run(Again());
        game.Step(10);
        Assert.Equal(3, runs);
    }
}
