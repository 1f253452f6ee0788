namespace Torvane.Engine.Synthesis;

/// <summary>How loud the ear finds a sound: its power, weighted by pitch, in decibels.</summary>
static class Loudness
{
    /// <summary>The loudest stretch of so many seconds; a short sound is measured as if silence filled the rest.</summary>
    public static float Of(float[] left, float[] right, float stretch = 0.2f)
    {
        var (a, b) = (Weigh(left), Weigh(right));
        var window = (int)(stretch * ToneVoice.Rate);
        double sum = 0, most = 1e-12;
        for (var i = 0; i < a.Length; i++)
        {
            sum += a[i] + b[i];
            if (i >= window)
                sum -= a[i - window] + b[i - window];
            most = Math.Max(most, sum);
        }
        return (float)(10 * Math.Log10(most / window) - 0.691);
    }

    /// <summary>Squares after a shelf that lifts the highs and a filter that drops the lows.</summary>
    static double[] Weigh(float[] samples)
    {
        var squares = new double[samples.Length];
        double x1 = 0, x2 = 0, y1 = 0, y2 = 0, z1 = 0, z2 = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            double x = samples[i];
            var y = 1.53512485958697 * x - 2.69169618940638 * x1 + 1.19839281085285 * x2 + 1.69065929318241 * y1 - 0.73248077421585 * y2;
            var z = y - 2 * y1 + y2 + 1.99004745483398 * z1 - 0.99007225036621 * z2;
            (x2, x1, y2, y1, z2, z1) = (x1, x, y1, y, z1, z);
            squares[i] = z * z;
        }
        return squares;
    }
}
