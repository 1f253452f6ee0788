namespace Torvane.Engine;

/// <summary>A value drawn by lot between two ends: <c>Speed = 3</c> or <c>Speed = (2, 5)</c>.</summary>
public readonly record struct Between(float Min, float Max)
{
    internal float Draw() => Min == Max ? Min : Rand.Looks.Range(Min, Max);

    public static Between operator *(Between value, float factor) => new(value.Min * factor, value.Max * factor);

    public static implicit operator Between(float value) => new(value, value);

    public static implicit operator Between((float Min, float Max) ends) => new(ends.Min, ends.Max);
}
