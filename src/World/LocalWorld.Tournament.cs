namespace Torvane;

// The tournament: six tours a day in five leagues, and the table of all time.
static partial class LocalWorld
{
    const int PlacesOfTour = 100, FirstWaves = 15;

    /// <summary>By place: crystals, the chest, and points for the table of all time. The last row is everybody else's.</summary>
    static readonly (int Last, int Crystals, RewardType? Chest, int Score)[] prizesOfTour =
    [
        (1, 5, RewardType.MYTHICAL_EPIC, 100), (2, 3, RewardType.EPIC_CHEST, 90), (3, 2, RewardType.EPIC_CHEST, 80), (6, 1, RewardType.NORMAL_CHEST, 60),
        (10, 0, RewardType.NORMAL_CHEST, 50), (25, 0, null, 30), (PlacesOfTour, 0, null, 10),
    ];

    sealed class TourRuns
    {
        /// <summary>The tour of now, where he has paid for it.</summary>
        public string date, start;
        public int league, wave, score;
        public string time, id, name, country;
        public bool isClaimed;

        /// <summary>By tour.</summary>
        public OrderedDictionary<string, PastRun> past = [];

        /// <summary>How far he usually gets: the others are measured by it.</summary>
        public float usual = FirstWaves;
    }

    sealed record PastRun(int League, int Wave, string Time, bool IsClaimed);

    /// <summary>Who has flown in a tour stays in its league, however strong he becomes meanwhile.</summary>
    [Answers(ZelRequestType.READ_TOURNAMENT_CONFIG)]
    static ReadTournamentConfigResponse ReadTours(ReadTournamentConfigRequest request)
    {
        SettleTournament();
        return new()
        {
            config = ToursOf($"{Now:yyyy/MM/dd}"), now = Stamp(Now),
            league = Keep<TourRuns>() is { date: not null, league: > 0 and var entered } ? entered : Game.LeagueOf(request.uf?.cp ?? 0),
            rankRewards = [.. Enumerable.Range(1, PlacesOfTour).Select(static place => new TournamentReward { rewards = [.. PrizeOfTour(place)] })],
        };
    }

    /// <summary>His first run of a tour enters him.</summary>
    [Answers(ZelRequestType.PLAY_TOURNAMENT)]
    static PlayTournamentResponse EnterTour(PlayTournamentRequest request)
    {
        SettleTournament();
        if (TourAt(request.date, request.start).At(Now) != EventState.OnGoing)
            return new() { status = 403 };
        var mine = Keep<TourRuns>();
        if ((mine.date, mine.start) != (request.date, request.start))
            (mine.date, mine.start, mine.league, mine.wave, mine.isClaimed) = (request.date, request.start, request.league, 0, false);
        return new() { players = PlacesOfTour };
    }

    [Answers(ZelRequestType.READ_TOURNAMENT_DETAIL)]
    static ReadTournamentDetailResponse ReadTour(ReadTournamentDetailRequest request)
    {
        SettleTournament();
        return new() { detail = TourTable(request.date, request.start, request.league, request.size, out _) };
    }

    /// <summary>The end of a tour ends its runs as well, which is told a moment later.</summary>
    [Answers(ZelRequestType.UPDATE_TOP_TOURNAMENT)]
    static UpdateTopTournamentResponse TakeRun(UpdateTopTournamentRequest request)
    {
        var mine = Keep<TourRuns>();
        if ((mine.date, mine.start) != (request.date, request.start) || Now > TourAt(request.date, request.start).Reward.AddMinutes(1))
            return new() { status = 403 };
        if (request.score.wave > mine.wave || request.score.wave == mine.wave && TournamentUserScore.IsLonger(request.score.maTime, mine.time))
            (mine.wave, mine.time, mine.id, mine.name) = (request.score.wave, request.score.maTime, request.score.id, request.score.nickname);
        return new() { detail = TourTable(request.date, request.start, mine.league, request.size, out _) };
    }

    [Answers(ZelRequestType.UPDATE_TOP_ALL_TOURNAMENT)]
    static UpdateTopAllTournamentResponse ClaimTour(UpdateTopAllTournamentRequest request)
    {
        var mine = Keep<TourRuns>();
        if (mine.isClaimed || mine.date == null || TourAt(mine.date, mine.start).At(Now) != EventState.OnRewarding)
            return new() { status = 403 };
        (mine.isClaimed, mine.country) = (true, request.score.countryCode);
        mine.score += request.score.exchange;
        return new();
    }

    /// <summary>Who is too far down to be seen comes last, and the rank is his.</summary>
    [Answers(ZelRequestType.READ_TOP_ALL_TOURNAMENT)]
    static ReadTopAllTournamentResponse ReadAllTours(ReadTopAllTournamentRequest request)
    {
        const int BestPerDay = 12;
        SettleTournament();
        var mine = Keep<TourRuns>();
        var days = Round.At(Now, 1).Number;
        var me = mine.score > 0 ? new TournamentAllScore { id = request.userId, nickname = mine.name, countryCode = mine.country, score = mine.score } : null;
        var others = People.All.Select(person => new TournamentAllScore
        {
            id = person.Id, nickname = person.Name, countryCode = person.Country,
            score = (int)(days * BestPerDay * person.Talent * person.Talent * (0.5f + person.Luck("tours"))),
        });
        var rows = People.Board(others, me, static row => row.score, request.size, out var place);
        if (place > rows.Count)
            rows.Add(me);
        return new() { records = rows, rank = Place(place) };
    }

