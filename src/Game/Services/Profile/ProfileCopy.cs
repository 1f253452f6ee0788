/*
 * Turns the stored progress into named values for the profile service, and takes such a copy back.
 * Write gathers single counts, sections of equal rows, the stars under "dd" and the parts that the
 * other tables describe. Take goes through the same tables, with the switches of the config
 * deciding what is accepted, and collects a list of steps without touching the store. Only when
 * everything has been read do the steps run, in the order in which they were collected. Readers
 * therefore signal bad data by throwing, and must leave every change to the steps they yield.
 */
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>
/// The player's progress in the form in which the profile service keeps it. The
/// tables say where each number lies in the store; they serve for writing the copy
/// and for taking one back. A copy from outside never lowers what the player has.
/// </summary>
static partial class ProfileCopy
{
    /// <summary>
    /// NotOwned stands in place of a number, so that 0 can still mean owned but without any power
    /// or experience.
    /// </summary>
    const int Specials = 10, NotOwned = -1;

    /// <summary>
    /// A chest's place in this list is its number in the copy, so changing the order would mix up
    /// the chests that the service already keeps.
    /// </summary>
    static readonly string[] chests = [GAMESTATE.NORMAL_CHEST, GAMESTATE.EPIC_CHEST, GAMESTATE.MYTHICAL_CHEST];

    /// <summary>Single numbers, and the switch that lets the service set each.</summary>
    static readonly (string Name, string Key, Func<ProfileCacheConfig, bool> IsTaken)[] counts =
    [
        ("c", GAMESTATE.LEVEL, _ => true),
        ("cr", GAMESTATE.CRYSTAl, config => config.sOWCrystal),
        ("pc", GAMESTATE.PIECE, config => config.sOWPiece),
        ("tk", GAMESTATE.TICKET, config => config.sOWTicket),
        ("vp", GAMESTATE.VIP_POINT, _ => true),
    ];

    /// <summary>Lists of equal things.</summary>
    static readonly Section[] sections =
    [
        new("sl", "s", 1, SyncDataUtil.MAX_SHIP, config => config.sOWShip, "SpaceShipDC",
            [("xp", GAMESTATE.EXPERT_EXP_SHIP), ("se", GAMESTATE.SHIP_UNLOCK_EVOLVE), ("sp", GAMESTATE.POWER_UP_SHIP2), ("sb", GAMESTATE.LIMIT_POWER2)],
            (SyncDataUtil.MAX_SKIN_SHIP_NEW, GAMESTATE.SKIN, GAMESTATE.POWER_SKIN_SHIP), More: (WriteSkins, ReadSkins)),
        new("dl", "di", 1, SyncDataUtil.MAX_DRONE, config => config.sOWDrone, GAMESTATE.MINI_SHIP, [("sp", GAMESTATE.POWER_MINI_SHIP)],
            (SyncDataUtil.MAX_SKIN_DRONE, GAMESTATE.SKIN_DRONE, GAMESTATE.SKIN_DRONE_POWER)),
        new("wl", "wt", 1, SyncDataUtil.MAX_WING, _ => true, null, [("lv", GAMESTATE.SUPER_WING), ("st", GAMESTATE.SUPER_WING_STAR)]),
        new("tl", "ti", 0, SyncDataUtil.MAX_TALENT, config => config.sOWTalent, null,
            [("lv", GAMESTATE.TALENT_LEVEL)], Ending: talent => ((TalentID)talent).ToString()),
        new("ch", "ct", 0, chests.Length, config => config.sOWChest, null, [("am", "")], Ending: chest => chests[chest]),
        new("es", "st", 1, 10, config => config.sOWStone, null, [("am", GAMESTATE.EVOLVE_STONE)]),
    ];

    /// <summary>All that is no such list.</summary>
    static IEnumerable<Part> Parts => [.. outfit, .. days, new("rs", static _ => true, WriteBalances, ReadBalances)];

    /// <param name="Id">Names a row's number; without it the rows count from <paramref name="First"/>.</param>
    /// <param name="Owned">The mark of what the player owns. The first value of anything else is -1.</param>
    /// <param name="Ending">What follows a value's key in the store, where it is not the number.</param>
    sealed record Section(string Name, string Id, int First, int Count, Func<ProfileCacheConfig, bool> IsTaken, string Owned,
        (string Name, string Key)[] Values,
        (int Count, string Owned, string Power)? Skins = null, Func<int, string> Ending = null,
        (Action<Dictionary<string, object>, int> Write, Func<JsonObject, int, IEnumerable<Action>> Read) More = default)
    {
        /// <summary>
        /// Without an Ending the number itself follows the key. For chests the key is empty and the
        /// Ending gives all of it: chest 1 becomes GAMESTATE.EPIC_CHEST.
        /// </summary>
        public string Key(string key, int number) => key + (Ending?.Invoke(number) ?? number.ToString());
    }

