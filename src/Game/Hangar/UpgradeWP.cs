namespace Torvane;

/// <summary>
/// One thing that the hangar sells for the ship on view: the ship itself, a level more of its power, or a level more that its weapon can reach in battle.
/// Buying a ship has its own file.
/// </summary>
public partial class UpgradeWP : Component
{
    public enum Kind { Ship, Power, Limit }

    /// <summary>Percents of the damage that a ship began with, for each level of power up to the promotion. All ships gain about as much.</summary>
    const int DamageGain = 5;

    public Kind kind;

    /// <summary>The ship's number.</summary>
    public int typeSpaceship;

    /// <summary>The levels that the ship has.</summary>
    public int power, limitPower;

    public PriceButton button;
    public StatRow stat;

    /// <summary>Beside the gain: the next level brings this, and no more damage.</summary>
    public Icon core;

    /// <summary>Golden once the ship has its twin power.</summary>
    public Label lockTwinPower;
    public Badge noticeUpgrade;

    /// <summary>How far the player's money reaches.</summary>
    public ProgressBar savings;

    /// <summary>What the last level of the ship on view was paid with.</summary>
    ResourceType paid;

    static IconPickUpgrade Hangar => IconPickUpgrade.instance;

    static UIUpgradeShip Screen => UIUpgradeShip.instance;

    public bool isLimit => kind == Kind.Limit;

    /// <summary>There is no higher level.</summary>
    public bool IsFull => isLimit ? limitPower >= SyncDataUtil.LIMIT_POWER : power >= SyncDataUtil.POWER;

    ShipPrice Price => kind switch
    {
        Kind.Ship => ShipPrice.OfUnlock(typeSpaceship),
        Kind.Limit => ShipPrice.OfLimit(typeSpaceship, limitPower),
        _ => ShipPrice.OfPower(typeSpaceship, power),
    };

    /// <summary>Where it is stored whether the player owns a ship: an encoded 1.</summary>
    public static string GetSpaceShipPrefsNew(int ship) => "SpaceShipDC" + ship;

    /// <summary>The same in older games, which only the cloud save still knows.</summary>
    public static string GetSpaceShipPrefs(int ship) => ship == 9 ? "SpaceShipNew9" : "SpaceShip" + ship;

    /// <summary>The ship goes on from this power once it was promoted.</summary>
    public static bool NeedsPromotion(int ship, int power) => power == SyncDataUtil.PROMOTION_POWER && NewbieEventManager.GetPromotionShip(ship, 0) != 1;

    /// <summary>Turns to another ship.</summary>
    public void Show(int ship)
    {
        (typeSpaceship, paid) = (ship, ResourceType.NONE);
        power = Math.Min(DecodeData.Get(GAMESTATE.POWER_UP_SHIP2 + ship), SyncDataUtil.POWER);
        limitPower = Math.Min(DecodeData.Get(GAMESTATE.LIMIT_POWER2 + ship), SyncDataUtil.LIMIT_POWER);
        UpdateTextCoin();
    }

    /// <summary>Shows the price, and whether it can be paid.</summary>
    public void UpdateTextCoin()
    {
        UpdateItem();
        var isFull = kind != Kind.Ship && IsFull;
        var waits = kind == Kind.Power && NeedsPromotion(typeSpaceship, power);
        if (kind == Kind.Power)
            Screen.ShowPromotion(waits);
        button.Host.SetActive(!waits);
        button.Interactable = !isFull;
        if (isFull)
        {
            noticeUpgrade.Count = 0;
            button.ShowNoPrice(Text("title_max"));
            return;
        }
        var price = Price;
        price.ShowOn(button);
        if (savings != null)
            price.ShowSavings(savings);
        noticeUpgrade.Count = !waits && kind != Kind.Ship && price.IsAffordable ? -1 : 0;
    }

