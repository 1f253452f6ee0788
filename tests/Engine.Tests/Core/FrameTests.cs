/*
 * Checks what the engine does in the course of a frame, and the clocks, random numbers and saved
 * static fields around it. Ear and the callbacks set up in the tests write into one static list,
 * so their order across different parts of the engine can be compared. Each test builds its own
 * TestGame and drives it with Step or Run, while the constructor empties the list before each
 * test.
 */
using System.Reflection;

namespace Torvane.Tests;

public class FrameTests
{
    static readonly List<string> heard = [];

    static void Hear(string what) => heard.Add(what);

    sealed class Ear : Component
    {
        protected internal override void OnBegin() => Hear("begin");
        protected internal override void OnPhysicsStep() => Hear("physics step");
        protected internal override void OnContactEnter(Collider other) => Hear("contact");
        /// <summary>
        /// The addition shows that a key pressed before the step already counts as down in OnFrame.
        /// </summary>
        protected internal override void OnFrame() => Hear($"frame{(Input.Down(Key.A) ? " with its key" : "")}");
        protected internal override void OnLateFrame() => Hear("late frame");
        protected internal override void OnDestroyed() => Hear("destroyed");
        protected internal override void OnPause(bool paused) => Hear($"paused {paused}");
        protected internal override void OnFocus(bool focused) => Hear($"focused {focused}");
        protected internal override void OnQuit() => Hear("quit");
    }

    static IEnumerator<Wait> Steps()
    {
        yield return Wait.Frame;
        Hear("routine");
        yield return Wait.EndOfFrame;
        Hear("end of frame");
    }

    public FrameTests() => heard.Clear();

    [Fact]
    public void Everything_in_a_frame_has_its_place()
    {
        // The layer meets itself, so the two circles at the same place touch. Only one of them has
        // an Ear, which makes it one contact line.
        Layers.Define(6, "Frame", 6);
        using (var game = new TestGame())
        {
            // One physics step per frame, so that its line appears exactly once.
            Time.PhysicsStep = Time.FrameLength;
            var ear = new Ear();
            new SceneObject("Ear", 6) { ear, new CircleCollider() }.Place();
            new SceneObject("Other", 6) { new CircleCollider() }.Place();
            // These are set up in another order than they are heard in, so the expected list shows
            // the order of the frame and not that of the calls.
            ear.After(0, () => Hear("delayed call"));
            ear.Run(Steps());
            ear.Transform.MoveTo(default, 0).Then(() => Hear("tween"));
            MainThread.Post(() => Hear("other thread"));
            Input.PressKey(Key.A);
            // Asked for before the step, yet the object lives through the whole frame and is
            // destroyed as the last thing in it.
            ear.Host.Destroy();
            game.Step();
            Assert.Equal(["other thread", "begin", "physics step", "contact", "frame with its key", "delayed call", "routine", "tween", "late frame",
                "end of frame", "destroyed"], heard);
        }
    }

    [Fact]
    public void Whoever_runs_hears_of_pause_focus_and_the_end()
    {
        using var game = new TestGame();
        new SceneObject("Ear") { new Ear() }.Place();
        new SceneObject("Deaf") { new Ear { On = false } }.Place();
        // No step has run, so these calls reach a component that has not begun yet. The one that
        // is switched off adds no lines.
        Frame.Pause(true);
        Frame.Pause(false);
        Frame.Focus(false);
        Frame.Quit();
        Assert.Equal(["paused True", "paused False", "focused False", "quit"], heard);
    }

    [Theory]
    [InlineData(1, 0.02f, 50)]
    [InlineData(2, 0.02f, 100)]
    [InlineData(0.1f, 0.002f, 50)]
    [InlineData(0, 0.02f, 0)]
    public void Clocks_and_physics_steps_follow_the_time_scale(float scale, float step, int steps)
    {
        using var game = new TestGame();
        new SceneObject("Ear") { new Ear() }.Place();
        (Time.Scale, Time.PhysicsStep) = (scale, step);
        game.Step();
        // Starts SinceLoad anew but leaves Now and Real running. After the 60 frames of Run(1),
        // SinceLoad therefore holds 60 frames and the other two hold 61.
        Time.SceneLoaded();
        heard.Clear();
        game.Run(1);
        // Physics follows scaled time: at scale 2 one second holds 2 / 0.02 = 100 steps, at 0.1 it
        // holds 0.1 / 0.002 = 50, and at 0 none.
        Assert.Equal(steps, heard.Count(what => what == "physics step"));
        Assert.Equal(scale, Time.SinceLoad, 4);
        Assert.Equal(scale * 61 / 60, Time.Now, 4);
        Assert.Equal(61 / 60.0, Time.Real, 4);
        Assert.Equal(scale / 60, Time.Delta, 5);
        Assert.Equal(1 / 60f, Time.UnscaledDelta);
    }

    [Fact]
    public void Chance_keeps_to_its_bounds_and_its_seed_whatever_only_looks_different()
    {
        using var game = new TestGame();
        // Whole numbers leave out the upper bound, so 3 to 5 gives 3 and 4. An empty range gives
        // its lower bound.
        Assert.Equal([3, 4], Enumerable.Range(0, 100).Select(_ => Rand.Range(3, 5)).Distinct().Order());
        Assert.Equal(3, Rand.Range(3, 3));
        Assert.All(Enumerable.Range(0, 100), _ => Assert.InRange(Rand.Range(1f, 2f), 1, 2));
        Rand.Seed(5);
        var (first, second) = (Rand.Value, Rand.Value);
        Rand.Seed(5);
        Assert.Equal(first, Rand.Value);
        // Looks draws from a sequence of its own. Otherwise this draw would use up the second
        // value that is expected next.
        _ = Rand.Looks.Value;
        Assert.Equal(second, Rand.Value);
    }

    static class Known
    {
        public static int number = 1;
        public static readonly List<int> list = [1, 2];
        public static readonly Dictionary<string, int> map = new() { ["a"] = 1 };
        public static readonly HashSet<int> set = [1];
        public static readonly Stack<int> stack = new([1, 2]);
        public static readonly int[] row = [1, 2];
        public static readonly int[][] table = [[1]];
    }

    [Fact]
    public void Static_fields_are_put_back_with_what_is_in_them()
    {
        // Takes the snapshot, so it must come before the changes below.
        var before = new StaticState(Assembly.GetExecutingAssembly());
        Known.number = 2;
        Known.list.Add(3);
        Known.map["a"] = 2;
        Known.set.Clear();
        Known.stack.Push(3);
        Known.row[0] = Known.table[0][0] = 9;
        before.Restore();
        // The inner array of the table is put back as well, not just the reference to it.
        Assert.Equal((1, 1, 1, 1), (Known.number, Known.map["a"], Known.row[0], Known.table[0][0]));
        Assert.Equal([1, 2], Known.list);
        Assert.Equal([1], Known.set);
        // A stack is listed from its top. Filling it again in that order would turn it round,
        // which this would show.
        Assert.Equal([2, 1], Known.stack);
    }
}
