namespace Torvane;

/// <summary>
/// The sums of the game's own code, in place of those that throw when they grow too
/// large: whoever owns thousands of millions of a thing has the largest number of it.
/// </summary>
static class Totals
{
    public static int Sum(this IEnumerable<int> numbers)
    {
        var sum = 0L;
        foreach (var number in numbers)
            sum += number;
        return (int)Math.Clamp(sum, int.MinValue, int.MaxValue);
    }

    public static int Sum<T>(this IEnumerable<T> things, Func<T, int> number) => things.Select(number).Sum();
}
