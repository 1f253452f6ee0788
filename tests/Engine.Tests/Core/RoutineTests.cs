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
            yield return 0;
            heard.Add("next frame");
            yield return 0.5f;
            heard.Add("half a second");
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
        game.Step(29);
        Assert.Equal("next frame", worker.heard[^1]);
        game.Step();
        Assert.Equal("end of frame", worker.heard[^1]);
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
        Assert.True(worker.Run(worker.Count()).Ended);
        worker.Host.SetActive(true);
        game.Run(0.35);
        Assert.True(routine.Ended);
        Assert.Equal(["first", "call", "call", "call"], worker.heard);
        worker.Cancel(worker.Note);
        game.Run(1);
        Assert.Equal(4, worker.heard.Count);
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
            worker.Halt(current);
            if (runs < 3)
                current = worker.Run(Again());
        }
        current = worker.Run(Again());
        game.Step(10);
        Assert.Equal(3, runs);
    }
}
