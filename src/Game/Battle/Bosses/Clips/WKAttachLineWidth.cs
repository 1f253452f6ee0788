namespace Torvane;

/// <summary>Keeps a line as wide as another one, or in proportion to it.</summary>
public class WKAttachLineWidth : Component
{
    public LineRenderer lrFrom, lrTo;
    public float mult = 1;

    public float width;

    protected override void OnFrame()
    {
        width = lrFrom.Width * mult;
        lrTo.Width = width;
    }
}
