/*
 * Checks the order in which components wake, are enabled, begin, run and end, and how lookups and
 * transforms behave along the way. Recorder writes a line for each callback into one static list,
 * which Heard returns as text and empties, so each assertion covers only what happened since the
 * last. Waking and enabling happen inside calls such as Place and SetActive, while begin, frame
 * and late need a step of the game.
 */
namespace Torvane.Tests;

public class LifeCycleTests
{
    interface IHeard;

    /// <summary>
    /// Each callback writes its line before it runs its hook, so whatever the hook sets off, even
    /// an exception, comes after that line.
    /// </summary>
    sealed class Recorder : Component, IHeard
    {
        public static readonly List<string> Heard = [];
        public string name = "r";
        public Action onWake, onFrame, onDisabled;

        protected internal override void OnWake() { Heard.Add(name + " wake"); onWake?.Invoke(); }
        protected internal override void OnEnabled() => Heard.Add(name + " enabled");
        protected internal override void OnBegin() => Heard.Add(name + " begin");
        protected internal override void OnFrame() { Heard.Add(name + " frame"); onFrame?.Invoke(); }
        protected internal override void OnLateFrame() => Heard.Add(name + " late");
        protected internal override void OnDisabled() { Heard.Add(name + " disabled"); onDisabled?.Invoke(); }
        protected internal override void OnDestroyed() => Heard.Add(name + " destroyed");
    }

    public LifeCycleTests() => Recorder.Heard.Clear();

    static string Heard()
    {
        var text = string.Join(", ", Recorder.Heard);
        Recorder.Heard.Clear();
        return text;
    }

    /// <summary>
    /// The object is not in the scene yet: nothing wakes until the caller places it. The parent's
    /// component is a and the child's is b.
    /// </summary>
    static SceneObject Pair(bool childActive = true) => new("Parent")
    {
        new Recorder { name = "a" },
        new SceneObject("Child", active: childActive) { new Recorder { name = "b" } },
    };

    [Fact]
    public void All_wake_then_all_are_enabled_and_begin_comes_before_the_first_frame()
    {
        using var game = new TestGame();
        var parent = Pair().Place();
        Assert.Equal("a wake, b wake, a enabled, b enabled", Heard());
        game.Step();
        Assert.Equal("a begin, b begin, a frame, b frame, a late, b late", Heard());
        // Hiding and showing brings neither a second wake nor, as the next step shows, a second
        // begin.
        parent.SetActive(false);
        parent.SetActive(true);
        Assert.Equal("a disabled, b disabled, a enabled, b enabled", Heard());
        parent.Destroy();
        Assert.True(parent != null);
        game.Step();
        Assert.Equal("a frame, b frame, a late, b late, a disabled, b disabled, a destroyed, b destroyed", Heard());
        // The variable still refers to the object, so it is the engine's own comparison that makes
        // a destroyed object equal null. Until the frame ended, it did not.
        Assert.True(parent == null);
        Assert.False(parent.Transform.Alive());
    }

    [Fact]
    public void An_object_below_a_hidden_parent_sleeps_until_the_parent_is_shown()
    {
        using var game = new TestGame();
        var parent = Pair();
        parent.SetActive(false);
        parent.Place();
        game.Step();
        Assert.Equal("", Heard());
        parent.SetActive(true);
        Assert.Equal("a wake, b wake, a enabled, b enabled", Heard());
        // The object is shown by now, so what is added wakes and is enabled within the call.
        parent.Add(new Recorder { name = "c" });
        Assert.Equal("c wake, c enabled", Heard());
    }

    [Fact]
    public void What_is_spawned_during_a_frame_step_begins_before_its_own_first_step()
    {
        using var game = new TestGame();
        var spawned = false;
        new SceneObject("Spawner")
        {
            // The flag limits this to one spawn. The new object wakes inside the running frame but
            // gets neither frame nor late call in it; its begin comes at the start of the next
            // step, even before the older object's frame.
            new Recorder { name = "a", onFrame = () => { if (!spawned) { spawned = true; new SceneObject("New") { new Recorder { name = "b" } }.Place(); } } },
        }.Place();
        game.Step();
        Assert.Equal("a wake, a enabled, a begin, a frame, b wake, b enabled, a late", Heard());
        game.Step();
        Assert.Equal("b begin, a frame, b frame, a late, b late", Heard());
    }

