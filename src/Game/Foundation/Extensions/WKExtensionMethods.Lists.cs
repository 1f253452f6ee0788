namespace Torvane;

// Searching and changing lists, arrays and dictionaries.
public static partial class WKExtensionMethods
{
    public static int IndexOf<T>(this T[] array, T element) => Array.IndexOf(array, element);

    public static bool Contains<T>(this T[] array, T obj) => Array.IndexOf(array, obj) >= 0;

    public static bool In(this float value, params float[] values) => values.Contains(value);

    public static bool In(this int value, params int[] values) => values.Contains(value);

    public static bool In(this string value, params string[] values) => values.Contains(value);

    public static T GetLastElement<T>(this T[] array) => array[^1];

    public static bool AddDistinct<T>(this List<T> list, T item)
    {
        if (list.Contains(item))
            return false;
        list.Add(item);
        return true;
    }

    public static bool RemoveSafely<T>(this List<T> list, T element) => list.Remove(element);

    /// <summary>A destroyed object counts as empty too.</summary>
    public static void RemoveNulls<T>(this List<T> list) where T : class => list.RemoveAll(entry => !entry.Alive());

    /// <summary>Mind the order: the upper bound comes first. Both bounds are added.</summary>
    public static void AddSequenceIncl(this List<int> list, int to, int from)
    {
        for (var number = from; number <= to; number++)
            list.Add(number);
    }

    public static void AddOrSet<K, V>(this Dictionary<K, V> dictionary, K key, V value) => dictionary[key] = value;

    public static void Merge<K, V>(this Dictionary<K, V> dictionary, Dictionary<K, V> dic)
    {
        foreach (var (key, value) in dic)
            dictionary[key] = value;
    }

    /// <summary>New lists, the same elements.</summary>
    public static Dictionary<K, List<T>> Clone<K, T>(this Dictionary<K, List<T>> dictionary) =>
        dictionary.ToDictionary(pair => pair.Key, pair => new List<T>(pair.Value));

    /// <summary>
    /// Moves <paramref name="numElements"/> elements from <paramref name="startIndex"/> to just before the one that
    /// stood at <paramref name="insertionPoint"/>, or to the end when that equals the length.
    /// </summary>
    public static IEnumerable<T> MoveSection<T>(this IEnumerable<T> source, int insertionPoint, int startIndex, int numElements)
    {
        var at = 0;
        foreach (var element in source)
        {
            if (at == insertionPoint)
                foreach (var moved in source.Skip(startIndex).Take(numElements))
                    yield return moved;
            if (at < startIndex || at >= startIndex + numElements)
                yield return element;
            at++;
        }
        if (at == insertionPoint)
            foreach (var moved in source.Skip(startIndex).Take(numElements))
                yield return moved;
    }

    static bool Same<T>(T a, T b) => EqualityComparer<T>.Default.Equals(a, b);
}
