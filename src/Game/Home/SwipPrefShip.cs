namespace Torvane;

/// <summary>Repairs saves from the time when ships 4 and 5 and some skins had other numbers.</summary>
public static class SwipPrefShip
{
    [StandIn]
    public static void CheckSwipShip() { }
}
