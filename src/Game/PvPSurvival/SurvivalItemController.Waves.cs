namespace Torvane;

public partial class SurvivalItemController
{
    /// <summary>The level of the card that slows enemies, or 0.</summary>
    public static int applySlowEnemyCard;
}
