namespace Torvane.Engine;

/// <summary>What a routine waits for: <c>yield return 0.5f</c>, <see cref="Frame"/>, <see cref="EndOfFrame"/>, another routine, …</summary>
public readonly struct Wait
{
    internal enum Kind : byte { Frame, EndOfFrame, Scaled, Real, Routine, Condition }

    internal readonly Kind kind;
    internal readonly float seconds;
    internal readonly object target;

    Wait(Kind kind, float seconds = 0, object target = null) => (this.kind, this.seconds, this.target) = (kind, seconds, target);

    /// <summary>Until the next frame.</summary>
    public static Wait Frame => new(Kind.Frame);

    /// <summary>Until the end of this frame; from there, until the end of the next.</summary>
    public static Wait EndOfFrame => new(Kind.EndOfFrame);

    /// <summary>Seconds that pass while the game stands still, too.</summary>
    public static Wait Real(float seconds) => new(Kind.Real, seconds);

    /// <summary>Scaled seconds. Even none cost a frame.</summary>
    public static Wait Seconds(float seconds) => new(Kind.Scaled, seconds);

    /// <summary>Until a condition holds; it is asked once a frame, from the next one on.</summary>
    public static Wait Until(Func<bool> condition) => new(Kind.Condition, 0, condition);

    public static implicit operator Wait(float seconds) => Seconds(seconds);

    public static implicit operator Wait(Routine routine) => new(Kind.Routine, 0, routine);
}

/// <summary>A running sequence of steps; ended for good when its object is hidden or destroyed.</summary>
public sealed class Routine
{
    internal readonly Component owner;
    readonly IEnumerator<Wait> steps;
    Wait wait;
    long firstFrame;
    double due;

    internal Routine(Component owner, IEnumerator<Wait> steps) => (this.owner, this.steps) = (owner, steps);

    public bool Ended { get; private set; }

    internal void End() => Ended = true;

    internal void Advance()
    {
        try
        {
            if (!steps.MoveNext())
            {
                Ended = true;
                return;
            }
        }
        catch (Exception exception)
        {
            Ended = true;
            Log.Error(exception, $"A routine of {owner}");
            return;
        }
        wait = steps.Current;
        firstFrame = Time.Frame + 1;
        due = wait.kind switch
        {
            Wait.Kind.Scaled => Time.Now + wait.seconds,
            Wait.Kind.Real => Time.Real + wait.seconds,
            _ => 0,
        };
        if (wait.kind == Wait.Kind.EndOfFrame && !Routines.AtEndOfFrame)
            firstFrame = Time.Frame;
    }

    internal bool IsDue(bool endOfFrame)
    {
        if (Time.Frame < firstFrame || endOfFrame != (wait.kind == Wait.Kind.EndOfFrame))
            return false;
        const double Rounding = 1e-6;
        return wait.kind switch
        {
            Wait.Kind.Scaled => Time.Now >= due - Rounding,
            Wait.Kind.Real => Time.Real >= due - Rounding,
            Wait.Kind.Routine => wait.target is not Routine { Ended: false },
            Wait.Kind.Condition => Holds((Func<bool>)wait.target),
            _ => true,
        };
    }

    bool Holds(Func<bool> condition)
    {
        try
        {
            return condition();
        }
        catch (Exception exception)
        {
            Ended = true;
            Log.Error(exception, $"A routine of {owner}");
            return false;
        }
    }
}

static class Routines
{
    static readonly List<Routine> running = [];

    public static bool AtEndOfFrame { get; private set; }

    public static Routine Start(Component owner, IEnumerator<Wait> steps)
    {
        var routine = new Routine(owner, steps);
        if (!owner.Host.Active || owner.IsDestroyed)
        {
            routine.End();
            return routine;
        }
        var haltings = owner.haltings;
        routine.Advance();
        if (owner.haltings != haltings)
            routine.End(); // its first step hid the object, or ended them all
        if (!routine.Ended)
        {
            running.Add(routine);
            owner.hasRoutines = true;
        }
        return routine;
    }

    public static void EndAll(Component owner)
    {
        owner.haltings++;
        if (!owner.hasRoutines)
            return;
        owner.hasRoutines = false;
        foreach (var routine in running)
            if (ReferenceEquals(routine.owner, owner))
                routine.End();
    }

    /// <summary>Goes on with the routines whose wait is over; those started meanwhile have had their first step.</summary>
    public static void Step(bool endOfFrame)
    {
        AtEndOfFrame = endOfFrame;
        var count = running.Count;
        for (var i = 0; i < count; i++)
            if (!running[i].Ended && running[i].IsDue(endOfFrame))
                running[i].Advance();
        AtEndOfFrame = false;
        if (endOfFrame)
            running.RemoveAll(static routine => routine.Ended);
    }

    public static void Reset() => running.Clear();
}
