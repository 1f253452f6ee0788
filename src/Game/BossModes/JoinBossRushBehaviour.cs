namespace Torvane;

/// <summary>Asks the game's service for a place in the boss rush.</summary>
[StandIn]
public static partial class JoinBossRushBehaviour
{
    public static void JoinBossRush(string userId, Action<JoinBossRushResponse> whenDone, Action<string> whenFailed) => whenFailed("There is no service.");
}
