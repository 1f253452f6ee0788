namespace Torvane;

/// <summary>Ship 12 flies as a ship or as a robot.</summary>
[StandIn]
public partial class Ship12Controller : Component
{
    public static Ship12Controller instance;

    public void TransformRobot() { }
    public void TransformShip() { }

    protected override void OnWake() => instance = this;
}
