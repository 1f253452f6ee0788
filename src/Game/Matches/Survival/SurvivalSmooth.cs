namespace Torvane;

/// <summary>A number that comes every few seconds, and is shown as if it changed all the time.</summary>
public abstract class SurvivalSmooth : Component
{
    protected const int Steps = 10;

    readonly int[] interpValues = new int[Steps];
    readonly float[] interpStepDeltas = new float[Steps];

    protected int lastValue;
    int interpolateIdx = Steps;
    float timeDelta;
    Action<int, bool> show;

    /// <param name="step">Seconds until the next number is known; 0 shows this one at once.</param>
    /// <param name="show">Gets each value, and whether it is the last one.</param>
    public void UpdateData(float step, int current, Action<int, bool> show)
    {
        this.show = show;
        interpolateIdx = Steps;
        if (step == 0)
            show(current, true);
        else
        {
            for (var k = 1; k <= Steps; k++)
                (interpValues[k - 1], interpStepDeltas[k - 1]) = (k == Steps ? current : ValueAt(k, current, step), step / Rand.Range(Slowest, Slowest + 3));
            interpolateIdx = 0;
        }
        lastValue = current;
    }

    protected abstract int Slowest { get; }

    protected abstract int ValueAt(int k, int current, float step);

    protected override void OnFrame()
    {
        timeDelta += Time.Delta;
        if (interpolateIdx == Steps || timeDelta < interpStepDeltas[interpolateIdx])
            return;
        timeDelta = 0;
        var value = interpValues[interpolateIdx++];
        var isLast = value == interpValues[^1];
        show(value, isLast);
    }
}

/// <summary>Who has come into the room.</summary>
public sealed class SurvivalSmoothData : SurvivalSmooth
{
    const int FirstSeen = 5;

    protected override int Slowest => 9;

    protected override int ValueAt(int k, int current, float step)
    {
        if (current > 1 && lastValue == 0)
            lastValue = Math.Max(0, current - FirstSeen);
        var value = (int)MathF.Ceiling(lastValue + (current - lastValue) * k / (float)Steps);
        return current >= lastValue ? Math.Min(value, current) : Math.Max(value, current);
    }
}

/// <summary>Who is still flying.</summary>
public sealed class SurvivalSmoothAlive : SurvivalSmooth
{
    protected override int Slowest => 10;

    protected override int ValueAt(int k, int current, float step) =>
        Math.Clamp((int)MathF.Ceiling(lastValue + (current - lastValue) * k / (float)Steps), Math.Min(current, lastValue), Math.Max(current, lastValue));
}
