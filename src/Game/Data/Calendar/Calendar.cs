namespace Torvane;

/// <summary>
/// Begins each day, week and season once by the trusted clock, whatever the player has open, but never within a battle. However long he was away, it is
/// one new day. A clock that goes back finds each as it was left; what was paid for and had ended by the wrong date goes on.
/// </summary>
public sealed class Calendar : TSingleton<Calendar>
{
    const string LastDay = "LastNewDay", Begun = "Begun", Dates = "DatesOfPlay"; // the first two in days since the year 1

    static readonly ILookup<Turn, Action> steps = FindSteps();

    // The machine's own time counts only where no better one can be had.
    protected override void OnBegin() => AsynDateTime.Instance.AsynInternetTime(_ => Every(0, 1, Look));

    /// <summary>The day that the player is in, whatever a clock says that has forgotten the date.</summary>
    internal static DateOnly Day => Read(Begun + Turn.Day, Today);

    /// <summary>The day that the present one has followed, whichever that was.</summary>
    internal static DateOnly DayBefore { get; private set; }

    public static TimeSpan LeftToday => Left(Turn.Day);

    /// <summary>Until the next day, week or season begins.</summary>
    public static TimeSpan Left(Turn turn)
    {
        var now = ItemManager.Now;
        var (first, next) = (FirstOf(turn, DateOnly.FromDateTime(now)), now.Date.AddDays(1));
        while (FirstOf(turn, DateOnly.FromDateTime(next)) == first)
            next = next.AddDays(1);
        return next - now;
    }

    /// <summary>Another one begins as soon as no battle runs.</summary>
    public static bool IsDayOver => Today != Last;

    static DateOnly Today => DateOnly.FromDateTime(ItemManager.Now);

    static DateOnly Last => Read(LastDay, DateOnly.MinValue);

    static void Look()
    {
        var (today, last) = (Today, Last);
        if (today == last || UIGameplay.instance != null)
            return;
        WKEncryptedData.SetInt(LastDay, today.DayNumber);
        DayBefore = Day;
        var isNew = Go(Turn.Day, last, today);
        Go(Turn.Week, last, today);
        Go(Turn.Season, last, today);
        if (today < last || !isNew)
            Begin(Turn.Back);
        IFollowsPlayer.RefreshAll();
    }

    /// <summary>True where another one begins.</summary>
    static bool Go(Turn turn, DateOnly last, DateOnly today)
    {
        var (terms, to) = (new Terms($"{turn}"), FirstOf(turn, today));
        var from = Read(Begun + turn, FirstOf(turn, last));
        var isKnown = to != from && terms.Return(from, to);
        // In a past where the player has never been the last one goes on: the machine has forgotten the date.
        if (!isKnown && (to == from || today < last && to < from && !terms.HasBefore(to)))
            return false;
        WKEncryptedData.SetInt(Begun + turn, to.DayNumber);
        if (isKnown)
            return false;
        Log.Info($"A new {turn}: {to:yyyy-MM-dd}");
        if (turn == Turn.Day && Stored.NoteDay(Dates))
            Begin(Turn.Date);
        terms.Begin(from, to, () => Begin(turn));
        return true;
    }

    static DateOnly Read(string key, DateOnly first) =>
        DateOnly.FromDayNumber(Math.Clamp(WKEncryptedData.GetInt(key, first.DayNumber, setDefault: false), 0, DateOnly.MaxValue.DayNumber));

    static DateOnly FirstOf(Turn turn, DateOnly day) => turn switch
    {
        Turn.Week => Later(day.AddDays(-Math.Min((int)day.DayOfWeek, day.DayNumber)), new(day.Year, 1, 1)),
        Turn.Season => new(day.Year, day.Month, 1),
        _ => day,
    };

    static DateOnly Later(DateOnly a, DateOnly b) => a > b ? a : b;

    static void Begin(Turn turn)
    {
        foreach (var step in steps[turn])
            try
            {
                step();
            }
            catch (Exception error)
            {
                Log.Error(error, "A step of the new " + turn);
            }
    }

    static ILookup<Turn, Action> FindSteps() => Marked.Methods<EachAttribute>()
        .Select(found => (found.Mark.Turn, found.Mark.Order, Step: found.Method.CreateDelegate<Action>()))
        .Concat(DailyLimits.Table.Select(row => (Turn: Turn.Day, row.Order, row.Step)))
        .OrderBy(step => step.Order)
        .ToLookup(step => step.Turn, step => step.Step);
}
