namespace Torvane;

/// <summary>Offers one item.</summary>
[StandIn]
public static partial class UIDialogBuyItem
{
    public static void ShowGoldAds() { }
    public static void ShowCrystalAds() { }
}
