/*
 * Keeps the favourite ship in the encrypted store and shows it on a heart button. A click stores
 * the ship on view, then ShowFavourite reads that back to set heart, tip and the line on joining
 * battles.
 */
namespace Torvane;

/// <summary>The ship that greets the player at home, and how the one on view comes into a battle.</summary>
public partial class IconPickUpgrade
{
    static readonly Look grey = new() { Grey = 1 };

    public Button btnFavourite;
    public Icon heart;
    public Tip favouriteTip;
    public Label txtJoins;

    /// <summary>
    /// A stored number below 1 counts as ship 1, so with 0 stored the first ship is the favourite.
    /// </summary>
    public static bool IsFavourite(int ship) => Math.Max(1, WKEncryptedData.GetInt(GAMESTATE.SELECT_FAVOURITE_SHIP)) == ship;

    /// <summary>In the skin that it wears.</summary>
    public static void SetFavourite(int ship)
    {
        WKEncryptedData.SetInt(GAMESTATE.SELECT_FAVOURITE_SHIP, ship);
        // The skin is noted as it is at this moment, so a later change of skin needs another call
        // to be stored here.
        WKEncryptedData.SetInt(GAMESTATE.SELECT_FAVOURITE_SKIN, ItemManager.GetSpaceshipSkinIndex(ship));
    }

    public void ClickFavourite()
    {
        SetFavourite(index);
        ShowFavourite();
        heart.Transform.PunchScale(0.5f, 0.5f, 5);
    }

    public void ShowFavourite()
    {
        var (isOwned, isFavourite) = (ItemManager.OwnsShip(index), IsFavourite(index));
        btnFavourite.Host.SetActive(isOwned);
        heart.Look = isFavourite ? null : grey;
        heart.Tint = Color.White.Fade(isFavourite ? 1 : 0.45f);
        favouriteTip.text = Text(isFavourite ? "tip_favourite_now" : "tip_favourite");
        // The order matters: ship 1 gets its own text before ownership is asked, and the last two
        // cases are reached only by owned ships.
        txtJoins.Text = Text(index == 1 ? "txt_joins_first"
            : !isOwned ? "txt_joins_later"
            : !UIChooseSpaceship.IsReady(index) ? "txt_joins_caught"
            : UIChooseSpaceship.IsFree(index) ? "txt_joins_chosen" : "txt_joins_pass");
    }
}
