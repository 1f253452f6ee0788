namespace Torvane;

/// <summary>Leaves its parent as soon as it wakes.</summary>
public class DetachOnAwake : Component
{
    public Vector2? pos;                          // where to, if not where it stands
    public float? rot;

    protected override void OnWake()
    {
        Transform.SetParent(null);
        Transform.Position = pos ?? Transform.Position;
        Transform.Rotation = rot ?? Transform.Rotation;
    }
}
