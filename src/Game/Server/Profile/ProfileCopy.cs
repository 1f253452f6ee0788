using System.Text.Json;
using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>
/// The player's progress in the form in which the profile service keeps it. The tables say where each number lies in the store; they serve for writing the copy and for
/// taking one back. A copy from outside never lowers what the player has.
/// </summary>
static class ProfileCopy
{
    static readonly string[] chests = [GAMESTATE.NORMAL_CHEST, GAMESTATE.EPIC_CHEST, GAMESTATE.MYTHICAL_CHEST];

    /// <summary>Single numbers, and the switch that lets the service set each.</summary>
    static readonly (string Name, string Key, Func<ProfileCacheConfig, bool> IsTaken)[] counts =
    [
        ("c", GAMESTATE.LEVEL, _ => true),
        ("cr", GAMESTATE.CRYSTAl, config => config.sOWCrystal),
        ("pc", GAMESTATE.PIECE, config => config.sOWPiece),
        ("tk", GAMESTATE.TICKET, config => config.sOWTicket),
        ("vp", GAMESTATE.VIP_POINT, _ => true),
        ("rc", GAMESTATE.BOSS_RUSH_COIN, _ => true),
    ];

    /// <summary>Lists of equal things: a row for each, with its number and its values. What has an owner's mark counts as -1 without it.</summary>
    static readonly Section[] sections =
    [
        new("sl", "st", 1, SyncDataUtil.MAX_SHIP, config => config.sOWShip, "SpaceShipDC",
            [("xp", GAMESTATE.EXPERT_EXP_SHIP), ("se", GAMESTATE.SHIP_UNLOCK_EVOLVE), ("sp", GAMESTATE.POWER_UP_SHIP2), ("sb", GAMESTATE.LIMIT_POWER2)],
            (SyncDataUtil.MAX_SKIN_SHIP_NEW, GAMESTATE.SKIN, GAMESTATE.POWER_SKIN_SHIP)),
        new("dl", "di", 1, SyncDataUtil.MAX_DRONE, config => config.sOWDrone, GAMESTATE.MINI_SHIP, [("sp", GAMESTATE.POWER_MINI_SHIP)],
            (SyncDataUtil.MAX_SKIN_DRONE, GAMESTATE.SKIN_DRONE, GAMESTATE.SKIN_DRONE_POWER)),
        new("wl", "wt", 1, SyncDataUtil.MAX_WING, _ => true, null, [("lv", GAMESTATE.SUPER_WING), ("st", GAMESTATE.SUPER_WING_STAR)]),
        new("tl", "ti", 0, SyncDataUtil.MAX_TALENT, config => config.sOWTalent, null, [("lv", GAMESTATE.TALENT_LEVEL)], Ending: talent => ((TalentID)talent).ToString()),
        new("ch", "ct", 0, chests.Length, config => config.sOWChest, null, [("am", "")], Ending: chest => chests[chest]),
        new("es", "st", 1, 10, config => config.sOWStone, null, [("am", GAMESTATE.EVOLVE_STONE)]),
        new("dd", "c", 1, SyncDataUtil.MAX_LEVEL, config => config.sOWStar, null, [("ld", GAMESTATE.PASS_CAMPAIGN)]),
    ];

    /// <param name="Ending">What follows a value's key in the store, where it is not the number.</param>
    sealed record Section(string Name, string Id, int First, int Count, Func<ProfileCacheConfig, bool> IsTaken, string Owned, (string Name, string Key)[] Values,
        (int Count, string Owned, string Power)? Skins = null, Func<int, string> Ending = null)
    {
        public string Key(string key, int number) => key + (Ending?.Invoke(number) ?? number.ToString());
    }

    /// <summary>All of it, by the names of the service.</summary>
    public static Dictionary<string, object> Write()
    {
        var copy = counts.ToDictionary(count => count.Name, count => (object)DecodeData.Get(count.Key));
        foreach (var section in sections)
            copy[section.Name] = Enumerable.Range(section.First, section.Count).Select(number => Row(section, number)).Where(row => row != null).ToList();
        return copy;
    }

    /// <summary>Takes the service's copy of the profile, whole or, when anything in it makes no sense, not at all.</summary>
    public static bool Take(string json, ProfileCacheConfig config)
    {
        var raises = new List<(string Key, int Value)>();
        try
        {
            var copy = JsonNode.Parse(json).AsObject();
            foreach (var (name, key, isTaken) in counts)
                if (copy[name] is { } value && isTaken(config))
                    raises.Add((key, Number(value)));
            foreach (var section in sections)
                if (copy[section.Name] is { } rows && section.IsTaken(config))
                    foreach (var row in List(rows))
                        Read(section, row.AsObject(), raises);
        }
        catch (Exception failure) when (failure is JsonException or InvalidOperationException or FormatException or OverflowException or NullReferenceException)
        {
            Log.Warn($"The service's copy of the profile cannot be read: {failure.Message}");
            return false;
        }
        foreach (var (key, value) in raises)
            if (value > DecodeData.Get(key))
                DecodeData.Set(key, value);
        return true;
    }

    /// <summary>Null for what the player has nothing of, which keeps the copy short.</summary>
    static Dictionary<string, object> Row(Section section, int number)
    {
        if (section.Owned != null && DecodeData.Get(section.Owned + number) == 0)
            return null;
        var row = section.Values.ToDictionary(value => value.Name, value => (object)DecodeData.Get(section.Key(value.Key, number)));
        if (section.Skins is { } skins)
            row["ss"] = Enumerable.Range(1, skins.Count).Select(skin => DecodeData.Get($"{skins.Owned}{number}{skin}") == 0 ? -1 : DecodeData.Get($"{skins.Power}{number}{skin}")).ToList();
        else if (row.Values.All(value => value is 0))
            return null;
        row[section.Id] = number;
        return row;
    }

    static void Read(Section section, JsonObject row, List<(string, int)> raises)
    {
        var number = Number(row[section.Id]);
        if (number < section.First || number >= section.First + section.Count)
            throw new FormatException($"{section.Name} has no {number}");
        foreach (var (name, key) in section.Values)
            if (row[name] is { } value)
                raises.Add((section.Key(key, number), Number(value)));
        if (section.Owned != null)
            raises.Add((section.Owned + number, 1));
        if (section.Skins is not { } skins || row["ss"] is not { } powers)
            return;
        var skin = 0;
        foreach (var power in List(powers))
        {
            if (++skin > skins.Count || Number(power) < 0)
                continue;
            raises.Add(($"{skins.Owned}{number}{skin}", 1));
            raises.Add(($"{skins.Power}{number}{skin}", Number(power)));
        }
    }

    /// <summary>Sections come as lists, or as texts that hold one.</summary>
    static JsonArray List(JsonNode node) => (node is JsonValue text ? JsonNode.Parse(text.GetValue<string>()) : node).AsArray();

    static int Number(JsonNode node) => node.GetValueKind() == JsonValueKind.String ? int.Parse(node.GetValue<string>()) : node.GetValue<int>();
}