    /// <summary>Shows the level, and what the next one brings.</summary>
    public void UpdateItem()
    {
        if (stat == null)
            return;
        var (level, top, most) = isLimit ? (limitPower, SyncDataUtil.LIMIT_POWER, SyncDataUtil.LIMIT_POWER)
            : (power,
            power > SyncDataUtil.PROMOTION_POWER || NewbieEventManager.GetPromotionShip(typeSpaceship, 0) == 1
                ? SyncDataUtil.POWER
                : SyncDataUtil.PROMOTION_POWER,
            SyncDataUtil.POWER);
        stat.ShowLevel(level, top);
        if (isLimit)
        {
            lockTwinPower.Tint = ItemManager.GetTwinPower(typeSpaceship) == 1 ? Ink.Gold : Ink.Dim;
            stat.gain.Text = level < most ? "+1" : "";
            return;
        }
        var bringsCore = level is >= SyncDataUtil.PROMOTION_POWER and < SyncDataUtil.POWER;
        stat.gain.Text = level >= most ? "" : bringsCore ? "+1" : Text("txt_plus_percent", DamageGain);
        core.Host.SetActive(bringsCore);
        stat.Get<Tip>().text = Text(bringsCore ? "txt_tech_core_des" : "tip_power");
    }

    public void ClickUpgrade()
    {
        if (Hangar.CheckSkinShow() || Hangar.isUpgrade)
            return;
        if (kind == Kind.Ship)
            UnLock();
        else
            UpgradeWeapon();
    }

    /// <summary>The button is held down: on from level to level, as far as the gold reaches.</summary>
    public bool GoOn()
    {
        if (Hangar.isUpgrade || !ZELPlugins.PopupManager.IsScreenFree || Price is not { Currency: ResourceType.Gold, IsAffordable: true })
            return false;
        button.Click();
        return true;
    }

    void UpgradeWeapon()
    {
        if (IsFull || kind == Kind.Power && NeedsPromotion(typeSpaceship, power))
            return;
        var price = Price;
        if (!price.HasStones)
        {
            ToastManager.Show(Text("txt_not_stone_upgrade") + "\n" + Text("txt_info_evolve_stone"));
            if (ItemManager.PlayerLevel >= GAMESTATE.LEVEL_PVP_UNLOCK)
                Screen.Run(Screen.WaitShowFlashStone());
        }
        else if (!price.HasMoney)
            price.ShowMissing();
        else if (paid == ResourceType.Gold && price.Currency == ResourceType.Crystal)
            DialogConfirm.Show(Text("txt_do_you_buy_item"), () => // he may only have gone on tapping
            {
                paid = price.Currency;
                UpgradeWeapon();
            }, title: button.Text, picture: () => price.WithPicture());
        else
        {
            paid = price.Currency;
            var bindingToken = WKUtils.NewId_FromRandomLong();
            price.Pay(ShipPrice.Ware.ShipUpgrade, bindingToken);
            if (isLimit)
                UpgradeLimitSuccess(bindingToken);
            else
                UpgradePowerSuccess(bindingToken);
        }
    }

    void UpgradePowerSuccess(string bindingToken)
    {
        power++;
        DecodeData.Set(GAMESTATE.POWER_UP_SHIP + typeSpaceship, power / 2);
        DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + typeSpaceship, power);
        if (power > SyncDataUtil.PROMOTION_POWER)
        {
            TechManager.AddTechPoint(1);
            UIRewardAll.ShowItem(TypeRewardAll.TECH_CORE, 1);
        }
        AnalysticManager.UpdateShipPower(typeSpaceship, power);
        UpdateProfileBehaviour.OnUpgradeShipPower(typeSpaceship, power, bindingToken);
        TellUpgrade();
    }

    void UpgradeLimitSuccess(string bindingToken)
    {
        limitPower++;
        DecodeData.Set(GAMESTATE.LIMIT_POWER + typeSpaceship, limitPower);
        DecodeData.Set(GAMESTATE.LIMIT_POWER2 + typeSpaceship, limitPower);
        UpdateProfileBehaviour.OnUpgradeShipBullet(typeSpaceship, limitPower, bindingToken);
        SyncGameManager.SaveBatchData(true, false, SendSaveReason.UpgradeLimit);
        TellUpgrade();
    }

    void TellUpgrade()
    {
        Hangar.UpdateCP(true);
        Hangar.SetLayoutUpgrade(typeSpaceship - 1);
        Hangar.ShowFxUpgrade();
        Hangar.ShowGain(isLimit ? Text("txt_gain_weapon", limitPower)
            : power > SyncDataUtil.PROMOTION_POWER ? $"+1 {Text("txt_tech_core")}"
            : Text("txt_gain_damage", DamageGain), stat);
        AchivermentManager.timesUpgradeSpaceship++;
        AchivermentManager.Instance.UpdateData();
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.UPGRADE, 1);
        NewbieEventManager.CompleteQuest(QuestData7DaySO.Type.Upgrade_Ship, 1);
        Screen.SetInfoEvolveShip(typeSpaceship);
    }
}
