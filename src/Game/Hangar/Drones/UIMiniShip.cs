namespace Torvane;

/// <summary>
/// The hangar's drones: the one on view with what it can do, and what it costs to have it or to make it stronger, in tickets and gold or in card pieces.
/// </summary>
public partial class UIMiniShip : Component, IFollowsPlayer
{
    /// <summary>The power that both parents of a merged drone must have.</summary>
    public const int powerRequireUnlock = 12;

    public static UIMiniShip instance;

    /// <summary>Stars by drone.</summary>
    static readonly int[] numberStar = [1, 2, 3, 3, 4, 4, 5, 5, 6, 6, 6, 6, 6, 6, 6];

    static IconPickUpgrade Hangar => IconPickUpgrade.instance;

    static UIUpgradeShip Screen => UIUpgradeShip.instance;

    /// <summary>The number of the drone on view.</summary>
    static int Drone => Screen.currentIndexMini + 1;

    static bool IsOwned => ItemManager.GetMiniShip(Drone) == 1;

    static int Power => ItemManager.GetPowerMiniShip(Drone);

    protected override void OnWake()
    {
        instance = this;
        ItemManager.UpdateDroneSkin();
    }

    protected override void OnFrame()
    {
        if (page.Active)
            Bench.TakeKeys(Screen.ClickBack, Screen.ClickNext, btnUnlockTicket, btnUpgradeTicket, btnPromotion);
    }

    /// <summary>It has been drawn; the others are not in the list.</summary>
    public static bool Exists(int drone) => drone >= 1 && drone <= DroneTemplates.Count;

    /// <summary>Those that it needs and that are not there yet, with the power that they must have.</summary>
    public static IEnumerable<(int Drone, int Power)> Missing(int drone)
    {
        IEnumerable<(int Drone, int Power)> needs = drone == 1 ? []
            : drone <= ItemManager.TOTAL_MINISHIPS ? [(drone - 1, 0)]
            : [(SkillDrone.ParentsOf(drone).First, powerRequireUnlock), (SkillDrone.ParentsOf(drone).Second, powerRequireUnlock)];
        return needs.Where(static need => ItemManager.GetMiniShip(need.Drone) != 1 || ItemManager.GetPowerMiniShip(need.Drone) < need.Power);
    }

    /// <summary>The drone goes on from this power once it was promoted.</summary>
    public static bool NeedsPromotion(int drone, int power) =>
        power == SyncDataUtil.PROMOTION_SKIN_POWER && NewbieEventManager.GetPromotionDrone(drone, 0) != 1;

    /// <summary>It can be had with what the player owns.</summary>
    public static bool CanUnlock(int drone) =>
        Exists(drone) && ItemManager.GetMiniShip(drone) != 1 && !Missing(drone).Any()
            && DronePrice.OfUnlock(drone) is var price && (price.IsAffordable || price.HasPieces);

    /// <summary>Its next level can be paid.</summary>
    public static bool CanUpgrade(int drone) =>
        ItemManager.GetMiniShip(drone) == 1 && ItemManager.GetPowerMiniShip(drone) is < SyncDataUtil.DRONE_POWER and var power && !NeedsPromotion(drone, power)
        && DronePrice.OfPower(drone, power) is var price && (price.IsAffordable || price.HasPieces);

    public void ClickUnlockTicket()
    {
        var price = DronePrice.OfUnlock(Drone);
        if (!price.IsAffordable)
        {
            price.ShowMissing();
            return;
        }
        var bindingToken = WKUtils.NewId_FromRandomLong();
        price.Pay(SpendGold.UpgradeMiniShip, TransactionSource.Drone, bindingToken);
        Own(ResourceType.Ticket, bindingToken);
    }

    public void ClickUnlockPiece()
    {
        var price = DronePrice.OfUnlock(Drone);
        if (!price.HasPieces)
        {
            price.ShowMissingPieces();
            return;
        }
        var bindingToken = WKUtils.NewId_FromRandomLong();
        price.PayPieces(PieceSource.UnlockDrone, bindingToken);
        Own(ResourceType.Piece, bindingToken);
    }

    public void ClickUpgradeTicket()
    {
        if (Hangar.isUpgrade || Power >= SyncDataUtil.DRONE_POWER)
            return;
        var price = DronePrice.OfPower(Drone, Power);
        if (!price.IsAffordable)
        {
            price.ShowMissing();
            return;
        }
        var bindingToken = WKUtils.NewId_FromRandomLong();
        price.Pay(SpendGold.UpgradeMiniShip, TransactionSource.Drone, bindingToken);
        RaisePower(ResourceType.Ticket, bindingToken);
    }

