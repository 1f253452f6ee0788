namespace Torvane;

/// <summary>Tells the player, once, that the stored game was damaged and what became of it.</summary>
static class StoreNotice
{
    const string Key = "StoreNotice";
    const int Restored = 1, Lost = 2, AboveLoadingScreen = 200;

    /// <summary>The game does not go on before.</summary>
    public static bool IsBeingRead => Outcome != 0 && DialogConfirm.hasInstance;

    static int Outcome => WKEncryptedData.GetInt(Key, setDefault: false);

    public static void Remember(bool isRestored) => WKEncryptedData.SetInt(Key, isRestored ? Restored : Lost);

    /// <summary>Called as soon as dialogs can be shown, which is while the game is still loading.</summary>
    public static void Show()
    {
        if (Outcome == 0)
            return;
        ZELPlugins.PopupManager.Instance.SetSortingOrder(AboveLoadingScreen);
        DialogConfirm.Show(Text(Outcome == Restored ? "msg_save_restored" : "msg_save_lost"),
            OnNoAction: () => WKEncryptedData.SetInt(Key, 0, removeOnDefault: true));
    }
}
