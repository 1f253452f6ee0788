namespace Torvane;

/// <summary>What promotions cost, in overload orbs.</summary>
[StandIn]
public class PromotionSO
{
    /// <summary>By ship index.</summary>
    public int[] shipTear = [20, 20, 20, 25, 25, 30, 35, 40, 45, 50, 60, 60, 60, 60, 60];
}
