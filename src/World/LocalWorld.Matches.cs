/*
 * Keeps the player's finished matches and answers requests for a history. His own matches and
 * their packed summaries lie in the PlayedMatches record, newest first, and are trimmed as new
 * ones arrive. For anybody else MatchesOf works the history out anew at each request, from
 * numbered slots of five hours, and adds the player's stored duels against that person, seen from
 * the other side.
 */
namespace Torvane;

// Past matches: those of the player as his game tells them, those of others as they would have gone.
static partial class LocalWorld
{
    const int MatchesKept = 50, SummariesKept = 20;

    sealed class PlayedMatches
    {
        public List<PvPUserHistory> matches = [];

        /// <summary>What happened in the last ones, packed as it came.</summary>
        public List<MatchRecord> summaries = [];
    }

    sealed class MatchRecord
    {
        public string id, data;
    }

    [Answers(ZelRequestType.STORE_PVP_USER_HISTORY)]
    static StorePvPUserHistoryResponse StoreMatch(StorePvPUserHistoryRequest request)
    {
        var kept = Keep<PlayedMatches>().matches;
        request.record.uf = null; // nobody reads it here
        (request.record.timestamp, request.record.ahead) = (Stamp(Now), (int)Game.Ahead.TotalSeconds);
        kept.Insert(0, request.record);
        var weekend = ClanTour.Begin; // its duels still count
        // Places count from 0, newest first, so the 51st match is dropped unless it was fought
        // against a single opponent since ClanTour.Begin. The filter builds a new list, which has
        // to go back into the record or the trimming would be lost.
        kept = Keep<PlayedMatches>().matches = [.. kept.Where((match, place) => place < MatchesKept || TimeOf(match) >= weekend && match.opIds is [_])];
        foreach (var old in kept.Skip(SummariesKept))
            old.mId = ""; // nothing can be asked of it any more
        return new();
    }

    /// <summary>The player's own record of the match says more.</summary>
    [Answers(ZelRequestType.STORE_PVP_HISTORY)]
    static StorePvPHistoryResponse StoreOutcome(StorePvPHistoryRequest request) => new();

    [Answers(ZelRequestType.READ_PVP_USER_HISTORY)]
    static ReadPvPUserHistoryResponse ReadMatches(ReadPvPUserHistoryRequest request)
    {
        // An id that belongs to none of the people gets the player's own matches.
        var all = People.Find(request.id) is { } person ? MatchesOf(person) : Keep<PlayedMatches>().matches;
        return new() { total = all.Count, records = [.. all.Skip(request.skip).Take(request.limit > 0 ? request.limit : MatchesKept)] };
    }

    /// <summary>
    /// Gives back an empty object, because null would count as a refusal. Judge answers a repeated
    /// message from its ledger, so the summary is not added twice.
    /// </summary>
    [Answers(UpdateProfileMessageId.PvpMatchSummary)]
    static object KeepSummary(UpdateProfileMessage message)
    {
        var kept = Keep<PlayedMatches>().summaries;
        kept.Insert(0, new() { id = message.Text("mi"), data = message.Text("da") });
        kept.RemoveRange(Math.Min(kept.Count, SummariesKept), Math.Max(0, kept.Count - SummariesKept));
        return new { };
    }

    [Answers("pvp.get")]
    static GetPvpHistoryResponse Summary(GetPvpHistoryRequest request) =>
        Keep<PlayedMatches>().summaries.Find(summary => summary.id == request.m) is { } found ? new() { data = found.data } : new() { status = 404 };

    /// <summary>
    /// A few duels a day, and those against the player. Who met whom follows from the number of a match alone: both remember the same, and for good.
    /// </summary>
    static List<PvPUserHistory> MatchesOf(Person person)
    {
        const int Matches = 20, Hours = 5;
        // Whole slots of five hours since 1970: 100,003 hours give slot 20,000. Twenty slots reach
        // back about four days.
        var last = (long)(Now - DateTime.UnixEpoch).TotalHours / Hours;
        // People are shuffled by the number, and neighbours meet: places 6 and 7 both see 6 as
        // first and 7 as second, so both draw the same time and result. This needs an even number
        // of people. A duel whose time is still to come is left out.
        var others =
            from number in Enumerable.Range(0, Matches).Select(ago => last - ago)
            let pairs = People.All.OrderBy(one => one.Luck($"match {number}")).ToArray()
            let place = Array.IndexOf(pairs, person)
            let first = pairs[place & ~1]
            let second = pairs[place | 1]
            let time = DateTime.UnixEpoch.AddHours((number + first.Luck($"time {number}")) * Hours)
            where time <= Now
            let rival = first == person ? second : first
            select new PvPUserHistory
            {
                // First wins if the draw is below the threshold, which is 0.7 for talents of 0.8
                // and 0.4; for second, comparing with false turns the result round.
                cp = person.Power(time), userLv = person.ProfileLevel(time), opIds = [rival.Id], opNames = [rival.Name], opAvaOff = [rival.Avatar],
                opCp = [rival.Power(time)], opBestSpaceShip = [rival.Ship], opCountryCode = [rival.Country], opUserLv = [rival.ProfileLevel(time)],
                win = first.Luck($"won {number}") < 0.5 + 0.5 * (first.Talent - second.Talent) == (first == person),
                pvpType = PVPType.PvP1vs1, timestamp = Stamp(time),
            };
        var withPlayer =
            from match in Keep<PlayedMatches>().matches
            where match.opIds is [var id] && id == person.Id
            select new PvPUserHistory
            {
                cp = match.opCp?.FirstOrDefault() ?? 0, userLv = match.opUserLv?.FirstOrDefault() ?? 0,
                opIds = [match.id], opNames = [match.name], opAvaOff = [match.avaOff], opCp = [match.cp], opBestSpaceShip = [match.bestSpaceShip],
                opCountryCode = [match.countryCode], opUserLv = [match.userLv], win = !match.win, pvpType = match.pvpType, timestamp = match.timestamp,
            };
        // Filled once here, since the queries make new objects at each pass and what the loop
        // below sets would be lost.
        List<PvPUserHistory> all = [.. others.Concat(withPlayer).OrderByDescending(static match => match.timestamp)];
        foreach (var match in all)
        {
            (match.id, match.name, match.avaOff, match.bestSpaceShip, match.countryCode) = (person.Id, person.Name, person.Avatar, person.Ship, person.Country);
            // Drawn from the timestamp, so the points are the same at each request. A draw of 0.5
            // gives 19 for a win and -13 for a defeat.
            var luck = person.Luck($"points {match.timestamp}");
            match.change = match.win ? 12 + (int)(luck * 14) : -8 - (int)(luck * 10);
        }
        return all;
    }
}
