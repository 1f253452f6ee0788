/*
 * Checks the Animator: states and the ways between them, timed calls, tracks that move a pose, and
 * blends. Most tests use Make to build an Enemy with a Gunner, an animator and the children body
 * and gun, then run the game and look at the state, the pose or what the Gunner heard. Clips are
 * built by chained calls, and their tracks find objects by a path below the animator, where an
 * empty path means its own object.
 */
namespace Torvane.Tests;

public class AnimatorTests
{
    /// <summary>
    /// Offers each kind of target the clips need: a tint, a picture, a plain field to drive and a
    /// list that records calls.
    /// </summary>
    sealed class Gunner : Component, ITinted, IPictured
    {
        public readonly List<string> heard = [];
        public float heat;
        public Color Tint { get; set; } = Color.White;
        public Picture Picture { get; set; } = Picture.White;
        public void Hear(string call) => heard.Add(call);
        public string Heard => string.Join(" ", heard);
    }

    static (Animator, Gunner) Make(params Clip[] clips)
    {
        var animator = new Animator { Clips = [.. clips] };
        var gunner = new Gunner();
        new SceneObject("Enemy") { gunner, animator, new SceneObject("body") { new SceneObject("gun") } }.Place();
        return (animator, gunner);
    }

    /// <summary>
    /// Declares its calls out of order on purpose, so the expected "a b c" proves that they are
    /// sorted by time. With c at the very end and a at the start, a looping round gives c and then
    /// a in the same moment.
    /// </summary>
    static Clip Ticks(string name = "Tick", bool loop = true) => new Clip(name, 0.5f, loop)
        .At(0.5f, (Gunner g) => g.Hear("c")).At(0, (Gunner g) => g.Hear("a")).At(0.2f, (Gunner g) => g.Hear("b"));

    [Fact]
    public void Showing_the_object_starts_its_first_state_from_a_clean_pose()
    {
        using var game = new TestGame();
        var (animator, _) = Make(
            new Clip("Idle", 1, loop: true),
            new Clip("Fire", 1).Move("body/gun", (0, 0, 0), (1, 0, -1)).To("Idle", If.On("calm")));
        var gun = animator.Transform.Find("body/gun");
        Assert.Equal("Idle", animator.State);
        animator.Play("Fire");
        game.Run(1);
        Assert.Equal(new(0, -1), gun.LocalPosition);
        animator.Host.SetActive(false);
        // Hiding the object ends the state, so the Play that follows while it is hidden must not
        // survive into the next showing.
        Assert.Equal("", animator.State);
        animator.Play("Fire");
        animator.Host.SetActive(true);
        Assert.Equal("Idle", animator.State);
        // Fire had moved the gun to (0, -1); the new showing puts it back before Idle begins.
        Assert.Equal(new(0, 0), gun.LocalPosition);
    }

    [Fact]
    public void Calls_come_in_order_at_their_times_and_none_is_missed()
    {
        using var game = new TestGame();
        var (animator, gunner) = Make(Ticks());
        // Placing it calls nobody yet; even the call at 0 waits for the first step.
        Assert.Equal("", gunner.Heard);
        game.Run(0.2);
        Assert.Equal("a b", gunner.Heard);
        game.Run(0.3);
        Assert.Equal("a b c a", gunner.Heard);
        gunner.heard.Clear();
        // One step of a sixtieth now covers a whole second, which is two rounds of 0.5, and all
        // six calls in it must come in order.
        animator.Speed = 60;
        game.Step();
        Assert.Equal("b c a b c a", gunner.Heard);
    }

    [Fact]
    public void At_speed_0_or_when_time_stands_nothing_moves_and_nobody_is_called()
    {
        using var game = new TestGame();
        // The call at 0.1 stops the animator from within its own clip, so b at 0.2 is not reached.
        var (animator, gunner) = Make(Ticks().Turn("body", (0, 0), (0.5f, 90)).At(0.1f, (Gunner g) => g.Get<Animator>().Speed = 0));
        game.Run(1);
        Assert.Equal("a", gunner.Heard);
        var turned = animator.Transform.Find("body").LocalRotation;
        // The turn has begun but stopped far short of 90.
        Assert.InRange(turned, 1, 30);
        animator.Speed = 1;
        Time.Scale = 0;
        game.Run(1);
        Assert.Equal("a", gunner.Heard);
        animator.Unscaled = true;
        game.Run(0.1);
        // Unscaled ignores the standing clock, and 0.1 more seconds take the clip from 0.1 to b at
        // 0.2.
        Assert.Equal("a b", gunner.Heard);
    }

