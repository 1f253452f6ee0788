namespace Torvane;

/// <summary>Lists of players, as the leaderboards use them.</summary>
public static partial class ListUtils
{
    public static List<T> ParserListPlayer<T>(T[] players) => [.. players];

    public static T[] ParserPlayerArrays<T>(List<T> players) => [.. players];

    /// <summary>Sorts by the elements' own order and keeps the first <paramref name="max"/>.</summary>
    public static void SortAndCut<T>(List<T> list, int max)
    {
        list.Sort();
        if (list.Count > max)
            list.RemoveRange(max, list.Count - max);
    }

    public static void Swap<T>(List<T> list, int indexA, int indexB) => (list[indexA], list[indexB]) = (list[indexB], list[indexA]);
}
