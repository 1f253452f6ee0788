/*
 * Shows the ship in ItemManager.shipRecommend, which must be set before the panel is enabled. The
 * later button hands the result on through UIEndgameController; the other one leaves it for the
 * Upgrade scene.
 */
namespace Torvane;

/// <summary>The panel of a result that shows a ship which the player can afford by now.</summary>
public class UIShipRecommend : Component
{
    public ShipStand stand;
    public Button btnLater;

    public static Sheet Build()
    {
        var ui = new UIShipRecommend();
        return new Sheet("Ship recommended", 0.86f)
        {
            ui,
            new UIAlphaAnim(),
            new Label(Text("title_new_ship"), 34, Ink.Gold) { LetterSpacing = 4 }.At(0, 400),
            new ShipStand(600).At(0, 104).Out(out ui.stand),
            new MainButton(Text("btn_get_now"), ui.ClickGetNow).At(0, -272),
            new SmallButton(Text("btn_later"), ui.ClickClose, 220, "dark").At(0, -386).Out(out ui.btnLater),
        };
    }

    public void ClickClose() => UIEndgameController.Instance.GoOnFrom(Host);

    public void ClickGetNow() => WaitScene.LoadScene("Upgrade");

    protected override void OnEnabled()
    {
        stand.Show(ItemManager.shipRecommend);
        // Holds as long as the panel is enabled. OnDisabled takes it back, so neither button has
        // to.
        ItemManager.isFrozenChest = true;
    }

    protected override void OnDisabled() => ItemManager.isFrozenChest = false;
}
