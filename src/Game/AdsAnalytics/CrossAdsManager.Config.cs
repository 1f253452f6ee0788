namespace Torvane;

public static partial class CrossAdsManager
{
    /// <summary>Nothing until it was loaded.</summary>
    [StandIn]
    public static CrossAdsConfig config => null;
}
