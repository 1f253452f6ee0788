namespace Torvane;

/// <summary>The clock of the matches with random ships.</summary>
[StandIn]
public static partial class PVPRandomModeController
{
    public static bool isInit => false;

    public static void Init(bool isOnline, long remainTimeMs) { }
}
