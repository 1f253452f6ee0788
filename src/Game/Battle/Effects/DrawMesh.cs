/*
 * Draws a line after the held pointer in steps of equal length, however fast it moves. OnFrame
 * cuts the way since the last step into pieces, and Go adds each to the line and now and then to
 * pointsData. A new press restarts the line, but pointsData grows until ResetData.
 */
namespace Torvane;

/// <summary>A thick line that follows the held pointer in equal steps. Every few steps it notes a point of the way, for whoever reads them.</summary>
public class DrawMesh : Component
{
    public float lineThickness = 0.1f, smoothness = 0.2f, samplePeriodicDistance = 1;
    public readonly List<Vector2> pointsData = [];
    public readonly LineRenderer line = new();

    Vector2 lastMousePosition;
    int period, periodTimer;

    public void ResetData()
    {
        pointsData.Clear();
        line.Count = 0;
    }

    protected override void OnWake()
    {
        period = (int)MathF.Round(samplePeriodicDistance / smoothness);
        line.Width = lineThickness;
        Host.Add(line);
    }

    protected override void OnFrame()
    {
        if (!Input.PointerHeld || Pointer.Taken)
            return;
        var at = PlayerController.TouchPoint;
        if (Input.PointerDown)
        {
            (lastMousePosition, periodTimer) = (at, period);
            line.Set(at);
        }
        var way = at - lastMousePosition;
        // Normalizing a zero vector would give NaN, so a resting pointer gets a zero step.
        var step = way == default ? default : Vector2.Normalize(way) * smoothness;
        // Only whole steps are taken: a way of 0.5 gives two of 0.2, and the other 0.1 counts
        // towards the next frame, as lastMousePosition stops at the last step.
        for (var left = (int)(way.Length() / smoothness); left > 0; left--)
            Go(lastMousePosition + step);
    }

    void Go(Vector2 to)
    {
        line.Points.Add(lastMousePosition = to);
        if (--periodTimer >= 0)
            return;
        periodTimer = period;
        pointsData.Add(to);
    }

    [GalleryPage("Drawing/By hand")]
    static SceneObject Example() => new("Page") { new StarBackground(), new DrawMesh { lineThickness = 0.16f } };
}
