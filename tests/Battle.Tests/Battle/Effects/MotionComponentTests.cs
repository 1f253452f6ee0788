/*
 * Checks components that turn, move, scale, animate, break up or hide objects. Most tests set the
 * fields before Place, because some components begin as soon as their object is in the scene. They
 * then run the game for a known time and compare the result with the speed or delay given. The
 * last test takes the list byThemselves and holds each entry to one rule: hiding and showing an
 * object must start its effect again from the beginning.
 */
namespace Torvane.Tests;

public class MotionComponentTests
{
    [Fact]
    public void A_spin_waits_turns_the_other_way_on_the_left_and_takes_its_partner_along()
    {
        using var game = new TestGame();
        var partner = new SceneObject("Partner").Place();
        var turns = 0;
        var spin = new WKSpin { startDelay = 0.5f, speed = 60, reverseOnNegX = true, opposite = partner.Transform, onRefresh = () => turns++ };
        var thing = new SceneObject("Thing", at: new(1, 0)) { spin }.Place();
        game.Run(0.5);
        // During the delay neither the turning nor the callback has begun.
        Assert.Equal((0, 0), (turns, thing.Transform.LocalRotation));
        game.Run(1);
        Assert.Equal(60, thing.Transform.LocalRotation, 2f);
        Assert.Equal(-60, partner.Transform.LocalRotation, 2f);
        // Left of zero the spin goes backwards: 60 degrees from the first second, less 60 from
        // this one, gives 0.
        thing.Transform.Position = new(-1, 0);
        game.Run(1);
        Assert.Equal(0, thing.Transform.LocalRotation, 2f);
    }

    [Fact]
    public void A_moved_part_goes_there_and_back_from_where_it_was_first_found()
    {
        using var game = new TestGame();
        var tween = new WKTweenPosition { from = new(9, 9), to = new(2, 0), isPingPong = true };
        var thing = new SceneObject("Thing", at: new(1, 0)) { tween }.Place();
        tween.PlayForward(true);
        // The first play takes the object's own place as its start and drops the (9, 9) set
        // before.
        Assert.Equal(new(1, 0), tween.from);
        game.Run(1.1);
        // Each way takes about a second, so at 1.1 the part is already a little on its way back;
        // hence the wide tolerance.
        Assert.Equal(2, thing.Transform.LocalPosition.X, 0.15f);
        game.Run(1.1);
        Assert.Equal(1, thing.Transform.LocalPosition.X, 0.01f);
        tween.from = new(5, 0);
        tween.PlayForward(true);
        // The start is found only once. A from that is set afterwards is kept, and the object
        // jumps to it as it starts.
        Assert.Equal(5, thing.Transform.LocalPosition.X);
    }

    [Fact]
    public void All_pairs_of_angles_come_before_one_comes_again()
    {
        using var game = new TestGame();
        // playOnEnable is off because a play at the start would use up one of the pairs before the
        // counting begins.
        var turn = new WKTweenRotation { randomPairs = [new(10, 0), new(20, 0), new(30, 0)], playOnEnable = false };
        new SceneObject("Thing") { turn }.Place();
        // Three plays must give three different angles in each round, so the stock is filled again
        // only when it is empty.
        for (var round = 0; round < 2; round++)
        {
            var seen = new HashSet<float>();
            for (var i = 0; i < 3; i++)
            {
                turn.Play();
                seen.Add(turn.Transform.LocalRotation);
            }
            Assert.Equal(3, seen.Count);
        }
    }

    [Fact]
    public void Random_clips_come_by_weight_and_end_in_the_last_one()
    {
        using var game = new TestGame();
        var anim = new Animator { new Clip("Rest", 1), new Clip("Hit0", 1), new Clip("Hit1", 1), new Clip("Hit2", 1), new Clip("End", 1) };
        // The weights 1, 2 and 1 add up to the 4 loops, so the variants come out as 0 once, 1
        // twice and 2 once, in whatever order.
        var random = new WKRandomAnim { anim = anim, prefix = "Hit", variants = 3, varMults = [1, 2, 1], loops = 4, finishState = "End" };
        new SceneObject("Thing") { anim, random }.Place();
        var played = new List<int>();
        // The variant is noted before PlayNext moves on. The fourth PlayNext goes to End, which
        // closes the loop before a fifth entry is made.
        for (random.StartPlaying(); anim.State != "End"; random.PlayNext())
            played.Add(random.curVar);
        Assert.Equal([0, 1, 1, 2], played.Order());
    }

