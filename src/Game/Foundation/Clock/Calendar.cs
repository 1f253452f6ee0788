namespace Torvane;

/// <summary>
/// Begins each day, week and season once by the trusted clock, whatever the player has open, but never within a battle. However long he was away, it is
/// one new day. A clock that went back begins nothing, and the next day counts from there; what was paid for and had ended by the wrong date goes on.
/// </summary>
public sealed class Calendar : TSingleton<Calendar>
{
    const string LastDay = "LastNewDay", LeftDay = "LeftDay"; // days since the year 1

    static readonly ILookup<Turn, Action> steps = FindSteps();

    // The machine's own time counts only where no better one can be had.
    protected override void OnBegin() => AsynDateTime.Instance.AsynInternetTime(_ => Every(0, 1, Look));

    static void Look()
    {
        var today = DateOnly.FromDateTime(ItemManager.Now);
        var last = DateOnly.FromDayNumber(Math.Clamp(WKEncryptedData.GetInt(LastDay), 0, DateOnly.MaxValue.DayNumber));
        if (today == last || UIGameplay.instance != null)
            return;
        WKEncryptedData.SetInt(LastDay, today.DayNumber);
        if (today < last)
            WKEncryptedData.SetInt(LeftDay, last.DayNumber);
        else
            last = Truly(last, today);
        if (today <= last)
        {
            Begin(Turn.Back);
            return;
        }
        Log.Info($"A new day: {today:yyyy-MM-dd}");
        Begin(Turn.Day);
        if (Week(today) != Week(last))
            Begin(Turn.Week);
        if ((today.Year, today.Month) != (last.Year, last.Month))
            Begin(Turn.Season);
    }

    /// <summary>A machine that forgets the date is back in the past until it is told: the day that it left goes on.</summary>
    static DateOnly Truly(DateOnly last, DateOnly today)
    {
        var left = WKEncryptedData.GetInt(LeftDay);
        WKEncryptedData.SetInt(LeftDay, 0);
        return left > last.DayNumber + 1 && left <= today.DayNumber ? DateOnly.FromDayNumber(left) : last;
    }

    static (int, int) Week(DateOnly date) => (date.Year, ItemManager.GetNumberWeekOfYear(date.ToDateTime(default)));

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
