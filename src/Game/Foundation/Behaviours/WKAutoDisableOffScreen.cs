namespace Torvane;

/// <summary>Hides its object once it has left the screen.</summary>
public sealed class WKAutoDisableOffScreen : Component
{
    public Vector2 offset; // how far beyond the edge

    protected override void OnPhysicsStep()
    {
        var at = Vector2.Abs(Transform.Position);
        if (at.X > GameManager.screenHalfWidth + offset.X || at.Y > GameManager.screenHalfHeight + offset.Y)
            Host.SetActive(false);
    }
}
