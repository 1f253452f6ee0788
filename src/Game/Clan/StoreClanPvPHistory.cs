namespace Torvane.Clan;

/// <summary>Tells the clan service how a match ended.</summary>
[StandIn]
public static partial class StoreClanPvPHistory
{
    public static void Request(ClanPvPHistory result) { }
}
