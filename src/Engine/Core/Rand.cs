namespace Torvane.Engine;

/// <summary>The game's one source of chance: the same seed gives the same battle.</summary>
public static class Rand
{
    static readonly RandomStream game = new(1);

    /// <summary>For what only looks or sounds different (particles, shake, choice of sounds), so that it never changes a battle.</summary>
    public static readonly RandomStream Looks = new(2);

    public static void Seed(int seed)
    {
        game.Seed(seed);
        Looks.Seed(~seed);
    }

    /// <summary>A whole number from <paramref name="from"/> up to, not including, <paramref name="to"/>.</summary>
    public static int Range(int from, int to) => game.Range(from, to);

    /// <summary>A fraction between both ends, which are included.</summary>
    public static float Range(float from, float to) => game.Range(from, to);

    /// <summary>A fraction from 0 to 1, both included.</summary>
    public static float Value => game.Value;
}

/// <summary>A seedable row of random numbers (xoshiro128++).</summary>
public sealed class RandomStream
{
    uint a, b, c, d;

    public RandomStream(int seed) => Seed(seed);

    public void Seed(int seed)
    {
        var state = unchecked((ulong)seed * 0x9E3779B97F4A7C15 + 0x1234567);
        a = Spread(ref state);
        b = Spread(ref state);
        c = Spread(ref state);
        d = Spread(ref state) | 1;
    }

    public int Range(int from, int to) =>
        to <= from ? from : (int)(from + (long)(((ulong)Next() * (ulong)((long)to - from)) >> 32));

    public float Range(float from, float to) => from + (to - from) * Value;

    public float Value => (Next() >> 8) / (float)0xFFFFFF;

    /// <summary>A point inside the circle of radius 1.</summary>
    public Vector2 InDisc()
    {
        var (sin, cos) = MathF.SinCos(Range(0, MathF.Tau));
        return new Vector2(cos, sin) * MathF.Sqrt(Value);
    }

    uint Next()
    {
        var result = System.Numerics.BitOperations.RotateLeft(a + d, 7) + a;
        var t = b << 9;
        c ^= a;
        d ^= b;
        b ^= c;
        a ^= d;
        c ^= t;
        d = System.Numerics.BitOperations.RotateLeft(d, 11);
        return result;
    }

    static uint Spread(ref ulong state)
    {
        state += 0x9E3779B97F4A7C15;
        var z = (state ^ (state >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return (uint)(z >> 32);
    }
}
