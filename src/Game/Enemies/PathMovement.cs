namespace Torvane;

/// <summary>Moves an object along a list of points.</summary>
[StandIn]
public partial class PathMovement : Component
{
    public bool cuverPath;
    public float durationMove, delayTimeStart;
}
