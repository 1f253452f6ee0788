namespace Torvane;

// The day's race. It runs from six in the morning to ten in the evening of the player's own day, and the prizes come by mail.
static partial class LocalWorld
{
    const int RaceFrom = 6, RaceTo = 22, LastPrize = 10;

    /// <summary>Wins in a row, place by place.</summary>
    static readonly int[] streaksOfRace = [7, 6, 5, 4, 4, 4, 3, 3, 3, 3, 3, 3, 2, 2, 2, 2, 2, 2, 2, 2, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1];

    sealed class DayRace
    {
        /// <summary>The day, counted from the world's first one; 0 for none.</summary>
        public int day;
        public int points, level, avatar;

        /// <summary>By day.</summary>
        public OrderedDictionary<int, int[]> past = [];
        public string name, country;
    }

    [Answers(ZelRequestType.READ_INFO_PVP_TOUR)]
    static ReadInfoPvPTourResponse ReadRace(ReadInfoPvPTourRequest request)
    {
        SettleRace();
        return Tell<ReadInfoPvPTourResponse>(Keep<DayRace>());
    }

    [Answers(ZelRequestType.JOIN_PVP_TOUR)]
    static JoinPvPTourResponse JoinRace(JoinPvPTourRequest request)
    {
        SettleRace();
        var mine = Keep<DayRace>();
        var (day, begin, end) = Today;
        if (Now < begin || Now >= end)
            return new() { status = 403 };
        if (mine.day != day)
            (mine.day, mine.points) = (day, 0);
        (mine.name, mine.country, mine.avatar, mine.level) = (request.n, request.cc, request.ava, Math.Clamp(request.lv, 1, 5));
        return Tell<JoinPvPTourResponse>(mine);
    }

    [Answers(ZelRequestType.READ_TOP_PVP_TOUR)]
    static ReadTopPvPTourResponse ReadRaceBoard(ReadTopPvPTourRequest request)
    {
        SettleRace();
        var mine = Keep<DayRace>();
        if (mine.day == 0 || request.ss != mine.day)
            return new() { status = 404 };
        var rows = RaceBoard(mine, Now, out var place);
        return new() { arr = rows, t = (int)KindOf(mine.day), r = place };
    }

    [Answers(ZelRequestType.SCORE_PVP_TOUR)]
    static ScorePvPTourResponse ScoreRace(ScorePvPTourRequest request)
    {
        var mine = Keep<DayRace>();
        if (mine.day == 0 || request.ss != mine.day || Now >= EndOf(mine) || request.t != (int)KindOf(mine.day))
            return new() { status = 403, p = mine.points };
        mine.points = Math.Max(0, mine.points + request.p);
        return new() { pc = request.p, p = mine.points };
    }

    /// <summary>A race that is over gives its prize, also if nobody has looked for a month.</summary>
    static void SettleRace()
    {
        var mine = Keep<DayRace>();
        var today = Today.Day;
        if (mine.day == 0 && !mine.past.ContainsKey(today) || mine.day == today)
            return;
        if (mine.day != 0 && mine.day < today)
        {
            RaceBoard(mine, EndOf(mine), out var place);
            if (place <= LastPrize && mine.points > 0)
                SendPrize($"race {mine.day}", "btn_race", place, Game.RacePrize(place));
        }
        // One that a clock which was ahead had ended goes on.
        var known = Swap(mine.past, mine.day, [mine.points], today);
        (mine.day, mine.points) = known == null ? (0, mine.points) : (today, known[0]);
    }

    static T Tell<T>(DayRace mine) where T : ReadInfoPvPTourResponse, new()
    {
        var (day, begin, end) = Today;
        var place = 0;
        if (mine.day != 0)
            RaceBoard(mine, Now, out place);
        return new() { ss = mine.day, t = (int)KindOf(day), p = mine.points, lv = mine.level, r = place, tB = Stamp(begin), tE = Stamp(end) };
    }

    /// <summary>The player's own day, and when its race begins and ends.</summary>
    static (int Day, DateTime Begin, DateTime End) Today
    {
        get
        {
            var day = RoundOf(days: 1);
            return (day.Number, day.Begin.AddHours(RaceFrom), day.Begin.AddHours(RaceTo));
        }
    }

    static DateTime EndOf(DayRace mine)
    {
        var (day, _, end) = Today;
        return end.AddDays(mine.day - day);
    }

    /// <summary>The world's first day was a Monday.</summary>
    static PvpTourType KindOf(int day) => (day - 1) % 7 is 1 or 3 or 5 ? PvpTourType.HighestScore : PvpTourType.WinStreak;

    static List<PvPTourScore> RaceBoard(DayRace mine, DateTime at, out int place)
    {
        var isSpeed = KindOf(mine.day) == PvpTourType.HighestScore;
        var players = isSpeed ? 100 : streaksOfRace.Length;
        var end = EndOf(mine);
        var done = Math.Clamp(1 - (end - at).TotalHours / (RaceTo - RaceFrom), 0, 1);
        var board = $"race {mine.day}";
        var others = People.All.OrderBy(person => person.Luck(board) * (1.4f - person.Talent)).Take(players - 1).Select((person, i) => new PvPTourScore
        {
            n = person.Name, cc = person.Country, ava = person.Avatar, t = (int)KindOf(mine.day), p = PointsAt(i + 1, person),
        });
        var me = new PvPTourScore { n = mine.name, cc = mine.country, ava = mine.avatar, p = mine.points };
        return People.Board(others, me, static row => row.p, players, out place);

        // Everybody has his hours, in which it grows by a duel at a time.
        int PointsAt(int rank, Person person)
        {
            var (from, to) = (person.Luck(board + " from") * 0.6, 0.6 + person.Luck(board + " to") * 0.4);
            var share = Math.Clamp((done - from) / (to - from), 0, 1);
            if (!isSpeed)
                return (int)(streaksOfRace[rank - 1] * share);
            var duel = 17 + (int)(person.Luck(board + " duel") * 6);
            return (int)Math.Round((16 + 4 * mine.level) * (6.2 - 1.35 * Math.Log(rank)) * share / duel) * duel;
        }
    }
}
