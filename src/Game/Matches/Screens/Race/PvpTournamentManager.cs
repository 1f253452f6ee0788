using System.Text.Json;

namespace Torvane;

/// <summary>
/// The day's race on top of ordinary duels: for the most points, or for the longest row
/// of wins. The player joins it, and whatever his matches bring counts until it ends.
/// What could not be told to the service is told with the next match.
/// </summary>
public static class PvpTournamentManager
{
    const string Store = "PVPTOUR";
    const int Patience = 10;

    static PvpTournamentData data;

    public static PvpTournamentData pvpTournamentData => data ??= Stored.Read<PvpTournamentData>(Store) ?? new();

    /// <summary>The service has told of today's race.</summary>
    public static bool isInit { get; private set; }

    /// <summary>Yesterday's race has nothing to do with today.</summary>
    [Each(Turn.Day, 66)]
    public static void ResetNewDay()
    {
        isInit = false;
        Keep(new());
    }

    /// <param name="whenDone">Hears whether the service has answered.</param>
    public static void ReadData(Action<bool> whenDone) => Ask(new ReadInfoPvPTourRequest { id = GAMESTATE.user_id }, reply =>
    {
        isInit = true;
        var mine = pvpTournamentData;
        if (reply.ss != mine.season)
            Keep(Read(reply));
        else
            (mine.tourType, mine.tillBeginMs, mine.tillEndMs) = (reply.t, reply.tB, reply.tE);
        if (pvpTournamentData.season == 0)
            whenDone(true);
        else
            UpdateTopPvp(whenDone);
    }, whenDone);

    public static void UpdateTopPvp(Action<bool> whenDone = null) =>
        Ask(new ReadTopPvPTourRequest { id = GAMESTATE.user_id, ss = pvpTournamentData.season }, reply =>
    {
        var mine = pvpTournamentData;
        mine.ResetState();
        (mine.rank, mine.records, mine.claimable) = (reply.r, reply.arr ?? [], mine.Left <= TimeSpan.Zero);
        Keep(mine);
        whenDone?.Invoke(true);
    }, whenDone);

    public static void JoinNewPvpTour(Action<bool> whenDone) => ZelClientLib.RequestMananger.JoinPvPTour(GAMESTATE.user_id, reply =>
    {
        if (reply.status != Reply.OK || reply.ss == 0)
        {
            whenDone(false);
            return;
        }
        Keep(Read(reply));
        AchivermentManager.timeJoinTournament++;
        AchivermentManager.Instance.UpdateData();
        UpdateTopPvp(whenDone);
    });

    /// <summary>A match has changed the player's points, or his row of wins.</summary>
    /// <param name="type">A <see cref="PvpTourType"/>: which race this counts for.</param>
    public static void ScorePvpTour(int point, int type)
    {
        var mine = pvpTournamentData;
        if (mine.season == 0 || type != mine.tourType || !mine.IsRunning)
            return;
        if (mine.Type == PvpTourType.HighestScore)
            mine.currentPoint = Math.Max(0, mine.currentPoint + point);
        else
            mine.currentPoint = point >= 1 ? mine.currentPoint + 1 : 0;
        Keep(mine);
        if (mine.Type == PvpTourType.WinStreak && mine.currentPoint <= mine.point || mine.currentPoint == mine.point)
            return;
        Ask(new ScorePvPTourRequest { id = GAMESTATE.user_id, ss = mine.season, t = mine.tourType, p = mine.currentPoint - mine.point }, reply =>
        {
            mine.point = reply.p;
            Keep(mine);
            UpdateTopPvp();
        });
    }

    static PvpTournamentData Read(ReadInfoPvPTourResponse reply) => new()
    {
        season = reply.ss, tourType = reply.t, currentPoint = reply.p, point = reply.p,
        claimable = reply.cl, tillBeginMs = reply.tB, tillEndMs = reply.tE, rank = reply.r,
    };

    static void Keep(PvpTournamentData now)
    {
        data = now;
        WKEncryptedData.SetString(Store, JsonSerializer.Serialize(now, WKExtensionMethods.WithFields));
    }

    static void Ask<Res>(IRequest<Res> request, Action<Res> whenRead, Action<bool> whenFailed = null) where Res : Reply, new() =>
        RequestBehaviour.PostRequest(request, reply =>
    {
        if (reply.status == Reply.OK)
            whenRead(reply);
        else
            whenFailed?.Invoke(false);
    }, Patience);
}
