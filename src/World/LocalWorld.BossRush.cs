namespace Torvane;

// The league of the boss rush. The others fight on their own days, each as often and as well as his league does.
static partial class LocalWorld
{
    const int GroupOfRaid = 10, DaysOfRaid = 7, LastLeague = 5, Remembered = 10;

    /// <summary>By league: what a fight brings there on average, and how often the keenest fight in a season.</summary>
    static readonly (int Points, int Fights)[] raidRivals = [(25, 9), (50, 11), (95, 13), (160, 16), (260, 20)];

    sealed class BossRush
    {
        public int season, league = 1, points, level = 1;

        /// <summary>By season: its points and league.</summary>
        public OrderedDictionary<int, int[]> past = [];

        /// <summary>How his row shows him.</summary>
        public string name, country;
        public int avatar;

        /// <summary>The last fights that he has told of.</summary>
        public List<string> told = [];

        /// <summary>The award of the last season in which the player fought.</summary>
        public BossRushAward award;

        /// <summary>The one before it.</summary>
        public BossRushAward older;
    }

    [Answers(ZelRequestType.JOIN_BOSS_RUSH)]
    static JoinBossRushResponse JoinBossRush(JoinBossRushRequest request)
    {
        var (mine, season) = RaidNow();
        (mine.name, mine.country, mine.avatar) = (request.n, request.cc, request.ava);
        mine.level = Math.Clamp(Math.Max(mine.level, request.lv), 1, Game.RaidLevels);
        return new()
        {
            ss = season.Number, lg = mine.league, p = mine.points, lv = mine.level, cl = mine.award != null, aw = mine.award,
            tB = Stamp(season.Begin), tE = Stamp(season.End),
        };
    }

    [Answers(ZelRequestType.READ_TOP_BOSS_RUSH)]
    static ReadTopBossRushResponse ReadRaidGroup(ReadTopBossRushRequest request)
    {
        var (mine, season) = RaidNow();
        var (rows, place) = RaidGroup(mine, season, Now);
        return new() { arr = rows, r = place };
    }

    /// <summary>What is told of a season that has ended since counts for the ladder only.</summary>
    [Answers(ZelRequestType.DAMAGE_BOSS_RUSH)]
    static DamageBossRushResponse DamageRaidBoss(DamageBossRushRequest request)
    {
        var (mine, season) = RaidNow();
        if (request.lv < 1 || request.lv > mine.level || request.pc is < 0 or > 100)
            return new() { status = 400 };
        if (request.fight is { } fight)
        {
            if (mine.told.Contains(fight))
                return new() { pc = request.pc, p = mine.points };
            mine.told = [.. mine.told.TakeLast(Remembered - 1), fight];
        }
        if (request.ss == season.Number)
            mine.points += Game.RaidPoints(request.lv) * request.pc / 100;
        if (request.pc == 100 && request.lv == mine.level)
            mine.level = Math.Min(mine.level + 1, Game.RaidLevels);
        return new() { pc = request.pc, p = mine.points };
    }

    /// <summary>Whoever asks twice hears the same: his game knows what it has paid.</summary>
    [Answers(ZelRequestType.CLAIM_BOSS_RUSH)]
    static ClaimBossRushResponse ClaimRaidAward(ClaimBossRushRequest request)
    {
        var (mine, _) = RaidNow();
        return new() { ok = mine.award?.ss == request.ss, r = mine.award?.r ?? 0 };
    }

    /// <summary>A season that has ended meanwhile, also while the game was closed, is settled by its last standings. Until he has fought in one he begins where he belongs by now.</summary>
    static (BossRush Mine, Round Season) RaidNow()
    {
        var (mine, now) = (Keep<BossRush>(), RoundOf(DaysOfRaid));
        if (mine.season != now.Number)
            BeginRaid(mine, now);
        if (mine.points == 0)
            mine.level = Math.Max(mine.level, Game.FirstRaidLevel);
        return (mine, now);
    }

    static void BeginRaid(BossRush mine, Round now)
    {
        var left = (mine.season, mine.points, mine.league);
        if (mine.season > 0 && mine.season < now.Number && mine.points > 0)
        {
            var fought = RoundOf(DaysOfRaid, at: now.Begin.AddDays((mine.season - now.Number) * DaysOfRaid));
            var (_, place) = RaidGroup(mine, fought, fought.End);
            mine.older = mine.award;
            mine.award = new() { ss = mine.season, lg = mine.league, r = place, p = mine.points };
            mine.league = Math.Clamp(mine.league + MoveInLeague(mine.league, place), 1, LastLeague);
        }
        var known = Swap(mine.past, left.season, [left.points, left.league], now.Number); // the clock was wrong
        (mine.season, mine.points, mine.league) = (now.Number, known?[0] ?? 0, known?[1] ?? mine.league);
        if (mine.award?.ss == now.Number)
            (mine.award, mine.older) = (mine.older, null);
    }

    /// <summary>What a place means for the next season: a league up, one down, or none.</summary>
    public static int MoveInLeague(int league, int place) => league < LastLeague && place <= (league == 1 ? 5 : 4) ? 1 : league > 1 && place >= 8 ? -1 : 0;

    static (List<BossRushScore> Rows, int Place) RaidGroup(BossRush mine, Round season, DateTime at)
    {
        var board = $"bossrush {season.Number} {mine.league}";
        var rivals = People.All.Where(person => LeagueOf(person) == mine.league).OrderBy(person => person.Luck(board)).Take(GroupOfRaid - 1)
            .Select(person => new BossRushScore { n = person.Name, cc = person.Country, ava = person.Avatar, lg = mine.league, p = PointsOf(person) });
        var me = new BossRushScore { n = mine.name, cc = mine.country, ava = mine.avatar, lg = mine.league, p = mine.points };
        var rows = People.Board(rivals, me, static row => row.p, GroupOfRaid, out var place);
        return (rows, place);

        int LeagueOf(Person person) => 1 + (int)Math.Clamp(person.Talent * LastLeague + person.Luck(board + " form") - 0.5f, 0, LastLeague - 1);

        // Fights are spread over the week, and each brings the same for him.
        int PointsOf(Person person)
        {
            var (points, fights) = raidRivals[mine.league - 1];
            var (keen, skill) = (person.Luck(board + " keen"), person.Luck(board + " skill"));
            return (int)(season.Progress(at) * (1 + (fights - 1) * keen * keen) + person.Luck(board + " start") * 0.8f) * (int)(points * (0.6f + 0.8f * skill));
        }
    }
}
