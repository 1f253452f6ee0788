namespace Torvane;

/// <summary>The account that the progress belongs to.</summary>
[StandIn]
public static partial class WKMonoAccount
{
    const string Key = "primeAccountId_202304030";

    /// <summary>Without one, the current account or the device takes its place for good.</summary>
    public static string primeAccountId
    {
        get
        {
            if (WKEncryptedData.GetString(Key) is { Length: > 0 } id)
                return id;
            id = SyncGameManager.GetCurrentOrDeviceId();
            WKEncryptedData.SetString(Key, id);
            return id;
        }
    }

    public static AccountType socialAccountType => AccountType.None;

    /// <summary>The number that players see in place of the long id; "0" without one.</summary>
    public static string numId => "0";

    public static bool GetAccountLinked(AccountType type) => false;
}
