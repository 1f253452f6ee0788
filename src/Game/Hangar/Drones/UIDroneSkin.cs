namespace Torvane;

/// <summary>The looks of the hangar's drone: one of them on view, with what it adds, and what it costs to make it stronger.</summary>
public partial class UIDroneSkin : Component, IFollowsPlayer
{
    public enum StateButtonEquip { IN_USE, EQUIP }

    /// <summary>The drone, from 0.</summary>
    public int indexDrone;

    public StateButtonEquip stateBtn;

    static IconPickUpgrade Hangar => IconPickUpgrade.instance;

    static UIUpgradeShip Screen => UIUpgradeShip.instance;

    int Drone => indexDrone + 1;

    int Skin
    {
        get => Screen.indexSkinDrone;
        set => Screen.indexSkinDrone = value;
    }

    bool IsOwned => Owns(Skin);

    int Level => ItemManager.GetDroneSkinPower(Drone, Skin);

    /// <summary>The look goes on from this level once it was promoted.</summary>
    public static bool NeedsPromotion(int drone, int skin, int level) =>
        level == SyncDataUtil.PROMOTION_SKIN_POWER && NewbieEventManager.GetPromotionDrone(drone, skin) != 1;

    /// <summary>The next level of one of its looks can be paid.</summary>
    public static bool CanUpgrade(int drone) => Enumerable.Range(1, MiniShipController.SkinsOf(drone)).Any(skin => CanUpgrade(drone, skin));

    public static bool CanUpgrade(int drone, int skin) =>
        ItemManager.GetMiniShip(drone) == 1 && ItemManager.GetDroneSkin(drone, skin) == 1
        && ItemManager.GetDroneSkinPower(drone, skin) is < SyncDataUtil.SKIN_POWER and var level
        && !NeedsPromotion(drone, skin, level) && DronePrice.OfSkin(drone, level).IsAffordable;

    protected override void OnEnabled()
    {
        main.SetActive(false);
        indexDrone = Screen.currentIndexMini;
        FillStrip();
        SetInfoDroneSkin(true);
    }

    /// <summary>What was only looked at is forgotten.</summary>
    protected override void OnDisabled()
    {
        Skin = ItemManager.indexSkinDrone[indexDrone];
        main.SetActive(true);
        if (UIMiniShip.instance.OrNull() is { } drones && drones.Host.Active)
            drones.SetInfo();
    }

    protected override void OnFrame() => Bench.TakeKeys(ClickBack, ClickNext, btnFeature, btnUpgrade, btnPromotion);

    public void ClickNext() => ShowSkin(Skin >= MiniShipController.SkinsOf(Drone) ? 0 : Skin + 1);

    public void ClickBack() => ShowSkin(Skin == 0 ? MiniShipController.SkinsOf(Drone) : Skin - 1);

    /// <summary>Wears the look on view.</summary>
    public void ClickFeature()
    {
        if (stateBtn == StateButtonEquip.IN_USE)
            return;
        ItemManager.SetDroneSkinActive(Drone, Skin);
        ItemManager.UpdateDroneSkin();
        ((DronePicture)Screen.listMini[indexDrone].thing).Show(Drone, Skin);
        Screen.txtNameMini.Text = UIMiniShip.DroneName(Drone, Skin);
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_UPGRADE);
        picture.Transform.PunchScale(0.12f, 0.5f, 4);
        SetInfoDroneSkin(false);
    }

    /// <summary>Chooses the look for duels, or takes the choice back.</summary>
    public void ClickUsePvPDrone()
    {
        ItemManager.SetDroneSkinUsePvP(Drone, ItemManager.GetDroneSkinUsePvP(Drone) == Skin ? 0 : Skin);
        CheckButtonUsePvP();
    }

    public void ClickUpgrade()
    {
        if (Hangar.isUpgrade || Skin == 0 || !IsOwned || Level >= SyncDataUtil.SKIN_POWER || NeedsPromotion(Drone, Skin, Level))
            return;
        if (!Owns(0))
        {
            ToastManager.Show(Text("txt_require_unlock", UIMiniShip.DroneName(Drone)));
            return;
        }
        var price = DronePrice.OfSkin(Drone, Level);
        if (!price.IsAffordable)
        {
            price.ShowMissing();
            return;
        }
        var bindingToken = WKUtils.NewId_FromRandomLong();
        price.Pay(SpendGold.UpgradeDroneSkin, TransactionSource.DroneSkin, bindingToken);
        ItemManager.SetDroneSkinPower(Drone, Skin, 1, true, bindingToken);
        UIMiniShip.GiveTechPoint(Level);
        SetInfoDroneSkin(false);
        Hangar.ShowFxUpgrade(picture);
        Hangar.ShowGain(Text("txt_gain_damage", GainPerLevel), stat);
        Hangar.UpdateCP(true);
        Screen.CheckNotiTabMini();
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.UPGRADE, 1);
    }

    public void ClickPromotionDrone() => UIMiniShip.AskPromotion(Drone, Skin, PromotionSuccess);

    public void PromotionSuccess(int drone, int skin, string bindingToken)
    {
        UIMiniShip.TellPromotion(drone, skin, bindingToken);
        SetInfoDroneSkin(true);
    }

    /// <summary>Lends the look for one battle; what the drone wears stays stored.</summary>
    public void ClickTryNow() => UIMiniShip.Try(Drone, Skin);

    /// <summary>The first look comes with the drone.</summary>
    bool Owns(int skin) => (skin == 0 ? ItemManager.GetMiniShip(Drone) : ItemManager.GetDroneSkin(Drone, skin)) == 1;

    void ShowSkin(int skin)
    {
        Skin = skin;
        SetInfoDroneSkin(true);
    }
}
