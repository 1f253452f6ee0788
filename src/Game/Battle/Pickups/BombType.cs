namespace Torvane;

/// <summary>The kinds of bombs.</summary>
public enum BombType
{
    Basic, Electro, Dragonfire,
}
