using System.Numerics;

namespace Torvane.Engine;

/// <summary>How one value of one object runs through a clip. Between its keys it glides, with ease at every turning point.</summary>
sealed class Track
{
    readonly float[] times;
    readonly Vector4[] values;
    readonly Vector4[] slopes;

    public Track(string path, Channel channel, float[] times, Vector4[] values)
    {
        if (times.Length == 0)
            throw new ArgumentException($"The track of \"{path}\" has no keys.");
        for (var i = 1; i < times.Length; i++)
            if (times[i] <= times[i - 1])
                throw new ArgumentException($"The keys of \"{path}\" are not in order of time: {times[i]} follows {times[i - 1]}.");
        (Path, Channel, this.times, this.values) = (path, channel, times, values);
        slopes = new Vector4[times.Length];
        for (var i = 1; i < times.Length - 1; i++)
            for (var part = 0; part < 4; part++)
                slopes[i][part] = Curve.Through(Slope(i - 1, part), Slope(i, part));
    }

    public string Path { get; }
    public Channel Channel { get; }

    /// <summary>What its numbers stand for where the channel takes things: pictures.</summary>
    public object[] Things { get; init; }

    /// <summary>The way from each key to the next, in place of the smooth one.</summary>
    public Ease? Ease { get; set; }

    public Vector4 At(float time)
    {
        if (time <= times[0])
            return values[0];
        if (time >= times[^1])
            return values[^1];
        var next = 1;
        while (times[next] <= time)
            next++;
        var from = next - 1;
        if (Channel.Switches)
            return values[from];
        var span = times[next] - times[from];
        var t = (time - times[from]) / span;
        if (Ease is { } ease)
            return values[from] + (values[next] - values[from]) * ease.At(t);
        var rest = 1 - t;
        return rest * rest * ((1 + 2 * t) * values[from] + t * span * slopes[from])
            + t * t * ((1 + 2 * rest) * values[next] - rest * span * slopes[next]);
    }

    float Slope(int i, int part) => (values[i + 1][part] - values[i][part]) / (times[i + 1] - times[i]);
}
