namespace Torvane;

// Which sales run.
public partial class ItemManager
{
    /// <summary>The shop opens from the top bar.</summary>
    public static bool allowClickShop = true;

    /// <summary>The best sale was offered in this run.</summary>
    public static bool isBestSaleShowed;

    /// <summary>He has seen in the shop what is in it.</summary>
    public static bool isClickTabBestSale;
}

public partial class GAMESTATE
{
    /// <summary>The best sale runs.</summary>
    public static bool isBestSale;

    /// <summary>What is in it.</summary>
    public static DataBestSale dataBestSale;

    /// <summary>When it began, in UTC.</summary>
    public static DateTime timeStartBestSaleInDevice;
}
