/*
 * Checks how scenes, templates, pools and copies treat the life of scene objects. The static
 * constructor registers this assembly, so that names such as "Pair" or "Guns/Small" lead to the
 * attributed methods below. Ear and Coin write what happens to them into the shared list heard,
 * and a test clears that list just before the part it measures. Loading, timers and movements
 * advance when the test steps or runs its TestGame.
 */
using System.Reflection;

namespace Torvane.Tests;

public class SceneTests
{
    public sealed class Gun : Component
    {
        public Transform muzzle;
        public Action fire;
        public int power = 1;
        public int heat;
        /// <summary>
        /// Private, unlike power: a copy begins at 0 here while power comes along.
        /// </summary>
        int shots;
        public int Shots => shots;
        public void Shoot() => shots++;
        public void Heat(int by) => heat += by;
    }

    [Template("Guns/Small")]
    static SceneObject Small()
    {
        var muzzle = new SceneObject("Muzzle", at: new(0, 1));
        var gun = new Gun { muzzle = muzzle.Transform, power = 3 };
        // The closure holds this very gun, so a copy that merely shared the delegate would count
        // its shots on the original.
        gun.fire = () => gun.Shoot();
        return new SceneObject("Small") { gun, muzzle };
    }

    /// <summary>
    /// Shared by the tests of this class, which works because xUnit runs the tests of one class one
    /// after another.
    /// </summary>
    static readonly List<string> heard = [];

    sealed class Ear : Component
    {
        protected internal override void OnWake() => heard.Add(Host.Name + " wakes");
        protected internal override void OnEnabled() => heard.Add(Host.Name + " is enabled");
        protected internal override void OnDestroyed() => heard.Add(Host.Name + " is destroyed");
    }

    [Scene("Pair")]
    static IEnumerable<SceneObject> Pair() => [new("One") { new Ear() }, new("Two") { new Ear() }];

    sealed class Coin : Component
    {
        protected internal override void OnEnabled()
        {
            // Both the movement and the timer below last 0.1 seconds and start anew at each
            // enabling, so a leftover from an earlier showing would appear as a doubled word.
            Transform.MoveTo(Vector2.One, 0.1f).Then(static () => heard.Add("arrives"));
            After(0.1f, static () => heard.Add("rings"));
        }
    }

    [Template("Pools/Coin")]
    static SceneObject Flying() => new("Purse") { new SceneObject("Coin") { new Coin() } };

    [Template("Pools/Ear")]
    static SceneObject Pooled() => new("Ear") { new Ear() };

    [Scene("Range")]
    static IEnumerable<SceneObject> Range()
    {
        yield return Small();
        yield return Small();
    }

    static SceneTests() => Content.Register(Assembly.GetExecutingAssembly());

    [Fact]
    public void A_new_scene_replaces_the_old_one_and_spares_what_is_kept()
    {
        using var game = new TestGame();
        var kept = new SceneObject("Kept") { new Gun() }.Place();
        kept.Keep();
        var old = new SceneObject("Old").Place();
        Scenes.Load("Range");
        // Load just notes the wish; the old scene stands until the next step.
        Assert.True(old != null);
        game.Step();
        // The variable still holds a reference, so the comparison itself must report a destroyed
        // object as null. Assert.Null would look at the bare reference.
        Assert.True(old == null);
        Assert.Equal("Range", Scenes.Current);
        // One kept gun and two from "Range".
        Assert.Equal(3, Scenes.FindAll<Gun>().Count);
        Assert.Same(kept, Scenes.Find<Gun>().Host);
        var load = Scenes.LoadAsync("Range");
        load.Hold = true;
        game.Step(60);
        // A held load waits at 0.9 however many steps pass, and finishes in the step after its
        // release.
        Assert.Equal(0.9f, load.Progress);
        load.Hold = false;
        game.Step();
        Assert.True(load.Done);
    }

    [Fact]
    public void The_old_scene_ends_before_all_of_the_new_one_wakes_and_only_then_is_enabled()
    {
        using var game = new TestGame();
        game.Load("Pair");
        heard.Clear();
        game.Load("Pair");
        // The end comes in reverse order of placing, and both objects have woken before either is
        // enabled.
        Assert.Equal(["Two is destroyed", "One is destroyed", "One wakes", "Two wakes", "One is enabled", "Two is enabled"], heard);
    }

    sealed class Heir : Component
    {
        /// <summary>
        /// Places an object in the middle of the old scene's destruction, which must not carry it
        /// over into the new one.
        /// </summary>
        protected internal override void OnDestroyed() => new SceneObject("Heritage").Place();
    }

