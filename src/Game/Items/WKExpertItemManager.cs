namespace Torvane;

/// <summary>The expert items that the player has equipped.</summary>
[StandIn]
public partial class WKExpertItemManager : Component
{
    public static float chanceMult = 1;
}
