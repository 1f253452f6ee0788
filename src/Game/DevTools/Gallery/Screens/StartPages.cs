/*
 * Shows the loading screen and the popups for settings, languages and service. The popups go
 * through PopupPages, while the loading screen is opened by a component, Opener, which also takes
 * it away when its page is destroyed.
 */
namespace Torvane;

/// <summary>The way into the game, and its settings.</summary>
static class StartPages
{
    [GalleryPage("Start/Loading")]
    static SceneObject Loading() => new("Loading") { new Opener() };

    [GalleryPage("Start/Settings")]
    static SceneObject Settings() => PopupPages.Page(static () =>
    {
        SoundManager.instance.PlayMenuMusicBg();
        UISetting.Show();
    });

    [GalleryPage("Start/Languages")]
    static SceneObject Languages() => PopupPages.Page(UIChooseLanguage.Show);

    [GalleryPage("Start/Service")]
    static SceneObject Service() => PopupPages.Page(UIService.Show);

    sealed class Opener : Component
    {
        /// <summary>
        /// Held from OnBegin to OnDestroyed, because the screen is not a child of the page and
        /// would not go with it. It is empty until the page has begun, so the removal allows for
        /// none.
        /// </summary>
        LoadingScreen screen;

        protected override void OnBegin()
        {
            screen = LoadingScreen.Open();
            screen.ShowTip("shield", Text("txt_tip1"));
            screen.bar.Value = 0.6f;
        }

        /// <summary>It outlives scenes; here it goes with its page.</summary>
        protected override void OnDestroyed() => screen.OrNull()?.Host.DestroyNow();
    }
}
