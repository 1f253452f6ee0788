namespace Torvane;

/// <summary>
/// The hangar: the player's ships, one of them on view, with what it takes to own it and to make it stronger. Here is how one is chosen; signs, views
/// and effects have their own files.
/// </summary>
public partial class IconPickUpgrade : Singleton<IconPickUpgrade>, IFollowsPlayer
{
    public static IconPickUpgrade instance;

    /// <summary>The number of the ship on view.</summary>
    public static int _index = 1;

    /// <summary>Ships that the shop sells at a discount, by its number of the sale.</summary>
    internal static readonly Dictionary<int, int> saleShips = new() { [5] = 4, [6] = 5, [7] = 6, [8] = 7, [13] = 8, [16] = 9 };

    public UIUpgradeShip uiUpgrade;
    public WKCanvasSpaceship mainSpaceship;

    /// <summary>What the ship on view offers: itself, or more power and a better weapon.</summary>
    public UpgradeWP upgradeUnlock, upgradePower, upgradeLimit;

    /// <summary>The list of the ships, by index.</summary>
    public ScrollView srShipMenu;
    public List<UIItemSpaceship> spaceship = [];

    public Button next, back;
    public Label txtNameShip, txtCP;

    public static event Action onShipIndexChanged;

    (int Gold, int Crystals, int Pieces, int Stones, bool IsOwned) money = Money;

    public static WKShipSkin currentShipSkin => instance != null ? instance.mainSpaceship.Skin : null;

    public int index
    {
        get => _index;
        set
        {
            _index = value;
            SetShipMenuIndex(value);
            onShipIndexChanged?.Invoke();
        }
    }

    /// <summary>What the player has, and whether the ship on view is his.</summary>
    static (int Gold, int Crystals, int Pieces, int Stones, bool IsOwned) Money => (DecodeData.Get(GAMESTATE.GOLD), DecodeData.Get(GAMESTATE.CRYSTAl),
        ItemManager.GetPiece(), ItemManager.GetEvolveStone(ShipPrice.StoneOf(_index)), ItemManager.OwnsShip(_index));

    protected override void OnWake() => _instance = instance = this;

    protected override void OnBegin()
    {
        SoundManager.instance.PlayMenuMusicBg();
        Rentmanager.Look(); // a battle may have brought the ship that was rented
        UpdateCP(true);
        SetNotiSpaceship();
        uiUpgrade.CheckNotiTabMini();
        if (!GoToTrial())
            SetRecommendSpaceship(RecommendedShip() - 1);
        GiveVipCostume();
    }

    protected override void OnFrame()
    {
        ShowTimeRentShip();
        FollowMoney();
        if (gained != OnView)
            txtGain.Text = "";
        if (uiUpgrade.groupMain.Active)
            Bench.TakeKeys(HandlerClickBack, HandlerClickNext, upgradePower.button, uiUpgrade.btnPromtion, upgradeUnlock.button);
    }

    protected override void OnDisabled() => UIPresets.TryAutoSave();

    /// <summary>Puts a ship on view.</summary>
    public void HandClickSpaceship(int ship)
    {
        if (ship is < 1 or > SyncDataUtil.MAX_SHIP || CheckSkinShow())
            return;
        var from = Math.Sign(ship - index);
        index = ship;
        (money.Stones, money.IsOwned) = (Money.Stones, Money.IsOwned);
        for (var i = 0; i < spaceship.Count; i++)
            spaceship[i].Chosen = i == ship - 1;
        mainSpaceship.Show(ship, ItemManager.GetSpaceshipSkinIndex(ship), new(from, 0));
        CheckNameShip(ship);
        ShowFavourite();
        btnCostume.Host.SetActive(UICostumeShip.HasAny(ship));
        if (ItemManager.OwnsShip(ship))
            uiUpgrade.ShowMainUnlock(ship - 1);
        else
            uiUpgrade.ShowMainLock(ship - 1);
        CheckRentShip(ship);
        UpdateNextBack();
        CheckSeenNotiShip(ship);
        UIWingsEquip.instance.OnChangeShipIndex();
    }

    /// <summary>All ships may wear something else now.</summary>
    public void ShowAll()
    {
        foreach (var item in spaceship)
            item.ShowSkin();
        ShowOwned();
    }

    /// <summary>The player may have more ships now, or what makes them stronger.</summary>
    public void ShowOwned()
    {
        Rentmanager.Look(); // one that was rented had a strength that was lent as well
        SetNotiSpaceship();
        HandClickSpaceship(index);
        UpdateCP(true);
    }

    public void HandlerClickNext() => HandClickSpaceship(Neighbour(1));

    public void HandlerClickBack() => HandClickSpaceship(Neighbour(-1));

    public void SetTrynowShip(int ship)
    {
        HandClickSpaceship(ship);
        ItemManager.shipTryNow = 0;
    }

    public void SetRecommendSpaceship(int shipIndex)
    {
        HandClickSpaceship(shipIndex + 1);
        ItemManager.shipRecommend = 0;
    }

    /// <summary>Brings a ship's place in the list into view.</summary>
    public void SetShipMenuIndex(int ship) => srShipMenu.GlideTo(spaceship[ship - 1].Rect);

    public void CheckNameShip(int ship) => txtNameShip.Text = Capitals(GetNameShip(ship));

