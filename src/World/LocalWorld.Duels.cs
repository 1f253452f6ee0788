/*
 * Answers the game's requests about duels and arena runs, with the world's people as rivals. A
 * search gives back a room number, usually a first room plus what Rivals.Nearest finds for the cp
 * in the request. The player's own season, duel score and arena run are stored through Keep, while
 * the rows of others are worked out anew from the clock. People.Board then places his stored
 * record among them, so he needs an earlier update or push to have one there. Kept season and week
 * numbers are compared with the running round to tell old from new.
 */
namespace Torvane;

// Matches against others, without the matches themselves: who meets whom, the season, and its boards.
static partial class LocalWorld
{
    const int DaysOfSeason = 28, MostDuelPointsADay = 900;

    /// <summary>The first filter of duels of two, of four, and so on: the world's people follow from there, one for each.</summary>
    internal const int RoomsOfTwo = 69, RoomsOfFour = 369, RoomsOfArena = 3000, RoomsOfClans = 5000, RoomsOfTeams = 7000;

    sealed class DuelSeason
    {
        /// <summary>The one that he plays, or has not claimed yet.</summary>
        public int season;

        /// <summary>The points of the seasons that he has claimed, the last one first.</summary>
        public List<int> points = [];
    }

    internal static Round DuelSeasonAt(DateTime time) => RoundOf(DaysOfSeason, at: time);

    /// <summary>
    /// DuelSeason keeps this number with the 18 in it, and the game gets the same one as seasonId.
    /// Another offset would make kept seasons look claimable or ahead of the clock.
    /// </summary>
    public static int SeasonOfDuels => DuelSeasonAt(Now).Number + 18;

    [Answers(ZelRequestType.PVP_BALANCE_TRAFFIC)]
    static PvPBalanceTrafficResponse FindRival(PvPBalanceTrafficRequest request)
    {
        var all = People.All.OrderBy(static person => person.PvPPoints(Now)).ToArray();
        // Needs the ascending order; -1 means that nobody has more. The one before is the
        // neighbour below, who may have just as many points: with 100, 200 and 300 in the world
        // and 200 in the request, the neighbours have 200 and 300. A missing one stays null and
        // goes out as empty texts and zeros, so each list keeps two entries.
        var above = Array.FindIndex(all, person => person.PvPPoints(Now) > request.pvpPoint);
        Person[] neighbours = [above == 0 ? null : all[(above < 0 ? all.Length : above) - 1], above < 0 ? null : all[above]];
        return new()
        {
            idx = (PVPType)request.mode == PVPType.PvPCoUp ? -1 : FirstRoom((PVPType)request.mode) + Rivals.Nearest(request.cp),
            sugIds = [.. neighbours.Select(static one => one?.Id ?? "")], sugName = [.. neighbours.Select(static one => one?.Name ?? "")],
            sugPoints = [.. neighbours.Select(static one => one?.PvPPoints(Now) ?? 0)], sugAvas = [.. neighbours.Select(static one => one?.Avatar ?? 0)],
        };
    }

    [Answers(ZelRequestType.PVP_ARENA_MATCHING)]
    static PvPArenaMatchingResponse FindArenaRival(PvPArenaMatchingRequest request) => new() { idx = RoomsOfArena + Rivals.Nearest(request.cp) };

    /// <summary>Each ship has a room of its own.</summary>
    [Answers(ZelRequestType.PVP_RANDOM_TRAFFIC)]
    static PvPRandomTrafficResponse DrawShip(PvPRandomTrafficRequest request)
    {
        var ship = request.data?.getRandomShip(Rand.Range) ?? 0;
        return ship > 0 ? new() { idx = ship, shipId = ship } : new() { status = 404 };
    }

    [Answers(ZelRequestType.VALIDATE_PVP_PRIVILEGE)]
    static ValidatePvPPrivilegeResponse MayPlay(ValidatePvPPrivilegeRequest request) => new() { ok = true };

