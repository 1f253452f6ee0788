namespace Torvane.Engine;

/// <summary>Routines and delayed calls of a component.</summary>
public abstract partial class Component
{
    internal bool hasRoutines, hasDelayedCalls;

    /// <summary>How often all its routines were ended.</summary>
    internal int haltings;

    /// <summary>Starts a routine; its first step runs inside this call. On a hidden object it does nothing.</summary>
    public Routine Run(IEnumerator<Wait> steps) => Routines.Start(this, steps);

    public void Halt(Routine routine) => routine?.End();

    /// <summary>Ends all routines of this component.</summary>
    public void HaltAll() => Routines.EndAll(this);

    /// <summary>Calls a method after some scaled seconds, hidden or not; in the next frame at the earliest.</summary>
    public void After(float seconds, Action call) => DelayedCalls.Add(this, seconds, 0, call);

    /// <summary>Calls a method again and again, the first time after <paramref name="first"/> scaled seconds.</summary>
    public void Every(float first, float period, Action call) => DelayedCalls.Add(this, first, Math.Max(period, 0.001f), call);

    /// <summary>Drops every pending call of a method.</summary>
    public void Cancel(Action call) => DelayedCalls.Cancel(this, call);

    public void CancelAll() => DelayedCalls.CancelAll(this);
}
