using System.Text.Json.Nodes;

namespace Torvane;

// Choosing by weight, and finding a value's place among segments.
public partial class WKUtils
{
    public static int RollEqualChance(int totalChances) => Rand.Range(0, totalChances);

    /// <summary>Picks an index by weight; -1 when all weights are zero. A leading zero weight is never picked.</summary>
    public static int RollChance(List<float> chances) => FindChance(Rand.Range(0.001f, chances.Sum()), chances);

    public static int FindChance(float val, List<float> chances)
    {
        var sum = 0f;
        return chances.FindIndex(chance => val <= (sum += chance));
    }

    /// <summary>Different indexes below <paramref name="totalLength"/>, in random order.</summary>
    public static List<int> GetRandomIndexes(int totalLength, int randomLength)
    {
        var pool = GetArrayFromRange(0, totalLength);
        var picked = new List<int>();
        while (picked.Count < randomLength && pool.Count > 0)
        {
            var at = Rand.Range(0, pool.Count);
            picked.Add(pool[at]);
            pool.RemoveAt(at);
        }
        return picked;
    }

    /// <summary>A distance from zero within the bounds, on either side.</summary>
    public static float GetRandomPosOrNeg(float absMin, float absMax)
    {
        float min = MathF.Abs(absMin), max = MathF.Abs(absMax);
        return Rand.Value > 0.5f ? Rand.Range(min, max) : Rand.Range(-max, -min);
    }

    /// <summary>Both ends are possible.</summary>
    public static int Random2_JsonIntArray(JsonNode jData) => Rand.Range(jData[0].ToInt(), jData[1].ToInt() + 1);

    public static float Random2_JsonFloatArray(JsonNode jData) => Rand.Range(jData[0].ToFloat(), jData[1].ToFloat());

    public static int GetIndexInLengths(List<int> lengths, int target)
    {
        var sum = 0;
        return lengths.FindIndex(length => target < (sum += length));
    }

    /// <summary>
    /// Which segment the target lies in, plus how far it has come there. The segments are given by their lengths. A
    /// target at a segment's very end gives the segment without a fraction; -1 beyond the last.
    /// </summary>
    public static float GetProgressInRanges(List<int> ranges, int target)
    {
        var total = 0;
        return GetProgressInTotals(ranges.ConvertAll(range => total += range), target);
    }

    /// <summary>How far a number has come through segments that are given by their ends.</summary>
    public static float GetProgressInTotals(List<int> totals, int target)
    {
        var segment = totals.FindIndex(total => total >= target);
        if (segment < 0)
            return -1;
        int start = segment == 0 ? 0 : totals[segment - 1], end = totals[segment];
        return target == end ? segment : segment + (target - start) / (float)(end - start);
    }
}
