namespace Torvane;

/// <summary>Tells the player, once, that the stored game was damaged and what became of it.</summary>
static class StoreNotice
{
    const string Key = "StoreNotice";
    const int Restored = 1, Lost = 2;

    public static void Remember(bool isRestored) => WKEncryptedData.SetInt(Key, isRestored ? Restored : Lost);

    /// <summary>Called as soon as dialogs can be shown.</summary>
    public static void Show()
    {
        var outcome = WKEncryptedData.GetInt(Key, setDefault: false);
        if (outcome == 0)
            return;
        DialogConfirm.Show(LocalizationManager.GetLocalizedValue(outcome == Restored ? "msg_save_restored" : "msg_save_lost"));
        WKEncryptedData.SetInt(Key, 0, removeOnDefault: true);
    }
}
