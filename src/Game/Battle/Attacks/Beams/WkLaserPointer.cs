namespace Torvane;

/// <summary>A line from its object to a pointer beside it.</summary>
public sealed class WkLaserPointer : Component
{
    public Transform laserPointer;
    public LineRenderer laserLine;

    protected override void OnFrame()
    {
        if (laserPointer != null && laserLine is { Count: > 1 })
            laserLine[1] = laserPointer.LocalPosition;
    }
}
