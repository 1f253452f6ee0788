/*
 * Shows one ship above its name and price; the constructor adds the light and the label, which
 * stay, while each Show replaces the picture and the price.
 */
namespace Torvane;

/// <summary>A ship that the player can pay for, on its light, with its name and its price below.</summary>
public sealed class ShipStand : Element
{
    /// <summary>
    /// Name and price take the lowest 230 of 530, so the ship's centre lies 115 above the stand's,
    /// and the upper 300 are its own.
    /// </summary>
    const float Height = 300, NameRoom = 170, PriceHeight = 60, ShipAt = (NameRoom + PriceHeight) / 2;

    public SceneObject shipObj;
    public Label txtName;

    Row price;

    ShipStand() { }

    public ShipStand(float width) : base("Ship stand", width, Height + NameRoom + PriceHeight)
    {
        Add(new Rays(Height * 2, Ink.Cyan).At(0, ShipAt));
        Add(new Label("", 44, width: width, height: 56) { Outline = 3 }.Pin(0.5f, 0).At(0, PriceHeight).Out(out txtName));
    }

    public void Show(int ship)
    {
        // Before the first Show there is neither a picture nor a price to remove.
        if (shipObj != null)
            shipObj.DestroyNow();
        price?.Host.DestroyNow();
        txtName.Text = ShipName(ship);
        var cost = ShipPrice.OfUnlock(ship);
        Add(price = new Row(14) { new PriceTag(cost.Icon, cost.Amount, 36), new Icon("check", 42, Ink.Green) }.Pin(0.5f, 0));
        Add(new ShipPicture(ship, 0, Height).At(0, ShipAt).Out(out shipObj));
        shipObj.Transform.LocalScale = Vector2.Zero;
        shipObj.Transform.ScaleTo(1, 0.45f).With(Ease.OutBack).Unscaled();
    }
}
