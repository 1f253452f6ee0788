namespace Torvane;

/// <summary>The kinds of shields.</summary>
public enum ShieldType
{
    Basic, Ice, Fire, LA,
}
