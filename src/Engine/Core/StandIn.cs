namespace Torvane.Engine;

/// <summary>Marks what is called already but not built yet: it gives a neutral answer until then.</summary>
[AttributeUsage(AttributeTargets.All, AllowMultiple = false, Inherited = false)]
public sealed class StandInAttribute : Attribute;
