namespace Torvane;

/// <summary>Runs one live match.</summary>
[StandIn]
public partial class PVPBaseController : Component
{
    /// <summary>Who flies the match; the first is the player himself, an empty place is null.</summary>
    public PvPPlayerData[] mCachedPlayerDatas = [];

    public void CheckBuyBoosters() { }
}
