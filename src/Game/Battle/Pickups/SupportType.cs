namespace Torvane;

/// <summary>The kinds of support items.</summary>
public enum SupportType
{
    CelestialBlessing,
}
