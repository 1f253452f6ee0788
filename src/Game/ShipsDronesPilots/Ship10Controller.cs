namespace Torvane;

/// <summary>The balls that guard ship 10.</summary>
[StandIn]
public partial class Ship10Controller : Component
{
    public int countBall;

    public void CheckBallState() { }
}
