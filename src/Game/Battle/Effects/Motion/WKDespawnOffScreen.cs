namespace Torvane;

/// <summary>Back to the pool with what has left the screen.</summary>
public class WKDespawnOffScreen : Component
{
    public float offsetX, offsetY;                // above 0 it goes before it reaches the edge

    protected override void OnPhysicsStep()
    {
        var at = Vector2.Abs(Transform.Position);
        if (offsetX + at.X > GameManager.screenHalfWidth || offsetY + at.Y > GameManager.screenHalfHeight)
            PoolUtils.Despawn(Transform, false);
    }
}
