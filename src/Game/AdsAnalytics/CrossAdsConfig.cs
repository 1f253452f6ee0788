namespace Torvane;

/// <summary>The list of the maker's other games, and what comes along with it.</summary>
[StandIn]
public class CrossAdsConfig
{
    public int bonusShipLimitMax;
}
