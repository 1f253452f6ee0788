namespace Torvane.ZelClientLib;

// The season of live matches, its rank of the day, and who may enter rooms by code.
public static partial class RequestMananger
{
    const int Patience = 10;

    /// <summary>Hears nothing where nobody answers.</summary>
    public static void ReadPvPUserScore(string userId, Action<ReadPvPUserScoreResponse> whenDone) =>
        Ask(new ReadPvPUserScoreRequest { id = userId }, whenDone, Patience);

    /// <param name="whenDone">Gets the points of each season, the last one first.</param>
    public static void ReadSeasonHistory(string userId, Action<int[]> whenDone) =>
        Ask(new ReadPvPSeasonHistoryRequest { id = userId }, reply => whenDone(reply.point ?? []), Patience);

    public static void ReadPvPDailyRanking(Action<int> whenDone) =>
        Ask(new ReadPvPDailyRankingRequest { id = GAMESTATE.user_id, pvpD = ItemManager.GetTodayPvPPoint() }, reply => whenDone(reply.rankD), timeout: 5);

    /// <summary>A refusal is told before this answers.</summary>
    public static void ValidateBeforePlay(Action<bool> whenDone) =>
        RequestBehaviour.PostRequest(new ValidatePvPPrivilegeRequest { id = SyncUtils.GetDeviceId() }, reply =>
    {
        var isAnswered = reply.status == Reply.OK;
        if (isAnswered && reply.ok)
        {
            whenDone(true);
            return;
        }
        WaitScene.HideLoading();
        var message = !isAnswered ? Text("msg_check_internet") : string.IsNullOrEmpty(reply.msgCode) ? reply.msg : Text(reply.msgCode);
        DialogConfirm.Show(string.IsNullOrEmpty(message) ? Text("msg_join_room_failed") : message, null, () => whenDone(false));
    });

    static void Ask<Res>(IRequest<Res> request, Action<Res> whenDone, int timeout) where Res : Reply, new() => RequestBehaviour.PostRequest(request, reply =>
    {
        if (reply.status == Reply.OK)
            whenDone(reply);
    }, timeout);
}
