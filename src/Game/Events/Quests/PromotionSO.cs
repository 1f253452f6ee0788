namespace Torvane;

/// <summary>What promotions cost, in overload orbs.</summary>
public sealed class PromotionSO
{
    /// <summary>By ship and by drone, from the first on; skins by their number.</summary>
    public int[]
        shipTear = [20, 20, 20, 30, 30, 30, 30, 40, 40, 40, 50, 50, 50, 50, 50],
        shipSkinTear = [10, 15, 15, 20, 20, 25, 25],
        droneTear = [10, 10, 10, 10, 10, 15, 15, 15, 15, 15, 20, 20, 20, 20, 20],
        droneSkinTear = [8, 8, 10, 10, 12, 12];
}
