namespace Torvane;

/// <summary>
/// The year of events. What runs on a day follows from the player's
/// own date alone: his screens, his mails, the offers and the world's
/// answers all ask here. Each begins and ends at his midnight.
/// </summary>
static class EventCalendar
{
    /// <summary>The day of the month on which the boxes end.</summary>
    public const int dayEasterEggEnd = 19;

    const int FirstTide = 67; // its number in January 2025

    /// <summary>The mini events take turns, a week for each.</summary>
    static readonly MiniEvent[] turns =
    [
        MiniEvent.DRONE_FORCE, MiniEvent.LUCKY_LOTTERY, MiniEvent.BOSS_HUNTER, MiniEvent.MYSTICAL_DIAMOND,
        MiniEvent.PVP_CHAMPION, MiniEvent.LUCKY_DRAW, MiniEvent.INFINITY_STONE, MiniEvent.DRAGON_NEST,
    ];

    /// <summary>The week of the mini event, from Monday on. Its number ends the keys of all that belongs to it.</summary>
    public static Round Week(DateTime date) => Round.At(date, 7);

    /// <summary>The mini event of the week.</summary>
    public static MiniEvent Mini(DateTime date) => turns[Week(date).Number % turns.Length];

    /// <summary>All that runs beside it, too, the mini event first.</summary>
    public static MiniEvent[] MiniOf(DateTime date) =>
        Week(date).Number % 4 == 2 ? [Mini(date), MiniEvent.CONSUME_ENERGY, MiniEvent.UNIVERSE_X] : [Mini(date), MiniEvent.UNIVERSE_X];

    /// <summary>When a mini event begins for the next time.</summary>
    public static DateTime Next(MiniEvent kind, DateTime date) =>
        Enumerable.Range(1, turns.Length).Select(week => Week(date).Begin.AddDays(week * 7)).First(monday => MiniOf(monday).Contains(kind));

    /// <summary>
    /// The tide, the big event: the last twenty days of each month. In the first two days of a month the last one still counts, for its awards.
    /// </summary>
    public static Round Tide(DateTime date)
    {
        var counted = date.AddDays(-2);
        var next = new DateTime(counted.Year, counted.Month, 1).AddMonths(1);
        return new(FirstTide + (counted.Year - 2025) * 12 + counted.Month - 1, next.AddDays(-20), next);
    }

    /// <summary>The last two days of the tide sell its coins cheaper.</summary>
    public static Round CoinSale(DateTime date)
    {
        var tide = Tide(date);
        return tide with { Begin = tide.End.AddDays(-2) };
    }

    public static Round MonthlySale(DateTime date) => OfMonth(date, 5, 12);

    /// <summary>Boxes to break, in April and October: these, or the next ones.</summary>
    public static Round GiftBoxes(DateTime date)
    {
        var boxes = OfMonth(date.AddMonths((16 - date.Month) % 6), 2, dayEasterEggEnd);
        return date < boxes.End ? boxes : GiftBoxes(boxes.End.AddMonths(1));
    }

    public static bool HasShipForRent(DateTime date) => date.DayOfWeek == DayOfWeek.Saturday;

    /// <param name="last">Still belongs to it.</param>
    static Round OfMonth(DateTime date, int first, int last) =>
        new(date.Year * 12 + date.Month, new DateTime(date.Year, date.Month, first), new DateTime(date.Year, date.Month, last).AddDays(1));
}
