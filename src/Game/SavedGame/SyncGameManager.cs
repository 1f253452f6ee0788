namespace Torvane;

/// <summary>The cloud save: a copy of the whole progress on the game's service.</summary>
[StandIn]
public partial class SyncGameManager : Component
{
    public static bool hasInstance => false;

    public static string GetCurrentId(bool unused = false) => GetCurrentOrDeviceId();

    public static string GetCurrentOrDeviceId(bool unused = false) =>
        WKEncryptedData.HasKey("currentID") ? WKEncryptedData.GetString("currentID") : "";

    /// <summary>The prime account's id when it was made automatically, else null.</summary>
    public static string GetAutoGenId() => null;

    /// <summary>Asks for one upload at the end of this frame, whoever asks how often.</summary>
    public static void SaveBatchData(bool checkSyncOnDataChanged, bool forceSync, SendSaveReason reason) { }

    public static void TriggerRedownload() { }

    /// <summary>Loads this device's saved game after the game was installed anew.</summary>
    public static void SyncOnReinstall() { }

    public static void CreateNewGame() => WKEncryptedData.DeleteAll();

    /// <summary>Uploads the progress now.</summary>
    public static void SaveData(Action<bool> whenDone, bool syncAfterLogout, SendSaveReason reason, bool skipLastVer) => whenDone?.Invoke(false);
}
