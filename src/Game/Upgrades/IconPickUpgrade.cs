namespace Torvane;

/// <summary>The hangar: the player's ships, one of them on view, with what it takes to own it and to make it stronger.</summary>
[StandIn]
public partial class IconPickUpgrade : Singleton<IconPickUpgrade>
{
    public static IconPickUpgrade instance;
    public static int _index = 1;           // the number of the ship that it shows

    public static event Action onShipIndexChanged;

    public SceneObject fxSkinShip;      // sparkles
    public WKUI_SkinVariant skinVariant;
    public AudioSource asEvolveSwitchBack;

    /// <summary>The position of the skin on view.</summary>
    public int shipSkinIndex;

    /// <summary>For half a second after each upgrade.</summary>
    public bool isUpgrade;

    public int index
    {
        get => _index;
        set
        {
            _index = value;
            onShipIndexChanged?.Invoke();
        }
    }

    public static WKShipSkin currentShipSkin => null;

    /// <summary>Works the combat power out anew.</summary>
    public void UpdateCP(bool save) { }

    public void SetLayoutUpgrade(int indexShip) { }
    public void SetNotiSpaceship() { }
    public void ShowNotiSkin() { }
    public void CheckNameShip(int ship) { }
    public void ShowFxUnlock() { }
    public void ShowFxUpgrade() { }
    public void CheckShowShipUsePVP() { }
    public void HideUI(bool hide) { }
    public bool CheckSkinShow() => false;
    public bool CheckShipSkinHasAugment() => false;

    /// <summary>The back key leaves the skins of the ship on view. False where they are not open.</summary>
    public bool CloseSkinView() => false;
}
