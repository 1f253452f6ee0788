namespace Torvane;

/// <summary>
/// The saves that a player may count on. They lie in the store of this machine, which keeps its former copy; there is no other place to bring them back from.
/// </summary>
public static class SyncGameManager
{
    internal const string Mark = "begin-anew";

    public static string GetCurrentId() => GetCurrentOrDeviceId();

    public static string GetCurrentOrDeviceId() => WKEncryptedData.HasKey("currentID") ? WKEncryptedData.GetString("currentID") : "";

    /// <summary>The prime account's id when it was made automatically, else null.</summary>
    public static string GetAutoGenId() => null;

    /// <summary>Asks for one save soon, whoever asks how often.</summary>
    public static void SaveBatchData(bool checkSyncOnDataChanged, bool forceSync, SendSaveReason reason) => WKEncryptedData.Save(checkLimit: true);

    /// <summary>Saves at the end of this frame.</summary>
    public static void SaveData(Action<bool> whenDone, bool syncAfterLogout, SendSaveReason reason, bool skipLastVer)
    {
        WKEncryptedData.SetInt("FixedLevelReset", 1, skipSaveGap: true);
        whenDone?.Invoke(true);
    }

    public static void TriggerRedownload() { }

    public static void SyncOnReinstall() { }

    /// <summary>Closes the game. When it starts again, the player begins anew.</summary>
    public static void CreateNewGame()
    {
        if (Files.HasFolder)
            Files.Write(Mark, WKEncryptedData.GetString(StoreNotice.Told));
        SyncUtils.QuitApp(restart: true);
    }

    /// <summary>Before anything is read: so nothing of the old game can come back.</summary>
    internal static void ForgetIfAsked()
    {
        if (!Files.HasFolder || !Files.Exists(Mark))
            return;
        StoreNotice.toldBefore = Files.ReadText(Mark);
        Prefs.DeleteAll();
        Prefs.Flush();
        foreach (var file in new[] { StoreFile.Name, LocalWorld.OldFile })
        {
            Files.Delete(Files.Previous(file));
            Files.Delete(file);
        }
        Files.Delete(Mark);
    }
}
