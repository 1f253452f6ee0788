/*
 * Exchanges the belongings whose layout in the store is too irregular for the section tables of
 * ProfileCopy. The table of parts names a writer and a reader for each, and WriteSkins and
 * ReadSkins extend the ship rows instead. Readers check the data and yield steps without changing
 * anything, so a FormatException thrown here still leaves the store untouched. The steps compare
 * with what the player has when they run, and keep the better of both. RaiseTo, RaisePlain and
 * Within serve the other parts of the class, too.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using static Torvane.TypeZarozedShip;

namespace Torvane;

// What does not lie in the store as rows of equal numbers: costumes and augments, pilots, expert items, gear, golden ships.
static partial class ProfileCopy
{
    const int Gears = 2, Rarities = 6, MostAugmentParts = 20;

    /// <param name="Write">Null for what only the service tells.</param>
    /// <param name="Read">What taking it does; null for what only the game tells.</param>
    sealed record Part(string Name, Func<ProfileCacheConfig, bool> IsTaken, Func<object> Write, Func<JsonNode, IEnumerable<Action>> Read);

    /// <summary>
    /// The order here is the order in which the steps run. A new row needs a name of its own, since
    /// a later part with the same name would overwrite the earlier one in the written copy.
    /// </summary>
    static readonly Part[] outfit =
    [
        new("pl", static config => config.sOWPilot, WritePilots, ReadPilots),
        new("xl", static config => config.sOWExItem, static () => Inventory.listItem.ConvertAll(static item => new { ei = item.id, lv = item.type }), ReadItems),
        new("ht", static _ => true, WriteGolden, ReadGolden),
        new("bg", static _ => true, WriteGear, ReadGear),
        new("pr", static _ => true, static () => UIPresets.ownedPresets,
            static count =>
                [RaiseTo(static () => UIPresets.ownedPresets, static value => UIPresets.ownedPresets = value, Within(count, 0, UIPresets.MostPresets))]),
    ];

    static void WriteSkins(Dictionary<string, object> row, int ship)
    {
        row["sa"] = WKEncryptedData.GetInt(GAMESTATE.SHIPSKIN_AUGMENT + ship);
        row["co"] = ItemManager.FetchShipCostumeBits(ship);
        row["sap"] = UIAugment.PartsOf(ship);
    }

    static IEnumerable<Action> ReadSkins(JsonObject row, int ship)
    {
        // These numbers are sets of bits, so they are joined instead of compared: 5 at home and 2
        // from the service give 7, where taking the higher one would lose the 2. Zero and negative
        // numbers yield no step.
        if (row["sa"] is { } augments && Number(augments) is > 0 and var augmented)
            yield return () => WKEncryptedData.SetInt(GAMESTATE.SHIPSKIN_AUGMENT + ship, WKEncryptedData.GetInt(GAMESTATE.SHIPSKIN_AUGMENT + ship) | augmented);
        if (row["co"] is { } costumes && Number(costumes) is > 0 and var owned)
            yield return () => ItemManager.SetShipCostumeBits(ship, ItemManager.FetchShipCostumeBits(ship) | owned);
        // Skins are named by their number, and their parts follow as a list. Numbers counts from
        // 1, parts from 0. A row without "sap" yields nothing.
        foreach (var (skin, counts) in row["sap"]?.AsObject() ?? [])
            foreach (var (count, part) in Numbers(counts, MostAugmentParts))
                yield return RaiseAugmentPart(ship, int.Parse(skin, CultureInfo.InvariantCulture), part - 1, count);
    }

    static Action RaiseAugmentPart(int ship, int skin, int part, int count) =>
        RaiseTo(() => UIAugment.GetOwnedPartCount(ship, skin, part), value => UIAugment.SetOwnedPartCount(ship, skin, part, value), count);

    /// <summary>
    /// A locked pilot is written as level 0, which ReadPilots passes over; asking for the level
    /// alone would not tell locked from unlocked.
    /// </summary>
    static object WritePilots() =>
        Each(SyncDataUtil.MAX_PILOT, static pilot => new
        {
            pi = pilot, lv = Stored(GAMESTATE.PILOT_UNLOCK + pilot) == 0 ? 0 : PilotManager.GetPilotLevel(pilot),
        });

    static IEnumerable<Action> ReadPilots(JsonNode pilots)
    {
        foreach (var row in pilots.AsArray())
        {
            // The pilot's number is checked before the level, so a number out of range refuses the
            // copy even in a row of level 0.
            var (pilot, level) = (Within(row["pi"], 1, SyncDataUtil.MAX_PILOT), Number(row["lv"]));
            if (level <= 0)
                continue;
            yield return Raise(GAMESTATE.PILOT_UNLOCK + pilot, 1);
            // The store keeps experience, the service a level, so the level is turned into the
            // total experience that belongs to it. A player who already has more keeps it.
            yield return Raise(GAMESTATE.PILOT_EXP + pilot, PilotManager.GetPilotTotalExp(level));
        }
    }

    /// <summary>What the player wears stays where it is.</summary>
    static IEnumerable<Action> ReadItems(JsonNode items)
    {
        foreach (var row in items.AsArray())
        {
            // The cast accepts any number, so IsDefined has to sort out those that are no item
            // before a step is made of them.
            var (item, rarity) = ((ExpertItemId)Number(row["ei"]), Number(row["lv"]));
            if (!Enum.IsDefined(item))
                throw new FormatException($"there is no item {item}");
            if (rarity >= 0)
                yield return () =>
                {
                    // Looked up when the step runs, so a second row for the same item sees what
                    // the first one added. An item of rarity 2 is replaced by one of rarity 4,
                    // with its name, ship and slot carried over; an equal or better one stays.
                    var mine = Inventory.GetItemExpertById(item);
                    if (mine == null || mine.type < rarity)
                        Inventory.AddItem(new()
                        {
                            id = (int)item, name = mine?.name ?? "", type = rarity, shipUsing = mine?.shipUsing ?? 0, slotUsing = mine?.slotUsing ?? 0,
                        },
                            ItemSource.Compensation, hack: true);
                };
        }
    }

    /// <summary>
    /// A list with one entry, for the golden kind. The rows in "sl" and their "pa" are lazy
    /// sequences, so the store is read for them when the copy is serialized, not when this method
    /// returns.
    /// </summary>
    static object WriteGolden() => new[]
    {
        new
        {
            ht = (int)GOLDEN, kp = ZarozedManager.GetZarozedKeyPiece(), k = ZarozedManager.GetZarozedKey(), ch = ZarozedManager.GetZarozedChest(GOLDEN),
            sl = ZarozedManager.totalPart.Select(static (parts, ship) => new
            {
                ht = (int)GOLDEN, lv = Stored(ZarozedManager.LevelKey(ship, GOLDEN)),
                pa = Enumerable.Range(0, parts).Select(part => Stored(ZarozedManager.PartKey(ship, part, GOLDEN))),
            }),
        },
    };

    /// <summary>Its chests and keys come with the balances.</summary>
    static IEnumerable<Action> ReadGolden(JsonNode kinds)
    {
        if (kinds.AsArray().Count == 0)
            yield break;
        // The rows do not name their ship, so it is counted along and must stay in the order of
        // totalPart, where each entry is the number of parts of one ship.
        var ship = 0;
        foreach (var row in kinds[0]["sl"].AsArray().Take(ZarozedManager.totalPart.Length))
        {
            yield return Raise(ZarozedManager.LevelKey(ship, GOLDEN), Number(row["lv"]));
            foreach (var (count, part) in Numbers(row["pa"], ZarozedManager.totalPart[ship]))
                yield return Raise(ZarozedManager.PartKey(ship, part - 1, GOLDEN), count);
            ship++;
        }
    }

    /// <summary>
    /// Each counts from 1, while the keys count ships, gear types and rarities from 0, hence each -
    /// 1.
    /// </summary>
    static object WriteGear() => new
    {
        it = Each(SyncDataUtil.MAX_SHIP,
            static ship =>
                Each(Gears,
                    gear => Each(Rarities,
                        rarity => WKEncryptedData.GetInt(BattleGearManager.Key("ITEM", ship - 1, (BattleGearType)(gear - 1),
                            (BattleGearRarity)(rarity - 1)))))),
        pt = Each(SyncDataUtil.MAX_SHIP,
            static ship => Each(Gears, gear => WKEncryptedData.GetInt(BattleGearManager.Key("POINT", ship - 1, (BattleGearType)(gear - 1))))),
        lv = Each(SyncDataUtil.MAX_SHIP,
            static ship => Each(Gears, gear => WKEncryptedData.GetInt(BattleGearManager.Key("LEVEL", ship - 1, (BattleGearType)(gear - 1))))),
    };

    static IEnumerable<Action> ReadGear(JsonNode gears)
    {
        // A table with fewer ships than the game knows is fine, but a ship's row with fewer than
        // two gears throws and refuses the copy. ITEM has one more level, a list by rarity, where
        // the other two hold a number.
        foreach (var (what, table) in new[] { ("ITEM", gears["it"]), ("POINT", gears["pt"]), ("LEVEL", gears["lv"]) })
            for (var ship = 0; ship < Math.Min(table.AsArray().Count, SyncDataUtil.MAX_SHIP); ship++)
                for (var gear = 0; gear < Gears; gear++)
                    if (what == "ITEM")
                        foreach (var (count, rarity) in Numbers(table[ship][gear], Rarities))
                            yield return RaisePlain(BattleGearManager.Key(what, ship, (BattleGearType)gear, (BattleGearRarity)(rarity - 1)), count);
                    else
                        yield return RaisePlain(BattleGearManager.Key(what, ship, (BattleGearType)gear), Number(table[ship][gear]));
    }

    /// <summary>
    /// Goes to WKEncryptedData directly, without DecodeData, as WriteGear does with the same keys;
    /// Raise is for keys that are read through Stored.
    /// </summary>
    static Action RaisePlain(string key, int value) => RaiseTo(() => WKEncryptedData.GetInt(key), higher => WKEncryptedData.SetInt(key, higher), value);

    /// <summary>
    /// The present value is fetched when the step runs, not when it is made, so of several steps
    /// for one thing the highest value wins in any order.
    /// </summary>
    static Action RaiseTo(Func<int> get, Action<int> set, int value) => () =>
    {
        if (value > get())
            set(value);
    };

    /// <summary>
    /// Wrapped in a node so that names of JSON fields are parsed and checked in the same way as
    /// values.
    /// </summary>
    static int Within(string text, int least, int most) => Within(JsonValue.Create(text), least, most);

    /// <summary>
    /// Both ends are allowed: from 0 to 28, the number 28 passes and 29 throws, which makes Take
    /// refuse the whole copy.
    /// </summary>
    static int Within(JsonNode node, int least, int most) =>
        Number(node) is var number && number >= least && number <= most ? number : throw new FormatException($"{number} is not from {least} to {most}");
}
