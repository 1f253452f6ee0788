/*
 * Turns a record into a table and back, both by a walk over SentMember.All with the key of each
 * mark. Parse fills a fresh record and returns it only when it has passed the checks.
 */
namespace Torvane;

// How a record travels: as a table of plain values.
public partial class PvPPlayerData
{
    public static Dictionary<string, object> CreateData(PvPPlayerData playerData)
    {
        var table = new Dictionary<string, object>();
        // Nulls are left out, and so is what is OnlyRead, such as unlockedSkins.
        foreach (var member in SentMember.All)
            if (!member.Mark.OnlyRead && member.Get(playerData) is { } value)
                table[member.Mark.Key] = value;
        return table;
    }

    /// <summary>Null for a table that is not whole: none of it counts then.</summary>
    public new static PvPPlayerData Parse(Dictionary<string, object> table)
    {
        if (table == null)
            return null;
        var data = new PvPPlayerData();
        foreach (var member in SentMember.All)
        {
            // An absent or null value leaves the default of a new record: bShield stays -1. A
            // missing wave, which is required, refuses the whole table.
            if (table.GetValueOrDefault(member.Mark.Key) is not { } value)
            {
                if (member.Mark.Required)
                    return Refuse(member.Mark.Key);
                continue;
            }
            if (!member.Takes(value))
                return Refuse(member.Mark.Key);
            member.Set(data, value);
        }
        // AddCustomEvent uses CustomEventId as an index, 0 to 17, so both arrays need exactly 18
        // places.
        if (data.customEvents.Length != CustomEvents || data.customEventsParams.Length != CustomEvents)
            return Refuse(PvPConst.KEY_CUSTOM_EVENTS);
        // Here the default of 0 would mean no wait at all, so a random delay from 15 to 60 seconds
        // stands in.
        if (!table.ContainsKey(PvPConst.SHIP1_DELAY_KEY))
        {
            Log.Error("ERROR: Old version, can't sync pvpShip1SkillDelay.");
            data.pvpShip1SkillDelay = Rand.Range(15f, 60);
        }
        return data;
    }

    static PvPPlayerData Refuse(string key)
    {
        Log.Warn($"A player's record is not whole at \"{key}\" and does not count.");
        return null;
    }
}
