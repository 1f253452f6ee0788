namespace Torvane;

/// <summary>The cards of a survival match.</summary>
[StandIn]
public partial class SurvivalItemController : Component
{
    /// <summary>The damage card that is in effect, or 0.</summary>
    public static float applyDamageCard;

    /// <summary>The level of the card that slows enemies, or 0.</summary>
    public static int applySlowEnemyCard;
}
