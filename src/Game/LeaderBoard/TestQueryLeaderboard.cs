namespace Torvane;

/// <summary>Reads the leaderboard of the world and that of the player's country.</summary>
[StandIn]
public static partial class TestQueryLeaderboard
{
    public static void RequestLeaderBoardGlobal(Action<bool> whenDone, Action<string> whenFailed) => whenDone(false);
    public static void RequestLeaderBoardCountry(Action<bool> whenDone, Action<string> whenFailed) => whenDone(false);
}
