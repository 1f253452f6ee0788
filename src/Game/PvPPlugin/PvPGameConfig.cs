namespace Torvane;

/// <summary>What a live match was agreed to be.</summary>
[StandIn]
public partial class PvPGameConfig
{
    public PVPType pvpType;
    public string[] roomFilters = [];

    public BetType betType;
    public int bet, maxPlayer;
    public string password = "";
}
