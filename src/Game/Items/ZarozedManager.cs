namespace Torvane;

/// <summary>Chests, keys and parts from which golden ships are made.</summary>
[StandIn]
public static partial class ZarozedManager
{
    public static int GetZarozedShipLv(int ship, TypeZarozedShip type) => 0;

    /// <summary>The part of a golden ship that the player is after.</summary>
    public static TypeRewardAll GetTargetPiece() => TypeRewardAll.ZAROZED_PARTGOLDEN11;

    public static void SetZarozedChest(int value, TransactionSource source, string bindingToken, int chestType) => Stored.AddOrClearCode("HTC" + chestType, value);
    public static void SetZarozedKey(int value, TransactionSource source, string bindingToken) => Stored.AddOrClearCode("HTK", value);
    public static void SetZarozedKeyPiece(int value, TransactionSource source, string bindingToken) => Stored.AddOrClearCode("HTKP", value);
}
