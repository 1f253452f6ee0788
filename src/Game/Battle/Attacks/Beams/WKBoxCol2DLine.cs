namespace Torvane;

/// <summary>Stretches a box from its object to a target: the part of a beam that hurts.</summary>
public sealed class WKBoxCol2DLine : Component
{
    public Transform target;
    public BoxCollider box;
    public float width = 0.5f;
    public LineBeamAnimator lba;                  // the picture of the beam: one or the other
    public LineRenderer lr;

    protected override void OnBegin() => box ??= Get<BoxCollider>();

    protected override void OnFrame() => UpdateLine();

    public void UpdateLine()
    {
        if (box == null)
            return;
        var scale = box.Transform.Scale.X;
        box.On = target != null && scale != 0;
        if (!box.On)
            return;
        lba?.endObj = target;
        lr?.Set(Transform.Position, target.Position);
        var way = target.Position - box.Transform.Position;
        var length = way.Length() / scale;
        box.Transform.Rotation = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
        box.Size = new(length, width);
        box.Offset = new(length / 2, 0);
    }
}
