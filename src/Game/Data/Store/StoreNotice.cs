namespace Torvane;

/// <summary>Tells the player, once, that the stored game was damaged and what became of it, or that another one has come into its folder.</summary>
static class StoreNotice
{
    const string Key = "StoreNotice";
    internal const string Told = "OtherSaves";
    const int Restored = 1, Lost = 2, AboveLoadingScreen = 200;

    /// <summary>What a game that was just given up had told him.</summary>
    internal static string toldBefore;

    static string[] others = [];

    /// <summary>The game does not go on before.</summary>
    public static bool IsBeingRead => (Outcome != 0 || others.Length > 0) && DialogConfirm.hasInstance;

    static int Outcome => WKEncryptedData.GetInt(Key, setDefault: false);

    public static void Remember(bool isRestored) => WKEncryptedData.SetInt(Key, isRestored ? Restored : Lost);

    /// <summary>Called as soon as dialogs can be shown, which is while the game is still loading.</summary>
    public static void Show()
    {
        if (toldBefore != null)
            WKEncryptedData.SetString(Told, toldBefore);
        toldBefore = null;
        others = [.. StoreFile.Others.Where(static name => !Stored.IsNoted(Told, name))];
        if (Outcome == 0 && others.Length == 0)
            return;
        ZELPlugins.PopupManager.Instance.SetSortingOrder(AboveLoadingScreen);
        DialogConfirm.Show(Outcome switch
        {
            Restored => Text("msg_save_restored"),
            Lost => Text("msg_save_lost"),
            _ => Text("msg_save_other", others[^1], StoreFile.Name),
        }, OnNoAction: () =>
        {
            if (Outcome == 0)
                Array.ForEach(others, static name => Stored.Note(Told, name));
            others = [];
            WKEncryptedData.SetInt(Key, 0, removeOnDefault: true);
        });
    }
}
