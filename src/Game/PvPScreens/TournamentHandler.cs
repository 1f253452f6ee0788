namespace Torvane;

/// <summary>The tournament that runs at the moment.</summary>
[StandIn]
public partial class TournamentHandler : Component
{
    public static Action<EventFireState> OnTournamentEvent;

    public static void UpdateOnlyTournamentDetail() { }
}