    [Fact]
    public void A_component_switched_off_begins_when_it_is_first_on()
    {
        using var game = new TestGame();
        var recorder = new Recorder { On = false };
        new SceneObject("Thing") { recorder }.Place();
        game.Step();
        // Being switched off does not hold back the wake, only what follows it.
        Assert.Equal("r wake", Heard());
        recorder.On = true;
        game.Step();
        Assert.Equal("r enabled, r begin, r frame, r late", Heard());
    }

    [Fact]
    public void Shown_again_while_it_is_being_hidden_an_object_runs_on()
    {
        using var game = new TestGame();
        var parent = Pair().Place();
        // Shows the parent again from inside the call that hides it, after a was disabled and
        // before b's turn.
        parent.Get<Recorder>().onDisabled = () => parent.SetActive(true);
        game.Step();
        Heard();
        parent.SetActive(false);
        game.Step();
        // The child was shown again in time, so b is never disabled and keeps its place. The
        // component a has left and joined again, so it now runs after b, without a second begin.
        Assert.Equal("a disabled, a enabled, b frame, a frame, b late, a late", Heard());
    }

    [Fact]
    public void An_exception_ends_only_the_call_that_threw_it()
    {
        // The expected error names the object and the type of its component.
        using var game = new TestGame().Expect("Bad (Recorder)");
        new SceneObject("Bad") { new Recorder { name = "a", onFrame = () => throw new InvalidOperationException() } }.Place();
        new SceneObject("Good") { new Recorder { name = "b" } }.Place();
        game.Step();
        // Neither the other object nor the late call of the failing component is lost. Only the
        // end is compared, since waking and beginning left lines too.
        Assert.EndsWith("a frame, b frame, a late, b late", Heard());
    }

    [Fact]
    public void What_was_destroyed_does_not_come_back_into_the_scene()
    {
        using var game = new TestGame();
        var gone = Pair().Place();
        gone.DestroyNow();
        // Both calls would make a living object a root of the scene or keep it there; on a
        // destroyed one they must do nothing.
        gone.Transform.SetParent(null);
        gone.Keep();
        Assert.Empty(Scenes.Roots);
        // Removing null is accepted, and the step after it must pass without an error.
        new SceneObject("Thing").Place().Remove(null);
        game.Step();
    }

    [Fact]
    public void Lookups_find_by_base_class_interface_tag_and_path_and_during_the_own_wake()
    {
        using var game = new TestGame();
        Recorder found = null;
        // The search runs inside the component's own wake, so it must be findable before that call
        // returns.
        var recorder = new Recorder { onWake = () => found = Scenes.Find<Recorder>() };
        var root = new SceneObject("Root") { new SceneObject("Inner", tag: "Player") { recorder } }.Place();
        Assert.Same(recorder, found);
        Assert.Same(recorder, Scenes.Find<Component>());
        Assert.Same(recorder, Scenes.Find<IHeard>());
        Assert.Same(recorder.Host, Scenes.FindTag("Player"));
        Assert.Same(recorder.Host, Scenes.FindPath("Root/Inner"));
        Assert.Same(recorder, root.InChildren<Recorder>());
        // Searches upwards from a new object below the recorder's, and by interface.
        Assert.Same(recorder, new SceneObject("Innermost").Place(recorder.Transform).InParents<IHeard>());
        // Hiding the root hides all below it from the searches, unless the inactive are asked for.
        root.SetActive(false);
        Assert.Null(Scenes.Find<Recorder>());
        Assert.Null(Scenes.FindTag("Player"));
        Assert.Null(root.InChildren<Recorder>());
        Assert.Same(recorder, root.InChildren<Recorder>(inactive: true));
    }

    [Fact]
    public void Transforms_keep_their_place_when_they_change_parents()
    {
        using var game = new TestGame();
        var parent = new SceneObject("Parent", at: new(1, 2), turn: 90, scale: 2).Place();
        var child = new SceneObject("Child", at: new(1, 0)).Place(parent.Transform);
        // The child's (1, 0) is doubled to (2, 0), turned to (0, 2) and moved by (1, 2), which
        // gives (1, 4).
        Assert.Equal(1, child.Transform.Position.X, 4);
        Assert.Equal(4, child.Transform.Position.Y, 4);
        // Without a parent, the local values must take over the turn, scale and place that the
        // parent gave before.
        child.Transform.SetParent(null);
        Assert.Equal(90, child.Transform.LocalRotation, 4);
        Assert.Equal(2, child.Transform.LocalScale.X, 4);
        Assert.Equal(4, child.Transform.LocalPosition.Y, 4);
    }
}
