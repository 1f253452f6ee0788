/*
 * Shows the player's stars beside a star icon and the required number below it; PlayCampaign opens
 * it when nothing but stars is missing, and ClickOk, which also serves the frame, just hides it.
 */
namespace Torvane;

/// <summary>Tells a player that a level or a difficulty wants more stars than he has.</summary>
public class UINotEnoughStar : SingletonPopup<UINotEnoughStar>
{
    public Label txtStar, txtStarRequire;

    public static void Show(int star, int starRequire)
    {
        var ui = Instance;
        // Build leaves both labels empty, so they are filled before Open.
        ui.txtStar.Text = $"{star}";
        ui.txtStarRequire.Text = Text("msg_require", starRequire);
        ui.Open();
    }

    public void ClickOk() => Hide();

    protected override Element Build() => new PopupFrame(Text("title_more_stars"), 540, 430, ClickOk)
    {
        new Icon("star", 110).At(-62, 76),
        new Label("", 64, width: 150, height: 90, align: Align.Left).At(92, 74).Out(out txtStar),
        new Label("", 30, Ink.Danger, 460, 50).At(0, -22).Out(out txtStarRequire),
        new MainButton(Text("title_ok"), ClickOk, 300).At(0, -122),
    };
}
