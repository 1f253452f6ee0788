namespace Torvane;

/// <summary>Small operations that the whole game calls on its values. Here: choosing by chance.</summary>
public static partial class WKExtensionMethods
{
    public static T GetRandomElement<T>(this List<T> list) => list[Rand.Range(0, list.Count)];

    public static T GetRandomELement<T>(this T[] array) => array[Rand.Range(0, array.Length)];

    /// <summary>Each element that differs from <paramref name="except"/> is equally likely.</summary>
    public static T GetRandomElementExcept<T>(this T[] array, T except)
    {
        if (array == null || array.Length == 0)
            throw new ArgumentException("Array cannot be null or empty");

        var others = Array.FindAll(array, element => !Same(element, except));
        if (others.Length == 0)
            throw new InvalidOperationException(array.Length == 1
                ? "Cannot get random element except the only element in array"
                : "All elements are equal to the excepted element");
        return array.Length == 1 ? others[0] : others.GetRandomELement();
    }

    public static float GetRandomWithin(this Vector2 range) => Rand.Range(range.X, range.Y);

    /// <summary>A range is a pair; anything else counts as "no range" and gives 0.</summary>
    public static float GetRandomWithin(this float[] range) => range.Length == 2 ? Rand.Range(range[0], range[1]) : 0;

    /// <summary>Both ends are possible.</summary>
    public static int GetRandomBetween(this int[] range) => Rand.Range(range[0], range[1] + 1);

    /// <summary>The value, up to <paramref name="offset"/> of itself larger or smaller.</summary>
    public static int ApplyOffset(this int value, float offset) => (int)MathF.Round(value * Rand.Range(1 - offset, 1 + offset));

    /// <summary>A colour with one dominant channel; only the alpha of the given one is kept.</summary>
    public static Color Random(this Color color, float min, float max)
    {
        var strong = Rand.Range(0, 3);
        float Channel(int index) => Rand.Range(index == strong ? min : 0, max);
        return new Color(Channel(0), Channel(1), Channel(2), color.A);
    }

    public static void Shuffle<T>(this IList<T> list)
    {
        for (var n = list.Count; n > 1;)
        {
            var k = Rand.Range(0, n--);
            (list[k], list[n]) = (list[n], list[k]);
        }
    }
}
