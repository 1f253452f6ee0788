namespace Torvane;

/// <summary>
/// How well rivals fly. One number for each kind of match follows the player's results, until he wins
/// as often as he should, whatever he flies and however well; 1 is an average pilot, more is slower.
/// </summary>
sealed class RivalForm
{
    public const float Fastest = 0.5f;
    const float First = 1.4f, FirstOfFour = 0.9f, Slowest = 1.9f, Step = 0.03f, Quicker = 0.7f, Slower = 1.25f, Fair = 1.16f, Beyond = 1.3f;
    const int Meeting = 2, Learning = 10, Matches = 10, FirstMatches = 3;
    const float GentlePace = 1.18f;
    const float UsualHits = 1 / 100f, FewestHits = UsualHits / 3;

    public Dictionary<string, float> paces = [];
    public Dictionary<string, int> matches = [];

    /// <summary>How often the player was hit in a second of his last matches.</summary>
    public List<float> hits = [];

    /// <summary>The player's own pace in his last match.</summary>
    public float own;

    static RivalForm Kept => LocalWorld.Keep<RivalForm>();

    /// <summary>How often a rival is hit: as often as the player, but nobody is safe for ever.</summary>
    public static float Hits => Kept.hits is { Count: > 0 } hits ? Math.Max(FewestHits, hits.Average()) : UsualHits;

    /// <summary>A player's first rivals are newcomers like him.</summary>
    public static bool IsNewcomer => Kept.matches.Values.Sum() < FirstMatches;

    public static float Pace(PVPType type, bool hasStake) => Near(Math.Max(Learned(type, hasStake), IsNewcomer ? GentlePace * Kept.own : 0), Kept.own);

    /// <summary>How much more often than the player rivals are hit, where their pace alone does not make the match even.</summary>
    public static float Clumsiness(PVPType type, bool hasStake) => Kept.own > 0 ? MathF.Pow(Learned(type, hasStake) / Kept.own, 3) : 1;

    /// <summary>Where he would win as often as he should. It goes on learning while his own pace holds the rivals back.</summary>
    static float Learned(PVPType type, bool hasStake) => Kept.paces.TryGetValue(Key(type, hasStake), out var pace) ? pace : Usual(DuelKind.Of(type));

    /// <summary>Nobody is much quicker or slower than the player, as far as his pace is known.</summary>
    public static float Near(float pace, float own) => own > 0 ? Math.Clamp(pace, Quicker * own, Slower * own) : pace;

    /// <summary>In a match of a new kind he is known from those with as many players.</summary>
    static float Usual(DuelKind kind) =>
        Kept.paces.Where(known => DuelKind.Of(Enum.Parse<PVPType>(known.Key.Split(' ')[0])) == kind).OrderByDescending(static known => Kept.matches[known.Key])
        .Select(static known => known.Value).FirstOrDefault(kind == DuelKind.Two ? First : FirstOfFour);

    /// <param name="pace">The player's own, or 0.</param>
    public static void Count(int lives, float seconds, float pace)
    {
        if (pace > 0)
            Kept.own = pace;
        var hits = Kept.hits;
        hits.Add(lives / Math.Max(30, seconds));
        if (hits.Count > Matches)
            hits.RemoveAt(0);
    }

    [Books]
    static void Learn(MatchLedger.Row row, MatchEnd end)
    {
        if (end == MatchEnd.Void || !RoomHub.HasBots)
            return;
        var hasStake = row.taken.GetValueOrDefault("gold") + row.taken.GetValueOrDefault("crystal") > 0;
        var (key, goal) = (Key(row.type, hasStake), Goal(row.type, hasStake));
        var wasGentle = IsNewcomer;
        var count = Kept.matches[key] = Kept.matches.GetValueOrDefault(key) + 1;
        var step = wasGentle ? 0 : count < Learning ? Step * 3 : Step;
        var learned = Learned(row.type, hasStake);
        if (Kept.own > 0)
            learned = count <= Meeting ? Math.Min(learned, Fair * Kept.own) : Math.Clamp(learned, Quicker * Kept.own / Beyond, Slower * Kept.own * Beyond);
        Kept.paces[key] = Math.Clamp(learned * MathF.Exp(end == MatchEnd.Won ? -step : step * goal / (1 - goal)), Fastest, Slowest);
        LocalWorld.Save();
    }

    /// <summary>Stakes are no way to earn: there he wins less than half.</summary>
    static float Goal(PVPType type, bool hasStake) => hasStake ? 0.47f : DuelKind.Of(type) == DuelKind.Four ? 0.4f : 0.55f;

    static string Key(PVPType type, bool hasStake) => $"{type}{(hasStake ? " stake" : "")}";
}
