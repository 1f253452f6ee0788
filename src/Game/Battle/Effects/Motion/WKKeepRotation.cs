namespace Torvane;

/// <summary>Keeps its object upright whatever its parents do, or its head turned away from something; on request its size, too.</summary>
public class WKKeepRotation : Component
{
    public Transform awayFrom;
    public float _oriRot;
    public bool resetScale, keepScale;

    public void Align() => Transform.Rotation = awayFrom == null ? _oriRot : QorUtil.GetZangleFromTwoPosition(awayFrom, Transform);

    public void Scale() => WKKeepScale.SetSize(Transform, Vector2.One);

    protected override void OnEnabled()
    {
        if (resetScale)
            Scale();
    }

    protected override void OnBegin() => Align();

    protected override void OnLateFrame()
    {
        Align();
        if (keepScale)
            Scale();
    }
}
