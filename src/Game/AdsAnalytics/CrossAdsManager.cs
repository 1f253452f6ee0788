namespace Torvane;

/// <summary>The maker's other games.</summary>
[StandIn]
public static partial class CrossAdsManager
{
    /// <summary>Nothing until it was loaded.</summary>
    public static CrossAdsConfig config => null;

    public static void HideFloatAds() { }

    /// <summary>A small advertisement over a result.</summary>
    public static void ShowFloatAds() { }

    public static void CheckLoadAdTexture() { }
}
