namespace Torvane;

/// <summary>Repairs the ships of old saved games, once.</summary>
[StandIn]
public static partial class SwipPrefShip
{
    public static void CheckSwipShip() { }
}
