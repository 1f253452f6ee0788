/*
 * Ranks the clans, keeps the player's membership and books the points that he brings. Requests
 * reach his record through Member, which gives him a clan when he has none and closes a season
 * that has ended, so it must run before his clan or points are read. The points of the others are
 * not stored but worked out from the season's number and progress. What he earns passes through
 * Earned, which adds his bonus and tells what the day's limits in ClanDay still leave.
 */
using Torvane.Clan;

namespace Torvane;

// The clans of the invented players. One of them takes the player in as soon as he asks for it, and all collect points for a season of four weeks.
static partial class LocalWorld
{
    const int SeasonDays = 28, BestMember = 9_000, MostADay = 200, LastVip = 15, DaysInClan = 7;

    /// <summary>From this VIP level on a member brings his clan points each day.</summary>
    public const int FirstVipForClan = 11;

    sealed class Membership
    {
        /// <summary>
        /// A clan of -1 means that Member has not given him one yet. The points belong to the
        /// season beside them; older ones lie in past.
        /// </summary>
        public int clan = -1, season, points;

        /// <summary>By season.</summary>
        public OrderedDictionary<int, int[]> past = [];

        /// <summary>When he last changed his clan.</summary>
        public DateTime changed;
        public int subType;
        public long subEnd;

        /// <summary>Duels with other members by their ids: those won, and those lost.</summary>
        public Dictionary<string, int[]> duels = [];
    }

    /// <summary>What a member has done on one day, where there is a limit.</summary>
    sealed class ClanDay : IOfRound
    {
        public int day, flights;
        public int[] given = new int[Enum.GetValues<ClanPointSupply>().Length];
        public bool hasBenefit;

        int IOfRound.Round { get => day; set => day = value; }
    }

    static ClanDay ClanToday => Keep<ClanDay>(RoundOf(days: 1).Number);

    [Answers(ClanRequestType.READ_FULL_CLAN_INFO)]
    static ReadFullClanInfoResponse ReadClan(ReadFullClanInfoRequest request)
    {
        var (round, mine) = (RoundOf(SeasonDays), Member(request.userId));
        var id = int.TryParse(request.clanId, out var asked) ? asked
            : People.Find(request.userId) is { } person ? People.EmblemOf(person.Clan)
            : mine.clan;
        if (id < 0 || id >= People.Clans.Count)
            return new() { status = (int)ClanStt.CLAN_NOT_EXIST };
        return new() { clan = Clans(mine, round, Now).Find(clan => clan.avatar == id), members = Members(id) };

        List<MemberInfo> Members(int clan)
        {
            // Key, progress and maximum are the same as in Clans, so the rows add up to the clan's
            // total. ToList is needed because the entries are changed below.
            var found = People.All.Where(person => person.Clan == People.Clans[clan]).Select(person => new MemberInfo
            {
                userId = person.Id, name = person.Name, avaOff = person.Avatar, memberType = MemberType.MEMBER,
                point = person.Points($"clan {round.Number}", round.Progress(Now), BestMember),
            }).ToList();
            found.Find(member => member.userId == LeaderOf(clan).Id).memberType = MemberType.LEADER;
            foreach (var member in found)
            {
                member.isHere = People.Find(member.userId).IsHere(Now);
                if (mine.duels.TryGetValue(member.userId, out var duels))
                    (member.won, member.lost) = (duels[0], duels[1]);
            }
            if (mine.clan == clan)
                found.Add(new()
                {
                    userId = Game.Player.Id, name = Game.Player.Name, avaOff = Game.Player.Avatar,
                    memberType = MemberType.MEMBER, point = mine.points, subType = mine.subType, subEnd = mine.subEnd,
                });
            return [.. found.OrderByDescending(static member => member.point)];
        }
    }

    [Answers(ClanRequestType.READ_TOP_CLAN)]
    static ReadTopClanResponse ReadClans(ReadTopClanRequest request)
    {
        var round = RoundOf(SeasonDays);
        return new() { clans = Clans(Member(request.userId), round, Now), endTime = Stamp(round.End) };
    }

