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
        request.record.timestamp = new DateTimeOffset(Now).ToUnixTimeMilliseconds();
        kept.Insert(0, request.record);
        kept.RemoveRange(Math.Min(kept.Count, MatchesKept), Math.Max(0, kept.Count - MatchesKept));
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
        var all = People.Find(request.id) is { } person ? MatchesOf(person) : Keep<PlayedMatches>().matches;
        return new() { total = all.Count, records = [.. all.Skip(request.skip).Take(request.limit > 0 ? request.limit : MatchesKept)] };
    }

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

    /// <summary>A few duels a day, against others of about his strength.</summary>
    static List<PvPUserHistory> MatchesOf(Person person)
    {
        var day = DayOf(Now);
        return
        [
            .. from i in Enumerable.Range(0, 20)
               let luck = person.Luck($"match {day} {i}")
               let rival = People.All[(int)(luck * People.All.Count)]
               where rival != person
               let hasWon = person.Luck($"won {day} {i}") < 0.35 + 0.3 * person.Talent
               select new PvPUserHistory
               {
                   id = person.Id, name = person.Name, avaOff = person.Avatar, cp = person.Power(Now),
                   bestSpaceShip = person.Ship, countryCode = person.Country, userLv = person.Level(Now),
                   opIds = [rival.Id], opNames = [rival.Name], opAvaOff = [rival.Avatar], opCp = [rival.Power(Now)],
                   opBestSpaceShip = [rival.Ship], opCountryCode = [rival.Country], opUserLv = [rival.Level(Now)],
                   win = hasWon, change = hasWon ? 12 + (int)(luck * 14) : -8 - (int)(luck * 10), pvpType = PVPType.PvP1vs1,
                   timestamp = new DateTimeOffset(Now.AddHours(-(i + luck) * 5)).ToUnixTimeMilliseconds(),
               },
        ];
    }
}
