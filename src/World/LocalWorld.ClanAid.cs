/*
 * Lets the player wish for something from his clan and help others with their wishes. His own wish
 * and the ids that he has helped are kept in Aids, while the wishes of the others are worked out
 * anew from the day and each person's luck. Aid builds the reply and on the way refreshes whether
 * his wish is granted; EndAid calls it first for that reason.
 */
using Torvane.Clan;
using static Torvane.Clan.ClanAidType;

namespace Torvane;

// What the members of the player's clan give each other. Each day some of them ask for something, and soon somebody helps.
static partial class LocalWorld
{
    const int AsksADay = 5, HoursOfAsk = 8, PointsOfDonation = 100;
    const float OfTide = 0.3f;

    /// <summary>What may be asked for, and the hours until somebody can spare it. What stands last is seldom asked for.</summary>
    static readonly (ClanAidType Type, int Hours)[] aids =
    [
        (BOOSTER_B, 1), (BOOSTER_SUPER, 1), (BOOSTER_SHIELD, 1), (BOOSTER_BOMB, 1), (BOOSTER_HEART, 1),
        (_2000_GOLD, 1), (_10_Energy, 2), (CHEST_NORMAL, 3), (_10000_GOLD, 4), (_1_CRYSTAL, 5),
        (GOLDEN_LIFE, 8), (CHEST_EPIC, 20), (SHIP_4, 2), (SHIP_5, 2), (SHIP_6, 3), (SHIP_7, 3), (SHIP_8, 4), (SHIP_9, 5), (SHIP_10, 6),
    ];

    /// <summary>While the tide runs, its boosters and letters, too.</summary>
    static readonly (ClanAidType Type, int Hours)[] aidsOfTide =
    [
        (EVENT_BOOSTER_10, 3), (EVENT_BOOSTER_20, 6), .. Enumerable.Range(0, 12).Select(static letter => (LETTER_1 + letter, 3)),
    ];

    sealed class Aids
    {
        public ClanAid mine;
        public int last;
        public DateTime day;
        public List<int> given = [];
    }

    [Answers(ClanRequestType.FETCH_CLAN_AID)]
    static ClanAidResponse FetchAid(FetchClanAidRequest request) => Aid(request.userId);

    /// <summary>Whoever gives is helped sooner himself.</summary>
    [Answers(ClanRequestType.ASK_CLAN_AID)]
    static ClanAidResponse AskAid(AskClanAidRequest request)
    {
        // A type that is not listed, or belongs to the tide while none runs, yields 0 hours and is
        // refused below.
        var (mine, hours) = (AidsOfToday(), aids.Concat(IsTide(Now) ? aidsOfTide : []).FirstOrDefault(aid => aid.Type == request.aidType).Hours);
        if (mine.mine != null)
            return new() { status = (int)(mine.mine.approved ? ClanStt.NEED_CLAIM_OLD_AID : ClanStt.AID_TYPE_HAD_SENT_BEFORE) };
        if (hours == 0)
            return new() { status = (int)ClanStt.INVALID_PARAM };
        // A wish of 8 hours is granted after 2 when he has helped 3 times. The number in last is
        // raised first, and HelperWith then picks by it.
        mine.mine = new()
        {
            aidId = ++mine.last, userId = request.userId, aidType = request.aidType,
            time_ = Stamp(Now), aidedTime = Stamp(Now.AddHours(hours / (1.0 + mine.given.Count))),
            aidedName = HelperWith(mine.last, request.userId),
        };
        return Aid(request.userId);
    }

    [Answers(ClanRequestType.ACCEPT_CLAN_AID)]
    static ClanAidResponse GiveAid(AcceptClanAidRequest request)
    {
        if (!Aid(request.userId).records.Exists(aid => aid.aidId == request.aidId))
            return new() { status = (int)ClanStt.AID_HAD_BEEN_APPROVED };
        var aids = AidsOfToday();
        aids.given.Add(request.aidId);
        // With 6 hours left, the first help takes off half and leaves 3, a second right after it
        // takes a third and leaves 2, the same as 6 / (1 + 2) when asking. An overdue wish is left
        // alone.
        if (aids.mine is { approved: false } mine)
            mine.aidedTime -= Math.Max(0, mine.aidedTime - Stamp(Now)) / (aids.given.Count + 1);
        var reply = Aid(request.userId);
        reply.point = Earned(Member(request.userId), PointsOfDonation).point;
        return reply;
    }

    [Answers(ClanRequestType.CLAIM_CLAN_AID)]
    static ClanAidResponse EndAid(ClaimClanAidRequest request)
    {
        if (Aid(request.userId).mine is { approved: true } mine && mine.aidId == request.aidId)
            AidsOfToday().mine = null;
        return Aid(request.userId);
    }

    static ClanAidResponse Aid(string userId)
    {
        var (mine, friends) = (AidsOfToday(), Friends(userId));
        if (mine.mine != null)
            mine.mine.approved = Stamp(Now) >= mine.mine.aidedTime || mine.mine.time_ > Stamp(Now); // asked for while the clock was ahead
        // Yesterday's asks are looked at too, since one that begins late stays open past midnight.
        return new() { mine = mine.mine, records = [.. Enumerable.Range(0, AsksADay * 2).Select(Ask).Where(aid => aid != null)] };

        // Those of yesterday first.
        ClanAid Ask(int number)
        {
            var day = Now.Date.AddDays(number / AsksADay - 1);
            // Number 7 is the third of today, so on day 100 its id is 502. The id picks the person
            // and the luck, which keeps an ask the same from call to call.
            var id = DayOf(day) * AsksADay + number % AsksADay;
            var person = friends[id * 7 % friends.Length];
            var begin = person.NextHere(day.AddHours(24 * person.Luck($"aid {id}")));
            return Now < begin || Now >= begin.AddHours(HoursOfAsk) || mine.given.Contains(id) ? null
                : new() { aidId = id, userId = person.Id, name = person.Name, avaOff = person.Avatar, time_ = Stamp(begin), aidType = Wish(person, id, begin) };
        }

        // A luck of 0.1 lies below 0.3 and is stretched over the 14 aids of the tide, giving index
        // 4. Otherwise the luck is squared, which favours the front of the list: 0.5 among 19
        // gives index 4. The tide is judged at the begin, so an open wish does not change when the
        // tide ends.
        static ClanAidType Wish(Person person, int id, DateTime begin) =>
            IsTide(begin) && person.Luck($"wish of the tide {id}") is < OfTide and var luck ? aidsOfTide[(int)(aidsOfTide.Length * luck / OfTide)].Type
            : aids[(int)(aids.Length * Math.Pow(person.Luck($"wish {id}"), 2))].Type;
    }

    static bool IsTide(DateTime time)
    {
        time += Game.Ahead;
        return EventCalendar.Tide(time).Contains(time);
    }

    /// <summary>What was given yesterday is no longer asked for either.</summary>
    static Aids AidsOfToday()
    {
        var mine = Keep<Aids>();
        if (mine.day != Now.Date)
        {
            // On day 100 this is 495, the first id of yesterday; Ask no longer comes to smaller
            // ones.
            var first = (DayOf(Now) - 1) * AsksADay;
            mine.given.RemoveAll(id => id < first);
            mine.day = Now.Date;
        }
        return mine;
    }

    static string HelperWith(int aid, string userId)
    {
        var friends = Friends(userId);
        return friends[aid % friends.Length].Name;
    }

    static Person[] Friends(string userId)
    {
        var clan = People.Clans[Member(userId).clan];
        return [.. People.All.Where(person => person.Clan == clan)];
    }
}
