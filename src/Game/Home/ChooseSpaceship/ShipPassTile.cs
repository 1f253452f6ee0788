/*
 * Draws one ship that can be lent, with its power, its passes and a button to take or buy it. The
 * constructor leaves the count and the button's text empty, so Refresh has to run before the tile
 * makes sense. UIChooseSpaceship decides what is ready or free and refreshes its tiles on each
 * opening.
 */
namespace Torvane;

/// <summary>A ship that can be flown for one battle: the passes that the player has for it, or what one costs.</summary>
public sealed class ShipPassTile : Tile
{
    public int ship, price;
    public Label txtCountSpaceship;
    public PushButton button;

    ShipPassTile() { }

    public ShipPassTile(int ship, string name, string currency, int price, float width, float height, Action clicked) : base(width, height, clicked)
    {
        (this.ship, this.price) = (ship, price);
        Add(new Image("ui/glow", width * 0.95f, width * 0.95f, Ink.Cyan.Fade(0.25f)).At(0, 40));
        Add(new Icon("ship", width * 0.66f) { Picture = IconConfig.GetShipSkinSprite(ship, 0) }.At(0, 42));
        Add(new Label("", 26, width: 70, height: 34, align: Align.Right) { Outline = 2.5f }.Pin(1, 1).At(-14, -12).Out(out txtCountSpaceship));
        Add(new PriceTag("bolt", SwipPrefShip.PowerShip(ship), 22).Pin(0, 1).At(12, -14).Out(out PriceTag power));
        power.amount.Outline = 2.5f;
        Add(new Label(name, 22, Ink.Ice, width - 20, 30).At(0, -height / 2 + 88));
        // Shares the tile's own action, so button and tile do the same.
        Add(new SmallButton("", clicked, width - 28, icon: currency, height: 54).Pin(0.5f, 0).At(0, 14).Out(out button));
    }

    public void Refresh()
    {
        var isReady = UIChooseSpaceship.IsReady(ship);
        // A count below zero shows as x0.
        txtCountSpaceship.Text = UIChooseSpaceship.IsFree(ship) ? "∞" : $"x{Math.Max(0, ItemManager.GetNumSpaceShip(ship))}";
        button.icon.Host.SetActive(!isReady);
        // Gold prices are grouped, crystal prices get an x: ship 4 shows 2000 as gold, ship 6
        // shows x1.
        button.Text = isReady ? Text("btn_select") : ship < UIChooseSpaceship.FirstForCrystals ? Grouped(price) : $"x{price}";
        button.face.Picture = Atlas.Load("ui/button-small", isReady ? "green" : null);
    }
}
