/*
 * Checks the pooled timers of TimerManager and the coroutine host by moving a TestGame on, with
 * Step for frames and Run for seconds. Note makes callbacks that add a name to `done`, so a test
 * sees both what ran and in which order. InUse and Idle tell whether a timer went back to the
 * pool. Each test has a game of its own, and what it takes from TimerManager.inst has to come
 * after that game is made.
 */
using Torvane.Torm.Utilitys.Timer;

namespace Torvane.Tests;

public class TimerTests
{
    readonly List<string> done = [];

    Action Note(string what) => () => done.Add(what);

    [Fact]
    public void WaitsOfOneFrameShareATimerAndEndInOrder()
    {
        using var game = new TestGame();
        var timers = TimerManager.inst;
        timers.WaitForTime(0.5f, Note("late"));
        timers.WaitForTime(0.2f, Note("early"));
        timers.WaitForTime(0.2f, Note("as early"));
        // Three waits asked for in one frame take one timer. They end by their moments, and those
        // with the same moment in the order in which they were asked for.
        game.Step();
        Assert.Equal(1, timers.InUse);
        game.Run(0.2);
        Assert.Equal(["early", "as early"], done);
        game.Run(0.3);
        Assert.Equal("late", done[^1]);
        Assert.Equal((0, TimerManager.INIT_STIMER), (timers.InUse, timers.Idle));
        // A wait of zero does not run inside the call but during the next frame.
        timers.WaitForTime(0, Note("at the frame's end"));
        game.Step();
        Assert.Equal("at the frame's end", done[^1]);
    }

    [Fact]
    public void AGameThatStandsStillHoldsScaledTimersOnly()
    {
        using var game = new TestGame();
        // At scale 0 the first wait gets no further, while the one with true as its last argument
        // counts real time. Back at scale 1 the first still needs its full 0.1 s.
        Time.Scale = 0;
        TimerManager.inst.WaitForTime(0.1f, Note("scaled"));
        TimerManager.inst.WaitForTime(0.1f, Note("real"), true);
        game.Run(1);
        Assert.Equal(["real"], done);
        Time.Scale = 1;
        game.Run(0.1);
        Assert.Equal(["real", "scaled"], done);
    }

    [Fact]
    public void ALoopRunsItsNumberAndGivesItsTimerBack()
    {
        using var game = new TestGame();
        TimerManager.inst.TriggerLoopAction(Note("shot"), 0.05f, 4);
        // The third frame is the first to reach 0.05 s. The second that follows has room for about
        // twenty rounds, so the count of 4 shows that the loop stops by its number.
        game.Step(2);
        Assert.Empty(done);
        game.Step();
        Assert.Single(done);
        game.Run(1);
        Assert.Equal(4, done.Count);
        Assert.Equal(0, TimerManager.inst.InUse);
    }

    [Fact]
    public void AnEndThatStartsItsTimerAnewLetsAFramePass()
    {
        using var game = new TestGame();
        var (timer, ends) = (TimerManager.inst.PopSTimer(), 0);
        void End()
        {
            ends++;
            timer.Start(0, End);
        }
        // The direct call makes ends 1, and its Start with length 0 runs End at once, which makes
        // 2. The Start inside that callback has to wait for a frame, or the two would call each
        // other without end. Three frames then add three.
        End();
        Assert.Equal(2, ends);
        game.Step(3);
        Assert.Equal(5, ends);
    }

    [Fact]
    public void ATimerComesBackAsNew()
    {
        using var game = new TestGame();
        var timers = TimerManager.inst;
        var timer = timers.PopSTimer();
        // Sets what a used timer could carry over to its next user. With a TimeScale of 0 its own
        // wait of 1 s never ends, even in 2 s, so "halted" must not appear.
        timer.FrameUpdate = Note("left over");
        timer.TimeScale = 0;
        timer.IsUnscaleTime = true;
        timer.Start(1, Note("halted"));
        game.Run(2);
        Assert.All(done, what => Assert.Equal("left over", what));
        timers.RecallAllSData();
        timers.PushSTimer(timer);
        done.Clear();

        // Takes as many timers as the pool starts with, so that the returned one is among them. A
        // kept TimeScale of 0 would cost one "fresh", and a kept FrameUpdate would add "left
        // over".
        for (var i = 0; i < TimerManager.INIT_STIMER; i++)
            timers.PopSTimer().Start(0.1f, Note("fresh"));
        game.Run(0.1);
        Assert.Equal(Enumerable.Repeat("fresh", TimerManager.INIT_STIMER), done);
    }

