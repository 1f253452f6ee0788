namespace Torvane;

/// <summary>The wings that a drone lends the ship.</summary>
[StandIn]
public partial class DroneWings : Component
{
    public void SetInfo(float duration) { }
}
