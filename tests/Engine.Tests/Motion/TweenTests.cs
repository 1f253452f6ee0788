/*
 * Checks tweens by stepping a game by hand and comparing values between steps. A test opens a
 * TestGame, makes objects with Thing, starts tweens on them and lets time pass with Step or Run;
 * sixty steps make one second, so 0.4 seconds take 24. Callbacks made by Note add words to the
 * shared list heard, and Heard joins them, so one string shows which calls came and in what order.
 * Expected values are arithmetic on the elapsed time, which Ease.Linear keeps simple.
 */
namespace Torvane.Tests;

public class TweenTests
{
    sealed class Lamp : Component, ITinted
    {
        public Color Tint { get; set; } = Color.White;
    }

    readonly List<string> heard = [];

    static Transform Thing(Vector2 at = default) => new SceneObject("Thing", at: at).Place().Transform;

    static void Near(Vector2 expected, Vector2 actual) => Assert.True(Vector2.Distance(expected, actual) < 1e-3f, $"{actual} is not {expected}");

    Action Note(string text) => () => heard.Add(text);

    string Heard() => string.Join(" ", heard);

    [Fact]
    public void It_ends_at_its_time_exactly_there_and_calls_back_once()
    {
        using var game = new TestGame();
        var thing = Thing();
        var tween = thing.MoveTo(new(0.3f, 0.7f), 0.4f).Then(Note("end"));
        // 12 of 24 steps is half the time, yet the thing is at 0.75 of the way: the ease used when
        // none is named starts fast, as in 1 - 0.5 * 0.5. Step 23 must leave the tween running and
        // step 24 must end it.
        game.Step(12);
        Near(new Vector2(0.3f, 0.7f) * 0.75f, thing.Position);
        game.Step(11);
        Assert.True(tween.Running);
        game.Step();
        Assert.Equal(new(0.3f, 0.7f), thing.Position);
        Assert.False(tween.Running);
        game.Run(1);
        Assert.Equal("end", Heard());
    }

    [Fact]
    public void Stopped_the_value_stands_and_nobody_is_called()
    {
        using var game = new TestGame();
        var thing = Thing();
        thing.MoveXTo(10, 1).With(Ease.Linear).Then(Note("x")).EachLoop(Note("loop"));
        thing.ScaleTo(3, 1).With(Ease.Linear).Then(Note("scale"));
        var other = Thing();
        other.MoveXTo(10, 1).With(Ease.Linear);
        // At half time the place is 10 * 0.5 = 5 and the scale 1 + 2 * 0.5 = 2. Stopping must
        // neither jump to the target nor go back.
        game.Run(0.5);
        Tweens.Stop(thing);
        game.Run(1);
        Near(new(5, 0), thing.Position);
        Near(new(2, 2), thing.LocalScale);
        Near(new(10, 0), other.Position);
        Assert.Equal("", Heard());
    }

    [Fact]
    public void An_old_handle_does_not_touch_the_tween_that_took_its_place()
    {
        using var game = new TestGame();
        var thing = Thing();
        var old = thing.MoveXTo(1, 0.1f);
        // The first tween ends in this time, so the next one can take its place while old still
        // refers to it. Stop and Then through old must not reach the new tween.
        game.Run(0.5);
        var next = thing.MoveYTo(1, 0.1f);
        old.Stop();
        default(Tween).Stop();
        old.Then(Note("wrong"));
        Assert.True(next.Running);
        game.Run(0.5);
        Assert.Equal(1, thing.Position.Y);
        Assert.Equal("", Heard());
    }

    [Fact]
    public void They_go_on_while_their_object_is_hidden_and_end_quietly_when_it_is_destroyed()
    {
        using var game = new TestGame();
        var thing = Thing();
        thing.MoveXTo(1, 0.2f).Then(Note("moved"));
        thing.Host.SetActive(false);
        game.Run(0.3);
        Assert.Equal(1, thing.Position.X);
        Tween tween = thing.MoveXTo(2, 0.2f).Then(Note("never")), paused = thing.MoveYTo(2, 0.2f);
        paused.Pause();
        thing.Host.Destroy();
        game.Run(0.5);
        Assert.False(tween.Running || paused.Running);
        Assert.Equal("moved", Heard());
    }

