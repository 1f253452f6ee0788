namespace Torvane;

/// <summary>Tells the store of the frames, and of the moments at which it must be saved at once.</summary>
sealed class StoreKeeper : Component
{
    static StoreKeeper instance;

    public static void Ensure()
    {
        if (instance != null)
            return;
        instance = new();
        new SceneObject("Store") { instance }.Place().Keep();
    }

    protected override void OnLateFrame() => WKEncryptedData.EndFrame();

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
}
