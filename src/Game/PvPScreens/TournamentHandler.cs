namespace Torvane;

/// <summary>The tournament that runs at the moment.</summary>
[StandIn]
public partial class TournamentHandler : Component
{
    public static Action<EventFireState> OnTournamentEvent;

    public static void UpdateOnlyTournamentDetail() { }

    /// <summary>Makes the player known to the tournament.</summary>
    public static void Init(string id, string userId, string nickname, bool createDatabase) { }
}
