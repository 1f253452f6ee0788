/*
 * OnFrame compares localScale with the copy last applied and rewrites the parts only when they
 * differ, so a part resized elsewhere keeps that size until localScale changes.
 */
namespace Torvane;

/// <summary>Gives several parts one size. A clip drives it.</summary>
public class WKTransforms : Component
{
    public List<Transform> transforms = [];
    public Vector2 localScale;

    Vector2 _localScale;

    public void UpdateProperties()
    {
        _localScale = localScale;
        foreach (var part in transforms)
            part.LocalScale = localScale;
    }

    protected override void OnFrame()
    {
        if (Vector2.DistanceSquared(localScale, _localScale) >= 1e-10f)
            UpdateProperties();
    }
}
