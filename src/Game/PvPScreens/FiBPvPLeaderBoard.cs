namespace Torvane;

public static partial class FiBPvPLeaderBoard
{
    /// <summary>The account under which the player's results are kept.</summary>
    [StandIn]
    public static string GetOrRandomUserId() => WKMonoAccount.primeAccountId;
}
