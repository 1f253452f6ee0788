namespace Torvane;

/// <summary>One turn of something that comes again and again: seasons, tours, events. They follow from the date alone.</summary>
/// <param name="Number">Counts on from 1 with each turn.</param>
readonly record struct Round(int Number, DateTime Begin, DateTime End)
{
    /// <summary>A Monday, on which all rounds began for the first time.</summary>
    static readonly DateTime first = new(2025, 1, 6, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>The round that runs now, where one follows on the other.</summary>
    /// <param name="shift">Days by which this kind begins later than others.</param>
    public static Round At(DateTime now, double days, double shift = 0)
    {
        var start = first.AddDays(shift);
        var past = Math.Max(0, (int)Math.Floor((now - start).TotalDays / days));
        return new(past + 1, start.AddDays(past * days), start.AddDays((past + 1) * days));
    }

    /// <summary>How much of it has passed, 0 to 1.</summary>
    public double Progress(DateTime now) => Math.Clamp((now - Begin) / (End - Begin), 0, 1);

    /// <summary>The same round cut short, with a pause behind it.</summary>
    public Round Open(double days) => this with { End = Begin.AddDays(days) };

    public bool Contains(DateTime now) => now >= Begin && now < End;
}
