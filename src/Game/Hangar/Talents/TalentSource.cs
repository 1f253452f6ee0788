namespace Torvane;

/// <summary>How a talent came to its level.</summary>
public enum TalentSource
{
    NONE, Spin, Convert,
}
