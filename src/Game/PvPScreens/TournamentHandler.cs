namespace Torvane;

/// <summary>The tournament that runs at the moment.</summary>
[StandIn]
public partial class TournamentHandler : Component
{
    public static Action<EventFireState> OnTournamentEvent;

    /// <summary>Its screen may read the results anew.</summary>
    public static bool checkUpdate;

    public static void UpdateOnlyTournamentDetail() { }

    /// <summary>Keeps the best result, and hands this one in.</summary>
    public static void SendUserMatchInfo(int wave, string time, Action completion) => completion?.Invoke();

    /// <summary>Makes the player known to the tournament.</summary>
    public static void Init(string id, string userId, string nickname, bool createDatabase) { }
}
