/*
 * Completes requests for tournaments, matches and arenas with the player's own state, such as
 * footprint, league or points, and sends them through RequestBehaviour.PostRequest. The reply
 * arrives later in whenDone, even when no service answered, so callers check its status before
 * they use the rest. Some calls also leave something behind: PvPBalanceTraffic keeps suggested
 * players in GAMESTATE, and PushPvPArena writes into the record it is given.
 */
namespace Torvane.ZelClientLib;

/// <summary>
/// Requests of the live modes that say more of the player than their caller knows. All others are a record and <see cref="RequestBehaviour.PostRequest"/>.
/// </summary>
public static partial class RequestMananger
{
    const int Rows = 100, RecordVersion = 3;

    /// <summary>
    /// Read anew for each request, so GameContext must exist before any call that sends it.
    /// </summary>
    static UserFootprint Snapshot => GameContext.Instance.UserFootprint;

    static int League => (int)ItemManager.activeTourCP;

    // The tournament

    public static void ReadTournamentConfig(Action<ReadTournamentConfigResponse> whenDone) => RequestBehaviour.PostRequest(new ReadTournamentConfigRequest
    {
        date = $"{AsynDateTime.GoogleNow:yyyy/MM/dd}",
        league = ItemManager.tournamentLeague,
        viewLeague = ItemManager.viewLeague,
        version = RecordVersion,
        uf = Snapshot,
    }, whenDone, tries: 2);

    public static void ReadTournamentDetail(string date, string start, Action<ReadTournamentDetailResponse> whenDone) =>
        RequestBehaviour.PostRequest(new ReadTournamentDetailRequest { date = date, start = start, size = Rows, league = League }, whenDone);

    /// <summary>
    /// Goes to one address only, without a second try. The same request sent again while the first
    /// is under way gets an empty reply.
    /// </summary>
    public static void PlayTournament(string date, string start, int gold, Action<PlayTournamentResponse> whenDone) =>
        RequestBehaviour.PostRequest(new PlayTournamentRequest { date = date, start = start, gold = gold, league = League }, whenDone);

    /// <summary>
    /// A second try follows a failed one, so with 5 seconds for each the caller may wait about 10.
    /// </summary>
    public static void UpdateTopTournament(string date, string start, TournamentUserScore score, Action<UpdateTopTournamentResponse> whenDone) =>
        RequestBehaviour.PostRequest(new UpdateTopTournamentRequest { date = date, start = start, score = score, size = Rows, league = League },
            whenDone, tries: 2);

    // Matches

    /// <summary>Where to look for opponents. The players it suggests for an invitation are kept.</summary>
    public static void PvPBalanceTraffic(int cp, int mode, BetType betType, int winPoint, int earnAmount, bool limitedUser, bool limitedUserNoBet,
        Action<PvPBalanceTrafficResponse> whenDone)
    {
        // Read once, so that wins and losses add up to the total: 40 won of 100 matches gives 60
        // lost.
        var won = ItemManager.GetWinMatchPVP();
        RequestBehaviour.PostRequest(new PvPBalanceTrafficRequest
        {
            id = WKMonoAccount.primeAccountId,
            name = GAMESTATE.name,
            avaOff = GAMESTATE.Us.offlineAvatar,
            lang = LocalizationManager.LoadLanguageSetting(),
            platform = DeviceType.ANDROID,
            cp = cp,
            mode = mode,
            betType = betType,
            winPoint = winPoint,
            earnAmount = earnAmount,
            limitedUser = limitedUser,
            limitedUserNoBet = limitedUserNoBet,
            winCount = won,
            loseCount = ItemManager.GetTotalMatchPVP() - won,
            pvpPoint = DecodeData.Get(GAMESTATE.PVP_POINT),
            photonVersion = PvPConst.intVersion,
            pSync = WKEncryptedData.GetInt(GAMESTATE.PVP_POINT_DISCONNECT_SYNC),
            uf = Snapshot,
        }, reply =>
        {
            // Runs before whenDone, which can thus read the new suggestions from GAMESTATE.
            // Missing lists become empty ones, and a failed request leaves the earlier suggestions
            // in place.
            if (reply.status == Reply.OK)
                (GAMESTATE.sugIds, GAMESTATE.sugName, GAMESTATE.sugAvas, GAMESTATE.sugPoints) = (reply.sugIds ?? [],
                    reply.sugName ?? [], reply.sugAvas ?? [], reply.sugPoints ?? []);
            whenDone(reply);
        });
    }

    /// <summary>The rooms for a combat power when nobody has told which, from 0.</summary>
    public static int UseDefaultRangeIdx(int cp, int maxPlayer)
    {
        const int Weakest = 30_000, Strongest = 450_000;
        // Two players split the 420,000 between the bounds into 30 ranges of 14,000; other sizes
        // get 10 of 42,000.
        var ranges = maxPlayer == 2 ? 30 : 10;
        // With two players a cp of 100,000 gives 70,000 / 14,000 = 5. The clamp is needed at both
        // ends: 450,000 would give 30, one past the last index 29, and a cp of 0 would give -2.
        return Math.Clamp((cp - Weakest) / ((Strongest - Weakest) / ranges), 0, ranges - 1);
    }

    public static void PvPArenaMatching(int win, int lose, int cp, int winPoint, int earnAmount, Action<PvPArenaMatchingResponse> whenDone) =>
        RequestBehaviour.PostRequest(new PvPArenaMatchingRequest
        {
            id = WKMonoAccount.primeAccountId, win = win, lose = lose, cp = cp, winPoint = winPoint, earnAmount = earnAmount, uf = Snapshot,
        }, whenDone, tries: 2);

    public static void PvPRandomTraffic(Action<PvPRandomTrafficResponse> whenDone) =>
        RequestBehaviour.PostRequest(new PvPRandomTrafficRequest { data = UserShip.CreateData() }, whenDone);

    /// <summary>
    /// Overwrites vip and clan details in the caller's own record before sending, so whatever the
    /// caller had set there is lost.
    /// </summary>
    public static void PushPvPArena(PvPArenaRecord record, Action<PushPvPArenaResponse> whenDone)
    {
        (record.vip, record.clanAvatar, record.clanName) = (GAMESTATE.Us.vip, GAMESTATE.Us.clanAvatar, GAMESTATE.Us.clanName);
        RequestBehaviour.PostRequest(new PushPvPArenaRequest { record = record }, whenDone);
    }

    /// <summary>
    /// The time zone is sent in whole hours without daylight saving, so an offset of 5:30 becomes
    /// 5.
    /// </summary>
    public static void JoinPvPTour(string id, Action<JoinPvPTourResponse> whenDone) => RequestBehaviour.PostRequest(new JoinPvPTourRequest
    {
        id = id,
        n = GAMESTATE.name,
        cc = GAMESTATE.Us.idCountry,
        ava = GAMESTATE.Us.offlineAvatar,
        tz = (int)TimeZoneInfo.Local.BaseUtcOffset.TotalHours,
        lv = PVPPointCalculator.GetLevelPvP(DecodeData.Get(GAMESTATE.PVP_POINT)) / 3 + 1,
    }, whenDone, timeout: 10);
}
