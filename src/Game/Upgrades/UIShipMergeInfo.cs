/*
 * Explains a merged ship in a popup. Show looks up its two parts, fills the stage, the two
 * pictures and the texts that Build has laid out, and opens the popup last, so that it appears
 * complete.
 */
namespace Torvane;

/// <summary>Tells which two ships a merged one is made of, and how it comes into a battle.</summary>
public partial class UIShipMergeInfo : SingletonPopup<UIShipMergeInfo>
{
    public ShipStage imgMain;
    public Image imgSub1, imgSub2;
    public Label txtNameShip, contentShip;

    public static void Show(int ship)
    {
        // A null from PartsOf does not match, so a ship that is not made of two others opens
        // nothing. Past this line both parts are set.
        if (Player.PartsOf(ship) is not var (first, second))
            return;
        var ui = Instance;
        // All three ships appear in skin 0, whatever skin the player has chosen for them.
        ui.imgMain.Show(ship, 0);
        (ui.imgSub1.Picture, ui.imgSub2.Picture) = (IconConfig.GetShipSkinSprite(first, 0), IconConfig.GetShipSkinSprite(second, 0));
        ui.txtNameShip.Text = Text(() => Capitals(ShipName(ship)));
        ui.contentShip.Text = Text("txt_merge_how", ShipName(first), ShipName(second), ShipName(ship));
        ui.Open();
    }

    public void ClickClose() => Hide();

    /// <summary>
    /// The white pictures only hold the places until Show sets the sprites of the parts.
    /// </summary>
    protected override Element Build() => new PopupFrame("", 600, 780, ClickClose)
    {
        new Label("", 40, width: 460, height: 56).At(0, 318).Out(out txtNameShip),
        new HoloPad(340).At(0, 60),
        new ShipStage(220).At(0, 172).Out(out imgMain),
        new Row(26)
        {
            new Image(Picture.White, 120, 120).Out(out imgSub1),
            new Icon("plus", 54, Ink.Cyan),
            new Image(Picture.White, 120, 120).Out(out imgSub2),
        }.At(0, -58),
        new Label("", 26, Ink.Ice, 500, 130, wrap: true).At(0, -182).Out(out contentShip),
        new MainButton(Text("title_ok"), ClickClose, 300).At(0, -306),
    };
}