    /// <summary>All of it, by the names of the service.</summary>
    public static Dictionary<string, object> Write()
    {
        var copy = counts.ToDictionary(count => count.Name, count => (object)Stored(count.Key));
        // Each counts from 1, so First + place - 1 gives the real number: the first ship is 1 + 1
        // - 1 = 1, the first talent 0 + 1 - 1 = 0.
        foreach (var section in sections)
            copy[section.Name] = Each(section.Count, place => Row(section, section.First + place - 1));
        // The hero level is told one lower than it is stored, and ReadStars adds the one again: 7
        // goes out as 6 and comes back as 7. Max keeps a missing level from going out as -1.
        copy["dd"] = new
        {
            c = Each(SyncDataUtil.MAX_LEVEL, level => Stored(GAMESTATE.PASS_CAMPAIGN + level)),
            s = Each(Specials, ItemManager.GetPassLevelSpecial),
            ss = Each(Specials, ItemManager.GetPassSkinSpecial),
            d = Each(Specials, ItemManager.GetPassDroneSpecial),
            h = Math.Max(0, Stored(GAMESTATE.LEVEL_HERO) - 1),
            b = ItemManager.GetMiniBossStage(),
        };
        foreach (var part in Parts)
            if (part.Write != null)
                copy[part.Name] = part.Write();
        return copy;
    }

    /// <summary>Takes the service's copy of the profile, whole or, when anything in it makes no sense, not at all.</summary>
    public static bool Take(string json, ProfileCacheConfig config)
    {
        // Holds the changes until the whole copy has proved readable.
        var steps = new List<Action>();
        try
        {
            var copy = JsonNode.Parse(json).AsObject();
            foreach (var (name, key, isTaken) in counts)
                if (copy[name] is { } value && isTaken(config))
                    steps.Add(Raise(key, Number(value)));
            // Placed after the raise of the VIP points and before the sections, so that the steps
            // that follow already find the VIP state worked out anew.
            if (copy["vp"] != null)
                steps.Add(static () => InAppManager.ReCalcVip());
            // AddRange runs the lazy readers to their end here, inside the try. Were they kept as
            // sequences and run later, bad rows would throw after the first changes had been made.
            foreach (var section in sections)
                if (copy[section.Name] is { } rows && section.IsTaken(config))
                    steps.AddRange(Parsed(rows).AsArray().SelectMany((row, place) => Read(section, row.AsObject(), place)));
            // The stars hang on one switch of their own and are taken together.
            if (copy["dd"] is { } stars && config.sOWStar)
                steps.AddRange(ReadStars(Parsed(stars).AsObject()));
            foreach (var part in Parts)
                if (part.Read != null && copy[part.Name] is { } things && part.IsTaken(config))
                    steps.AddRange(part.Read(Parsed(things)));
        }
        catch (Exception failure) when (failure is JsonException or InvalidOperationException or FormatException
            or OverflowException or NullReferenceException or ArgumentOutOfRangeException)
        {
            // No step has run yet. A missing field shows up as a null reference, a list that is
            // too short as an argument out of range, and a number too large for an int as an
            // overflow or format failure, which is why all of these count as an unreadable copy.
            Log.Warn($"The service's copy of the profile cannot be read: {failure.Message}");
            return false;
        }
        // Each step compares with the store as the steps before it left it, so values that occur
        // twice do no harm.
        steps.ForEach(step => step());
        InAppManager.ReCalcVip();
        return true;
    }

    /// <summary>
    /// For a thing that is not owned only the first value becomes -1; a ship that the player lacks
    /// has -1 under "xp", while its other values are written as they are stored.
    /// </summary>
    static Dictionary<string, object> Row(Section section, int number)
    {
        var row = section.Values.ToDictionary(value => value.Name, value => (object)Stored(section.Key(value.Key, number)));
        row[section.Id] = number;
        if (section.Owned != null && Stored(section.Owned + number) == 0)
            row[section.Values[0].Name] = NotOwned;
        // A skin's place in the list is its number, from 1 on, so skins that are not owned must
        // keep their place with -1.
        if (section.Skins is { } skins)
            row["ss"] = Each(skins.Count, skin => Stored($"{skins.Owned}{number}{skin}") == 0 ? NotOwned : Stored($"{skins.Power}{number}{skin}"));
        // Sections without More hold a default pair whose functions are null, hence the ?. before
        // the call.
        section.More.Write?.Invoke(row, number);
        return row;
    }

