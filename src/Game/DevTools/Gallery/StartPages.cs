/*
 * Opens the loading screen and the settings popups by the game's own calls. These place
 * themselves, so a page returns only an empty object or a background.
 */
namespace Torvane;

/// <summary>The way into the game, and its settings.</summary>
static class StartPages
{
    [GalleryPage("Start/Loading")]
    static SceneObject Loading()
    {
        var screen = LoadingScreen.Open();
        screen.ShowTip("shield", LocalizationManager.GetLocalizedValue("txt_tip1"));
        screen.bar.Value = 0.6f;
        return new("Loading");
    }

    [GalleryPage("Start/Settings")]
    static SceneObject Settings() => Popup(UISetting.Show);

    [GalleryPage("Start/Languages")]
    static SceneObject Languages() => Popup(UIChooseLanguage.Show);

    [GalleryPage("Start/Service")]
    static SceneObject Service() => Popup(UIService.Show);

    static SceneObject Popup(Action show)
    {
        show();
        // The order of -1 puts the background beneath the popup that is already open.
        return new Canvas("Popup", order: -1) { new PageBackground() }.Host;
    }
}
