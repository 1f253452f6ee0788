namespace Torvane;

/// <summary>Keeps its object's size on the screen whatever its parents do.</summary>
public class WKKeepScale : Component
{
    public Vector2 oriScale = Vector2.One;
    public bool keepScale = true, keepOnEnable = true;

    public void Keep() => SetSize(Transform, oriScale);

    protected override void OnEnabled()
    {
        if (keepOnEnable)
            Keep();
    }

    protected override void OnFrame()
    {
        if (keepScale)
            Keep();
    }

    /// <summary>A parent of no size has nothing to keep.</summary>
    internal static void SetSize(Transform thing, Vector2 size)
    {
        if (Vector2.DistanceSquared(thing.Scale, size) >= 1e-10f && thing.Parent?.Scale is not { X: 0 } and not { Y: 0 })
            thing.SetLossyScale(size, false);
    }
}