    [Fact]
    public void An_object_breaks_up_piece_by_piece_also_after_it_was_hidden()
    {
        using var game = TestBattle.Load();
        SceneObject Piece() => new("Piece") { new Body { Velocity = new(0, -50) } };
        SceneObject[] pieces = [Piece(), Piece(), Piece()];
        var ended = false;
        // Both ends of each range are equal, so the delays are fixed: the first group breaks at
        // 0.5 seconds, the second at 1, and the end is told between 1.2 and 1.7.
        var destruction = new WKRandomExpDestruction
        {
            pieceArrays = [new() { pieces = [pieces[0], pieces[1]], delayRange = [0.5f, 0.5f] }, new() { pieces = [pieces[2]], delayRange = [0.5f, 0.5f] }],
            onFinishCallback = () => ended = true,
        };
        var ship = new SceneObject("Ship") { destruction, pieces }.Place();
        destruction.StartExploding();
        // Hidden right after the start, the ship must still break up, so the sequence cannot
        // depend on its object staying active.
        ship.SetActive(false);
        game.Run(1.2);
        var fragments = Scenes.FindAll<Body>().Where(body => body.Host.Name == "Fragment - Piece").ToList();
        Assert.Equal(3, fragments.Count);
        Assert.False(ended);
        game.Run(0.5);
        Assert.True(ended);
        game.Run(4);
        // The list still holds the references, so comparing with null asks here whether the
        // objects have been destroyed.
        Assert.All(fragments, fragment => Assert.True(fragment == null));
        // The ship's own pieces are only hidden, since the fragments that fly off are separate
        // objects.
        Assert.True(pieces[0] != null && !pieces[0].ActiveSelf);
    }

    [Fact]
    public void Coming_into_view_and_leaving_it_are_told_once()
    {
        using var game = new TestGame();
        new SceneObject("Camera") { new Camera() }.Place();
        var heard = "";
        var thing = new SceneObject("Thing", at: new(0, 9)) { new ActionOnEnterScreen { _onEnterScreen = () => heard += "in ", _onExitScreen = () => heard += "out " } }.Place();
        // The object comes into view twice, at y = 0, but the callbacks are heard for the first
        // visit only.
        foreach (var y in new[] { 9, 0, 9, 0, 9 })
        {
            thing.Transform.Position = new(0, y);
            game.Run(0.5);
        }
        Assert.Equal("in out ", heard);
    }

    /// <summary>What moves, shows or ends something by itself as soon as it is there. Its second object is a child.</summary>
    static readonly Func<SceneObject, Component>[] byThemselves =
    [
        static _ => new WKTweenPosition { to = new(2, 0), playOnAwake = true },
        static _ => new WKTweenPosition { to = new(2, 0), playOnAwake = true, isPingPong = true, repeats = -1, delay = 0.2f },
        static _ => new WKTweenRotation { to = 90 },
        static _ => new WKTweenScale { from = new(0.5f), to = new(2), useFrom = true, playOnEnable = true },
        static _ => new WKSpin { speed = 60, zeroOnEnable = true, startDelay = 0.2f },
        static child => new WKBulletGrow { target = child.Transform, growRate = 2 },
        static child => new WKFollowBoss { startDelay = 0.3f, moveSpeed = 2 },
        static child => new WKDelayEnable { target = child },
        static child => new WKDelayedAction { delay = 0.4f, action = () => child.Transform.LocalPosition = new(3, 0) },
        static child => new WKDelayedActionGroup { delayedActions = [new(0.1f, () => child.Transform.LocalPosition = new(1, 0)), new(0.4f, () => child.SetActive(true))] },
        static _ => new AutoDisable { lifeTime = 0.4f },
        static _ => new ObjectAutoHide { timeHide = 0.4f },
        static _ => new WKDetachDisable { disableType = WKDetachDisable.DisableType.Deactivate, disableDelay = 0.4f },
    ];

    [Fact]
    public void What_goes_by_itself_does_the_same_whenever_it_is_shown()
    {
        using var game = TestBattle.Load();
        var boss = new Enemy { boss = true, isNotInWave = true };
        new SceneObject("Boss", Layers.Enemy, at: new(2, 3)) { boss, new BossMove() }.Place();
        boss.SetHp(1000);
        game.Run(0.2);
        Assert.All(byThemselves, make =>
        {
            // The child starts inactive, so an entry that switches it on makes a visible
            // difference.
            var child = new SceneObject("Child", active: false);
            var thing = new SceneObject("Thing", at: new(1, 1)) { child };
            thing.Add(make(child));
            thing.Place();
            var first = Watch();
            thing.SetActive(false);
            // Only the child is put back by hand. The place, turn and scale of the object itself
            // must be restored by the component when it is shown again.
            child.SetActive(false);
            child.Transform.LocalPosition = default;
            // Time passes while the object is hidden, so anything that ran on would be ahead at
            // the second watch.
            game.Run(0.3);
            thing.SetActive(true);
            Assert.Equal(first, Watch());
            // Without this, a component that did nothing at all would pass, as both watches would
            // be equal.
            Assert.NotEqual(first[0], first[^1]);
            thing.Destroy();

            // Takes four looks 0.2 seconds apart and runs on for 0.2 after the last, so entries
            // must act within 0.6 seconds. Places are rounded to one decimal and turns to whole
            // degrees, which hides tiny differences in timing.
            string[] Watch() => [.. Enumerable.Range(0, 4).Select(_ =>
            {
                var (at, inner) = (thing.Transform, child.Transform);
                var look = $"{at.Position:0.0} {at.Rotation:0} {at.Scale:0.0} {thing.ActiveSelf} {inner.LocalPosition:0.0} {inner.LocalScale:0.0} {child.ActiveSelf}";
                game.Run(0.2);
                return look;
            })];
        });
    }
}
