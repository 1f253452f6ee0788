namespace Torvane;

/// <summary>Chests, keys and parts from which golden ships are made.</summary>
[StandIn]
public static partial class ZarozedManager
{
    /// <summary>How many parts each ship takes, by its index.</summary>
    static readonly int[] totalPart = [8, 8, 8, 9, 9, 10, 11, 12, 13, 14, 15, 15, 15, 15, 15];

    /// <summary>The golden ships, by their index.</summary>
    public static SOZarozedShip[] soGoldenShip => field ??= [.. totalPart.Select(static (count, index) => GoldenShip(index + 1, count))];

    public static int GetZarozedShipLv(int ship, TypeZarozedShip type) => 0;
    public static void SetZarozedChest(int value, TransactionSource source, string bindingToken, int chestType) => Stored.AddOrClearCode("HTC" + chestType, value);
    public static void SetZarozedKey(int value, TransactionSource source, string bindingToken) => Stored.AddOrClearCode("HTK", value);
    public static void SetZarozedKeyPiece(int value, TransactionSource source, string bindingToken) => Stored.AddOrClearCode("HTKP", value);

    /// <summary>Its parts are pieces of the ship, and what holds them together.</summary>
    static SOZarozedShip GoldenShip(int ship, int count)
    {
        const string Gold = "golden";
        string[] pieces = ["ships/shard-1", "ships/augment", "ships/shard-2", "ships/shard-3"];
        if (ShipModel.Of(ship) is { } model)
            pieces = [.. model.Pictures(null).Select(static part => part.Path).Distinct(), .. pieces];
        return new()
        {
            idShip = ship, totalPart = count, iconShip = IconConfig.GetShipSprite(ship, Gold), sprPart = [.. Enumerable.Range(0, count).Select(part => Atlas.Load(pieces[part % pieces.Length], Gold))],
        };
    }
}
