namespace Torvane;

/// <summary>Decides in which region the player meets others.</summary>
[StandIn]
public static partial class PhotonRegionSelector
{
    public static string RegionName => "US West";
}
