namespace Torvane;

public static partial class FiBPvPLeaderBoard
{
    /// <summary>By what others know the player in matches: his account, or this device while he has none.</summary>
    public static string GetOrRandomUserId() => WKMonoAccount.primeAccountId is { Length: > 0 } account ? account : SyncUtils.GetDeviceId();
}
