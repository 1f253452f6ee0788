using System.Collections;

namespace Torvane.Engine;

/// <summary>
/// A value over time, through keys with tangents. Before the first key and after the last it stands still.
/// <code>new Curve { { 0, 1 }, { 10, 4 }, { 32, 9 } }</code> is smooth; tangents can be given too.
/// </summary>
public sealed class Curve : IEnumerable
{
    /// <summary>The tangents are slopes: value for each unit of time, before and after the key.</summary>
    public record struct Key(float Time, float Value, float In, float Out);

    readonly List<Key> keys = [];
    readonly List<bool> smooth = [];

    public Key this[int index]
    {
        get => keys[index];
        set
        {
            keys[index] = value;
            smooth[index] = false;
        }
    }

    public static Curve Linear(float fromTime, float from, float toTime, float to)
    {
        var slope = toTime == fromTime ? 0 : (to - from) / (toTime - fromTime);
        return new() { { fromTime, from, slope, slope }, { toTime, to, slope, slope } };
    }

    /// <summary>Starts and ends flat.</summary>
    public static Curve EaseInOut(float fromTime, float from, float toTime, float to) =>
        new() { { fromTime, from, 0, 0 }, { toTime, to, 0, 0 } };

    /// <summary>A key with a smooth way through it, which never swings past its neighbours.</summary>
    public void Add(float time, float value) => Insert(new(time, value, 0, 0), true);

    public void Add(float time, float value, float inTangent, float outTangent) => Insert(new(time, value, inTangent, outTangent), false);

    public float At(float time)
    {
        var count = keys.Count;
        if (count == 0)
            return 0;
        if (time <= keys[0].Time)
            return keys[0].Value;
        if (time >= keys[count - 1].Time)
            return keys[count - 1].Value;
        var next = 1;
        while (keys[next].Time <= time)
            next++;
        return Between(keys[next - 1], keys[next], time);
    }

    static float Between(in Key a, in Key b, float time)
    {
        // An endless tangent is a step.
        if (float.IsInfinity(a.Out) || float.IsInfinity(b.In))
            return a.Value;
        var span = b.Time - a.Time;
        var t = (time - a.Time) / span;
        var rest = 1 - t;
        return rest * rest * ((1 + 2 * t) * a.Value + t * span * a.Out) + t * t * ((1 + 2 * rest) * b.Value - rest * span * b.In);
    }

    void Insert(Key key, bool isSmooth)
    {
        var at = keys.Count;
        while (at > 0 && keys[at - 1].Time > key.Time)
            at--;
        keys.Insert(at, key);
        smooth.Insert(at, isSmooth);
        for (var i = 0; i < keys.Count; i++)
            if (smooth[i])
                Smooth(i);
    }

    void Smooth(int i)
    {
        var slope = i == 0 ? Slope(0) : i == keys.Count - 1 ? Slope(i - 1) : Through(Slope(i - 1), Slope(i));
        keys[i] = keys[i] with { In = slope, Out = slope };
    }

    // Flat at a peak, else the harmonic mean: the curve then stays between its keys.
    internal static float Through(float before, float after) => before * after <= 0 ? 0 : 2 * before * after / (before + after);

    float Slope(int i)
    {
        if (i + 1 >= keys.Count)
            return 0;
        var span = keys[i + 1].Time - keys[i].Time;
        return span <= 0 ? 0 : (keys[i + 1].Value - keys[i].Value) / span;
    }

    IEnumerator IEnumerable.GetEnumerator() => keys.GetEnumerator();
}
