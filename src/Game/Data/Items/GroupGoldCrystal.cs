namespace Torvane;

/// <summary>What a player short of gold is offered.</summary>
public enum GroupGoldCrystal
{
    GOLD_MIN, GOLD_MAX, CRYSTAL,
}