    [Fact]
    public void Play_lets_a_running_state_go_on_and_with_a_start_begins_it_anew()
    {
        using var game = new TestGame();
        var (animator, gunner) = Make(Ticks("Tick", loop: false), new Clip("Other", 1));
        game.Run(0.3);
        animator.Play("Tick");
        // 0.3 of 0.5 seconds; without a start, Play left the running state alone.
        Assert.Equal(0.6f, animator.Progress, 0.01f);
        animator.Play("Tick", 0);
        Assert.Equal(0, animator.Progress);
        game.Run(0.1);
        Assert.Equal("a b a", gunner.Heard);
        // The start is a share of the length, like Progress: 0.4 of 0.5 seconds is 0.2, exactly
        // where b lies, so b is heard again and then c.
        animator.Play("Tick", 0.4f);
        game.Run(2);
        Assert.Equal("a b a b c", gunner.Heard);
        // A clip that does not loop rests at its end.
        Assert.Equal(1, animator.Progress);
    }

    [Fact]
    public void A_call_that_changes_the_state_ends_the_calls_of_the_old_one()
    {
        using var game = new TestGame();
        var (animator, gunner) = Make(
            new Clip("A", 1).At(0.1f, (Gunner g) => g.Get<Animator>().Play("B")).At(0.1f, (Gunner g) => g.Hear("wrong")), Ticks("B"));
        game.Run(0.15);
        Assert.Equal("B", animator.State);
        Assert.Equal("a", gunner.Heard);
    }

    [Fact]
    public void Every_component_of_the_class_hears_and_a_failing_one_harms_nobody()
    {
        using var game = new TestGame().Expect("Enemy (Gunner)");
        // The failing Gunner comes first, so the second hears its shot only if the exception was
        // caught and logged between them.
        var first = new Gunner { heat = 1 };
        var second = new Gunner();
        new SceneObject("Enemy")
        {
            first, second,
            new Animator { new Clip("A", 1).At(0, (Gunner g) => { if (g.heat > 0) throw new InvalidOperationException(); g.Hear("shot"); }) },
        }.Place();
        game.Step();
        Assert.Equal("shot", second.Heard);
    }

    [Fact]
    public void Parameters_choose_the_way()
    {
        using var game = new TestGame();
        var animator = new Animator
        {
            new Clip("Idle", 1, loop: true).To("Aim", If.Is("state", 2), If.Off("blind")).To("Roll", If.Pulled("isRoll")).To("Hot", If.Over("heat", 0.5f)),
            new Clip("Aim", 1).To("Idle", If.Not("state", 2)),
            new Clip("Roll", 0.2f).Next("Idle"),
            new Clip("Hot", 0.2f).Next("Aim", If.Under("heat", 0.5f)),
            new Clip("Hide", 1),
            new FromAny("Hide", If.On("isHide")),
        };
        new SceneObject("Enemy") { animator }.Place();
        string After(double seconds) { game.Run(seconds); return animator.State; }

        animator.Set("blind", true);
        animator.Set("state", 2);
        // Aim demands both conditions, and blind still bars it.
        Assert.Equal("Idle", After(0.1));
        animator.Set("blind", false);
        Assert.Equal("Aim", After(0.1));
        animator.Set("state", 1);
        animator.Pull("isRoll");
        // One step takes one way, from Aim to Idle. The pull made meanwhile is kept until Idle
        // asks for it.
        Assert.Equal("Idle", After(1 / 60.0));
        Assert.Equal("Roll", After(0.1));
        // The pull was used up by the way to Roll, otherwise Idle would roll again.
        Assert.Equal("Idle", After(0.5));
        animator.Set("heat", 0.6f);
        // Hot is over after 0.2 seconds, but its next way wants a heat below 0.5, so it stays.
        Assert.Equal("Hot", After(0.5));
        animator.Set("isHide", true);
        Assert.Equal("Hide", After(0.1));
        // The condition for Hide remains true, and yet the state is not begun again at each step.
        Assert.True(animator.Progress > 0);
        Assert.True(animator.HasState("Roll") && !animator.HasState("Rolls") && animator.HasParameter("heat") && !animator.HasParameter("cold"));
        Assert.Equal(0.2f, animator.LengthOf("Roll"));
        animator.Host.SetActive(false);
        animator.Host.SetActive(true);
        // Being hidden also resets the parameters; with isHide still set, this would be Hide.
        Assert.Equal("Idle", After(0.1));
    }