    [Fact]
    public void Without_length_it_still_sets_its_value_and_calls_back_even_when_time_stands()
    {
        using var game = new TestGame();
        var thing = Thing();
        Time.Scale = 0;
        thing.MoveXTo(4, 0).Then(Note("end"));
        // The thing already stands at its target, so distance over speed gives a length of 0 / 3 =
        // 0. Like the zero length above, it calls back on the next step and not at once.
        Thing(Vector2.One).MoveTo(Vector2.One, 3).BySpeed().Then(Note("there already"));
        Assert.Equal("", Heard());
        game.Step();
        Assert.Equal(4, thing.Position.X);
        Assert.Equal("end there already", Heard());
    }

    [Fact]
    public void Loops_restart_or_swing_back_and_each_is_told()
    {
        using var game = new TestGame();
        Transform again = Thing(), swing = Thing(), endless = Thing();
        again.MoveXTo(1, 0.5f).With(Ease.Linear).Loop(3).EachLoop(Note("loop")).Then(Note("end"));
        swing.MoveXTo(1, 0.5f).With(Ease.InQuad).BackAndForth(2);
        endless.SpinTo(360, 0.5f).With(Ease.Linear).Loop();
        // Both are halfway through their second pass. The way back runs the ease backwards, so
        // InQuad gives 0.5 * 0.5 = 0.25; easing afresh from 1 to 0 would give 0.75.
        game.Run(0.75);
        Near(new(0.5f, 0), again.Position);
        Near(new(0.25f, 0), swing.Position);
        game.Run(0.85);
        Near(new(1, 0), again.Position);
        Near(new(0, 0), swing.Position);
        Assert.Equal("loop loop loop end", Heard());
        // 61.6 seconds in all are 123.2 passes, and 0.2 of a turn is 72 degrees. An error growing
        // with the passes would show here.
        game.Run(60);
        Assert.Equal(0.2f * 360 * 0.5f * 2, endless.LocalRotation % 360, 0.5f);
    }

    [Fact]
    public void Delay_speed_rate_pause_and_clock()
    {
        using var game = new TestGame();
        Transform late = Thing(), fast = Thing(), slow = Thing(), held = Thing(), real = Thing();
        late.MoveXTo(1, 0.4f).Delay(0.4f).With(Ease.Linear);
        fast.MoveTo(new(3, 4), 10).BySpeed().With(Ease.Linear);
        var slowed = slow.MoveXTo(1, 0.4f).With(Ease.Linear).Rate(0.5f);
        held.MoveXTo(1, 0.4f).With(Ease.Linear);
        real.MoveXTo(1, 1).With(Ease.Linear).Unscaled();
        game.Run(0.2);
        Near(new(1.2f, 1.6f), fast.Position);
        // Moved during its delay, late has to set out from -1: at 0.5 seconds it has run 0.1 of
        // its 0.4, so -1 + 2 * 0.25 = -0.5.
        late.Position = new(-1, 0);
        Tweens.Pause(held);
        game.Run(0.3);
        Near(new(3, 4), fast.Position);
        // Half rate makes 0.25 of the 0.5 seconds, and 0.25 / 0.4 = 0.625. At full rate the next
        // 0.1 gives 0.35 / 0.4 = 0.875.
        Near(new(0.625f, 0), slow.Position);
        // The start was read after the delay.
        Near(new(-0.5f, 0), late.Position);
        slowed.Rate(1);
        Tweens.Resume(held);
        game.Run(0.1);
        Near(new(0.875f, 0), slow.Position);
        Near(new(0.75f, 0), held.Position);
        Time.Scale = 0;
        game.Run(0.4);
        Near(new(1, 0), real.Position);
        Near(new(0.75f, 0), held.Position);
    }

    [Fact]
    public void A_turn_takes_the_short_way_and_a_spin_every_degree()
    {
        using var game = new TestGame();
        Transform turned = Thing(), spun = Thing();
        turned.LocalRotation = spun.LocalRotation = 350;
        turned.TurnTo(10, 0.5f).With(Ease.Linear);
        spun.SpinTo(-10, 0.5f).With(Ease.Linear);
        // The short way from 350 to 10 is 20 degrees up, through 360 at half time; the spin goes
        // 360 degrees down, through 170. The turn must still end on 10, not 370.
        game.Run(0.25);
        Assert.Equal(360, turned.LocalRotation, 0.1f);
        Assert.Equal(170, spun.LocalRotation, 0.1f);
        game.Run(0.5);
        Assert.Equal(10, turned.LocalRotation);
        // The target is 10 + 90 = 100 for both passes; adding 90 again in the second would end at
        // 190.
        turned.SpinTo(90, 0.5f).Relative().Loop(2);
        game.Run(1);
        Assert.Equal(100, turned.LocalRotation, 0.01f);
    }

