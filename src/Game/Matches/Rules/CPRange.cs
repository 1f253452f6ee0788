namespace Torvane;

/// <summary>The league of a combat power; the last is the super league.</summary>
public enum CPRange
{
    Range_1 = 1, Range_2, Range_3, Range_4, Range_5, Range_6,
}
