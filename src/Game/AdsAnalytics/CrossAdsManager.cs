namespace Torvane;

/// <summary>The maker's other games.</summary>
[StandIn]
public static partial class CrossAdsManager
{
    public static void HideFloatAds() { }
}
