namespace Torvane;

/// <summary>Pins its object to a place within its parent.</summary>
public class WKAnchor : Component
{
    public Vector2 anchorPosition;         // zero is where it stands when it wakes

    protected override void OnWake()
    {
        if (anchorPosition == default)
            anchorPosition = Transform.LocalPosition;
    }

    protected override void OnLateFrame()
    {
        if (Transform.LocalPosition != anchorPosition)
            Transform.LocalPosition = anchorPosition;
    }
}
