namespace Torvane;

/// <summary>A template and how many objects of it wait in the shared pool.</summary>
public sealed record PoolEntry(Template Template, int Preload = 1);
