namespace Torvane;

public static partial class Inventory
{
    /// <summary>What a ship gains from the skin pieces that were collected, as a fraction.</summary>
    [StandIn]
    public static float GetDamagePerPiece(int ship) => 0;
}
