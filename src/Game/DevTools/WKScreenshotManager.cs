/*
 * Saves a picture of the window to the temporary folder when the shutter key is pressed. The test
 * in the panel places this object or destroys it, and the static instance tells which of the two
 * comes next.
 */
namespace Torvane;

/// <summary>Takes pictures for the shop's page, with F12. While it is there, the battle is quiet and its remains stay.</summary>
public sealed class WKScreenshotManager : Component
{
    const Key Shutter = Key.F12;

    public static WKScreenshotManager instance;

    /// <summary>
    /// Flips only when the hangar screen exists, because the null-conditional call skips its
    /// argument otherwise.
    /// </summary>
    static bool isBare;

    protected override void OnWake()
    {
        instance = this;
        Host.Keep();
    }

    protected override void OnFrame()
    {
        if (!Input.Down(Shutter))
            return;
        // The name is exact to the second, so two pictures within one second share a file name.
        var file = Path.Combine(Path.GetTempPath(), $"torvane-{TimeFromToGoogle.Now:yyyyMMdd-HHmmss}.png");
        Window.SavePicture(file, isThere => Log.Info(isThere ? $"A picture lies at {file}" : $"No picture could be written to {file}"));
    }

    protected override void OnDestroyed() => instance = null;

    [Tests("Pictures")]
    static (string, Action)[] Tests() =>
    [
        (WKDebugHotkey.Is("F12 takes one", instance != null), Turn),
        ("The hangar without its buttons, or with them", static () => IconPickUpgrade.instance.OrNull()?.HideUI(isBare = !isBare)),
    ];

    static void Turn()
    {
        if (instance != null)
            instance.Host.Destroy();
        else
            new SceneObject(nameof(WKScreenshotManager)) { new WKScreenshotManager() }.Place();
    }
}