    [Fact]
    public void What_somebody_leaves_behind_at_his_end_goes_with_the_old_scene()
    {
        using var game = new TestGame();
        new SceneObject("Old") { new Heir() }.Place();
        game.Load("Pair");
        Assert.Null(Scenes.FindPath("Heritage"));
    }

    [Fact]
    public void Of_two_wishes_the_later_one_counts_and_the_first_is_done_with_it()
    {
        using var game = new TestGame();
        var first = Scenes.LoadAsync("Range");
        first.Hold = true;
        Scenes.Load("Range");
        Scenes.Load("Pair");
        Assert.False(first.Done);
        game.Step(30);
        // The first load counts as done although its Hold was never released and its scene was
        // passed over.
        Assert.Equal(("Pair", true), (Scenes.Current, first.Done));
    }

    [Fact]
    public void A_sample_never_wakes()
    {
        using var game = new TestGame();
        heard.Clear();
        var template = Content.Load("Pools/Ear");
        Assert.Same(template.Sample, template.Sample);
        Assert.NotNull(template.Sample.Get<Ear>());
        game.Step();
        Assert.Empty(heard);
    }

    [Fact]
    public void A_pool_shows_each_new_object_once_before_its_first_life()
    {
        using var game = new TestGame();
        var pool = Pools.Of(Content.Load("Pools/Ear"));
        pool.Preload(1);
        // Drops what the preloading caused, so a wake during Spawn would show up below.
        heard.Clear();
        pool.Spawn(default);
        Assert.Equal(["Ear(Clone) is enabled"], heard);
    }

    [Fact]
    public void Nothing_that_this_showing_began_goes_on_in_its_first_life()
    {
        using var game = new TestGame();
        heard.Clear();
        Pools.Of(Content.Load("Pools/Coin")).Spawn(default);
        game.Run(0.5);
        // Sorted, because both are due at the same moment and their order does not matter here.
        Assert.Equal(["arrives", "rings"], heard.Order());
    }

    [Fact]
    public void A_missing_template_or_scene_is_a_logged_error()
    {
        using var game = new TestGame().Expect("no template \"Guns/None\"").Expect("no scene \"None\"");
        Assert.Null(Content.Load("Guns/None"));
        game.Load("None");
    }

    [Fact]
    public void A_copy_points_into_itself()
    {
        using var game = new TestGame();
        var original = Content.Load("Guns/Small").Make<Gun>();
        original.Shoot();
        var copy = original.Host.Copy().Get<Gun>();
        // Make adds one "(Clone)" and Copy adds the second.
        Assert.Equal("Small(Clone)(Clone)", copy.Host.Name);
        Assert.Equal(3, copy.power);
        Assert.Equal(0, copy.Shots);
        Assert.Same(copy.Transform[0], copy.muzzle);
        copy.fire();
        Assert.Equal((1, 1), (original.Shots, copy.Shots));
    }

    [Fact]
    public void Telling_reaches_each_component_that_knows_the_name()
    {
        using var game = new TestGame();
        var gun = Content.Load("Guns/Small").Make<Gun>();
        // Shoot takes no parameter and is reached all the same; the argument is dropped.
        Assert.True(gun.Host.Tell("Shoot", "unused"));
        Assert.True(gun.Host.Tell("Heat", 5));
        Assert.False(gun.Host.Tell("Nothing"));
        Assert.Equal((1, 5), (gun.Shots, gun.heat));
    }

    [Fact]
    public void A_pool_uses_its_objects_again_and_forgets_those_that_were_destroyed()
    {
        using var game = new TestGame();
        var pool = Pools.Of(Content.Load("Guns/Small"));
        var first = pool.Spawn(new(1, 2), 90);
        Assert.Equal(new Vector2(1, 2), first.Transform.Position);
        // This delayed despawn is still pending when the next line ends the first life early. It
        // must not strike the second life, which begins before the 0.1 seconds are over.
        Pools.Despawn(first, 0.1f);
        Assert.True(Pools.Despawn(first));
        Assert.False(Pools.Despawn(first));
        Assert.Same(first, pool.Spawn(default));
        game.Run(0.2);
        Assert.True(first.Active, "the delayed despawn belonged to the first life");
        Pools.Despawn(first);
        // Destroyed while it waits in the pool, so the next Spawn has to pass it over.
        first.DestroyNow();
        Assert.NotSame(first, pool.Spawn(default));
    }
}