    /// <summary>
    /// Takes one row of a section. The place counts from 0, so without an id the first row of a
    /// section that starts at 1 gets the number 1. A number outside the section refuses the whole
    /// copy instead of writing to a foreign key.
    /// </summary>
    static IEnumerable<Action> Read(Section section, JsonObject row, int place)
    {
        var number = row[section.Id] is { } id ? Number(id) : section.First + place;
        if (number < section.First || number >= section.First + section.Count)
            throw new FormatException($"{section.Name} has no {number}");
        if (section.Owned != null)
        {
            // Here the first value must be present, since it tells whether the thing is owned; a
            // row without it makes the copy fail. With -1 the row ends, and its skins and other
            // values are passed over, too.
            if (Number(row[section.Values[0].Name]) == NotOwned)
                yield break;
            yield return Raise(section.Owned + number, 1);
        }
        // Values that the row lacks are left as they are, so the service may send fewer fields
        // than the game writes.
        foreach (var (name, key) in section.Values)
            if (row[name] is { } value)
                yield return Raise(section.Key(key, number), Number(value));
        foreach (var step in section.More.Read?.Invoke(row, number) ?? [])
            yield return step;
        if (section.Skins is not { } skins || row["ss"] is not { } powers)
            yield break;
        // A power of 0 still unlocks the skin; its second step then changes nothing, as 0 is never
        // higher than what is stored. Skins beyond the known count are cut off by Numbers.
        foreach (var (power, skin) in Numbers(powers, skins.Count))
            if (power != NotOwned)
            {
                yield return Raise($"{skins.Owned}{number}{skin}", 1);
                yield return Raise($"{skins.Power}{number}{skin}", power);
            }
    }

    /// <summary>
    /// All the fields read here must be there, as a missing one throws and refuses the copy. Longer
    /// lists are cut to the levels that the game knows.
    /// </summary>
    static IEnumerable<Action> ReadStars(JsonObject stars)
    {
        foreach (var (result, level) in Numbers(stars["c"], SyncDataUtil.MAX_LEVEL))
            yield return Raise(GAMESTATE.PASS_CAMPAIGN + level, result);
        foreach (var (result, level) in Numbers(stars["d"], Specials))
            yield return Raise(GAMESTATE.PASS_DRONE_MISSION + level, result);
        // Any result above 0 counts as passed. This calls the manager's setter without comparing
        // first, so only passed levels may get a step.
        foreach (var (result, level) in Numbers(stars["s"], Specials))
            if (result > 0)
                yield return () => ItemManager.SetPassLevelSpecial(level, upb: false);
        foreach (var (result, level) in Numbers(stars["ss"], Specials))
            if (result > 0)
                yield return () => ItemManager.SetPassSkinSpecial(level, upb: false);
        yield return Raise(GAMESTATE.LEVEL_HERO, Number(stars["h"]) + 1);
        yield return Raise(GAMESTATE.MINI_BOSS_STAGE, Number(stars["b"]));
    }

    /// <summary>
    /// The comparison belongs inside the step, since an earlier one may have raised the same key. A
    /// missing key counts as 0, so a value of 0 or less writes nothing.
    /// </summary>
    static Action Raise(string key, int value) => () =>
    {
        if (value > Stored(key))
            DecodeData.Set(key, value);
    };

    /// <summary>Asking for what is not there would leave hundreds of empty entries in the store.</summary>
    static int Stored(string key) => WKEncryptedData.HasKey(key) ? DecodeData.Get(key) : 0;

    /// <summary>For the numbers from 1 on.</summary>
    static T[] Each<T>(int count, Func<int, T> read) => [.. Enumerable.Range(1, count).Select(read)];

    /// <summary>
    /// Pairs each number with its place from 1 on, and drops what lies beyond the limit: [4, 0, 7]
    /// with a limit of 2 gives (4, 1) and (0, 2). It is lazy, so a bad entry throws only when the
    /// caller reaches it.
    /// </summary>
    static IEnumerable<(int Value, int Place)> Numbers(JsonNode list, int most) =>
        list.AsArray().Take(most).Select((value, place) => (Number(value), place + 1));

    /// <summary>Sections come as they are, or as texts that hold them.</summary>
    static JsonNode Parsed(JsonNode node) => node.GetValueKind() == JsonValueKind.String ? JsonNode.Parse(node.GetValue<string>()) : node;

    /// <summary>
    /// Accepts 12 as well as "12". Anything else, such as true, a fraction or a missing node,
    /// throws, and Take turns that into a refusal.
    /// </summary>
    static int Number(JsonNode node) => node.GetValueKind() == JsonValueKind.String ? int.Parse(node.GetValue<string>()) : node.GetValue<int>();
}
