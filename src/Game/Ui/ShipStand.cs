namespace Torvane;

/// <summary>A ship on its light, with its name below.</summary>
public sealed class ShipStand : Element
{
    const float Height = 300;

    public SceneObject shipObj;
    public Label txtName;

    ShipStand() { }

    public ShipStand(float width) : base("Ship stand", width, Height + 150)
    {
        Add(new Rays(Height * 2, Ink.Cyan).At(0, 75));
        Add(new Label("", 44, width: width, height: 56) { Outline = 3 }.Pin(0.5f, 0).Out(out txtName));
    }

    public void Show(int ship)
    {
        if (shipObj != null)
            shipObj.DestroyNow();
        txtName.Text = ShipName(ship);
        Add(new ShipPicture(ship, 0, Height).At(0, 75).Out(out shipObj));
        shipObj.Transform.LocalScale = Vector2.Zero;
        shipObj.Transform.ScaleTo(1, 0.45f).With(Ease.OutBack).Unscaled();
    }
}
