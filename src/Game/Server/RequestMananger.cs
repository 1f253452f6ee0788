namespace Torvane.ZelClientLib;

/// <summary>The requests of the client library.</summary>
[StandIn]
public static partial class RequestMananger
{
    public static void ReadPvPUserScore(string userId, Action<PvPScoreReply> whenDone, Action<string> whenFailed) { }

    /// <param name="whenDone">Gets the points of each season.</param>
    public static void ReadSeasonHistory(string userId, Action<List<int>> whenDone, Action<string> whenFailed) { }
}
