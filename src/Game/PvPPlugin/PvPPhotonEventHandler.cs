namespace Torvane;

/// <summary>The connection to the live matches.</summary>
[StandIn]
public partial class PvPPhotonEventHandler : Component
{
    public static bool isReconnect;

    /// <summary>Seconds on the clock that all players of a match share.</summary>
    public static double NetworkTime => Time.Real;

    public static void Disconnect() { }
}
