using System.Globalization;

namespace Torvane;

/// <summary>The kinds of rewards whose names tell what they are.</summary>
enum RewardFamily { Other, ShipSkin, Costume, SuperWing, DroneSkin, TwinPower, Pilot, Ship }

/// <summary>What a reward's name says: SKIN_SHIP_153 is skin 3 of ship 15, DRONE12_SKIN3 skin 3 of drone 12, SUPER_WING_7 wing 7.</summary>
readonly record struct RewardName(RewardFamily Family, int Owner, int Item)
{
    static readonly Lazy<Dictionary<RewardName, TypeRewardAll>> kinds =
        new(static () => Enum.GetValues<TypeRewardAll>().Where(static kind => Of(kind).Family != RewardFamily.Other).DistinctBy(Of).ToDictionary(Of));

    /// <summary>None for what is no reward.</summary>
    public TypeRewardAll Kind => kinds.Value.GetValueOrDefault(this);

    public static RewardName Of(TypeRewardAll kind)
    {
        var name = kind.ToString();
        if (Number(name, "SKIN_SHIP_") is > 0 and var skin)
            return new(RewardFamily.ShipSkin, skin / 10, skin % 10);
        if (Number(name, "SUPER_WING_") is > 0 and var wing)
            return new(RewardFamily.SuperWing, 0, wing);
        if (Number(name, "TWIN_POWER_") is > 0 and var twin)
            return new(RewardFamily.TwinPower, 0, twin);
        if (Number(name, "PILOT") is > 0 and var pilot)
            return new(RewardFamily.Pilot, 0, pilot);
        if (Math.Max(Number(name, "SHIP_"), Number(name, "UNLOCK_SPACE")) is > 0 and var ship)
            return new(RewardFamily.Ship, 0, ship);
        var parts = name.Split('_');
        if (parts.Length == 2 && Number(parts[0], "DRONE") is > 0 and var drone && Number(parts[1], "SKIN") is > 0 and var droneSkin)
            return new(RewardFamily.DroneSkin, drone, droneSkin);
        // One costume, VIP15, has the ship's number in its own name.
        if (name.StartsWith("SHIP_COSTUME_", StringComparison.Ordinal)
            && (Enum.TryParse(parts[^2], out ShipCostume costume) || Enum.TryParse(parts[^2] + parts[^1], out costume)))
            return new(RewardFamily.Costume, int.Parse(parts[^1], CultureInfo.InvariantCulture), (int)costume);
        return default;
    }

    /// <summary>The number that is all there is after a prefix, or 0.</summary>
    static int Number(string name, string prefix) =>
        name.StartsWith(prefix, StringComparison.Ordinal)
        && int.TryParse(name.AsSpan(prefix.Length), NumberStyles.None, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
