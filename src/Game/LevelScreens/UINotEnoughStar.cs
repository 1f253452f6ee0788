/*
 * Shows the player's stars beside an icon, with the required number below. Show fills the labels
 * that Build has stored, then opens the popup; the frame and the OK button share ClickOk.
 */
using System.Globalization;
using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>Tells a player that a level or a difficulty wants more stars than he has.</summary>
public partial class UINotEnoughStar : SingletonPopup<UINotEnoughStar>
{
    public Label txtStar, txtStarRequire;

    public static void Show(int star, int starRequire)
    {
        var ui = Instance;
        // Both texts are set on every call and before opening, so numbers of an earlier call can't
        // appear.
        ui.txtStarRequire.Text = Text("msg_require", starRequire);
        ui.txtStar.Text = star.ToString(CultureInfo.InvariantCulture);
        // Four arguments pick the inherited overload, so this does not call itself.
        ui.Show(null, true, null, false);
    }

    public void ClickOk() => Hide();

    [Template("PopUps/UINotEnoughStar")]
    static SceneObject Build()
    {
        var ui = new UINotEnoughStar();
        return new PopupFrame(Text("title_more_stars"), 540, 430, ui.ClickOk)
        {
            ui,
            new Icon("star", 110).At(-62, 76),
            new Label("", 64, width: 150, height: 90, align: Align.Left).At(92, 74).Out(out ui.txtStar),
            new Label("", 30, Ink.Danger, 460, 50).At(0, -22).Out(out ui.txtStarRequire),
            new MainButton(Text("title_ok"), ui.ClickOk, 300).At(0, -122),
        }.Host;
    }
}