    /// <summary>What was not claimed in time comes by mail, also after a month, and so does a place that wins nothing.</summary>
    static void SettleTournament()
    {
        var mine = Keep<TourRuns>();
        var last = mine.date == null ? default : TourAt(mine.date, mine.start);
        var now = Tour.Of(ToursOf($"{Now:yyyy/MM/dd}")).FirstOrDefault(static tour => tour.At(Now) is EventState.OnGoing or EventState.OnRewarding);
        if (last == now)
            return;
        if (mine.wave > 0 && last.Date != null && last.At(Now) == EventState.Ended)
        {
            TourTable(mine.date, mine.start, mine.league, PlacesOfTour, out var place);
            var gifts = PrizeOfTour(place).Select(static reward => reward.ToItem()).Where(static gift => gift.Amount > 0).ToArray();
            if (!mine.isClaimed)
            {
                mine.score += (int)PrizeOfTour(place).Last().amount;
                if (gifts.Length > 0)
                    SendPrize($"tour {last.Id}", "title_tournament", place, gifts);
                else
                {
                    const string Told = "letter_tour";
                    Keep<Mailbox>().letters.RemoveAll(static letter => letter is { text: Told, isRead: false }); // of those that he does not read one is enough
                    SendLetter($"tour {last.Id}", "letter_from_desk", "title_tournament", Told, with: $"{place}");
                }
            }
            mine.usual += (mine.wave - mine.usual) / 3;
            mine.isClaimed = true;
        }
        // One that a clock which was ahead had ended goes on.
        var known = Swap(mine.past, last.Id, new(mine.league, mine.wave, mine.time, mine.isClaimed), now.Id);
        (mine.date, mine.start) = known == null ? (null, null) : (now.Date, now.StartTime);
        if (known != null)
            (mine.league, mine.wave, mine.time, mine.isClaimed) = (known.League, known.Wave, known.Time, known.IsClaimed);
    }

    /// <summary>The tours of a date, which fill the whole day.</summary>
    static TournamentConfig ToursOf(string date) => new()
    {
        date = date, startTime = "00:00:00", numTour = 6, playDur = 200, rewardDur = 30, waitDur = 10, req = 1000, bonusType = "Gold",
    };

    static Tour TourAt(string date, string start) => Tour.Of(ToursOf(date)).FirstOrDefault(tour => tour.StartTime == start);

    static IEnumerable<Reward> PrizeOfTour(int place)
    {
        var (_, crystals, chest, score) = prizesOfTour.First(prize => place <= prize.Last || prize.Last == PlacesOfTour);
        if (crystals > 0)
            yield return new() { rewardType = RewardType.CRYSTAL, amount = crystals };
        if (chest is { } kind)
            yield return new() { rewardType = kind, amount = 1 };
        yield return new() { rewardType = RewardType.SCORE, amount = score };
    }

    static TournamentDetail TourTable(string date, string start, int league, int size, out int place)
    {
        const int SecondsOfWave = 19;
        var mine = Keep<TourRuns>();
        var tour = TourAt(date, start);
        var done = Math.Clamp((Now - tour.Start) / (tour.Reward - tour.Start), 0, 1);
        var board = $"tour {date} {start} {league}";
        var others = People.All.OrderBy(person => Math.Abs(Game.LeagueOf(person.Power(tour.Start)) - league) + 2 * person.Luck(board)).Take(PlacesOfTour - 1)
            .OrderBy(person => person.Luck(board + " run") * (1.4f - person.Talent))
            .Select((person, i) => (Person: person, Wave: Math.Min(WaveAt(i + 1, person), FlownBy(person))))
            .Where(static run => run.Wave > 0)
            .Select(run => new TournamentUserScore
            {
                id = run.Person.Id, nickname = run.Person.Name, wave = run.Wave,
                maTime = $"{TimeSpan.FromSeconds((int)(run.Wave * PaceOf(run.Person))):mm\\:ss}",
            });
        var isMine = (mine.date, mine.start, mine.league) == (date, start, league) && mine.wave > 0;
        var me = isMine ? new TournamentUserScore { id = mine.id, nickname = mine.name, wave = mine.wave, maTime = mine.time } : null;
        var rows = People.Board(others, me, static row => TournamentUserScore.Worth(row.wave, row.maTime), size, out place);
        return new() { records = rows, players = PlacesOfTour };

        float PaceOf(Person person) => SecondsOfWave * (0.8f + 0.4f * person.Luck(board));

        // Nobody can have flown for longer than the tour has lasted.
        int FlownBy(Person person) => (int)Math.Clamp((Now - tour.Start).TotalSeconds / PaceOf(person), 0, int.MaxValue);

        // A first run and a better one, each at his own time.
        int WaveAt(int rank, Person person)
        {
            var first = person.Luck(board + " first") * 0.7 - 0.1;
            var share = done < first ? 0 : done < first + 0.3 ? 0.6 + 0.3 * person.Luck(board) : 1;
            return (int)(mine.usual * (1.5 - 0.185 * Math.Log(rank)) * share);
        }
    }
}
