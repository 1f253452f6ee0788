/*
 * Compares each frame's position with the last one and turns toward the step between them, by a
 * limited angle.
 */
namespace Torvane;

/// <summary>Turns its object to where it is moving.</summary>
public sealed class WKSteerOnMove : Component
{
    public float speed = 10;                      // degrees a second

    Vector2? prevPos;

    /// <summary>
    /// Without this, a jump made while disabled would count as movement.
    /// </summary>
    protected override void OnEnabled() => prevPos = null;

    protected override void OnFrame()
    {
        var at = Transform.Position;
        if (prevPos is { } from && Vector2.DistanceSquared(from, at) >= 1e-10f)
        {
            // At speed 10, a frame of 0.02 s turns it 0.2 degrees at most.
            var most = Time.Delta * speed;
            Transform.Rotation += Math.Clamp(QorUtil.GetShortestTurn(Transform.Rotation, QorUtil.GetZangleFromTwoPosition(from, at)), -most, most);
        }
        prevPos = at;
    }
}
