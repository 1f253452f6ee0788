using System.Globalization;
using System.Text.Json;

namespace Torvane;

// The parts that the player has, by ship, skin and kind of part: one text in the store, which is the only truth.
public partial class UIAugment
{
    const string Prefix = "AUGMENT_PART_S";

    public static int GetOwnedPartCount(int ship, int skin, int part) =>
        Read().GetValueOrDefault($"{ship}")?.GetValueOrDefault($"{skin}")?.ElementAtOrDefault(part) ?? 0;

    [Tests("Augments")]
    static (string, Action)[] Tests() =>
    [
        ("All parts for all skins", static () =>
        {
            foreach (var (ship, skins) in LocalAugmentConfig.instance.augmentSlotTypes)
                foreach (var (skin, slots) in skins)
                    for (var part = 0; part < slots.Length; part++)
                        AddPart(ship, skin, part, slots[part].require, "Cheat", TransactionSource.None);
        }),
    ];

    /// <summary>The skin takes no more of this part.</summary>
    public static bool HasEnough(TypeRewardAll kind) => GetShipSkinPartFromEnum($"{kind}") is { } part
        && GetOwnedPartCount(part.Ship, part.Skin, part.Part) >= LocalAugmentConfig.instance.augmentSlotTypes[part.Ship][part.Skin][part.Part].require;

    /// <summary>Those for a ship's skins, by the number of the skin.</summary>
    internal static IReadOnlyDictionary<string, int[]> PartsOf(int ship) => Read().GetValueOrDefault($"{ship}") ?? [];

    public static void SetOwnedPartCount(int ship, int skin, int part, int count)
    {
        var parts = Read();
        if (!parts.TryGetValue($"{ship}", out var skins))
            parts[$"{ship}"] = skins = [];
        var counts = skins.GetValueOrDefault($"{skin}") ?? [];
        if (counts.Length <= part)
            Array.Resize(ref counts, part + 1);
        counts[part] = count;
        skins[$"{skin}"] = counts;
        WKEncryptedData.SetString(GAMESTATE.SHIPSKIN_AUGMENT_PARTS, JsonSerializer.Serialize(parts));
    }

    public static void AddPart(int ship, int skin, int part, int count, string bindingToken, TransactionSource source)
    {
        SetOwnedPartCount(ship, skin, part, GetOwnedPartCount(ship, skin, part) + count);
        UpdateProfileBehaviour.OnAugmentAddParts(ship, skin, part, count, bindingToken, source);
    }

    /// <summary>"AUGMENT_PART_S14K4_3" is the fourth kind of part for skin 4 of ship 14. Nothing for any other name.</summary>
    public static (int Ship, int Skin, int Part)? GetShipSkinPartFromEnum(string name)
    {
        if (!name.StartsWith(Prefix, StringComparison.Ordinal))
            return null;
        var numbers = Array.ConvertAll(name[Prefix.Length..].Split('K', '_'), static number => int.Parse(number, CultureInfo.InvariantCulture));
        return (numbers[0], numbers[1], numbers[2]);
    }

    /// <summary>The skin that it augments: "AUGMENT_S12K5" does so whole, for skin 5 of ship 12, others are parts. Nothing for any other reward.</summary>
    public static (int Ship, int Skin)? SkinOf(TypeRewardAll kind) => GetShipSkinPartFromEnum($"{kind}") is { } part ? (part.Ship, part.Skin)
        : $"{kind}".Split('S', 'K') is ["AUGMENT_", var ship, var skin]
        ? (int.Parse(ship, CultureInfo.InvariantCulture), int.Parse(skin, CultureInfo.InvariantCulture)) : null;

    public static TypeRewardAll GetEnumFromShipSkinPart(int ship, int skin, int part) => Enum.Parse<TypeRewardAll>($"{Prefix}{ship}K{skin}_{part}");

    static Dictionary<string, Dictionary<string, int[]>> Read() =>
        Stored.Read<Dictionary<string, Dictionary<string, int[]>>>(GAMESTATE.SHIPSKIN_AUGMENT_PARTS) ?? [];
}
