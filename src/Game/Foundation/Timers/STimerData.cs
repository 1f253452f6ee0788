namespace Torvane.Torm.Utilitys.Timer;

/// <summary>An action and its moment, in seconds from the start.</summary>
public readonly record struct STimerData(float Time, Action Action)
{
    /// <summary>By time; entries without an action come last.</summary>
    public static readonly Comparison<STimerData> Comparer = static (a, b) =>
        a.Action == null || b.Action == null ? (a.Action == null).CompareTo(b.Action == null) : a.Time.CompareTo(b.Time);
}
