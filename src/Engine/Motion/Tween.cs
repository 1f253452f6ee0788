using System.Numerics;

namespace Torvane.Engine;

/// <summary>
/// A value on its way: <c>transform.MoveTo(place, 0.4f).With(Ease.OutBack).Then(Hide)</c>. It begins in the next tween step, from
/// the value found there. This is a handle: a tween that has ended, or none at all, can be stopped or asked without harm.
/// </summary>
public readonly struct Tween
{
    readonly TweenState state;
    readonly int life;

    internal Tween(TweenState state) => (this.state, life) = (state, state.Life);

    internal TweenState State => state != null && state.Life == life ? state : null;

    /// <summary>True from its making to its end, while it waits or is paused, too.</summary>
    public bool Running => State != null;

    public Tween With(Ease ease)
    {
        if (State is { } s)
            s.Ease = ease;
        return this;
    }

    /// <summary>Waits before it begins; the value is read after that.</summary>
    public Tween Delay(float seconds)
    {
        if (State is { } s)
            s.Delay = seconds;
        return this;
    }

    /// <summary>Runs so many times, each from the start again; -1 never ends.</summary>
    public Tween Loop(int times = -1) => Loop(times, false);

    /// <summary>Runs there and back in turn; so many legs, -1 never ends. Two are once there and back.</summary>
    public Tween BackAndForth(int legs = -1) => Loop(legs, true);

    /// <summary>The duration it was given counts as units (or degrees) for each second.</summary>
    public Tween BySpeed()
    {
        if (State is { } s)
            s.BySpeed = true;
        return this;
    }

    /// <summary>The end it was given counts from the start.</summary>
    public Tween Relative()
    {
        if (State is { } s)
            s.Relative = true;
        return this;
    }

    /// <summary>Keeps to whole numbers.</summary>
    public Tween Snap(bool on = true)
    {
        if (State is { } s)
            s.Snap = on;
        return this;
    }

    /// <summary>Its own time scale; may change while it runs.</summary>
    public Tween Rate(float scale)
    {
        if (State is { } s)
            s.Rate = Math.Max(0, scale);
        return this;
    }

    /// <summary>Runs while the game's time stands still, too.</summary>
    public Tween Unscaled(bool on = true)
    {
        if (State is { } s)
            s.Unscaled = on;
        return this;
    }

    /// <summary>Puts the value somewhere at once and starts from there.</summary>
    public Tween From(float value) => From(new Vector4(value, 0, 0, 0));
    public Tween From(Vector2 value) => From(new Vector4(value, 0, 0));
    public Tween From(Color value) => From(Channel.Pack(value));

    /// <summary>What is called at the end, once; null takes it away. A tween that is stopped calls nothing.</summary>
    public Tween Then(Action call)
    {
        if (State is { } s)
            s.OnEnd = call;
        return this;
    }

    /// <summary>What is called at the end of each loop, the last one included.</summary>
    public Tween EachLoop(Action call)
    {
        if (State is { } s)
            s.OnLoop = call;
        return this;
    }

    public void Pause() => State?.Hold(true);

    public void Resume() => State?.Hold(false);

    /// <summary>Ends it where it stands.</summary>
    public void Stop() => State?.Stop();

    /// <summary>Into a sequence: after all that it holds so far.</summary>
    public Tween Append(Tween next) => Insert(SequenceEnd, next);

    /// <summary>Into a sequence: together with the one put in last.</summary>
    public Tween Join(Tween next) => Insert(State?.LastPut ?? 0, next);

    /// <summary>Into a sequence: at a time from its start.</summary>
    public Tween Insert(float at, Tween next)
    {
        if (State is { } s && next.State is { } child)
        {
            Tweens.Release(child);
            s.Take(child, at);
        }
        return this;
    }

    /// <summary>Into a sequence: a call after all that it holds so far.</summary>
    public Tween Append(Action call) => Insert(SequenceEnd, call);

    public Tween Insert(float at, Action call) => Insert(at, Tweens.Wait(null, 0).Then(call));

    /// <summary>Into a sequence: a rest after all that it holds so far.</summary>
    public Tween AppendWait(float seconds) => Insert(SequenceEnd, Tweens.Wait(null, seconds));

    float SequenceEnd => State?.Duration ?? 0;

    Tween Loop(int legs, bool backAndForth)
    {
        if (State is { } s)
            (s.Legs, s.BackAndForth) = (legs == 0 ? 1 : legs, backAndForth);
        return this;
    }

    Tween From(Vector4 value)
    {
        State?.StartFrom(value);
        return this;
    }
}
