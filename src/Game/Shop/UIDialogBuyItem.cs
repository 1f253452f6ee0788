namespace Torvane;

/// <summary>Offers one item.</summary>
[StandIn]
public static partial class UIDialogBuyItem
{
    public static void CallShowGoldEnough(int goldCost) => ToastManager.Show("Not enough gold!");
    public static void ShowNotEnoughCrystal(int cost) => ToastManager.Show("Not enough crystals!");
    public static void ShowGoldAds() { }
    public static void ShowCrystalAds() { }
}
