namespace Torvane;

// The player's settings, and marks of what he has seen.
public partial class ItemManager
{
    /// <summary>How the ship follows the finger: by its moves, or below it. <see cref="UpdateValue"/> reads them from the store.</summary>
    public static bool isDrag, isBottom;

    public static int GetVibrate() => WKEncryptedData.GetInt("Vibrate", 1);
    public static void SetVibrate(int value) => WKEncryptedData.SetInt("Vibrate", value);

    public static int GetDockItem() => WKEncryptedData.GetInt("DockItems");
    public static void SetDockItem(int value) => WKEncryptedData.SetInt("DockItems", value);

    public static int s15Auto
    {
        get => WKEncryptedData.GetInt("S15Auto", 1);
        set => WKEncryptedData.SetInt("S15Auto", value);
    }

    public static int GetMoreInfo() => WKEncryptedData.GetInt("MoreInfo");

    public static void SetMoreInfo(int value)
    {
        WKEncryptedData.SetInt("MoreInfo", value);
        if (GoldInapp.instanceExists)
            GoldInapp.Instance.ShowMoreInfo();
    }

    public static int GetShowChat() => WKEncryptedData.GetInt("ShowChat", 1);
    public static void SetShowChat(int value) => WKEncryptedData.SetInt("ShowChat", value);

    public static int GetClickSkin(int typeShip) => WKEncryptedData.GetInt("ClickSkinNoti" + typeShip);
    public static void SetClickSkin(int typeShip, int value) => WKEncryptedData.SetInt("ClickSkinNoti" + typeShip, value);

    public static int GetSeenNewShip(int typeShip) => WKEncryptedData.GetInt("SeenNewShip" + typeShip);
    public static void SetSeenNewShip(int typeShip) => WKEncryptedData.SetInt("SeenNewShip" + typeShip, 1);

    public static int GetSeenNewMini(int typeMini) => WKEncryptedData.GetInt("SeenNewMini" + typeMini);
    public static void SetSeenNewMini(int typeMini) => WKEncryptedData.SetInt("SeenNewMini" + typeMini, 1);

    public static int GetCollectLucky() => WKEncryptedData.GetInt("Elucy");
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetCollectLucky(int value) => Stored.AddOrClearInt("Elucy", value);

    /// <summary>No advertisements: bought once and for all, or part of a subscription.</summary>
    public static bool IsAdFree => DecodeData.Get(GAMESTATE.SKIP_ADS_BUYED) == 1 || MonthlySubscriptionManager.BenefitData.AdFree;

    public static bool IsAutoRechargePilotEnergy =>
        MonthlySubscriptionManager.BenefitData.AutoRechargePilotEnergy && PilotManager.GetAutoRechargeEnergy() == 1;

    /// <summary>Shows or hides the log on the screen.</summary>
    public static void ToggelDebug()
    {
        WKDebug.showLogWindow = !WKDebug.showLogWindow;
        WKEncryptedData.SetBool("ShowLogWindow", WKDebug.showLogWindow);
        LogWindow.Show(WKDebug.showLogWindow);
        ToastManager.Show(WKDebug.showLogWindow ? "Console shown!" : "Console hidden!", 1);
    }
}
