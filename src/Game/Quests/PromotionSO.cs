namespace Torvane;

/// <summary>What promotions cost, in overload orbs.</summary>
public class PromotionSO
{
    /// <summary>By the index of the ship or drone.</summary>
    public int[] shipTear = [20, 20, 20, 30, 30, 30, 30, 40, 40, 40, 50, 50, 50, 50, 50], droneTear = [10, 10, 10, 10, 10, 15, 15, 15, 15, 15, 20, 20, 20, 20, 20];

    /// <summary>By the number of the skin, less one.</summary>
    public int[] shipSkinTear = [10, 15, 15, 20, 20, 25, 25], droneSkinTear = [8, 8, 10, 10, 12, 12];
}
