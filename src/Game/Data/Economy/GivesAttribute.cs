namespace Torvane;

/// <summary>Marks a method that tells what a place gives to keep: it returns a <see cref="Source"/>, and stands beside what gives it.</summary>
[AttributeUsage(AttributeTargets.Method)]
sealed class GivesAttribute : MarkAttribute;