    /// <summary>He does not come back before a week is over.</summary>
    [Answers(ClanRequestType.JOIN_CLAN)]
    static ClanBaseResponse JoinClan(JoinClanRequest request)
    {
        var mine = Member(request.userId);
        if (!int.TryParse(request.clanId, out var clan) || clan < 0 || clan >= People.Clans.Count)
            return new() { status = (int)ClanStt.CLAN_NOT_EXIST };
        if (clan == mine.clan)
            return new() { status = (int)ClanStt.USER_HAD_JOINED_CLAN };
        // Changed on the 10th, he is refused until the 17th at the same hour. A clock set back
        // before the 10th does not lock him out, and a first change is free because changed is
        // then the earliest date there is.
        if (Now >= mine.changed && Now < mine.changed.AddDays(DaysInClan))
            return new() { status = (int)ClanStt.USER_HAD_LEFT_RECENTLY };
        // This has to run while mine.clan is still the old one, as the others' work is counted
        // from its people. Only then is his damage set to 0, so that none of it hits the new
        // clan's boss.
        ClanBoss(request.userId); // one that has fallen by now owes him his share all the same
        (mine.clan, mine.changed, Keep<ClanFight>().damage) = (clan, Now, 0);
        // HelperWith already looks among the new clan's people here. A wish that was granted keeps
        // its helper.
        if (AidsOfToday().mine is { approved: false } wish)
            wish.aidedName = HelperWith(wish.aidId, request.userId);
        return new();
    }

    /// <summary>As they stand at a time, the best first.</summary>
    static List<ClanInfo> Clans(Membership mine, Round round, DateTime at)
    {
        var points = People.Clans.Select((name, clan) => People.All.Where(person => person.Clan == name)
            .Sum(person => person.Points($"clan {round.Number}", round.Progress(at), BestMember))
            + (clan == mine.clan ? mine.points : 0)).ToArray();
        // Clans with equal points share a rank: 500, 300, 300 and 100 give 1, 2, 2 and 4.
        return
        [
            .. People.Clans.Select((name, clan) => new ClanInfo
            {
                clanId = $"{clan}", name = name, avatar = clan, point = points[clan],
                rank = points.Count(other => other > points[clan]) + 1, clans = points.Length,
            }).OrderBy(static clan => clan.rank),
        ];
    }

    [Answers(ClanRequestType.CONTRIBUTE_CLAN_POINT)]
    static ContributeClanPointResponse TakeClanPoints(ContributeClanPointRequest request)
    {
        var given = ClanToday.given;
        if (request.supply < 0 || request.supply >= given.Length)
            return new() { status = (int)ClanStt.INVALID_PARAM };
        // With 150 given and 80 sent, 50 are taken; a negative number takes 0. The total thus
        // stays within 0 to 200, which Clamp needs, since its upper bound must not fall below the
        // lower.
        var taken = Math.Clamp(request.point, 0, MostADay - given[request.supply]);
        given[request.supply] += taken;
        return Earned(Member(request.userId), taken);
    }

    [Answers(ClanRequestType.VIP_DAILY_BENEFIT)]
    static ContributeClanPointResponse TakeBenefit(VipDailyBenefitRequest request)
    {
        const int Least = 100, MoreEachLevel = 25;
        // Level 13 is 2 levels up and brings 100 + 2 * 25 = 150, level 15 and above bring 200.
        // Below 11 the result is negative and he is refused.
        var levels = Math.Min(request.vip, LastVip) - FirstVipForClan;
        if (ClanToday.hasBenefit || levels < 0)
            return new() { status = (int)ClanStt.REACHED_LIMIT };
        ClanToday.hasBenefit = true;
        return Earned(Member(request.userId), Least + levels * MoreEachLevel);
    }

