/*
 * Shows one ship of the chooser with its passes or its price. The constructor lays out the
 * picture, the name, the count and a button face that carries both a select label and a price tag
 * in the same spot; Refresh then leaves one of the two active. It has to run once after building,
 * and again when passes change.
 */
namespace Torvane;

/// <summary>A ship that can be flown for one battle: the passes that the player has for it, or what one costs.</summary>
public sealed class ShipPassTile : Tile
{
    public int ship;
    public Label txtCountSpaceship, txtSelect;
    public PriceTag txtCost;
    public Image button;

    ShipPassTile() { }

    public ShipPassTile(int ship, string name, string currency, int price, float width, float height, Action clicked) : base(width, height, clicked)
    {
        this.ship = ship;
        Add(new Image("ui/glow", width * 0.95f, width * 0.95f, Ink.Cyan.Fade(0.25f)).At(0, 34));
        Add(new Icon("ship", width * 0.66f) { Picture = IconConfig.GetShipSkinSprite(ship, 0) }.At(0, 36));
        Add(new Label("", 26, width: 70, height: 34, align: Align.Right) { Outline = 2.5f }.Pin(1, 1).At(-14, -12).Out(out txtCountSpaceship));
        Add(new Label(name, 22, Ink.Ice, width - 20, 30).At(0, -height / 2 + 80));
        Add(new Image("ui/button-small", width - 28, 50)
        {
            new Label(LocalizationManager.GetLocalizedValue("btn_select"), 22, width: width - 60, height: 34).At(0, 2).Out(out txtSelect),
            new PriceTag(currency, price, 24).At(0, 2).Out(out txtCost),
        }.Pin(0.5f, 0).At(0, 14).Out(out button));
    }

    public void Refresh()
    {
        var isReady = UIChooseSpaceship.IsReady(ship);
        // A free ship shows no number, and a count below zero is shown as ×0.
        txtCountSpaceship.Text = UIChooseSpaceship.IsFree(ship) ? "∞" : $"×{Math.Max(0, ItemManager.GetNumSpaceShip(ship))}";
        txtSelect.Host.SetActive(isReady);
        txtCost.Host.SetActive(!isReady);
        // Follows the same isReady as the two labels, so colour and text agree.
        button.Picture = Atlas.Load("ui/button-small", isReady ? "green" : null);
    }
}
