namespace Torvane;

/// <summary>The tables of the best in live matches.</summary>
[StandIn]
public partial class UIPVPRanking : Component
{
    public static UIPVPRanking instance;

    /// <summary>The player's row is climbing.</summary>
    public bool isJumpingRank;
}
