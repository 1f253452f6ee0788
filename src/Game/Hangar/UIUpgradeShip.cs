namespace Torvane;

/// <summary>
/// What lies round the ship of the hangar: a tab for the ships and one for the drones. Here are the tabs and the panels; evolving, drones, sales and the
/// ways to other screens have their own files.
/// </summary>
public partial class UIUpgradeShip : Component
{
    public static UIUpgradeShip instance;

    /// <summary>The two tabs, and on the first the panels of a ship that the player owns or may buy.</summary>
    public SceneObject uiMain, uiMini, uiMainUnlocked, uiMainLocked;

    /// <summary>The panel of a ship that is made of two others.</summary>
    public UICraftShip craft;

    /// <summary>What makes room for the skins.</summary>
    public SceneObject groupMain;

    /// <summary>The skins of the ship.</summary>
    public SceneObject uiMainSkin;

    public FootBar tabs;
    public Label txtAbout, txtRequire;

    /// <summary>Whether others turn into the ship on view in battle.</summary>
    public SideCard btnUsePVP11;

    /// <summary>The player's card pieces, for the ships that take them.</summary>
    public PriceTag uiPiece;

    CanvasGroup canvasGroup;

    static IconPickUpgrade Hangar => IconPickUpgrade.instance;

    static int index_ => IconPickUpgrade._index;

    protected override void OnWake() => instance = this;

    protected override void OnBegin() => CheckShowFlashSale();

    protected override void OnFrame() => StepFlashSale();

    public void ClickTabMain()
    {
        OpenTab(HangarTabs.Ships, uiMain);
        SetInfoEvolveShip(index_);
        UIWingsEquip.instance.OnChangeShipIndex();
    }

    public void ClickTabWings()
    {
        OpenTab(HangarTabs.Wings, null);
        UIWingsEquip.instance.Show();
    }

    /// <summary>The skins that were open are left with their tab.</summary>
    void OpenTab(string tab, SceneObject page)
    {
        Hangar.CloseSkinView();
        droneSkinObj.SetActive(false);
        UIWingsEquip.instance.OnClickOtherTab();
        tabs.Lit = tab;
        uiMain.SetActive(page == uiMain);
        uiMini.SetActive(page == uiMini);
    }

    public void ShowMainUnlock(int indexShip)
    {
        ShowPanel(uiMainUnlocked);
        Hangar.upgradePower.Show(indexShip + 1);
        Hangar.upgradeLimit.Show(indexShip + 1);
        ShowPieces(indexShip + 1);
        WKShipSkin.instance.OrNull()?.PlayIntro(true, 0, null);
    }

    public void ShowMainLock(int indexShip)
    {
        var ship = indexShip + 1;
        uiPiece.Host.SetActive(false); // the panel tells
        if (ship > IconPickUpgrade.LastSoldShip)
        {
            ShowPanel(craft.Host);
            craft.Show(ship);
            return;
        }
        ShowPanel(uiMainLocked);
        txtAbout.Text = Text($"txt_ship{ship}_about");
        var before = UpgradeWP.ShipBefore(ship);
        txtRequire.Host.SetActive(!ItemManager.OwnsShip(before));
        txtRequire.Text = Text("txt_require_unlock", ShipName(before));
        Hangar.upgradeUnlock.Show(ship);
        Hangar.upgradeUnlock.ShowCredit();
    }

    public void HideUI(bool hide)
    {
        canvasGroup ??= Host.Get<CanvasGroup>() ?? Host.AddComponent<CanvasGroup>();
        canvasGroup.Alpha = hide ? 0 : 1;
    }

    /// <summary>The skin that a ship wears.</summary>
    public int GetSkinShipUsing(int ship) => ItemManager.GetSpaceshipSkinIndex(ship);

    /// <summary>A ship that is for sale has its trial beside its price, every other at its side.</summary>
    void ShowPanel(SceneObject panel)
    {
        WKUtils.ActivateOnlyOne(panel, [uiMainUnlocked, uiMainLocked, craft.Host]);
        Hangar.tryNow.Host.SetActive(panel != uiMainLocked);
        Hangar.upgradeUnlock.credit.Host.SetActive(panel == uiMainLocked);
    }

    public void ShowPieces(int ship)
    {
        uiPiece.Host.SetActive(ship >= ShipPrice.FirstPieceShip);
        uiPiece.Set(ItemManager.GetPiece());
    }
}