    [Fact]
    public void Fading_leaves_the_colour_to_others()
    {
        using var game = new TestGame();
        var lamp = new Lamp();
        new SceneObject("Lamp") { lamp }.Place();
        lamp.FadeTo(0, 0.5f).With(Ease.Linear).From(0.5f);
        Assert.Equal(0.5f, lamp.Tint.A);
        game.Run(0.25);
        // Something else changes the colour during the fade. If the tween wrote more than the
        // alpha, the next step would bring the white back.
        lamp.Tint = Color.Black with { A = lamp.Tint.A };
        game.Run(0.1);
        Assert.Equal(new Color(0, 0, 0), lamp.Tint with { A = 1 });
        lamp.ColorTo(new(1, 0, 0), 0.5f);
        game.Run(0.5);
        Assert.Equal(new Color(1, 0, 0), lamp.Tint with { A = 1 });
    }

    [Fact]
    public void A_jump_lands_after_its_hops()
    {
        using var game = new TestGame();
        var thing = Thing(new(-2, 1));
        thing.JumpTo(new(2, 1), 3, 2, 1).With(Ease.Linear);
        // Two hops share one second: at 0.25 the first is at its top, 1 + 3 = 4, and at 0.5 the
        // thing touches down between them.
        game.Run(0.25);
        Near(new(-1, 4), thing.Position);
        game.Run(0.25);
        Near(new(0, 1), thing.Position);
        game.Run(0.5);
        Assert.Equal(new(2, 1), thing.Position);
    }

    [Fact]
    public void A_way_begins_where_the_thing_stands_and_can_turn_it_ahead()
    {
        using var game = new TestGame();
        var thing = Thing(new(-1, 0));
        // The way is 1 + 3 = 4 units long, counted from where the thing stands, at an even speed:
        // 0.8 units after 0.2 seconds, and 2 units, one past the corner, after 0.5.
        thing.MoveAlong([new(0, 0), new(0, 3)], 1, smooth: false, face: true).With(Ease.Linear);
        game.Run(0.2);
        Near(new(-0.2f, 0), thing.Position);
        Near(new(1, 0), thing.Up);
        game.Run(0.3);
        Near(new(0, 1), thing.Position);
        Near(new(0, 1), thing.Up);
        // Started halfway along the first way, but the delay lets that one finish. The start is
        // read then, so the closed way returns to (0, 3) and not to (0, 1).
        thing.MoveAlong([new(3, 3), new(3, 0)], 0.5f, closed: true).With(Ease.Linear).Delay(0.5f);
        game.Run(1.1);
        Near(new(0, 3), thing.Position);
    }

    [Fact]
    public void Punches_and_shakes_leave_the_place_and_come_back()
    {
        using var game = new TestGame();
        Transform punched = Thing(new(1, 1)), shaken = Thing(new(1, 1));
        punched.PunchScale(0.5f, 0.5f);
        shaken.ShakePlace(0.5f, 0.4f);
        float widest = 0, smallest = 9, farthest = 0;
        for (var i = 0; i < 30; i++)
        {
            game.Step();
            widest = Math.Max(widest, punched.LocalScale.X);
            smallest = Math.Min(smallest, punched.LocalScale.X);
            farthest = Math.Max(farthest, Vector2.Distance(shaken.Position, new(1, 1)));
        }
        Assert.InRange(widest, 1.4f, 1.5f);
        Assert.InRange(smallest, 0.5f, 0.8f);
        Assert.InRange(farthest, 0.3f, 0.4f);
        Assert.Equal(Vector2.One, punched.LocalScale);
        Assert.Equal(new(1, 1), shaken.Position);
    }

    [Fact]
    public void A_punch_into_a_swinging_thing_ends_where_that_rested()
    {
        using var game = new TestGame();
        var thing = Thing();
        // A new punch and shake come long before the 0.4 seconds of the previous ones are over.
        // Taking the displaced value as the resting place would leave the thing off zero.
        for (var i = 0; i < 3; i++)
        {
            thing.PunchTurn(18, 0.4f);
            thing.ShakePlace(0.4f);
            game.Run(0.07);
        }
        game.Run(1);
        Assert.Equal((0, Vector2.Zero), (thing.LocalRotation, thing.LocalPosition));
    }

