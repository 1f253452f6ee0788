/*
 * Builds the component and frame of the one-button question, with the close action wired to the
 * frame and the controls handed out to the component's fields.
 */
namespace Torvane;

static class DialogConfirmAdsTemplate
{
    [Template("PopUps/DialogConfirmAds")]
    static SceneObject Build()
    {
        var ui = new DialogConfirmAds();
        return new PopupFrame("", 620, 300, ui.OnCloseClick)
        {
            ui,
            new Label("", 30, Ink.Ice, 520, wrap: true).Pin(0.5f, 1).At(0, -64).Out(out ui.textContent),
            new MainButton("", ui.OnClickOk, height: 92, icon: "video").Pin(0.5f, 0).At(0, 44).Out(out ui.OkButton),
        }.Out(out ui.parent).Out(out ui.txtTit).Host;
    }
}
