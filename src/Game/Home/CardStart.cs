namespace Torvane;

/// <summary>The side cards of the home screen, and the ship on it.</summary>
[StandIn]
public partial class CardStart : Component
{
    public static CardStart instance;

    public ShipStage shipContainer;

    protected override void OnWake()
    {
        instance = this;
        CheckFavouriteShip();
    }

    /// <summary>Shows the ship that the player likes best.</summary>
    public void CheckFavouriteShip()
    {
        var ship = Math.Max(1, WKEncryptedData.GetInt(GAMESTATE.SELECT_FAVOURITE_SHIP));
        if (ShipStage.HasLook(ship))
            shipContainer.Show(ship, WKEncryptedData.GetInt(GAMESTATE.SELECT_FAVOURITE_SKIN), new(0, -1));
    }

    public void ClickFavouriteShip() => HomeController.Instance.ClickUpgrade();
}
