namespace Torvane.Engine;

/// <summary>Marks what the game does without, as accounts and a cloud. It is called as if it were there, and gives a neutral answer.</summary>
[AttributeUsage(AttributeTargets.All, AllowMultiple = false, Inherited = false)]
public sealed class StandInAttribute : Attribute;
