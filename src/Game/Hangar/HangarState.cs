namespace Torvane;

// What the hangar points out, and what merged ships are made of.
public partial class ItemManager
{
    /// <summary>The ship and the drone that can be improved now, by their numbers.</summary>
    public static int shipNotiRequire, droneNotiRequire;

    /// <summary>The ship on sale was shown.</summary>
    public static bool isGoShipSale;
}

public partial class GAMESTATE
{
    /// <summary>For each merged ship, from the eleventh, the kind of its stones.</summary>
    public static readonly int[] stoneMergeShip = [7, 8, 6, 9, 10];
}
