namespace Torvane;

/// <summary>A whole outfit: the wings and pilots, and what each ship wears.</summary>
public sealed class Preset
{
    public string name = "";

    /// <summary>The wings of the account, by number; 0 is none.</summary>
    public int wing, pWing;

    /// <summary>The captain and the two co-pilots.</summary>
    public int[] pilot = new int[3];

    /// <summary>From the first ship on.</summary>
    public ShipPreset[] ships = [];
}

public sealed class ShipPreset
{
    public const int Empty = -1;

    public int skin, pSkin;

    /// <summary>By their place in the list, from 0.</summary>
    public int wing, pWing;

    /// <summary>The ids of the expert items in its two slots. An id stays with its item, whatever becomes of the list.</summary>
    public int[] expert = [Empty, Empty];

    /// <summary>A merged ship may come into battle.</summary>
    public int merge = 1;
}
