namespace Torvane;

public static partial class Inventory
{
    public static bool GetUnlockShipSkin(int ship, int skin) => DecodeData.Get($"{GAMESTATE.SKIN}{ship}{skin}") > 0;

    /// <summary>The skin is the ship's number followed by its own: "84" is skin 4 of ship 8.</summary>
    [StandIn]
    public static void SetUnlockShipSkin(string shipSkin, int unlock, SkinUnlockType unlockType, string bindingToken) => DecodeData.Set(GAMESTATE.SKIN + shipSkin, unlock);

    [StandIn]
    public static int GetSkinPiece(int ship, int skin) => 0;

    [StandIn]
    public static int GetTotalSkinPiece(int ship) => 0;

    /// <summary>What a ship gains from the skin pieces that were collected, as a fraction.</summary>
    [StandIn]
    public static float GetDamagePerPiece(int ship) => 0;
}
