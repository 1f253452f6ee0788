namespace Torvane;

/// <summary>Moves a whole wave.</summary>
[StandIn]
public partial class MoveWave : Component
{
    public float moveSpeedMult = 1;
}
