namespace Torvane;

/// <summary>Short sales.</summary>
[StandIn]
public static partial class FlashSaleManager
{
    /// <summary>The skin that is for sale at the moment.</summary>
    public static int currentSkinFlash;

    public static void ShowCrystalFlashSale(int crystals, bool isNow) { }
    public static void ShowGoldFlashSale(int gold, bool isNow) { }
    public static void ShowPieceFlashSale(bool isNow) { }

    // Sales of what upgrades need. Kinds of stones count from 1, and so do the skins.
    public static int GetFlashStoneShow(int kind) => 0;
    public static bool AllowShowStone(int kind) => false;
    public static void ShowStoneFlashSale(int kind, bool isNow) { }
    public static int GetFlashPieceShow() => 0;
    public static bool AllowShowPiece() => false;
    public static int GetFlashSkinShow() => 0;
    public static bool AllowShowSkin() => false;
    public static void ShowSkinFlashSale(bool isNow) { }

    /// <summary>When the sale of a pack ends.</summary>
    public static DateTime GetTimePack(int pack) => ItemManager.Now;
}
