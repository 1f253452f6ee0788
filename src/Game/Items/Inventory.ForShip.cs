/*
 * Accepts a ship's number and changes nothing.
 */
namespace Torvane;

public static partial class Inventory
{
    [StandIn]
    public static void UpdateItemUsingByShip(int ship) { }
}
