using Torvane.Clan;

namespace Torvane;

// The clans' tournament: every duel of two on a Saturday or Sunday counts for the player and his clan.
static partial class LocalWorld
{
    const int DaysOfClanTour = 2, MostFights = 24;

    sealed class ClanTourPrizes
    {
        /// <summary>When the last weekend began that is paid.</summary>
        public DateTime paid;
    }

    [Answers(ClanRequestType.READ_TOP_CLAN_TOUR)]
    static ReadTopClanTourResponse ReadClanTour(ReadTopClanTourRequest request)
    {
        var (next, isOn, begin) = ClanTour;
        return new() { onTime = isOn, tillEndMs = Stamp(next.End), users = ClanTourBoard(request.userId, begin, request.size, out _) };
    }

    /// <param name="place">The player's, or 0 while he has won nothing.</param>
    static List<ClanTourRecordUser> ClanTourBoard(string userId, DateTime begin, int size, out int place)
    {
        var mine = Row(userId, Game.Player.Name, Game.Player.Avatar, Member(userId).clan, FightsOfPlayer(begin));
        var others = People.All.Where(static person => person.Clan != "").Select(person => Row(person.Id,
            person.Name, person.Avatar, People.EmblemOf(person.Clan), Fights(person, begin)));
        return People.Board(others.Where(static row => row.winCount > 0), mine.winCount > 0 ? mine : null,
            static row => row.winCount * 100 + row.maxWinStreak, size, out place);

        static ClanTourRecordUser Row(string id, string name, int face, int clan, List<ClanTourHistoryData> fights)
        {
            var (longest, streak) = (0, 0);
            foreach (var fight in fights.OrderBy(static fight => fight.timestamp))
                longest = Math.Max(longest, streak = fight.win ? streak + 1 : 0);
            return new()
            {
                userId = id, name = name, avaOff = face, clanId = $"{clan}", clanAvatar = clan, clanName = People.Clans[clan],
                winCount = fights.Count(static fight => fight.win), maxWinStreak = longest,
            };
        }
    }

    /// <summary>The weekends that are over and in which the player has won something, also after a month.</summary>
    static void SettleClanTour()
    {
        var (_, isOn, begin) = ClanTour;
        var (last, prizes) = (isOn ? begin.AddDays(-7) : begin, Keep<ClanTourPrizes>());
        if (last == prizes.paid)
            return;
        var weeks = Keep<PlayedMatches>().matches.Select(static match => RoundOf(days: 7, at: TimeOf(match))).Distinct();
        foreach (var weekend in weeks.Select(static week => week.End.AddDays(-DaysOfClanTour)))
            if (weekend > prizes.paid && weekend <= last)
            {
                ClanTourBoard(Game.Player.Id, weekend, 0, out var place);
                if (place > 0 && Game.ClanTourPrize(place) is { Length: > 0 } gifts)
                    SendPrize(NameOfClanTour(weekend), "title_clan_tour", place, gifts);
            }
        prizes.paid = last;
    }

    [Answers("clantour.get")]
    static GetClanTourHistoryResponse ReadFights(GetClanTourHistoryRequest request) =>
        new() { data = People.Find(request.u) is { } person ? Fights(person, ClanTour.Begin) : FightsOfPlayer(ClanTour.Begin) };

    /// <summary>The week, and when the weekend began whose fights are shown.</summary>
    static (Round Week, bool IsOn, DateTime Begin) ClanTour
    {
        get
        {
            var week = RoundOf(days: 7);
            var begin = week.End.AddDays(-DaysOfClanTour);
            return (week, Now >= begin, Now >= begin ? begin : begin.AddDays(-7));
        }
    }

    /// <summary>By the Saturday on which it begins.</summary>
    static string NameOfClanTour(DateTime begin) => $"clan tour {begin + Game.Ahead:yyyyMMdd}";

    /// <summary>A Saturday stays one when the player has gone elsewhere: by his clock of now it was as late as by that of then.</summary>
    static DateTime TimeOf(PvPUserHistory match) => TimeOf(match.timestamp).AddSeconds(match.ahead) - Game.Ahead;

    static List<ClanTourHistoryData> FightsOfPlayer(DateTime begin) =>
    [
        .. from match in Keep<PlayedMatches>().matches
           where TimeOf(match) >= begin && TimeOf(match) < begin.AddDays(DaysOfClanTour)
           let rival = match.opIds is [var id] ? People.Find(id) : null // survival names nobody
           where rival != null
           select new ClanTourHistoryData
           {
               match_id = match.mId, win = match.win, user_ids = [rival.Id], names = [match.opNames[0]],
               avatars = [match.opAvaOff[0]], clans = [rival.Clan], timestamp = match.timestamp,
           },
    ];

    /// <summary>Spread over the two days, against members of other clans.</summary>
    static List<ClanTourHistoryData> Fights(Person person, DateTime begin)
    {
        var board = NameOfClanTour(begin);
        var count = (int)(MostFights * person.Luck(board) * person.Luck(board + " keen"));
        return
        [
            .. from i in Enumerable.Range(0, count)
               let rival = People.All[(int)(People.All.Count * person.Luck($"{board} rival {i}"))]
               let time = begin.AddDays((i + person.Luck(board + i)) * DaysOfClanTour / count)
               where time <= Now && rival.Clan != person.Clan
               select new ClanTourHistoryData
               {
                   win = person.Luck($"{board} won {i}") < 0.35 + 0.45 * person.Talent, user_ids = [rival.Id],
                   names = [rival.Name], avatars = [rival.Avatar], clans = [rival.Clan], timestamp = Stamp(time),
               },
        ];
    }
}
