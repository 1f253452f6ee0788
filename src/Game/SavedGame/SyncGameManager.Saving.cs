namespace Torvane;

public partial class SyncGameManager
{
    /// <summary>Uploads the progress now.</summary>
    public static void SaveData(Action<bool> whenDone, bool syncAfterLogout, SendSaveReason reason, bool skipLastVer) => whenDone?.Invoke(false);
}
