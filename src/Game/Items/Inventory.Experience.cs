namespace Torvane;

public static partial class Inventory
{
    /// <summary>Adds to what a ship has earned; 0 clears it.</summary>
    [StandIn]
    public static void SetExpExpert(int ship, int value) => Stored.AddOrClearCode("ExExpShip" + ship, value);
}
