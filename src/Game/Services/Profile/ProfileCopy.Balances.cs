/*
 * Exchanges the amounts that the profile keeps by kind of reward, as the part "rs" of the copy.
 * BalanceOf finds the pair of functions that reads and sets a kind's amount, and both directions
 * go through it. WriteBalances asks it for each kind of the enum, while ReadBalances turns the
 * service's amounts into steps, which run only after the whole copy has been read. Such a step can
 * raise an amount but not lower it.
 */
using System.Text.Json.Nodes;
using static Torvane.TypeRewardAll;

namespace Torvane;

// What the service counts by the kind of reward: whatever has no place of its own in the profile.
static partial class ProfileCopy
{
    sealed record Balance(Func<int> Get, Action<int> Set);

    static readonly Dictionary<TypeRewardAll, Balance> balances = new()
    {
        [SUB_EVENT_COIN] = new(static () => Stored(GAMESTATE.SUB_EVENT_COIN + GAMESTATE.version),
            static value => DecodeData.Set(GAMESTATE.SUB_EVENT_COIN + GAMESTATE.version, value)),
        [ZAROZED_CHEST] = Coded(ZarozedManager.Chest + TypeZarozedShip.GOLDEN),
        [ZAROZED_KEY] = Coded(ZarozedManager.Key), [ZAROZED_KEY_PIECE] = Coded(ZarozedManager.KeyPiece),
        [BOSS_RUSH_COIN] = Coded(GAMESTATE.BOSS_RUSH_COIN), [X_SAPPHIRE] = Coded(GAMESTATE.X_SAPPHIRE), [OVERLOAD_BALL] = Coded(GAMESTATE.OVERLOAD_BALL),
        [MILITARY_CHEST] = Coded(GAMESTATE.MILITARY_CHEST), [GOLDEN_LIFE] = Coded(GAMESTATE.GOLDEN_LIFE), [CHRONO_SHARD] = Coded(GAMESTATE.CHRONO_SHARD),
        [ITEM_SHIELD_LA] = Flag(ItemManager.GetShieldUnlocked_LA, ItemManager.SetShieldUnlocked_LA),
        [ITEM_SHIELD_LA_AUG] = Flag(ItemManager.GetShieldAugmented_LA, ItemManager.SetShieldAugmented_LA),
        [ITEM_BOMB_DRAGONFIRE] = Flag(ItemManager.GetBombUnlocked_Dragonfire, ItemManager.SetBombUnlocked_Dragonfire),
        [ITEM_BOMB_DRAGONFIRE_AUG] = Flag(ItemManager.GetBombAugmented_Dragonfire, ItemManager.SetBombAugmented_Dragonfire),
        [ITEM_SUPP_CELESTIAL_BLESSING] = Flag(ItemManager.GetSupportUnlocked_CelestialBlessing, ItemManager.SetSupportUnlocked_CelestialBlessing),
        [ITEM_SUPP_CELESTIAL_BLESSING_AUG] = Flag(ItemManager.GetSupportAugmented_CelestialBlessing, ItemManager.SetSupportAugmented_CelestialBlessing),
    };

    /// <summary>
    /// Reads through Stored, so a key that the store lacks counts as 0 and is not created by
    /// asking.
    /// </summary>
    static Balance Coded(string key) => new(() => Stored(key), value => DecodeData.Set(key, value));

    /// <summary>
    /// An owned item counts as 1, any other as 0. A 0 from the service cannot take an owned item
    /// away, because SetResource returns on 0 &lt;= 1 before it calls set.
    /// </summary>
    static Balance Flag(Func<bool> get, Action<bool> set) => new(() => get() ? 1 : 0, value => set(value > 0));

    /// <summary>Null for what is counted elsewhere.</summary>
    static Balance BalanceOf(TypeRewardAll kind)
    {
        if (balances.TryGetValue(kind, out var balance))
            return balance;
        // A kind that the event counts ends here: if no board holds it the result is null, and the
        // sources below are not asked.
        if (BrisaEventManager.counted.Contains(kind))
            return BrisaEventManager.Balances.Where(board => board.Kind == kind).Select(static board => new Balance(board.Get, board.Set)).FirstOrDefault();
        if (ZarozedManager.IsPart(kind))
        {
            var (ship, part) = ZarozedManager.GetShipPartIndex(kind, TypeZarozedShip.GOLDEN);
            return Coded(ZarozedManager.PartKey(ship, part, TypeZarozedShip.GOLDEN));
        }
        // The enum member's name, not its number, is what gets looked up; a null result does not
        // match the pattern and falls through.
        if (UIAugment.GetShipSkinPartFromEnum($"{kind}") is var (owner, skin, place))
            return new(() => UIAugment.GetOwnedPartCount(owner, skin, place), value => UIAugment.SetOwnedPartCount(owner, skin, place, value));
        return ChronoManager.HasParts(kind) ? new(() => ItemManager.GetPartChrono(kind), value => ItemManager.SetPartChrono(kind, value)) : null;
    }

    /// <summary>Only what there is.</summary>
    static object WriteBalances() =>
        Enum.GetValues<TypeRewardAll>().Select(static kind => (kind, Owned: BalanceOf(kind)?.Get() ?? 0)).Where(static balance => balance.Owned > 0)
            .ToDictionary(static balance => $"{(int)balance.kind}", static balance => balance.Owned);

    static IEnumerable<Action> ReadBalances(JsonNode amounts)
    {
        foreach (var (name, amount) in amounts.AsObject())
        {
            // The names are the enum's numbers, as WriteBalances writes them, so renumbering the
            // enum would move amounts to other kinds.
            var kind = (TypeRewardAll)int.Parse(name, System.Globalization.CultureInfo.InvariantCulture);
            if (BalanceOf(kind) is { } balance)
                yield return SetResource(kind, balance, Number(amount));
            else
                WKDebug.Log(DevId.NONE, $"The profile counts {kind} elsewhere");
        }
    }

    static Action SetResource(TypeRewardAll kind, Balance balance, int value) => () =>
    {
        // Read when the step runs, so that it sees what earlier steps have raised. With 5 owned
        // and 8 told, 8 is set and +3 logged.
        var old = balance.Get();
        if (value <= old)
            return;
        balance.Set(value);
        WKDebug.Log(DevId.NONE, $"RESOURCE CHANGE: {kind}: +{value - old} ({old} -> {value})");
    };
}
