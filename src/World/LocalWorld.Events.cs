/*
 * Tells the game which small events run this week, and keeps the player's part in the tide, a
 * longer event with a board and awards. PushTide stores his best result, TideBoard ranks it among
 * the world's people, and TideAward decides from that place whether he may claim. They get his
 * record through MyTide, which first settles an unclaimed earlier tide by mail. Whether a tide
 * runs or is over goes by the player's own time, which StampOf turns back for the game.
 */
namespace Torvane;

// The events of the year, as the calendar has them, and the board of the tide.
static partial class LocalWorld
{
    const int LevelsOfTide = 20, MostTideCoins = 65_000, TideAwards = 20;

    /// <summary>The last tide in which the player had a part.</summary>
    sealed class Tide : IOfRound
    {
        public int id;

        int IOfRound.Round { get => id; set => id = value; }

        public EventGame mine;
        public bool isAwarded;
    }

    [Answers(ZelRequestType.GET_EVENTMINI_INFO)]
    static GetEventMiniInfoResponse ReadMiniEvents(GetEventMiniInfoRequest request)
    {
        // The week's number goes into each id, so an event that returns gets a new one: kind 3 in
        // week 1032 is 103203. Kinds must stay below 100 to keep the ids apart.
        var week = EventCalendar.Week(TimeOfPlayer);
        return new()
        {
            infos =
            [
                .. from kind in EventCalendar.MiniOf(TimeOfPlayer)
                   // The roguelite mode's season has no end.
                   let end = kind == MiniEvent.UNIVERSE_X ? 0 : StampOf(week.End)
                   select new EventMiniInfo { id = week.Number * 100 + (int)kind, beginTime = StampOf(week.Begin), endTime = end, type = kind, enable = true },
            ],
            ts = Stamp(Now),
        };
    }

    [Answers(ZelRequestType.GET_EVENT_INFO)]
    static GetEventInfoResponse ReadTide(GetEventInfoRequest request)
    {
        var tide = EventCalendar.Tide(TimeOfPlayer);
        var (rows, place) = TideBoard(MyTide(tide), tide.Progress(TimeOfPlayer), request.size);
        return new()
        {
            info = new() { id = tide.Number, beginTime = StampOf(tide.Begin), endTime = StampOf(tide.End), enable = true },
            records = rows, rank = Place(place), ts = Stamp(Now),
        };
    }

    [Answers(ZelRequestType.GET_TOP_EVENT)]
    static GetTopEventResponse ReadTideBoard(GetTopEventRequest request)
    {
        var tide = EventCalendar.Tide(TimeOfPlayer);
        var (rows, place) = TideBoard(MyTide(tide), tide.Progress(TimeOfPlayer), request.size);
        return new() { records = rows, rank = Place(place), ts = Stamp(Now) };
    }

    /// <summary>Once it is over, the board stands.</summary>
    [Answers(ZelRequestType.PUSH_EVENT)]
    static PushEventResponse PushTide(PushEventRequest request)
    {
        var tide = EventCalendar.Tide(TimeOfPlayer);
        if (request.evt == null || request.eventId != tide.Number || TimeOfPlayer >= tide.End)
            return new() { status = (int)EventStt.TIME_OUT_OF_RANGE };
        var mine = MyTide(tide);
        // On a tie the later result is kept. A lower one is dropped without an error.
        if (mine.mine == null || request.evt.a >= mine.mine.a)
            mine.mine = request.evt;
        return new();
    }

    [Answers(ZelRequestType.GET_AWARD_EVENT)]
    static GetAwardEventResponse ReadTideAward(GetAwardEventRequest request) => new() { status = (int)TideAward(request.eventId) };

    [Answers(ZelRequestType.CLAIM_AWARD_EVENT)]
    static ClaimAwardEventResponse ClaimTideAward(ClaimAwardEventRequest request)
    {
        var state = TideAward(request.eventId);
        // Only the mark is set here, and the answer carries no gifts. The next claim gets
        // HAD_REWARDED.
        if (state == EventStt.OK)
            Keep<Tide>().isAwarded = true;
        return new() { status = (int)state };
    }

    static EventStt TideAward(int id)
    {
        var tide = EventCalendar.Tide(TimeOfPlayer);
        // An award can be claimed only between the end of a tide and the moment the calendar moves
        // to the next. The board is then taken at full progress and without rows, as only the
        // place counts: 20 is OK, 21 finds no reward.
        if (id != tide.Number || TimeOfPlayer < tide.End)
            return EventStt.TIME_OUT_OF_RANGE;
        var mine = MyTide(tide);
        return mine.isAwarded ? EventStt.HAD_REWARDED : TideBoard(mine, 1, 0).Place is >= 1 and <= TideAwards ? EventStt.OK : EventStt.REWARD_NOT_FOUND;
    }

    /// <summary>What nobody has claimed of the last one by the time it no longer counts comes by mail.</summary>
    static Tide MyTide(Round tide)
    {
        // Looks at the record as it was left, before the last line asks for that of the current
        // tide. It is marked as awarded even if the place earns nothing, so this happens once for
        // each tide.
        if (Keep<Tide>() is { mine: not null, isAwarded: false } last && last.id < tide.Number)
        {
            last.isAwarded = true;
            if (TideBoard(last, 1, 0).Place is var place and <= TideAwards && Game.TidePrize(last.id, place) is { Length: > 0 } gifts)
                SendPrize($"tide {last.id}", "title_event_tide", place, gifts);
        }
        return Keep<Tide>(tide.Number);
    }

    /// <param name="progress">How much of it has passed.</param>
    static (List<EventGame> Rows, int Place) TideBoard(Tide mine, double progress, int size)
    {
        // Named after the record's own tide, not the running one, so that MyTide can still rank a
        // tide that has passed.
        var board = "tide " + mine.id;
        var others = People.All.Select(person =>
        {
            // The points go up to 25, so some reach the last level early: 12 points are level 13,
            // and 19 or more are level 20.
            var level = Math.Clamp(1 + person.Points(board, progress, LevelsOfTide * 5 / 4), 1, LevelsOfTide);
            var coins = person.Points(board + " coins", progress, MostTideCoins);
            // The level outweighs any coins: level 7 with 5000 is 700,005,000. The highest sum,
            // 2,000,065,000, still fits an int, but a level 22 would not.
            return new EventGame(level * 100_000_000 + coins, person.Name, person.Id, level, coins, person.Vip, person.Country, person.Avatar);
        });
        var rows = People.Board(others, mine.mine, static row => row.a, size, out var place);
        return (rows, place);
    }

    /// <summary>A moment of the player's own time, as milliseconds since 1970.</summary>
    static long StampOf(DateTime date) => Stamp(date - Game.Ahead);
}
