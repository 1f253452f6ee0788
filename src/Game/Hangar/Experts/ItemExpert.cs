namespace Torvane;

/// <summary>An expert item that the player owns.</summary>
public sealed class ItemExpert
{
    public int id { get; set; }
    public string name { get; set; } = "";

    /// <summary>Its rarity.</summary>
    public int type { get; set; }

    /// <summary>The ship and the slot, 1 or 2, that it is fitted to; 0 for none.</summary>
    public int shipUsing { get; set; }
    public int slotUsing { get; set; }
}
