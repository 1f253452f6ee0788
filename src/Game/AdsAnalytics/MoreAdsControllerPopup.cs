namespace Torvane;

/// <summary>The makers' other games.</summary>
[StandIn]
public partial class MoreAdsControllerPopup : SingletonPopup<MoreAdsControllerPopup>
{
    public static void Show() { }
}
