namespace Torvane;

/// <summary>What the players of a live match know of one another.</summary>
[StandIn]
public partial class PvPPlayerData
{
    public int goldenShip;
}