    /// <summary>
    /// FindRival adds the place of the nearest rival to this: 12 in a match of four is room 381.
    /// Rooms of two have only 69 to 368 before those of four begin. Types not named here get rooms
    /// of two.
    /// </summary>
    static int FirstRoom(PVPType type) => type switch
    {
        PVPType.PvP1vs3 or PVPType.PvP1vs3Super => RoomsOfFour,
        PVPType.PvP2vs2 or PVPType.PvP2vs2Super => RoomsOfTeams,
        PVPType.PVP1vs1ClanTour => RoomsOfClans,
        _ => RoomsOfTwo,
    };

    // The season

    [Answers(ZelRequestType.READ_PVP_USER_SCORE)]
    static ReadPvPUserScoreResponse ReadSeason(ReadPvPUserScoreRequest request)
    {
        var (mine, round) = (Keep<DuelSeason>(), DuelSeasonAt(Now));
        // A new record starts in the running season, with nothing to claim. An older season is
        // left as it is, since that difference makes it claimable until ClaimSeason moves it on.
        if (mine.season == 0 || mine.season > SeasonOfDuels) // the clock was ahead
            mine.season = SeasonOfDuels;
        return new()
        {
            claimable = mine.season < SeasonOfDuels, seasonId = SeasonOfDuels, tillEndSeasonMs = Stamp(round.End),
        };
    }

    /// <summary>
    /// The next season begins with four fifths of the points. Those
    /// of seasons that he was away for count as well. Whoever asks
    /// twice hears the same: his game knows what it has paid.
    /// </summary>
    [Answers(ZelRequestType.CLAIM_PVP_SEASON)]
    static ClaimPVPSeasonResponse ClaimSeason(ClaimPVPSeasonRequest request)
    {
        var mine = Keep<DuelSeason>();
        var points = Math.Max(0, request.pvpPoint);
        // Checked before the season moves on, or the points would not reach the history. A second
        // claim only repeats the sums: 1001 points become 800, rounded down, a change of -201.
        if (mine.season < SeasonOfDuels)
            mine.points.Insert(0, points);
        mine.season = SeasonOfDuels;
        return new() { success = true, oldPoint = points, newPoint = points * 4 / 5, change = points * 4 / 5 - points };
    }

    /// <summary>
    /// One of the people gets six values, each from the last tick before a season began, the latest
    /// first. Any other id gets the player's own claimed seasons.
    /// </summary>
    [Answers(ZelRequestType.READ_PVP_SEASON_HISTORY)]
    static ReadPvPSeasonHistoryResponse ReadSeasons(ReadPvPSeasonHistoryRequest request) => new()
    {
        point = People.Find(request.id) is { } person
            ? [.. Enumerable.Range(0, 6).Select(ago => person.PvPPoints(DuelSeasonAt(Now).Begin.AddDays(-DaysOfSeason * ago).AddTicks(-1)))]
            : [.. Keep<DuelSeason>().points],
    };

    // The boards

    /// <summary>Among those of his metal, as their board shows it.</summary>
    [Answers(ZelRequestType.READ_PVP_DAILY_RANKING)]
    static ReadPvPDailyRankingResponse ReadDayRank(ReadPvPDailyRankingRequest request)
    {
        var metal = Game.BadgeOf(Game.Player.PvPPoints);
        // Whoever has as much as the player stands before him: at 120 points, with others at 300
        // and 120, he is third. Without points today his rank is 0.
        var better = People.All.Select(DuelScore).Count(row => row.badge == metal && row.pvpD >= request.pvpD);
        return new() { pvpD = request.pvpD, rankD = request.pvpD > 0 ? 1 + better : 0 };
    }

    sealed class DuelStanding
    {
        public PvPUserScore score;
    }

    [Answers(ZelRequestType.UPDATE_PVP_LEADERBOARD)]
    static UpdatePvPLeaderboardResponse UpdateDuelBoard(UpdatePvPLeaderboardRequest request)
    {
        Keep<DuelStanding>().score = request.score;
        return new();
    }

