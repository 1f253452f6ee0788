namespace Torvane;

/// <summary>Keeps an eye on that side of its socket from which it sees the ship.</summary>
public sealed class WKTrackingEye : Component
{
    public Transform eye;
    public float radius = 0.2f;

    protected override void OnFrame()
    {
        if (eye == null || PlayerController.Instance is not { } ship)
            return;
        var way = ship.Transform.Position - eye.Position;
        eye.Position = eye.Parent.Position + (way.Length() < 1e-5f ? default : Vector2.Normalize(way) * radius);
    }
}
