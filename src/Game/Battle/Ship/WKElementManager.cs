namespace Torvane;

/// <summary>Which element is stronger than which, and how long the small stuns of a disrupted ship last.</summary>
public static class WKElementManager
{
    // Seconds, from the least to the most
    public static readonly float[] DISRUPTED_MINISTUN_DURATION = [0.5f, 0.5f], DISRUPTED_MINISTUN_COOLDOWN = [1, 1];

    static readonly Dictionary<ElementType, (ElementType Beats, ElementType Fears)> counters = new()
    {
        [ElementType.Fire] = (ElementType.Acid, ElementType.Ice),
        [ElementType.Ice] = (ElementType.Fire, ElementType.Electro),
        [ElementType.Electro] = (ElementType.Ice, ElementType.Acid),
        [ElementType.Acid] = (ElementType.Electro, ElementType.Fire),
    };

    /// <summary>What the first is against the second. Light and void are stronger than all but each other.</summary>
    public static ElementCounter GetCounterState(ElementType type1, ElementType type2)
    {
        if (type1 is ElementType.Radiant or ElementType.Void)
            return type2 != type1 && type2 is ElementType.Radiant or ElementType.Void ? ElementCounter.Weaker : ElementCounter.Stronger;
        if (!counters.TryGetValue(type1, out var counter))
            return ElementCounter.None;
        return type2 == counter.Beats ? ElementCounter.Stronger : type2 == counter.Fears ? ElementCounter.Weaker : ElementCounter.None;
    }
}
