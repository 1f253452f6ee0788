namespace Torvane.TZScript.Connections;

/// <summary>Fetches the news.</summary>
public static class FetchNewsBehaviour
{
    /// <param name="whenDone">Gets what this player may see, or null without an answer.</param>
    public static void FetchNewsData(Action<IReadOnlyList<NewsInfo>> whenDone) => RequestBehaviour.PostRequest(new FetchNewsReq(), reply =>
        whenDone(reply.status == Reply.OK ? [.. (reply.data?.arr ?? []).Where(IsForPlayer)] : null), timeout: 20);

    static bool IsForPlayer(NewsInfo news) => Enum.GetNames<NewsType>().Contains(news.type) && (string.IsNullOrEmpty(news.ext)
        || Wire.FromText<NewsReaders>(news.ext) is { } who && who.vip <= DecodeData.Get(GAMESTATE.VIP)
        && who.ver <= UserFootprint.GetIntVersion(WKUtils.AppVersion));
}
