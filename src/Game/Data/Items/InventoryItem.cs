namespace Torvane;

/// <summary>Something that a minigame gives.</summary>
public class InventoryItem(InventoryItemId itemId, int count)
{
    public InventoryItemId itemId = itemId;
    public int count = count;
}
