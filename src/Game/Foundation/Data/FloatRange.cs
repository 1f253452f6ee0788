namespace Torvane;

/// <summary>A setting that varies: both ends are possible.</summary>
public struct FloatRange(float min, float max)
{
    public float min = min, max = max;

    public readonly bool isDefault => min == 0 && max == 0;

    public readonly float GetRandomWithin() => Rand.Range(min, max);
}
