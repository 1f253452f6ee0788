/*
 * Copies the parts' positions into the line each frame, in list order and relative to each part's
 * own parent.
 */
namespace Torvane;

/// <summary>A line through moving parts.</summary>
public class WKLineRendererPoints : Component
{
    public List<Transform> points = [];
    public LineRenderer lr;

    public void UpdatePoints()
    {
        lr.Count = points.Count;
        for (var i = 0; i < points.Count; i++)
            lr[i] = points[i].LocalPosition;
    }

    protected override void OnFrame() => UpdatePoints();
}
