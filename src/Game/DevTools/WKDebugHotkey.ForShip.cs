namespace Torvane;

public partial class WKDebugHotkey
{
    public int startShip;            // the ship that the panel wants, or 0

    /// <summary>The deaths of a ship that cannot die.</summary>
    [StandIn]
    public void CountDeath() { }
}
