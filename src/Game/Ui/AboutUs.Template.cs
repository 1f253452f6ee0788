/*
 * Lays out the support popup under its template path and returns the frame's host object.
 */
namespace Torvane;

public partial class AboutUs
{
    [Template("PopUps/AboutUs")]
    static SceneObject Build()
    {
        // Made before the frame, because the lines below bind its click handlers and fill its
        // fields through Out.
        var ui = new AboutUs();
        return new PopupFrame(Text("title_support"), 640, 470, ui.OnCloseClick)
        {
            ui,
            new Button(110, 110, ui.OnClickShowData) { new Icon("help", 84) }.At(0, 110),
            new Label("", 26, Ink.Ice).At(0, 22).Out(out ui.deviceId),
            new TextBox(540, height: 60).At(0, -34).Out(out ui.deviceIdInput),
            new Label(Text("txt_device_id_why"), 20, Ink.Dim, 540, 60, wrap: true).At(0, -106),
            new Label("", 24, Ink.Ice).At(0, -174).Out(out ui.gameVersion),
        }.Host;
    }
}
