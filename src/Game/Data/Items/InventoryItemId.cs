namespace Torvane;

/// <summary>What a minigame gives.</summary>
public enum InventoryItemId
{
    gold, crystal,
}
