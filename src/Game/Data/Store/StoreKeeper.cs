namespace Torvane;

/// <summary>Tells the store of the frames, and of the moments at which it must be saved at once, and the player of a save that fails.</summary>
sealed class StoreKeeper : Component
{
    static StoreKeeper instance;

    SceneObject alarm;

    public static void Ensure()
    {
        if (instance != null)
            return;
        instance = new();
        new SceneObject("Store") { instance }.Place().Keep();
        Window.MayClose = MayLeave;
    }

    /// <summary>Where the last progress would be lost, the player is asked first. Asking a second time to leave is an answer.</summary>
    public static bool MayLeave()
    {
        if (StoreFile.IsFailing)
            WKEncryptedData.TryAgain();
        if (!StoreFile.IsFailing || DialogConfirm.hasInstance && DialogConfirm.Instance.textContent.Text == Text("msg_quit_unsaved"))
            return true;
        DialogConfirm.Show(Text("msg_quit_unsaved"), Window.Close);
        return false;
    }

    protected override void OnLateFrame()
    {
        WKEncryptedData.EndFrame();
        if (StoreFile.IsFailing == (alarm?.ActiveSelf == true))
            return;
        alarm ??= BuildAlarm();
        alarm.SetActive(StoreFile.IsFailing);
    }

    protected override void OnPause(bool paused)
    {
        if (paused)
            WKEncryptedData.Leave();
    }

    protected override void OnFocus(bool focused)
    {
        if (!focused)
            WKEncryptedData.Leave();
    }

    protected override void OnQuit() => WKEncryptedData.Quit();

    /// <summary>Lies over everything, at the edge where the least is lost, and takes no presses.</summary>
    SceneObject BuildAlarm()
    {
        const int AboveAll = 900;
        var strip = new Canvas("Store alarm", AboveAll, SortingLayers.Of("dialog"))
        {
            new Image(Picture.White, 720, 40, Ink.Danger)
            {
                new Label(Text("msg_save_failing"), 22, width: 690, height: 36) { Outline = 2 },
            }.Pin(0.5f, 0),
        }.Host;
        Host.Add(strip);
        return strip;
    }
}
