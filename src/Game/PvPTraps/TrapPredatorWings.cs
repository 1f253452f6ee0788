namespace Torvane;

/// <summary>Sends a wave of enemies straight down, each in its column.</summary>
[StandIn]
public partial class TrapPredatorWings : Component
{
    public List<Vector2[]> path = [];
}
