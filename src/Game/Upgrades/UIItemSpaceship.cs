namespace Torvane;

/// <summary>A ship in the list of the hangar. What the player does not own has a padlock; a sign tells where he can do something.</summary>
public sealed class UIItemSpaceship : Tile
{
    const float Side = 104;

    static readonly Color shadow = new(0.2f, 0.3f, 0.6f);

    /// <summary>The ship's index, from 0.</summary>
    public int indexItem;

    public Element imgItem;
    public Icon padlock;
    public Badge listNotiGun;
    public Ribbon listNotiNewGun;
    public Image listNotiUnlock;

    CanvasGroup look;

    UIItemSpaceship() { }

    public UIItemSpaceship(int index, Action<int> select) : base(Side, Side)
    {
        look = new();
        var isKnown = ShipStage.HasLook(index + 1);
        imgItem = isKnown ? Picture(index + 1) : new Image("ships/plain", height: Side * 0.8f, color: shadow).At(0, -2);
        imgItem.Host.Add(look);
        Add(imgItem);
        Add(new Icon("lock", 30, Ink.Ice).Pin(0, 0).At(8, 8).Out(out padlock));
        Add(new Badge(-1, 30).Pin(1, 1).At(6, 6).Out(out listNotiGun));
        Add(new Image("ui/round", 32, 32, palette: "green") { new Icon("unlock", 20).At(0, 1) }.Pin(1, 1).At(6, 6).Out(out listNotiUnlock));
        Add(new Ribbon(Text("txt_new"), "green").Pin(0, 1).At(-4, 2).Scaled(0.55f).Out(out listNotiNewGun));
        indexItem = index;
        TakesPresses = true;
        Clicked = () => select(index + 1);
        Refresh();
    }

    /// <summary>At rest: its engines do not burn.</summary>
    static ShipPicture Picture(int ship)
    {
        var picture = new ShipPicture(ship, ItemManager.GetSpaceshipSkinIndex(ship), Side * 0.76f).At(0, 2);
        foreach (var flame in picture.flames)
            flame.Hidden();
        return picture;
    }

    /// <summary>What the player owns has changed.</summary>
    public void Refresh()
    {
        var isOwned = ItemManager.GetSpaceshipUnlock(indexItem);
        padlock.Host.SetActive(!isOwned);
        look.Alpha = isOwned ? 1 : 0.5f;
        ShowNotice(false, false, false);
    }

    public void ShowNotice(bool canUpgrade, bool canUnlock, bool isNew)
    {
        listNotiGun.Host.SetActive(canUpgrade);
        listNotiUnlock.Host.SetActive(canUnlock);
        listNotiNewGun.Host.SetActive(isNew);
    }
}
