namespace Torvane;

// Which sales run. Fields with a mark are set by sales that are still to come.
public partial class ItemManager
{
    /// <summary>The shop opens from the top bar.</summary>
    [StandIn]
    public static bool allowClickShop = true;
}

public partial class GAMESTATE
{
    /// <summary>The best sale runs.</summary>
    [StandIn]
    public static bool isBestSale;

    /// <summary>What is in it.</summary>
    [StandIn]
    public static DataBestSale dataBestSale;

    /// <summary>The days of the month on which the monthly sale runs.</summary>
    [StandIn]
    public static int dayMonthlySaleMin = 5, dayMonthlySaleMax = 12;
}
