namespace Torvane;

public static partial class PilotManager
{
    /// <summary>Gives a pilot the energy that grew since the last time.</summary>
    [StandIn]
    public static void UpdatePilotEnergy(int pilot) { }
}
