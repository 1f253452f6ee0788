using System.Numerics;

namespace Torvane.Engine;

/// <summary>All running tweens, and those that drive more than a transform or a colour.</summary>
public static class Tweens
{
    static readonly List<TweenState> running = [];
    static readonly Stack<TweenState> spare = new();

    static readonly Channel number = Channel.Of<Action<float>>(_ => 0, (set, value) => set(value));

    /// <summary>
    /// Drives a number that a method takes: <c>Tweens.Drive(this, 0, 1, 0.5f, v => bar.Amount = v)</c>.
    /// The owner is found by <see cref="Stop"/>, and with its destruction the tween ends.
    /// </summary>
    public static Tween Drive(object owner, float from, float to, float seconds, Action<float> set)
    {
        var state = Drive(owner, to, seconds, set);
        state.Expect(from);
        return new(state);
    }

    /// <summary>Drives a number from what it is when the tween begins.</summary>
    public static Tween Drive(object owner, Func<float> get, Action<float> set, float to, float seconds)
    {
        var state = Drive(owner, to, seconds, set);
        state.Getter = get;
        return new(state);
    }

    public static Tween To(object target, Channel channel, float end, float seconds) => To(target, channel, new Vector4(end, 0, 0, 0), seconds);
    public static Tween To(object target, Channel channel, Vector2 end, float seconds) => To(target, channel, new Vector4(end, 0, 0), seconds);
    public static Tween To(object target, Channel channel, Color end, float seconds) => To(target, channel, Channel.Pack(end), seconds);

    /// <summary>
    /// Tweens one after another or together: see <see cref="Tween.Append(Tween)"/>, <see cref="Tween.Join"/> and <see cref="Tween.Insert(float, Tween)"/>.
    /// </summary>
    public static Tween Sequence(object owner) => new(Start(TweenState.Form.Sequence, owner, 0));

    /// <summary>Moves nothing. Other than a delayed call it can be paused, looped and put into a sequence.</summary>
    public static Tween Wait(object owner, float seconds) => new(Start(TweenState.Form.Wait, owner, seconds));

    /// <summary>Stops all tweens of a target where they stand; their calls do not come.</summary>
    public static void Stop(object target) => Each(target, static s => s.Stop());

    public static void Pause(object target) => Each(target, static s => s.Hold(true));

    public static void Resume(object target) => Each(target, static s => s.Hold(false));

    public static bool Running(object target)
    {
        foreach (var state in running)
            if (state is { Ended: false } && ReferenceEquals(state.Owner, target))
                return true;
        return false;
    }

    internal static TweenState Start(TweenState.Form form, object owner, float seconds, Channel channel = null, Vector4 end = default)
    {
        var state = spare.Count > 0 ? spare.Pop() : new();
        state.Renew(form, owner, seconds);
        state.Channel = channel;
        state.End = end;
        running.Add(state);
        return state;
    }

    /// <summary>The punch or shake that moves a value already, or null.</summary>
    internal static TweenState Swinging(object subject, Channel channel)
    {
        foreach (var state in running)
            if (state is { Swings: true } && ReferenceEquals(state.Subject, subject) && state.Channel == channel)
                return state;
        return null;
    }

    /// <summary>Hands a tween over to a sequence.</summary>
    internal static void Release(TweenState state) => running[running.LastIndexOf(state)] = null;

    internal static void Step()
    {
        // What the calls of this step start begins with the next one.
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            if (running[i] is not { Ended: false } state)
                continue;
            try
            {
                state.Step();
            }
            catch (Exception exception)
            {
                state.Stop();
                Log.Error(exception, $"A tween of {state}");
            }
        }

        var kept = 0;
        for (var i = 0; i < running.Count; i++)
        {
            if (running[i] is not { } state)
                continue;
            if (state.Ended)
                Free(state);
            else
                running[kept++] = state;
        }
        running.RemoveRange(kept, running.Count - kept);
    }

    internal static void Reset() => running.Clear();

    static Tween To(object target, Channel channel, Vector4 end, float seconds) =>
        new(Start(TweenState.Form.Straight, target, seconds, channel, end));

    static TweenState Drive(object owner, float to, float seconds, Action<float> set)
    {
        var state = Start(TweenState.Form.Straight, owner, seconds, number, new(to, 0, 0, 0));
        state.Subject = set;
        return state;
    }

    static void Each(object target, Action<TweenState> act)
    {
        for (var i = 0; i < running.Count; i++)
            Each(running[i], target, act);
    }

    static void Each(TweenState state, object target, Action<TweenState> act)
    {
        if (state is not { Ended: false })
            return;
        if (ReferenceEquals(state.Owner, target))
            act(state);
        else if (state.Parts != null)
            foreach (var (part, _) in state.Parts)
                Each(part, target, act);
    }

    static void Free(TweenState state)
    {
        if (state.Parts != null)
            foreach (var (part, _) in state.Parts)
            {
                if (!part.Ended)
                    part.Stop();
                Free(part);
            }
        state.Forget();
        spare.Push(state);
    }
}
