/*
 * Requests the news and passes on the entries that suit this player's VIP level and app version,
 * so an empty list means an answer without fitting news.
 */
namespace Torvane.TZScript.Connections;

/// <summary>Fetches the news.</summary>
public static class FetchNewsBehaviour
{
    /// <param name="whenDone">Gets what this player may see, or null without an answer.</param>
    public static void FetchNewsData(Action<IReadOnlyList<NewsInfo>> whenDone) => RequestBehaviour.PostRequest(new FetchNewsReq(), reply =>
        whenDone(reply.status == Reply.OK ? [.. (reply.data?.arr ?? []).Where(IsForPlayer)] : null), timeout: 20);

    static bool IsForPlayer(NewsInfo news)
    {
        // Entries of a type that the enum doesn't know are dropped.
        if (!Enum.TryParse<NewsType>(news.type, out _))
            return false;
        if (string.IsNullOrEmpty(news.ext))
            return true;
        var who = Wire.FromText<Dictionary<string, int>>(news.ext);
        // A missing key counts as 0 and so asks for nothing; "vip": 3 hides the entry from a
        // player of VIP 2.
        return who != null && who.GetValueOrDefault("vip") <= DecodeData.Get(GAMESTATE.VIP) && who.GetValueOrDefault("ver") <= UserFootprint.GetIntVersion(WKUtils.AppVersion);
    }
}