    [Answers(ClanRequestType.REGISTER_CLAN_SUB)]
    static ClanBaseResponse RegisterClanSub(RegisterClanSubRequest request)
    {
        var mine = Member(request.userId);
        (mine.subType, mine.subEnd) = (request.subType, Stamp(Now.AddDays(request.days)));
        return new();
    }

    [Answers(ClanRequestType.STORE_CLAN_PVP_HISTORY)]
    static ClanBaseResponse StoreClanDuel(StoreClanPvPHistoryRequest request)
    {
        if (People.Find(request.record?.opponentId) is not { } opponent)
            return new() { status = (int)ClanStt.INVALID_PARAM };
        var duels = Member(request.userId).duels;
        duels.TryAdd(opponent.Id, new int[2]);
        duels[opponent.Id][request.record.win ? 0 : 1]++;
        return new();
    }

    /// <summary>Members of the player's clan who are here, and may speak to him.</summary>
    public static List<Person> ClanNow() =>
        [.. People.All.Where(static person => person.Clan == People.Clans[Member(Game.Player.Id).clan] && person.IsHere(Now) && !IsBlocked(person.Id))];

    /// <summary>A better member's points count half as much again.</summary>
    static ContributeClanPointResponse Earned(Membership mine, int points)
    {
        // The half is rounded down, so 25 become 37. The bonus is not charged to the day's limits,
        // which count only what was taken.
        if (mine.subEnd > Stamp(Now))
            points += points / 2;
        mine.points += points;
        return new() { point = points, remain = Array.ConvertAll(ClanToday.given, static given => MostADay - given) };
    }

    /// <summary>The first points of a new member are worth a letter, and a week as a better one.</summary>
    static void WelcomeToClan()
    {
        const string Id = "clan";
        const int Days = 7;
        // Member is called only for one who has a clan, because it would give him one otherwise.
        if (Keep<Membership>().clan >= 0)
            Member(Game.Player.Id); // a season may have ended
        if (Keep<Membership>() is not { clan: >= 0 and var clan, points: > 0 })
            return;
        SendLetter(Id, LeaderOf(clan).Id,
            "letter_clan_title", "letter_clan", with: People.Clans[clan]);
        if (Keep<Mailbox>().letters.Find(static letter => letter.id == Id) is { } letter)
            (letter.gifts, letter.amounts) = ([InboxItem.CLAN_PLUS], [Days]);
    }

    /// <summary>
    /// The most talented person leads. Callers read the result at once, so a clan needs at least
    /// one person.
    /// </summary>
    static Person LeaderOf(int clan) => People.All.Where(person => person.Clan == People.Clans[clan]).MaxBy(static person => person.Talent);

    static Membership Member(string userId)
    {
        var (mine, season) = (Keep<Membership>(), RoundOf(SeasonDays).Number);
        // The sum of the id's characters picks the clan, so the same id leads to the same one
        // while their number stays: a sum of 131 among 10 clans gives 1.
        if (mine.clan < 0)
            mine.clan = Math.Abs((userId ?? "").Sum(static sign => sign)) % People.Clans.Count;
        if (mine.season != season)
        {
            // A prize is due only for an earlier season with points. When the clock has gone back,
            // the points are put aside without one.
            if (mine.points > 0 && mine.season < season)
            {
                var round = RoundOf(SeasonDays);
                while (round.Number > mine.season) // the one in which he brought them
                    round = new(round.Number - 1, round.Begin.AddDays(-SeasonDays), round.Begin);
                // The standing is taken at the end of that season, and before season and points
                // are overwritten below, as Clans adds mine.points.
                var place = Clans(mine, round, round.End).Find(clan => clan.avatar == mine.clan).rank;
                SendPrize($"clan {mine.season}", "btn_clan", place, Game.ClanPrize(place));
            }
            (mine.season, mine.points) = (season, Swap(mine.past, mine.season, [mine.points], season)?[0] ?? 0);
        }
        return mine;
    }
}