    /// <summary>All by their points, or those of one metal by what they have won today.</summary>
    [Answers(ZelRequestType.QUERY_PVP_LEADERBOARD)]
    static QueryPvPLeaderboardResponse ReadDuelBoard(QueryPvPLeaderboardRequest request)
    {
        var mine = Keep<DuelStanding>().score;
        var others = People.All.Select(DuelScore).Where(row => request.global || row.badge == request.badge);
        return new()
        {
            records = People.Board(others, mine, row => request.global ? row.pvpPoint : row.pvpD, request.size, out var place),
            rank = Place(place), mine = mine,
        };
    }

    static PvPUserScore DuelScore(Person person)
    {
        var points = person.PvPPoints(Now);
        return new()
        {
            id = person.Id, userId = person.Id, nickname = person.Name, pvpPoint = points, badge = Game.BadgeOf(points), pvpD = PointsOfDay(person),
            idCountry = person.Country, avaOff = person.Avatar, clanName = person.Clan, clanAvatar = People.EmblemOf(person.Clan),
            vip = person.Vip, c = person.Level(Now), userLv = person.ProfileLevel(Now),
        };
    }

    /// <summary>What somebody has won with duels today.</summary>
    static int PointsOfDay(Person person)
    {
        var day = RoundOf(days: 1);
        // The day's number in the key tells one day's duels from another's, and its progress goes
        // in because the day is not over yet.
        return person.Points($"duels {day.Number}", day.Progress(Now), MostDuelPointsADay);
    }

    // The arena

    sealed class ArenaRun
    {
        public PvPArenaRecord record;
    }

    /// <summary>His best one of the week.</summary>
    [Answers(ZelRequestType.PUSH_PVP_ARENA)]
    static PushPvPArenaResponse TakeArenaRun(PushPvPArenaRequest request)
    {
        var mine = Keep<ArenaRun>();
        // A run kept from another week gives way even to a worse one. Within the week the new run
        // must be worth at least as much, so a tie goes to the later.
        if (request.record != null && (mine.record == null || ArenaWeek(mine.record) != RoundOf(days: 7).Number || Worth(request.record) >= Worth(mine.record)))
            mine.record = request.record;
        return new();
    }

    [Answers(ZelRequestType.READ_TOP_PVP_ARENA)]
    static ReadTopPvPArenaResponse ReadArenaBoard(ReadTopPvPArenaRequest request)
    {
        var week = RoundOf(days: 7);
        // A run of a past week stays stored but is left out here.
        var mine = Keep<ArenaRun>().record is { } record && ArenaWeek(record) == week.Number ? record : null;
        // The bar rises from 0.3 to 0.8 in the course of the week, so more people show up as it
        // passes. Talent 0.5 and luck 0.5 give 13 * 0.5 * 0.7 = 4.55, which is 4 wins.
        var others = People.All.Where(person => person.Luck($"arena {week.Number}") < 0.3f + 0.5f * week.Progress(Now)).Select(person => new PvPArenaRecord
        {
            id = person.Id, userId = person.Id, nickname = person.Name, countryCode = person.Country, avaOff = person.Avatar,
            clanName = person.Clan, clanAvatar = People.EmblemOf(person.Clan), vip = person.Vip, cp = person.Power(Now),
            win = Math.Min(12, (int)(13 * person.Talent * (0.4f + 0.6f * person.Luck($"arena wins {week.Number}")))),
            lose = (int)(3 * person.Luck($"arena hearts {week.Number}")),
        });
        return new() { records = People.Board(others, mine, Worth, request.size, out var place), rank = Place(place) };
    }

    /// <summary>
    /// Wins decide as long as lose stays below 10; among equal wins the higher lose ranks first: 7
    /// and 2 make 72, 7 and 1 make 71.
    /// </summary>
    static long Worth(PvPArenaRecord run) => run.win * 10 + run.lose;

    static int ArenaWeek(PvPArenaRecord run) => RoundOf(days: 7, at: TimeOf(run.timestamp)).Number;
}
