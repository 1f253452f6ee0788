namespace Torvane;

/// <summary>The kinds of chests.</summary>
public enum TypeChest
{
    NormalChest, EpicChest, MythicalChest, GoldenChest, MilitaryChest,
}
