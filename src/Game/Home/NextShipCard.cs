namespace Torvane;

/// <summary>The next ship that the player can have, and how far his money reaches towards it.</summary>
public sealed class NextShipCard : Tile
{
    public const float Width = 336, High = 100;

    const float PictureSide = 84;

    /// <summary>From 1; 0 once he has all that are sold.</summary>
    public int ship;

    public ProgressBar bar;

    NextShipCard() { }

    /// <param name="select">Hears the ship's number.</param>
    public NextShipCard(Action<int> select) : base(Width, High)
    {
        ship = Next();
        if (ship == 0)
        {
            this.Hidden();
            return;
        }
        var price = ShipPrice.OfUnlock(ship);
        (TakesPresses, Clicked) = (true, () => select(ship));
        Add(new Image("ui/glow", 150, 130, Ink.Cyan.Fade(0.4f)).Pin(0, 0.5f).At(-22, 0));
        Add(new ShipPicture(ship, 0, PictureSide).Resting().Pin(0, 0.5f).At(10, 0));
        Add(new Label(ShipName(ship), 23, Ink.Ice, Width - 124, 32, Align.Left).At(48, 21));
        Add(new ProgressBar(Width - 128, height: 28, text: "").At(48, -18).Out(out bar));
        price.ShowSavings(bar);
        bar.Add(new Icon(price.Icon, 38).Pin(0, 0.5f).At(-8, 0));
        if (price.HasMoney)
            this.WithBadge(-1).Breathing(0.02f);
    }

    /// <summary>Ships are sold in their order.</summary>
    static int Next()
    {
        for (var ship = 1; ship <= IconPickUpgrade.LastSoldShip; ship++)
            if (ShipStage.HasLook(ship) && !ItemManager.OwnsShip(ship))
                return ship;
        return 0;
    }
}
