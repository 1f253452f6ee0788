namespace Torvane;

/// <summary>The player's place in the boss-rush league.</summary>
[StandIn]
public partial class JoinBossRushResponse
{
    public int ss, lg, p, lv;
    public bool cl;
    public long tB, tE;
}