    /// <summary>By the skin that it wears.</summary>
    public static string GetNameShip(int ship) =>
        LocalizationManager.GetLocalizedValueWithDefault($"txt_ship{ship}_skin{ItemManager.GetSpaceshipSkinIndex(ship)}", ShipName(ship));

    /// <summary>A ship was bought or made stronger.</summary>
    public void SetLayoutUpgrade(int shipIndex)
    {
        if (shipIndex == index - 1)
        {
            upgradeLimit.UpdateTextCoin();
            upgradePower.UpdateTextCoin();
        }
        SetNotiSpaceship();
        CheckSeenNotiShip(index);
    }

    /// <summary>Works the combat power out anew.</summary>
    public void UpdateCP(bool save)
    {
        var before = ItemManager.combatPower;
        ItemManager.UpdateCP(fromStart: false, save);
        if (ItemManager.combatPower > before && txtCP.Text != "")
            txtCP.Transform.PunchScale(0.3f, 0.5f, 5).Delay(HangarLights.Charge);
        txtCP.Text = Text("txt_combat_power_x", Grouped(ItemManager.combatPower));
    }

    public void UpdateNextBack()
    {
        uiUpgrade.SetInfoEvolveShip(index);
        uiUpgrade.UpdateStar(index);
        back.Host.SetActive(Neighbour(-1) > 0);
        next.Host.SetActive(Neighbour(1) > 0);
        CheckUIMain(index);
        ShowWaySigns();
        CheckShowShipUsePVP();
        btnItems.Host.SetActive(ItemManager.OwnsShip(index));
    }

    /// <summary>On the ways to its skins and items, where something can be paid.</summary>
    void ShowWaySigns()
    {
        ShowNotiSkin();
        btnItems.badge.Count = ExpertRank.CanImprove(index) ? -1 : 0;
    }

    /// <summary>The next ship in the list, or 0.</summary>
    int Neighbour(int way) => index + way is >= 1 and <= SyncDataUtil.MAX_SHIP and var ship ? ship : 0;

    /// <summary>Cards may have come, or other ships than the one on view: the next frame shows those.</summary>
    void IFollowsPlayer.Refresh()
    {
        money.Gold = -1;
        UpdateCP(true);
    }

    /// <summary>Gold and stones may come from a popup, and then more can be paid; the ship itself, too.</summary>
    void FollowMoney()
    {
        if (money == Money || CheckSkinShow()) // over its skins no ship is turned to
            return;
        if (money.IsOwned != Money.IsOwned)
            ShowOwned();
        money = Money;
        ShowWaySigns();
        uiUpgrade.SetInfoEvolveShip(index);
        if (ItemManager.OwnsShip(index))
        {
            SetLayoutUpgrade(index - 1);
            uiUpgrade.ShowPieces(index);
        }
        else
        {
            uiUpgrade.ShowMainLock(index - 1);
            SetNotiSpaceship();
        }
    }

    /// <summary>Back from trying something out, the player finds it again.</summary>
    bool GoToTrial()
    {
        var (ship, skin, drone) = (ItemManager.shipTryNow, ItemManager.skinTryNow, ItemManager.miniShipTryNow);
        if (drone != 0 && (ship == 0 || skin != 0))
        {
            uiUpgrade.ClickTabMini();
            uiUpgrade.ClickSelectMini(drone - 1);
            HandClickSpaceship(1);
            ItemManager.miniShipTryNow = 0;
            return true;
        }
        if (ship == 0)
            return false;
        SetTrynowShip(ship);
        if (skin != 0)
            ShowSkin(skin);
        ItemManager.skinTryNow = 0;
        return true;
    }

    /// <summary>
    /// What another screen wants to be seen; else, for who comes back, what he has left; else, once in a run, one that is for sale; else the player's best ship.
    /// </summary>
    static int RecommendedShip()
    {
        if (ItemManager.clickUpgradeHome == 1)
        {
            ItemManager.shipRecommend = ItemManager.shipNotiRequire;
            ItemManager.clickUpgradeHome = 2;
        }
        if (ItemManager.shipRecommend != 0)
            return ItemManager.shipRecommend;
        if (WayBack.IsReturn)
            return _index;
        if (!ItemManager.isGoShipSale && ItemManager.GetDayTotalPlay() > 1
            && saleShips.TryGetValue(WKEncryptedData.GetInt("ItemSale"), out var sale))
        {
            ItemManager.isGoShipSale = true;
            return sale;
        }
        var best = SyncDataUtil.MAX_SHIP;
        while (best > 1 && !ItemManager.OwnsShip(best))
            best--;
        return best == 3 ? 1 : best;
    }

    static void GiveVipCostume()
    {
        const int FirstVip = 15, Ship = 15;
        if (ItemManager.vip < FirstVip || ItemManager.GetShipCostume(Ship, (int)ShipCostume.VIP15) != 0)
            return;
        ItemManager.SetShipCostume(Ship, (int)ShipCostume.VIP15, 1);
        UpdateProfileBehaviour.OnUnlockShipCostume(Ship, ShipCostume.VIP15, WKUtils.NewId_FromRandomLong());
        UIRewardAll.ShowItem(TypeRewardAll.SHIP_COSTUME_VIP_15, 0);
    }
}
