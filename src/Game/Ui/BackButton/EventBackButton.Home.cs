namespace Torvane;

/// <summary>Back on the home screen and in the hangar.</summary>
public partial class EventBackButton
{
    /// <summary>The chat, and the panels of the spin popup. A wheel that turns holds the player.</summary>
    static bool CloseHomePanel()
    {
        if (CloseChat())
            return true;
        if (!HomeController.instanceExists || HomeController.Instance is not { } home)
            return false;
        if (home.isSpinning)
            return true;
        if (SpinController.hasInstance && home.isStaySpin)
        {
            SpinController.Instance.CloseAbout();
            SpinController.Instance.CloseEventDetail();
            return true;
        }
        if (SpinController.hasInstance && IsShown(SpinController.Instance.spinEvent))
        {
            SpinController.Instance.ShowSpinEvent(false);
            return true;
        }
        return false;
    }

    static void AskToQuit() => DialogConfirm.Show(Text("popup_quit_game"), static () => SyncUtils.QuitApp(false));

    /// <summary>Panels first; with them ends what was only tried on.</summary>
    static void LeaveHangar()
    {
        ItemManager.shipTryNow = ItemManager.skinTryNow = ItemManager.miniShipTryNow = 0;
        if (IconPickUpgrade.instance.OrNull() is { } hangar && hangar.CloseSkinView())
            return;
        var open = UIUpgradeShip.instance.OrNull() is { } upgrades && IsShown(upgrades.droneSkinObj) ? upgrades.droneSkinObj : null;
        if (open != null)
            open.SetActive(false);
        else
            LoadHomeOrLevels();
    }
}
