namespace Torvane;

/// <summary>
/// The duellists' boards on the hosted database, which can be read while the
/// game's own service is silent: one of all, and one for each metal. Each
/// has fifty rows, and whoever comes onto a full one puts out the last.
/// </summary>
public static class FiBPvPLeaderBoard
{
    const int MAX_GLOBAL_PVP_TOP_USER = 50, Overgrown = 60;
    const string NODE_PVP_LEADERBOARD = "PvPLeaderboard_V8/";

    /// <summary>As they were last read, by their nodes.</summary>
    static readonly Dictionary<string, PvPRankUser[]> boards = [];

    /// <summary>Who has less does not come onto them.</summary>
    static readonly Dictionary<string, int> least = [];

    /// <summary>By what others know the player in matches: his account, or this device while he has none.</summary>
    public static string GetOrRandomUserId() => WKMonoAccount.primeAccountId is { Length: > 0 } account ? account : SyncUtils.GetDeviceId();

    /// <param name="whenRead">Gets the rows, the best first, and the points of the last one.</param>
    public static void ReadPvPLeaderboard(PvPRankUser user, bool globalTable, bool reloadFromServer, Action<PvPRankUser[], int> whenRead)
    {
        var node = NodeOf(user, globalTable);
        var known = boards.GetValueOrDefault(node, []);
        if (!reloadFromServer && known.Length > 0)
        {
            whenRead(known, known[^1].pvpPoint);
            return;
        }
        FirebaseManager.Read<Dictionary<string, PvPRankUser>>(node, records =>
        {
            Keep(node, records);
            whenRead(boards[node], least[node]);
            AddOrUpdatePvPLeaderBoard(user, globalTable);
        }, () => whenRead(known, 0));
    }

    /// <summary>Puts the player's row onto a board, where he belongs there.</summary>
    public static void AddOrUpdatePvPLeaderBoard(PvPRankUser user, bool globalTable, Action<PvPRankUser[], int> whenDone = null)
    {
        var node = NodeOf(user, globalTable);
        user.id = GetOrRandomUserId();
        if (user.pvpPoint < least.GetValueOrDefault(node))
            return;
        FirebaseManager.Change<Dictionary<string, PvPRankUser>>(node, records => Place(records ?? [], user), records =>
        {
            if (records != null)
                Keep(node, records);
            whenDone?.Invoke(records == null ? [] : boards[node], records == null ? 0 : least[node]);
        });
    }

    /// <summary>The player's row as it stands there, or null.</summary>
    public static void ReadOwnerInfo(PvPRankUser user, bool globalTable, Action<PvPRankUser> whenRead) =>
        FirebaseManager.Read<Dictionary<string, PvPRankUser>>(NodeOf(user, globalTable),
            records => whenRead(records.GetValueOrDefault(user.id)), () => whenRead(null));

    /// <summary>Null where everybody on a full board has more.</summary>
    internal static Dictionary<string, PvPRankUser> Place(Dictionary<string, PvPRankUser> records, PvPRankUser user)
    {
        if (records.Count > Overgrown)
            records = Sort(records).Take(MAX_GLOBAL_PVP_TOP_USER).ToDictionary(static row => row.id);
        if (!records.ContainsKey(user.id) && records.Count >= MAX_GLOBAL_PVP_TOP_USER)
        {
            var last = Sort(records)[^1];
            if (user.pvpPoint < last.pvpPoint)
                return null;
            records.Remove(last.id);
        }
        records[user.id] = user;
        return records;
    }

    static PvPRankUser[] Sort(Dictionary<string, PvPRankUser> records) => [.. records.Values.OrderByDescending(static row => row.pvpPoint)];

    static void Keep(string node, Dictionary<string, PvPRankUser> records)
    {
        boards[node] = Sort(records);
        least[node] = records.Count < MAX_GLOBAL_PVP_TOP_USER ? 0 : boards[node][^1].pvpPoint;
    }

    static string NodeOf(PvPRankUser user, bool globalTable) => NODE_PVP_LEADERBOARD + (globalTable ? "PvPGlobalLeaderboard" : user.badge switch
    {
        "Silver" => "PvPSilverLeaderboard",
        "Gold" => "PvPGoldLeaderboard",
        "Platinum" => "PvPPlatiumLeaderboard",
        "Diamond" => "PvPDiamondLeaderboard",
        _ => "PvPCopperLeaderboard",
    });
}
