using System.Numerics;

namespace Torvane;

// Rules on numbers, and flags packed into a whole number.
public static partial class WKExtensionMethods
{
    public static int Sign(this float value) => MathF.Sign(value);

    /// <summary>Grows the value away from zero; zero itself counts as negative.</summary>
    public static float PlusAbsolute(this float value, float increment) => value > 0 ? value + increment : value - increment;

    public static int PlusAbsolute(this int value, int increment) => value > 0 ? value + increment : value - increment;

    public static bool IsInRange(this float value, float min, float max) => min <= value && value <= max;

    /// <summary>The first range that holds the value. Range i ends at bound i; the first begins at 0.</summary>
    public static int GetIndexInRangeArray(this float value, float[] bounds)
    {
        var lower = 0f;
        for (var i = 0; i < bounds.Length; lower = bounds[i++])
            if (value.IsInRange(lower, bounds[i]))
                return i;
        return -1;
    }

    /// <summary>The decimal digit at a position counted from the units.</summary>
    public static int GetValueAt(this ulong number, int index)
    {
        for (; index > 0 && number > 0; index--)
            number /= 10;
        return (int)(number % 10);
    }

    /// <summary>The digits of a negative number are negative.</summary>
    public static int GetValueAt(this int number, int index) =>
        Math.Sign(number) * ((ulong)Math.Abs((long)number)).GetValueAt(index);

    /// <summary>Flag i is bit i.</summary>
    public static int ToBits(this bool[] flags)
    {
        var bits = 0;
        for (var i = 0; i < flags.Length; i++)
            if (flags[i])
                bits |= 1 << i;
        return bits;
    }

    public static bool[] ToBoolArrayFromBits(this int encodedBits, int bitCount)
    {
        var flags = new bool[bitCount];
        for (var i = 0; i < bitCount; i++)
            flags[i] = (encodedBits >> i & 1) == 1;
        return flags;
    }

    public static bool[] ToBoolArrayFromBits(this int encodedBits) =>
        encodedBits.ToBoolArrayFromBits(Math.Max(1, encodedBits.GetBitCount()));

    /// <summary>How many bits it takes to write the number.</summary>
    public static int GetBitCount(this int encoded) => 32 - BitOperations.LeadingZeroCount((uint)encoded);

    /// <summary>The layer of a mask that holds just one.</summary>
    public static int ToLayer(this int layerMask) => (int)Math.Round(Math.Log2((uint)layerMask));

    public static bool Contains(this int layerMask, int layer) => (layerMask >> layer & 1) == 1;
}
