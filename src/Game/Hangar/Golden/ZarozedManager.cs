using System.Globalization;

namespace Torvane;

/// <summary>
/// The player's chests, keys and parts from which golden ships are made, and how far each of those is. Ships and parts are counted from 0. What a setter is
/// given is added; 0 clears the count.
/// </summary>
public static class ZarozedManager
{
    internal const string Chest = "HTC", Key = "HTK", KeyPiece = "HTKP";
    const string Part = "HTP", ShipLevel = "HTSLV", Target = "HTTG", Failed = "HTFC", PartName = "ZAROZED_PART";

    /// <summary>The parts that each ship is made of.</summary>
    public static readonly int[] totalPart = [8, 8, 8, 9, 9, 10, 11, 12, 13, 14, 15, 15, 15, 15, 15];

    internal static string PartKey(int ship, int part, TypeZarozedShip type) => $"{Part}{type}{ship}{part}";

    internal static string LevelKey(int ship, TypeZarozedShip type) => $"{ShipLevel}{type}{ship}";

    public static int GetZarozedChest(TypeZarozedShip type) => DecodeData.Get(Chest + type);

    public static void SetZarozedChest(TypeZarozedShip type, int value, TransactionSource source, string bindingToken) =>
        Add(Chest + type, value, source, bindingToken, TypeRewardAll.ZAROZED_CHEST);

    public static int GetZarozedKey() => DecodeData.Get(Key);

    public static void SetZarozedKey(int value, TransactionSource source, string bindingToken) =>
        Add(Key, value, source, bindingToken, TypeRewardAll.ZAROZED_KEY);

    public static int GetZarozedKeyPiece() => DecodeData.Get(KeyPiece);

    public static void SetZarozedKeyPiece(int value, TransactionSource source, string bindingToken) =>
        Add(KeyPiece, value, source, bindingToken, TypeRewardAll.ZAROZED_KEY_PIECE);

    public static int GetZarozedPart(int ship, int part, TypeZarozedShip type) => part < totalPart[ship] ? DecodeData.Get(PartKey(ship, part, type)) : 0;

    public static void SetZarozedPart(int ship, int part, int value, TransactionSource source, string bindingToken, TypeZarozedShip type) =>
        Add(PartKey(ship, part, type), value, source, bindingToken, GetShipPartEnum(ship, part, type));

    /// <summary>0 is a ship that is not golden yet. A tournament of clans may know no golden ships.</summary>
    public static int GetZarozedShipLv(int ship, TypeZarozedShip type) =>
        BattleMode.Current.Brings(Belonging.GoldenShips) ? DecodeData.Get(LevelKey(ship, type)) : 0;

    public static void SetZarozedShipLv(int ship, int value, TypeZarozedShip type) =>
        DecodeData.Set(LevelKey(ship, type), value == 0 ? 0 : Math.Min(DecodeData.Get(LevelKey(ship, type)) + value, GoldenCraft.HighestLevel));

    /// <summary>The ship can still rise.</summary>
    public static bool TakesParts(int ship) => GetZarozedShipLv(ship, TypeZarozedShip.GOLDEN) < GoldenCraft.HighestLevel;

    public static int[] OpenShips => [.. Enumerable.Range(0, SyncDataUtil.MAX_ZAROZED_SHIP).Where(TakesParts)];

    /// <summary>The ship, from 1, whose parts the player wants; 0 for any, also once that ship takes no more of them.</summary>
    public static int GetTargetShip() => WKEncryptedData.GetInt(Target) is > 0 and var ship && TakesParts(ship - 1) ? ship : 0;

    public static void SetTargetShip(int ship) => WKEncryptedData.SetInt(Target, ship);

    /// <summary>The draws since the last part of that ship; -1 before the service has told.</summary>
    public static int GetFailedCount() => WKEncryptedData.GetInt(Failed, -1);

    public static void SetFailedCount(int count) => WKEncryptedData.SetInt(Failed, count);

    /// <summary>A part to offer: one that the wanted ship lacks, else the one that it has fewest of. Where none is wanted, of any that takes more.</summary>
    public static TypeRewardAll GetTargetPiece()
    {
        var ship = GetTargetShip() - 1;
        if (ship is < 0 or >= SyncDataUtil.MAX_ZAROZED_SHIP)
        {
            var open = OpenShips;
            ship = open.Length > 0 ? open[Rand.Range(0, open.Length)] : Rand.Range(0, SyncDataUtil.MAX_ZAROZED_SHIP);
            return GetShipPartEnum(ship, Rand.Range(0, totalPart[ship]), TypeZarozedShip.GOLDEN);
        }
        var counts = Parts(ship, TypeZarozedShip.GOLDEN).ToArray();
        var missing = Enumerable.Range(0, counts.Length).Where(part => counts[part] == 0).ToArray();
        return GetShipPartEnum(ship, missing.Length > 0 ? missing[Rand.Range(0, missing.Length)] : Array.IndexOf(counts, counts.Min()), TypeZarozedShip.GOLDEN);
    }

    public static TypeRewardAll GetShipPartEnum(int ship, int part, TypeZarozedShip type) => Enum.Parse<TypeRewardAll>($"{PartName}{type}{ship + 1}{part + 1}");

    public static bool IsPart(TypeRewardAll kind) => Enum.IsDefined(kind) && kind.ToString().StartsWith(PartName, StringComparison.Ordinal);

    /// <summary>The ship and the part that a reward's name tells: 1014 is part 14 of ship 10, 610 part 10 of ship 6, 111 part 1 of ship 11.</summary>
    public static (int Ship, int Part) GetShipPartIndex(TypeRewardAll kind, TypeZarozedShip type)
    {
        var digits = kind.ToString()[(PartName.Length + type.ToString().Length)..];
        var ofShip = digits.Length == 4 || digits.Length == 3 && (digits[1] > '1' || digits[..2] is "10" or "11") ? 2 : 1;
        return (int.Parse(digits[..ofShip], CultureInfo.InvariantCulture) - 1, int.Parse(digits[ofShip..], CultureInfo.InvariantCulture) - 1);
    }

    /// <summary>How many the player has of each.</summary>
    public static IEnumerable<int> Parts(int ship, TypeZarozedShip type) =>
        Enumerable.Range(0, totalPart[ship]).Select(part => GetZarozedPart(ship, part, type));

    public static void DebugUnlockAll() => SetAll(5);

    public static void DebugRemoveAll() => SetAll(0);

    [Tests("Golden ships")]
    static (string, Action)[] Tests() =>
    [
        ("All at their top", DebugUnlockAll), ("None", DebugRemoveAll),
        ("10 keys and chests", static () =>
        {
            SetZarozedKey(10, TransactionSource.Cheat, "");
            SetZarozedChest(TypeZarozedShip.GOLDEN, 10, TransactionSource.Cheat, "");
        }),
    ];

    static void SetAll(int level)
    {
        for (var ship = 0; ship < SyncDataUtil.MAX_ZAROZED_SHIP; ship++)
            SetZarozedShipLv(ship, level, TypeZarozedShip.GOLDEN);
    }

    static void Add(string key, int value, TransactionSource source, string bindingToken, TypeRewardAll kind)
    {
        Stored.AddOrClearCode(key, value);
        if (value != 0)
            UpdateProfileBehaviour.OnZarozedAddItem(value, DecodeData.Get(key), source, bindingToken, kind);
    }
}
