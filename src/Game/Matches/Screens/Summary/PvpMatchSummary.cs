using System.Text.Json;

namespace Torvane;

/// <summary>What happened in a match, as its players tell each other and the service keeps it. The names are those of the stored text.</summary>
public sealed class PvpMatchSummary
{
    /// <summary>The match, its kind, and its beginning in ticks.</summary>
    public string mId;
    public int pt = 1;
    public long st;

    /// <summary>Who recorded it is first; a place without a player is null.</summary>
    public PvpMatchSummaryPlayer[] ps = new PvpMatchSummaryPlayer[4];
}

public sealed class PvpMatchSummaryPlayer
{
    /// <summary>When the account was made, in ticks.</summary>
    public long c;

    /// <summary>Clan, name, account and its number, and the game's version.</summary>
    public string g, n, u, ni, v;

    /// <summary>Combat power, platform, avatar; always 0; 1 for a winner and 2 for a loser where it is known.</summary>
    public int o, f, a, p, t;

    /// <summary>Damage in a second, its highest peak, all of it, and the health of all that he met.</summary>
    public long s, x, d, h;

    public List<PvpMatchSummaryEvent> e = [];
    public PvpMatchSummaryEquipment q;
}

public sealed class PvpMatchSummaryEvent
{
    public int e;
    public object[] v = [];

    /// <summary>Milliseconds since the beginning.</summary>
    public int t;

    public PvpSumEventType Type => (PvpSumEventType)e;

    /// <summary>The second it belongs to; the first one is 1.</summary>
    public int Second => (t + 999) / 1000;

    public long Number(int i) => v.ElementAtOrDefault(i) switch
    {
        int number => number,
        long number => number,
        string text when long.TryParse(text, out var number) => number,
        JsonElement { ValueKind: JsonValueKind.Number } read when read.TryGetInt64(out var number) => number,
        JsonElement { ValueKind: JsonValueKind.String } read when long.TryParse(read.GetString(), out var number) => number,
        _ => 0,
    };

    public string Word(int i) => v.ElementAtOrDefault(i) switch
    {
        string text => text,
        JsonElement { ValueKind: JsonValueKind.String } read => read.GetString(),
        _ => "",
    };
}

/// <summary>By ship or drone, from the first.</summary>
public sealed class PvpMatchSummaryEquipment
{
    /// <summary>The pilot and his two co-pilots.</summary>
    public int[] p = [];

    /// <summary>Wings, skins, golden levels and costumes of ships; skins of drones.</summary>
    public int[] w = [], ss = [], gs = [], co = [], ds = [];

    /// <summary>Expert items and battle gears, two for each ship.</summary>
    public int[][] ei = [], bg = [];
}
