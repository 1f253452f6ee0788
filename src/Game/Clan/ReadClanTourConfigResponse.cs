namespace Torvane.Clan;

/// <summary>How the clan tournament is set up.</summary>
[StandIn]
public class ReadClanTourConfigResponse
{
}
