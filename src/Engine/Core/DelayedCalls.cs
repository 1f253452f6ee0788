/*
 * Keeps the calls asked for through Component.After and Every in one list, which Run walks in the
 * order of asking, calling those that are due. Cancelling only marks a call; Run drops the marked
 * ones after its walk, so actions may add or cancel calls meanwhile without shifting places.
 */
namespace Torvane.Engine;

/// <summary>Calls that come later, once or again and again, in scaled time. They survive hiding and die with their component.</summary>
static class DelayedCalls
{
    sealed class Call
    {
        public Component owner;
        public Action action;
        public double due;
        public float period;
        public long firstFrame;
        public bool cancelled;
    }

    static readonly List<Call> pending = [];

    public static void Add(Component owner, float seconds, float period, Action action)
    {
        if (owner.IsDestroyed)
            return;
        pending.Add(new() { owner = owner, action = action, due = Time.Now + seconds, period = period, firstFrame = Time.Frame + 1 });
        owner.hasDelayedCalls = true;
    }

    public static void Cancel(Component owner, Action action)
    {
        foreach (var call in pending)
            if (ReferenceEquals(call.owner, owner) && call.action == action)
                call.cancelled = true;
    }

    public static void CancelAll(Component owner)
    {
        if (!owner.hasDelayedCalls)
            return;
        owner.hasDelayedCalls = false;
        foreach (var call in pending)
            if (ReferenceEquals(call.owner, owner))
                call.cancelled = true;
    }

    public static void Run()
    {
        const double Rounding = 1e-6;
        var count = pending.Count;
        for (var i = 0; i < count; i++)
        {
            var call = pending[i];
            // Catches up after a long frame: with period 0.1, due 1.0 and Now 1.25 it calls for
            // 1.0, 1.1 and 1.2 and leaves due at 1.3.
            while (!call.cancelled && Time.Frame >= call.firstFrame && Time.Now >= call.due - Rounding)
            {
                // Settled before the call, so that an action that throws is not repeated for the
                // same due time, and one that cancels itself ends the loop.
                if (call.period > 0)
                    call.due += call.period;
                else
                    call.cancelled = true;
                try
                {
                    call.action();
                }
                catch (Exception exception)
                {
                    Log.Error(exception, $"A delayed call of {call.owner}");
                }
            }
        }
        pending.RemoveAll(static call => call.cancelled);
    }

    public static void Reset() => pending.Clear();
}
