namespace Torvane;

/// <summary>Makes one wing the mirror image of another while a boss is put together. In the game it does nothing.</summary>
public class WKAttachWingInvert : Component
{
    public Transform target;

    public void Refresh()
    {
        target.LocalPosition = Transform.LocalPosition * new Vector2(-1, 1);
        target.LocalRotation = -Transform.Rotation;
        target.LocalScale = Transform.LocalScale * new Vector2(-1, 1);
    }
}
