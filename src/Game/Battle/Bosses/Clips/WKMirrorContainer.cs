namespace Torvane;

/// <summary>Marks what holds the limbs of a boss, each below a child of its own.</summary>
public sealed class WKMirrorContainer : Component;
