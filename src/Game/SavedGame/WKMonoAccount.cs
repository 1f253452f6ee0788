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
}
