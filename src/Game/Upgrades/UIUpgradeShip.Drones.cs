namespace Torvane;

/// <summary>The tab of the drones: which of them is on view. What it costs and can do is told by <see cref="UIMiniShip"/>.</summary>
public partial class UIUpgradeShip
{
    /// <summary>By drone index.</summary>
    public List<ItemCell> listMini = [];

    public ScrollView srMini;
    public Button btnBackMini, btnNextMini;
    public Label txtNameMini;

    /// <summary>The skins of the drone on view.</summary>
    public SceneObject droneSkinObj;

    /// <summary>The skin of the drone on view; 0 is its own look.</summary>
    public int indexSkinDrone;

    int _currentIndexMini;

    /// <summary>The drone on view, from 0.</summary>
    public int currentIndexMini
    {
        get => _currentIndexMini;
        set
        {
            _currentIndexMini = value;
            SetShipMenuIndexMini(value);
        }
    }

    public static string GetNameMini(int index) => "txt_drone" + (index + 1);

    public void SetShipMenuIndexMini(int index) => srMini.GlideTo(listMini[index].Rect);

    /// <summary>Opens the tab on the player's best drone.</summary>
    public void ClickTabMini()
    {
        UIWingsEquip.instance.OrNull()?.OnClickOtherTab();
        tabs.Lit = HangarTabs.Drones;
        uiMain.SetActive(false);
        uiMini.SetActive(true);
        var best = SyncDataUtil.MAX_DRONE;
        while (best > 1 && ItemManager.GetMiniShip(best) != 1)
            best--;
        ClickSelectMini(best - 1);
    }

    public void ClickSelectMini(int indexShip)
    {
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_DRONE_SPAWN);
        currentIndexMini = indexShip;
        ItemManager.SetSeenNewMini(indexShip + 1);
        for (var i = 0; i < listMini.Count; i++)
            listMini[i].Chosen = i == indexShip;
        indexSkinDrone = ItemManager.indexSkinDrone[indexShip];
        txtNameMini.Text = Text(GetNameMini(indexShip)) + (indexSkinDrone == 0 ? "" : " S" + indexSkinDrone);
        CheckBackNext();
        CheckNotiUpgradeMini(indexShip + 1);
        CheckNotiUpgradeSkinDrone(indexShip + 1);
    }

    public void ClickBack()
    {
        if (currentIndexMini > 0)
            ClickSelectMini(currentIndexMini - 1);
    }

    public void ClickNext()
    {
        if (currentIndexMini < SyncDataUtil.MAX_DRONE - 1)
            ClickSelectMini(currentIndexMini + 1);
    }

    void CheckBackNext()
    {
        btnBackMini.Host.SetActive(currentIndexMini > 0);
        btnNextMini.Host.SetActive(currentIndexMini < SyncDataUtil.MAX_DRONE - 1);
        UIMiniShip.instance.OrNull()?.SetInfo();
    }

    [StandIn]
    public void CheckNotiTabMini() { }

    [StandIn]
    public void CheckNotiUpgradeMini(int drone) { }

    [StandIn]
    public void CheckNotiUpgradeSkinDrone(int drone) { }
}
