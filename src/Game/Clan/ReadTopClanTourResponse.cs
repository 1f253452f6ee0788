namespace Torvane.Clan;

/// <summary>The best clans of the tournament.</summary>
[StandIn]
public class ReadTopClanTourResponse
{
}
