namespace Torvane;

public partial class Rentmanager
{
    /// <summary>The live-operation offer of the day, or nothing.</summary>
    [StandIn]
    public static LiveOps currentLiveOps;
}
