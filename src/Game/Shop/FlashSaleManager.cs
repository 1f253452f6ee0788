namespace Torvane;

/// <summary>Short sales.</summary>
[StandIn]
public static partial class FlashSaleManager
{
    public static void ShowCrystalFlashSale(int crystals, bool isNow) { }
    public static void ShowGoldFlashSale(int gold, bool isNow) { }
    public static void ShowPieceFlashSale(bool isNow) { }
}
