namespace Torvane;

/// <summary>
/// The 48-bit generator that the profile service computes, too: the same seed gives both sides the same draws.
/// </summary>
public sealed class JavaRandom
{
    const ulong Multiplier = 0x5DEECE66D, Mask = (1UL << 48) - 1;

    static readonly Dictionary<ulong, JavaRandom> rnds = [];

    ulong seed;

    public JavaRandom(ulong seed) => this.seed = (seed ^ Multiplier) & Mask;

    /// <summary>The next bounded draw of the one generator kept for this seed; <paramref name="index"/> is the bound.</summary>
    public static int SeededRndAt(ulong seed, int index)
    {
        if (!rnds.TryGetValue(seed, out var generator))
            rnds[seed] = generator = new JavaRandom(seed);
        return generator.NextInt(index);
    }

    public uint Next(int bits)
    {
        seed = (seed * Multiplier + 11) & Mask;
        return (uint)(seed >> (48 - bits));
    }

    public int NextInt(int n)
    {
        if (n < 1)
            throw new ArgumentException("n must be positive");
        if ((n & -n) == n)
            return (int)((long)n * Next(31) >> 31);

        // A draw in the incomplete last block would favour the small values: the sum overflows, and it is drawn anew.
        int draw, value;
        do
        {
            draw = (int)Next(31);
            value = draw % n;
        }
        while (unchecked(draw - value + (n - 1)) < 0);
        return value;
    }
}
