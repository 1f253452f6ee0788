namespace Torvane;

/// <summary>Asks the game's service for a player's score.</summary>
[StandIn]
public static partial class ProfileBehaviour
{
    public static void RequestData(string userId, Action<GetUserScoreResponse> whenDone, Action<bool> whenFailed) => whenFailed?.Invoke(false);
}
