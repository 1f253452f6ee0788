/*
 * Moves its object towards the ship each frame without overshooting, and hands it back to the pool
 * once within 0.3 units.
 */
namespace Torvane;

/// <summary>Flies to the ship, and is gone there.</summary>
public sealed class FollowingSoul : Component
{
    const float Speed = 12, Home = 0.3f;

    protected override void OnFrame()
    {
        // Without a ship the way is zero, which counts as having arrived, so the object is
        // despawned.
        var way = Player.Instance is { } ship ? ship.Transform.Position - Transform.Position : default;
        if (way.Length() < Home)
        {
            PoolUtils.Despawn(Transform, false);
            return;
        }
        Transform.Position += WKUtils.Normalized(way) * Math.Min(way.Length(), Speed * Time.Delta);
    }
}
