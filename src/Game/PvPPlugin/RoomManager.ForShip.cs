namespace Torvane;

public partial class RoomManager
{
    /// <summary>The skin that a ship wears; the index counts from 0.</summary>
    [StandIn]
    public static int GetShipSkinIndex(int shipIndex) => ItemManager.GetSpaceshipSkinIndex(shipIndex + 1);
}
