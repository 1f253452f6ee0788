namespace Torvane.Engine;

/// <summary>
/// Marks a static method without arguments that measures something and returns <see cref="Figure"/>s. <c>./bench</c> finds it.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class BenchAttribute : MarkAttribute
{
    /// <summary>It draws, so it is run with the window open.</summary>
    public bool Window { get; init; }
}

/// <summary>One line of the bench: what was measured, and what it is compared with, if anything.</summary>
public readonly record struct Figure(string Name, double Value, string Against = null);
