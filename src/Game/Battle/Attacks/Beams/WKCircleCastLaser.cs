namespace Torvane;

/// <summary>Sees what lies in its light, along its up axis. What that means is up to whoever reads it.</summary>
public class WKCircleCastLaser : Component
{
    public int targetLayers;
    public float width = 1, length = 15;

    public readonly List<Hit> hits = [];

    protected override void OnFrame() => Physics.CastCircle(Transform.Position, width / 2, Transform.Up, length, targetLayers, hits);
}
