namespace Torvane;

/// <summary>The tab of the drones: which of them is on view. What it costs and can do is told by <see cref="UIMiniShip"/>.</summary>
public partial class UIUpgradeShip
{
    /// <summary>By drone index.</summary>
    public List<SkinCell> listMini = [];

    public ScrollView srMini;
    public Button btnBackMini, btnNextMini;
    public Label txtNameMini;

    /// <summary>A step of the drone on view can be paid with tickets, or with pieces; one of its look can.</summary>
    public Badge notiMiniUpgradeTicket, notiMiniUpgradePiece, notiUpgradeSkinDrone;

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
        OpenTab(HangarTabs.Drones, uiMini);
        var best = listMini.Count;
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
        txtNameMini.Text = Capitals(UIMiniShip.DroneName(indexShip + 1, indexSkinDrone));
        CheckBackNext();
        CheckNotiTabMini();
    }

    public void ClickBack()
    {
        if (currentIndexMini > 0)
            ClickSelectMini(currentIndexMini - 1);
    }

    public void ClickNext()
    {
        if (currentIndexMini < listMini.Count - 1)
            ClickSelectMini(currentIndexMini + 1);
    }

    void CheckBackNext()
    {
        btnBackMini.Host.SetActive(currentIndexMini > 0);
        btnNextMini.Host.SetActive(currentIndexMini < listMini.Count - 1);
        UIMiniShip.instance.OrNull()?.SetInfo();
    }

    /// <summary>Some drone can be had or made stronger.</summary>
    public static bool HasDrone => Enumerable.Range(1, DroneTemplates.Count).Any(static drone => ItemManager.GetMiniShip(drone) == 1);

    public static bool CanImproveDrones => Enumerable.Range(1, DroneTemplates.Count).Any(CanImproveDrone);

    public static bool CanImproveDrone(int drone) =>
        UIMiniShip.CanUnlock(drone) || UIMiniShip.CanUpgrade(drone) || UIDroneSkin.CanUpgrade(drone);

    /// <summary>Sets the signs of the whole tab.</summary>
    public void CheckNotiTabMini()
    {
        for (var drone = 1; drone <= listMini.Count; drone++)
        {
            var (cell, isOwned) = (listMini[drone - 1], ItemManager.GetMiniShip(drone) == 1);
            cell.Refresh(isOwned, false, CanImproveDrone(drone));
            if (isOwned)
                cell.ShowPower(ItemManager.GetPowerMiniShip(drone));
        }
        CheckNotiUpgradeMini(currentIndexMini + 1);
        CheckNotiUpgradeSkinDrone(currentIndexMini + 1);
        tabs.ShowSigns();
    }

    public void CheckNotiUpgradeMini(int drone)
    {
        var price = UIMiniShip.CanUpgrade(drone) ? DronePrice.OfPower(drone, ItemManager.GetPowerMiniShip(drone)) : default;
        notiMiniUpgradeTicket.Count = price.Tickets > 0 && price.IsAffordable ? -1 : 0;
        notiMiniUpgradePiece.Count = price.Tickets > 0 && price.HasPieces ? -1 : 0;
    }

    public void CheckNotiUpgradeSkinDrone(int drone)
    {
        notiUpgradeSkinDrone.Count = indexSkinDrone > 0 && UIDroneSkin.CanUpgrade(drone, indexSkinDrone) ? -1 : 0;
        if (UIMiniShip.instance.OrNull() is { } drones)
            drones.btnSkin.badge.Count = UIDroneSkin.CanUpgrade(drone) ? -1 : 0;
    }
}
