namespace Torvane;

/// <summary>Runs the routines of whoever holds it.</summary>
public sealed class WKCoroutineDummy : Component;
