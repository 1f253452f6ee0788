/*
 * Adds up what the player scores for his clan during a tide and shows it beside the scores of his
 * clan's people, which are computed from the tide's progress. Both handlers go by the player's
 * clock and meet in EarnedIn, which keeps his total under the tide's number.
 */
using Torvane.Clan;

namespace Torvane;

// What the members of a clan reach together in the tide.
static partial class LocalWorld
{
    const int BestOfClanEvent = 24_000;

    sealed class ClanEventScore : IOfRound
    {
        public int tide, score;

        int IOfRound.Round { get => tide; set => tide = value; }
    }

    [Answers(ClanRequestType.SCORE_CLAN_BIG_EVENT)]
    static ClanBaseResponse CountForClan(ScoreClanBigEventRequest request)
    {
        var tide = EventCalendar.Tide(TimeOfPlayer);
        // A single score must lie between 1 and 24,000 and belong to the tide that is running now;
        // the limit is for each report, not for their sum.
        if (request.user is not { score: > 0 and <= BestOfClanEvent } user || request.eventId != tide.Number || !tide.Contains(TimeOfPlayer))
            return new() { status = (int)ClanStt.INVALID_PARAM };
        EarnedIn(tide).score += user.score;
        return new();
    }

    [Answers(ClanRequestType.READ_TOP_CLAN_BIG_EVENT)]
    static ReadTopClanBigEventResponse ReadClanEvent(ReadTopClanBigEventRequest request)
    {
        var (tide, clan) = (EventCalendar.Tide(TimeOfPlayer), People.Clans[Member(request.userId).clan]);
        // Dividing and multiplying by 50 rounds down, so 1,234 becomes 1,200.
        var users = People.All.Where(person => person.Clan == clan).Select(person => new ClanBigEventScore
        {
            userId = person.Id, name = person.Name, country = person.Country, avaOff = person.Avatar,
            score = person.Points($"clan tide {tide.Number}", tide.Progress(TimeOfPlayer), BestOfClanEvent) / 50 * 50,
        }).Append(new() { userId = Game.Player.Id, name = Game.Player.Name, avaOff = Game.Player.Avatar, score = EarnedIn(tide).score });
        return new() { users = [.. users.OrderByDescending(static user => user.score)] };
    }

    static ClanEventScore EarnedIn(Round tide) => Keep<ClanEventScore>(tide.Number);
}
