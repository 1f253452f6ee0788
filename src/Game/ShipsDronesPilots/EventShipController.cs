namespace Torvane;

/// <summary>The ship that belongs to an event.</summary>
[StandIn]
public partial class EventShipController : Component
{
    public void SetLevel(int lvl) { }
}
