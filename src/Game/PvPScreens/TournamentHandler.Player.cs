namespace Torvane;

public partial class TournamentHandler
{
    /// <summary>Makes the player known to the tournament.</summary>
    [StandIn]
    public static void Init(string id, string userId, string nickname, bool createDatabase) { }
}
