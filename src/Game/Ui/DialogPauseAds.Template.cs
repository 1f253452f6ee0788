/*
 * Builds the component and frame of the pause dialog, with an icon, a text and a gently pulsing
 * button that is handed out to btnResume.
 */
namespace Torvane;

static class DialogPauseAdsTemplate
{
    [Template("PopUps/DialogPauseAds")]
    static SceneObject Build()
    {
        var ui = new DialogPauseAds();
        return new PopupFrame(Text("title_ready"), 560, 420)
        {
            ui,
            new Icon("shield", 96).At(0, 92),
            new Label(Text("txt_ready_resume"), 24, Ink.Ice, 460, 70, wrap: true).At(0, -2),
            new MainButton(Text("btn_go"), width: 400).Breathing(0.03f).At(0, -118).Out(out ui.btnResume),
        }.Host;
    }
}
