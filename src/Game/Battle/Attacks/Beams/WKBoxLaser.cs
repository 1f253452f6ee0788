namespace Torvane;

/// <summary>One laser of a group: its line, the box that hurts, and what paints its target.</summary>
public sealed class WKBoxLaser : Component
{
    public LineRenderer line;
    public BoxCollider box;
    public SceneObject painter;
}
