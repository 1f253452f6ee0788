namespace Torvane;

public static partial class CrossAdsManager
{
    /// <summary>A small advertisement over a result.</summary>
    [StandIn]
    public static void ShowFloatAds() { }

    [StandIn]
    public static void CheckLoadAdTexture() { }
}
