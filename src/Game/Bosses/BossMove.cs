/*
 * Keeps the speed of a boss, 1 unless it is set otherwise.
 */
namespace Torvane;

/// <summary>Moves a boss.</summary>
[StandIn]
public partial class BossMove : Component
{
    public float speed = 1;

    public void SetMoveSpeedMult(float spdMult) { }
}
