namespace Torvane;

/// <summary>The ball that a boss and the ship play.</summary>
[StandIn]
public partial class WKPongBall : Component
{
    public static WKPongBall instance;

    public bool isMoving;
    public Body rig;
}
