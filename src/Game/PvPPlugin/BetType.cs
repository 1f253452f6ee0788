namespace Torvane;

/// <summary>What a match is played for.</summary>
public enum BetType
{
    Gold, Crystal,
}
