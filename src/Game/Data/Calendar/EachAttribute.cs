namespace Torvane;

/// <summary>Runs a static method at each turn of the calendar, in the order of the numbers. The day has those of <see cref="DailyLimits"/>, too.</summary>
[AttributeUsage(AttributeTargets.Method, AllowMultiple = true)]
public sealed class EachAttribute(Turn turn, int order) : MarkAttribute
{
    public Turn Turn => turn;
    public int Order => order;
}
