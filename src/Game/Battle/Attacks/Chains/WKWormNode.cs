namespace Torvane;

/// <summary>A piece of a worm.</summary>
public sealed class WKWormNode : Component
{
    /// <summary>What is seen of it, and swells.</summary>
    public Transform container;
}