    public void ClickUpgradePiece()
    {
        if (Hangar.isUpgrade || Power >= SyncDataUtil.DRONE_POWER)
            return;
        var price = DronePrice.OfPower(Drone, Power);
        if (!price.HasPieces)
        {
            price.ShowMissingPieces();
            return;
        }
        var bindingToken = WKUtils.NewId_FromRandomLong();
        price.PayPieces(PieceSource.UpgradeDrone, bindingToken);
        RaisePower(ResourceType.Piece, bindingToken);
    }

    public void ClickPromotionDrone() => AskPromotion(Drone, 0, PromotionSuccess);

    public void PromotionSuccess(int drone, int skin, string bindingToken)
    {
        TellPromotion(drone, skin, bindingToken);
        SetInfo();
        Screen.CheckNotiTabMini();
    }

    /// <summary>Lends the drone at its full power for one battle.</summary>
    public void ClickTryNow() => Try(Drone);

    internal static void Try(int drone, int? skin = null)
    {
        Sortie.Renew(level: 0).lent.drone = drone;
        if (skin is { } look)
            ItemManager.indexSkinDrone[drone - 1] = look;
        WaitScene.LoadScene("Loading");
    }

    /// <summary>Takes the orbs for a drone, or for one of its skins, once the player has said yes.</summary>
    internal static void AskPromotion(int drone, int skin, Action<int, int, string> succeed)
    {
        var cost = PromotionCost(drone, skin);
        if (NewbieEventManager.GetOverloadBall() < cost)
            DialogConfirm.Show(Text("msg_not_enough_orbs"), DialogInapp.ShowItems);
        else
            DialogConfirm.Show(Text(skin == 0 ? "msg_promote_drone" : "msg_promote_skin"), () =>
            {
                if (NewbieEventManager.GetOverloadBall() < cost || NewbieEventManager.GetPromotionDrone(drone, skin) == 1)
                    return;
                var bindingToken = WKUtils.NewId_FromRandomLong();
                NewbieEventManager.SetOverloadBall(-cost, bindingToken, TransactionSource.Promotion);
                succeed(drone, skin, bindingToken);
            }, picture: () => new PriceTag("orb", cost, 52));
    }

    internal static void TellPromotion(int drone, int skin, string bindingToken)
    {
        NewbieEventManager.SetPromotionDrone(drone, skin, 1);
        ToastManager.Show(Text("txt_promoted"));
        UpdateProfileBehaviour.OnPromotionDroneSkin(drone, skin, bindingToken);
    }

    internal static void ShowOrbs(PriceButton button, int drone, int skin) =>
        button.Set("orb", PromotionCost(drone, skin), NewbieEventManager.GetOverloadBall() >= PromotionCost(drone, skin));

    /// <summary>Above its tenth level a drone brings what the tech tree is paid with.</summary>
    internal static void GiveTechPoint(int level)
    {
        if (level <= SyncDataUtil.PROMOTION_SKIN_POWER)
            return;
        TechManager.AddTechPoint(1);
        UIRewardAll.ShowItem(TypeRewardAll.TECH_CORE, 1);
    }

    /// <summary>A promoted drone evolves with every second level: it stays longer and fires faster.</summary>
    static int EvolveAt(int power) => Math.Max(0, (power - SyncDataUtil.PROMOTION_SKIN_POWER + 1) / 2);

    static int PromotionCost(int drone, int skin) =>
        skin == 0 ? NewbieEventManager.promotionSO.droneTear[drone - 1] : NewbieEventManager.promotionSO.droneSkinTear[skin - 1];

    void Own(ResourceType currency, string bindingToken)
    {
        ItemManager.SetMiniShip(Drone);
        SetInfo();
        Hangar.ShowFxUnlock(picture);
        Hangar.ShowGain(Text("title_new_drone"));
        Hangar.UpdateCP(true);
        UIRewardAll.Vibrate(1);
        AchivermentManager.Instance.UpdateData();
        AnalysticManager.BuyMiniShip(Drone, currency, ItemManager.PlayerLevel);
        UpdateProfileBehaviour.OnUnlockDrone(Drone, currency, bindingToken);
        Screen.CheckNotiTabMini();
    }

    void RaisePower(ResourceType currency, string bindingToken)
    {
        ItemManager.SetPowerMiniShip(Drone, 0);
        GiveTechPoint(Power);
        var hasEvolved = EvolveAt(Power) > ItemManager.GetDroneUnlockEvolve(Drone);
        if (hasEvolved)
            ItemManager.SetDroneUnlockEvolve(Drone, EvolveAt(Power));
        SetInfo();
        Hangar.ShowFxUpgrade(picture);
        Hangar.ShowGain(hasEvolved ? Text("txt_evolve_state", EvolveAt(Power)) : Text("txt_gain_drone", Power), stat);
        Hangar.UpdateCP(true);
        AnalysticManager.UpdateMiniShip(Drone, currency, ItemManager.PlayerLevel);
        UpdateProfileBehaviour.OnUpgradeDrone(Drone, currency, Power, bindingToken);
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.UPGRADE, 1);
        Screen.CheckNotiTabMini();
    }
}
