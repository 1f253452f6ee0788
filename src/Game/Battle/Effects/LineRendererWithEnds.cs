namespace Torvane;

/// <summary>Keeps a line on two things, and an effect at its second end.</summary>
public sealed class LineRendererWithEnds : Component
{
    public LineRenderer lineRenderer;
    public Transform end1, end2, endFx;

    protected override void OnLateFrame()
    {
        lineRenderer.Set(end1.Position, end2.Position);
        endFx?.Position = end2.Position;
    }
}
