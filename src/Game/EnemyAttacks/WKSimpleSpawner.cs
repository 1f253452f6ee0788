namespace Torvane;

/// <summary>Brings ships into the battle, one at a time.</summary>
[StandIn]
public partial class WKSimpleSpawner : Component
{
    /// <summary>The phase and the shot of its boss that wait while ships of it live.</summary>
    public int[] spawnPhaseShot = [];

    public int GetAliveShipCount() => 0;
}
