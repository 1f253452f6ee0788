namespace Torvane;

/// <summary>Back on the home screen and in the hangar.</summary>
public partial class EventBackButton
{
    static void AskToQuit()
    {
        const float Seen = 0.5f;
        Input.Rest(Key.Enter, Seen); // a quick one was meant for the screen
        DialogConfirm.Show(Text("popup_quit_game"), static () => SyncUtils.QuitApp(false));
    }

    /// <summary>Panels first; with them ends what was only tried on.</summary>
    static void LeaveHangar()
    {
        ItemManager.ClearTryNow();
        if (IconPickUpgrade.instance.OrNull() is { } hangar && hangar.CloseSkinView())
            return;
        var open = UIUpgradeShip.instance.OrNull() is { } upgrades && IsShown(upgrades.droneSkinObj) ? upgrades.droneSkinObj : null;
        if (open != null)
            open.SetActive(false);
        else
            LoadHomeOrLevels();
    }
}
