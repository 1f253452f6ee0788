namespace Torvane.Clan;

/// <summary>What a member gave to the clan event.</summary>
[StandIn]
public class ClanBigEventScore
{
}
