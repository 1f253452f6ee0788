namespace Torvane;

/// <summary>Lines that widen as one, and hurt only while they are wide enough. A clip drives the width.</summary>
public class WKLineRendererGroup : Component
{
    public List<LineRenderer> lrs = [];
    public List<Collider> cols = [];
    public float colEnableWidth;
    public float width;

    float _width;

    public void UpdateProperties()
    {
        _width = width;
        foreach (var line in lrs)
            line.Width = width;
        foreach (var collider in cols)
            collider.On = colEnableWidth <= width;
    }

    protected override void OnFrame()
    {
        if (width != _width)
            UpdateProperties();
    }
}
