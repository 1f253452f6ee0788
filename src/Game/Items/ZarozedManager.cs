namespace Torvane;

/// <summary>Chests, keys and parts from which golden ships are made.</summary>
[StandIn]
public static partial class ZarozedManager
{
    public static int GetZarozedShipLv(int ship, TypeZarozedShip type) => 0;
    public static void SetZarozedChest(int value, TransactionSource source, string bindingToken, int chestType) => Stored.AddOrClearCode("HTC" + chestType, value);
    public static void SetZarozedKey(int value, TransactionSource source, string bindingToken) => Stored.AddOrClearCode("HTK", value);
    public static void SetZarozedKeyPiece(int value, TransactionSource source, string bindingToken) => Stored.AddOrClearCode("HTKP", value);
}
