namespace Torvane;

/// <summary>A ship in the list of the hangar. What the player does not own has a padlock and its price; a sign tells where he can do something.</summary>
public sealed class UIItemSpaceship : Tile
{
    const float Side = 104;

    /// <summary>The ship's index, from 0.</summary>
    public int indexItem;

    public Element imgItem;
    public Icon padlock;
    public Badge listNotiGun;
    public Ribbon listNotiNewGun;
    public Image listNotiUnlock;

    /// <summary>What it costs, while it is for sale.</summary>
    public PriceTag price;

    /// <summary>How far an own one is upgraded, so that the player can compare them.</summary>
    public PriceTag power;

    UIItemSpaceship() { }

    public UIItemSpaceship(int index, Action<int> select) : base(Side, Side)
    {
        var ship = index + 1;
        indexItem = index;
        ShowSkin();
        var cost = ShipPrice.OfUnlock(ship);
        Add(new PriceTag(cost.Icon, WKUtils.GetCompactNumber(cost.Amount).Replace(".0", ""), 19).Pin(0.5f, 0).At(0, 5).Hidden().Out(out price));
        Add(new PriceTag("bolt", 0, 19).Pin(0.5f, 0).At(0, 5).Out(out power));
        price.amount.Outline = power.amount.Outline = 2.5f;
        Add(new Icon("lock", 28, Ink.Ice).Pin(1, 1).At(-6, -6).Out(out padlock));
        Add(new Badge(-1, 30) { IsArrow = true }.Pin(1, 1).At(6, 6).Out(out listNotiGun));
        Add(new Image("ui/round", 32, 32, palette: "green") { new Icon("unlock", 20).At(0, 1) }.Pin(1, 1).At(6, 6).Out(out listNotiUnlock));
        Add(new Ribbon(Text("txt_new"), "green").Pin(0, 1).At(-4, 2).Scaled(0.55f).Out(out listNotiNewGun));
        TakesPresses = true;
        Clicked = () => select(ship);
        Refresh();
    }

    /// <summary>The ship wears something else.</summary>
    public void ShowSkin()
    {
        var ship = indexItem + 1;
        imgItem?.Host.DestroyNow();
        imgItem = new ShipPicture(ship, ItemManager.GetSpaceshipSkinIndex(ship), Side * 0.76f, ItemManager.GetShipCostumeUsing(ship)).Resting().At(0, 2);
        Add(imgItem);
        imgItem.Transform.SiblingIndex = 1; // over the card and its frame, under all that tells something
    }

    /// <summary>What the player owns has changed.</summary>
    public void Refresh()
    {
        var isOwned = ItemManager.OwnsShip(indexItem + 1);
        padlock.Host.SetActive(!isOwned);
        power.Host.SetActive(isOwned);
        power.Set(SwipPrefShip.PowerShip(indexItem + 1));
        price.Host.SetActive(!isOwned && indexItem < IconPickUpgrade.LastSoldShip);
        ShowNotice(false, false, false);
    }

    public void ShowNotice(bool canUpgrade, bool canUnlock, bool isNew)
    {
        listNotiGun.Host.SetActive(canUpgrade);
        listNotiUnlock.Host.SetActive(canUnlock);
        if (canUnlock)
            padlock.Host.SetActive(false);
        listNotiNewGun.Host.SetActive(isNew);
    }
}