    [Fact]
    public void Shaking_does_not_change_the_battle()
    {
        // The first number after seed 7 is noted and the seed set again. A shake that drew from
        // Rand would use that number up.
        using var game = new TestGame(7);
        var expected = Rand.Value;
        Rand.Seed(7);
        Thing().ShakePlace(1);
        game.Run(0.5);
        Assert.Equal(expected, Rand.Value);
    }

    [Fact]
    public void Numbers_run_through_any_method()
    {
        using var game = new TestGame();
        var owner = Thing();
        float given = -1, held = 4;
        Tweens.Drive(owner, 10, 20, 0.5f, v => given = v).With(Ease.Linear);
        Tweens.Drive(owner, () => held, v => held = v, 8, 0.5f).With(Ease.Linear);
        // Changed after the tween was made but before its first step: the start is 6, and halfway
        // to 8 is 7. A start read at once would give 6.
        held = 6;
        game.Run(0.25);
        Assert.Equal(15, given, 0.01f);
        Assert.Equal(7, held, 0.01f);
        Assert.True(Tweens.Running(owner));
        Tweens.Stop(owner);
        Assert.False(Tweens.Running(owner));
    }

    [Fact]
    public void A_sequence_plays_its_parts_in_order_again_and_backwards()
    {
        using var game = new TestGame();
        var thing = Thing();
        // One pass takes 0.6 seconds: the move to 1 with the scale beside it, the call at 0.2, a
        // wait until 0.4, then the move to 3. Insert puts its call at 0.1, although it is added
        // last.
        Tween Row() => Tweens.Sequence(thing.Host)
            .Append(thing.MoveXTo(1, 0.2f).With(Ease.Linear).Then(Note("right")))
            .Join(thing.ScaleTo(2, 0.1f))
            .Append(Note("call"))
            .AppendWait(0.2f)
            .Append(thing.MoveXTo(3, 0.2f).With(Ease.Linear))
            .Insert(0.1f, Note("early"));
        Row().Loop(2).Then(Note("end"));
        game.Run(0.1);
        Near(new(0.5f, 0), thing.Position);
        Near(new(2, 2), thing.LocalScale);
        game.Run(0.4);
        Near(new(2, 0), thing.Position);
        game.Run(0.2);
        Near(new(0.5f, 0), thing.Position);
        game.Run(0.5);
        Near(new(3, 0), thing.Position);
        Assert.Equal("early right call early right call end", Heard());

        thing.Position = default;
        Row().BackAndForth(2);
        // 0.1 seconds into the way back is time 0.5 of the row, midway between 1 and 3. At 1.1
        // seconds it is at time 0.1 again.
        game.Run(0.7);
        Near(new(2, 0), thing.Position);
        game.Run(0.4);
        Near(new(0.5f, 0), thing.Position);
        game.Run(0.1);
        Near(new(0, 0), thing.Position);
        Row();
        game.Run(0.1);
        Tweens.Stop(thing);
        game.Run(1);
        Near(new(0.5f, 0), thing.Position);
    }

    [Fact]
    public void A_call_may_start_the_next_tween_and_a_failing_one_harms_nobody()
    {
        using var game = new TestGame().Expect("A tween's call on Thing");
        Transform bad = Thing(), good = Thing();
        // Both tweens end in the same step, so an exception that broke off the update could cost
        // the other one its call.
        bad.MoveXTo(1, 0.1f).Then(() => throw new InvalidOperationException());
        good.MoveXTo(1, 0.1f).Then(() => good.MoveXTo(0, 0.1f).Then(Note("back")));
        game.Run(0.3);
        Assert.Equal("back", Heard());
        Near(new(0, 0), good.Position);
    }

    [Fact]
    public void Nothing_is_allocated_while_they_run_or_start_again()
    {
        using var game = new TestGame();
        var thing = Thing();
        void Round()
        {
            for (var i = 0; i < 50; i++)
            {
                thing.MoveTo(new(i, 0), 0.05f).With(Ease.OutBack);
                thing.MoveAlong([new(i, 0), new(1, 2), new(3, 4)], 0.05f);
            }
            game.Run(0.1);
        }
        // Two rounds come first so that storage can grow to the size it needs. The measured round
        // starts 100 tweens, so one object for each would far exceed 200 bytes.
        Round();
        Round();
        var before = GC.GetAllocatedBytesForCurrentThread();
        Round();
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 200);
    }
}
