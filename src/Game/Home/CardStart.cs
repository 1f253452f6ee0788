namespace Torvane;

/// <summary>
/// The side cards of the home screen, and the ship on it. So far there is the card of the gold that gathers while the player is away; the others come
/// with what they lead to.
/// </summary>
[StandIn]
public partial class CardStart : Component
{
    public static CardStart instance;

    public ShipStage shipContainer;
    public SideCard btnOfflineGold;

    /// <summary>It shines, and its coin breathes.</summary>
    public SideCard OfflineGoldCard()
    {
        var card = btnOfflineGold = new SideCard("gold", "", ClickOfflineGold);
        card.icon.At(0, 18).Breathing(0.12f);
        card.caption.Rect.Size = new(92, 34);
        (card.caption.Size, card.caption.Tint, card.caption.Outline) = (24, Ink.Gold, 2.5f);
        card.badge.Count = -1;
        var light = new Rays(150).At(0, 18);
        card.Add(light);
        light.Transform.SiblingIndex = 0;
        return card;
    }

    /// <summary>Shows the ship that the player likes best.</summary>
    public void CheckFavouriteShip()
    {
        var (ship, skin) = (WKEncryptedData.GetInt(GAMESTATE.SELECT_FAVOURITE_SHIP), WKEncryptedData.GetInt(GAMESTATE.SELECT_FAVOURITE_SKIN));
        if (!ShipStage.HasLook(ship))
            (ship, skin) = (1, 0);
        shipContainer.Show(ship, skin, new(0, -1));
    }

    public void ClickFavouriteShip() => HomeController.Instance.ClickUpgrade();

    public void ClickOfflineGold() => UIOfflineReward.Show(CheckOfflineGold);

    protected override void OnWake()
    {
        instance = this;
        CheckFavouriteShip();
        Log.Info("MIN OFFLINE:" + OfflineGold.minOffline);
        Log.Info("GOLD OFFLINE:" + OfflineGold.goldOff);
        CheckOfflineGold();
        Every(1, 1, CheckOfflineGold);
    }

    /// <summary>The card is there once there is enough, and tells how much.</summary>
    void CheckOfflineGold()
    {
        btnOfflineGold.caption.Text = "+" + Grouped(OfflineGold.goldOff);
        btnOfflineGold.Host.SetActive(OfflineGold.IsOffered);
    }
}