    [Fact]
    public void Tracks_move_all_there_is_to_move()
    {
        using var game = new TestGame();
        Picture one = new(), two = new();
        // With sets the ease of the track just before it. The first number of each key is its time
        // in seconds.
        var (animator, gunner) = Make(new Clip("A", 1)
            .Move("body", (0, 0, 0), (0.5f, 1, 2), (1, 0, 0))
            .Turn("body", (0, 0), (1, 90)).With(Ease.Linear)
            .Scale("body/gun", (0, 1), (0.5f, 2))
            .Fade("", (0, 0), (1, 1)).With(Ease.Linear)
            .Show("body/gun", (0, true), (0.5f, false))
            .Picture("", (0, one), (0.5f, two))
            .Drive("", (Gunner g) => g.heat, (g, v) => g.heat = v, (0, 0), (1, 8)).With(Ease.InQuad), new Clip("B", 1));
        var body = animator.Transform.Find("body");
        game.Run(0.25);
        // Halfway to the key at 0.5, so half of (1, 2). The others follow their eases: 90 * 0.25 =
        // 22.5 for the turn and 8 * 0.25 * 0.25 = 0.5 for the driven heat.
        Assert.Equal(new(0.5f, 1), body.LocalPosition);
        Assert.Equal(22.5f, body.LocalRotation, 0.01f);
        Assert.Equal(1.5f, body[0].LocalScale.Y, 0.01f);
        Assert.Equal(0.25f, gunner.Tint.A, 0.01f);
        Assert.Equal(0.5f, gunner.heat, 0.01f);
        Assert.True(body[0].Host.Active && ReferenceEquals(one, gunner.Picture));
        game.Run(0.25);
        Assert.True(!body[0].Host.Active && ReferenceEquals(two, gunner.Picture));
        animator.Play("B");
        // B has no tracks, so all that A changed returns to its resting value at once, without a
        // step.
        Assert.True(body[0].Host.Active && ReferenceEquals(Picture.White, gunner.Picture));
        Assert.Equal(0, body.LocalRotation);
    }

    [Fact]
    public void A_blend_melts_one_pose_into_the_next()
    {
        using var game = new TestGame();
        var (animator, _) = Make(
            new Clip("A", 1).Move("body", (0, 2, 0)).Turn("body", (0, 40)).To("B", If.On("go")).Blend(0.2f),
            new Clip("B", 1).Move("body", (0, 4, 0)));
        var body = animator.Transform.Find("body");
        animator.Set("go", true);
        // One step starts the blend and six more cover 0.1 of its 0.2 seconds. Halfway from 2 to 4
        // is 3, and since B does not turn the body, 40 melts towards the resting 0 and stands at
        // 20.
        game.Step(7);
        Assert.True(animator.InTransition);
        Assert.Equal(3, body.LocalPosition.X, 0.01f);
        Assert.Equal(20, body.LocalRotation, 0.1f);
        game.Run(0.2);
        Assert.False(animator.InTransition);
        Assert.Equal(4, body.LocalPosition.X);
        Assert.Equal(0, body.LocalRotation);
    }

    [Fact]
    public void A_clip_may_hide_its_own_object()
    {
        using var game = new TestGame();
        var (animator, _) = Make(new Clip("A", 1).Show("", (0, true), (0.5f, false)));
        game.Run(1);
        Assert.False(animator.Host.Active);
        animator.Host.SetActive(true);
        // Shown again, it starts from the beginning, before the key that hides it.
        game.Run(0.1);
        Assert.Equal("A", animator.State);
    }

    [Fact]
    public void Switched_off_alone_it_keeps_the_pose_and_begins_anew()
    {
        using var game = new TestGame();
        var (animator, gunner) = Make(Ticks().Fade("", (0, 0), (0.5f, 1)), new Clip("B", 1));
        game.Run(0.3);
        // Switches off the component and not the object, so the pose is kept; switching it on
        // again still starts the clip from its first call.
        animator.On = false;
        var alpha = gunner.Tint.A;
        game.Run(1);
        Assert.Equal(alpha, gunner.Tint.A);
        Assert.Equal("a b", gunner.Heard);
        animator.On = true;
        game.Step();
        Assert.Equal("a b a", gunner.Heard);
    }

    [Fact]
    public void Nothing_is_allocated_while_it_plays()
    {
        using var game = new TestGame();
        Make(new Clip("A", 0.1f, loop: true).Turn("body", (0, 0), (0.1f, 9)).At(0.05f, (Gunner g) => g.heat++).To("B", If.On("b")));
        // A first second lets one-time allocations happen before the count begins. The clip loops
        // about ten times in each second, so calls, tracks and the unmet condition are all
        // exercised.
        game.Run(1);
        var before = GC.GetAllocatedBytesForCurrentThread();
        game.Run(1);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 200);
    }

    [Fact]
    public void Where_there_is_a_group_all_of_it_fades()
    {
        using var game = new TestGame();
        var group = new CanvasGroup();
        // The object has both a tinted component and a group, and the fade has to reach the
        // group's alpha.
        new SceneObject("Speech") { new Gunner(), group, new Animator { new Clip("Hide", 0.5f).Fade("", (0, 1), (0.5f, 0)) } }.Place();
        game.Run(0.6);
        Assert.Equal(0, group.Alpha);
    }
}