    [Fact]
    public void ACallbackMayStartItsTimerAnew()
    {
        using var game = new TestGame();
        var timer = TimerManager.inst.PopSTimer();
        // The timer ends its first wait by starting a second one, so the clearing up after the
        // callback must not stop what the callback began.
        timer.Start(0.1f, () => timer.Start(0.1f, Note("second")));
        game.Run(0.2);
        Assert.Equal(["second"], done);
    }

    [Fact]
    public void ABatchRunsAtItsMoments()
    {
        using var game = new TestGame();
        var timer = TimerManager.inst.PopSTimer();
        // With ADD the numbers are gaps: 0, 0.1 and 0.1 give the moments 0, 0.1 and 0.2. The end
        // action follows the last of them.
        timer.Start([0, 0.1f, 0.1f], [Note("a"), Note("b"), Note("c")], Note("end"), STimer.CAL_TYPE.ADD);
        game.Run(0.1);
        Assert.Equal(["a", "b"], done);
        game.Run(0.1);
        Assert.Equal(["a", "b", "c", "end"], done);
        // Both moments are zero, so x and y run inside Start before a frame passes; the slice
        // skips the four names from the first batch.
        timer.Start([0, 0], [Note("x"), Note("y")], Note("never"));
        Assert.Equal(["x", "y"], done[4..]);
    }

    [Fact]
    public void OneFailureEndsNothingElse()
    {
        using var game = new TestGame().Expect("The action of a timer");
        TimerManager.inst.WaitForTime(0.1f, () => throw new InvalidOperationException());
        // Asked for in the same frame as the one that throws, so the failure must neither skip
        // this action nor keep the timer in use.
        TimerManager.inst.WaitForTime(0.1f, Note("next"));
        game.Run(0.2);
        Assert.Equal(["next"], done);
        Assert.Equal(0, TimerManager.inst.InUse);
    }

    [Fact]
    public void ALoopWithoutLengthEndsAtOnce()
    {
        using var game = new TestGame();
        var timer = TimerManager.inst.PopSTimer();
        // A round of length zero would never use up any time, so the loop runs its action once and
        // stops instead of repeating.
        timer.Start(0, Note("once"), isLoop: true);
        game.Step(3);
        Assert.Equal(["once"], done);
        Assert.False(timer.IsStart);
    }

    [Fact]
    public void FramesAreCounted()
    {
        using var game = new TestGame();
        TimerManager.inst.WaitForFrame(3, Note("frame 3"));
        game.Step(2);
        Assert.Empty(done);
        game.Step();
        Assert.Equal(["frame 3"], done);
    }

    [Fact]
    public void TheHostOfRoutinesOutlivesScenes()
    {
        IEnumerator<Wait> Waiting()
        {
            yield return 0.1f;
            done.Add("routine");
        }

        using var game = new TestGame();
        var each = Note("frame end");
        // The inner call starts a routine, and the outer one gets it as its second argument and
        // replaces it. That is why "routine" is noted once and not twice.
        WKCoroutineHost.StartCor(Waiting(), WKCoroutineHost.StartCor(Waiting()));
        WKCoroutineHost.AddToLateUpdate(each);
        // Adding the same action again has no effect: the frame that the load takes notes it once.
        WKCoroutineHost.AddToLateUpdate(each);
        game.Load("Test/Empty");
        Assert.Equal(["frame end"], done);
        WKCoroutineHost.RemoveFromLateUpdate(each);
        game.Run(0.2);
        Assert.Equal(["frame end", "routine"], done);
    }
}
