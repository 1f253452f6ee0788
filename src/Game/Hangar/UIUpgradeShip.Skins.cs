namespace Torvane;

/// <summary>How strong the ship's skins are, and the signs that tell what can be had.</summary>
public partial class UIUpgradeShip
{
    const int LastWithSign = 5;

    /// <summary>The skin of the ship that is on view, if the player owns it.</summary>
    public int indexSkinShow;

    public SkinController skins;

    /// <summary>A skin of the ship can be had.</summary>
    public static bool CheckNotiUnlockSkin(int ship) => SkinsOf(ship).Any(skin => CheckNotiUnlockSkin(ship, skin));

    /// <summary>A skin of the ship can be made stronger.</summary>
    public static bool CheckNotiUpgradeSkin(int ship) => SkinsOf(ship).Any(skin => CheckNotiUpgradeSkin(ship, skin));

    public static bool CheckNotiUnlockSkin(int ship, int skin) =>
        !Inventory.GetUnlockShipSkin(ship, skin) && SkinPrice.OfUnlock(ship, skin) is { IsAffordable: true } && SkinPrice.Obstacle(ship) == null;

    public static bool CheckNotiUpgradeSkin(int ship, int skin) =>
        skin <= LastWithSign && ItemManager.OwnsShip(ship) && Inventory.GetUnlockShipSkin(ship, skin)
            && ItemManager.GetPowerSkinShip(ship, skin) is < SyncDataUtil.PROMOTION_SKIN_POWER and var level
        && SkinPrice.OfPower(ship, skin, level).IsAffordable;

    public void SetInfoPowerSkin(int skin)
    {
        if (Inventory.GetUnlockShipSkin(index_, skin))
            indexSkinShow = skin;
        skins?.ShowPower();
    }

    /// <summary>One level more for the skin on view.</summary>
    public void ClickUpgradeSkin()
    {
        var (ship, skin, level) = (index_, indexSkinShow, ItemManager.GetPowerSkinShip(index_, indexSkinShow));
        if (Hangar.isUpgrade || skin == 0 || level >= SyncDataUtil.SKIN_POWER || NeedsSkinPromotion(ship, skin, level))
            return;
        var price = SkinPrice.OfPower(ship, skin, level);
        if (!ItemManager.OwnsShip(ship))
            ToastManager.Show(Text("txt_skin_ship_first"));
        else if (!price.HasStones)
        {
            ToastManager.Show(Text("txt_not_stone_upgrade"));
            if (ItemManager.PlayerLevel >= GAMESTATE.LEVEL_PVP_UNLOCK)
                Run(WaitShowFlashStone());
        }
        else if (!price.HasMoney)
            price.ShowMissing();
        else
        {
            var bindingToken = WKUtils.NewId_FromRandomLong();
            price.Pay(ShipPrice.Ware.SkinUpgrade, bindingToken);
            UpgradeSkinSuccess(bindingToken);
        }
    }

    public void ClickPromotionSkin() => AskPromotion(indexSkinShow);

    /// <summary>Chooses the skin for matches, or takes the choice back.</summary>
    public void ClickUsePvP()
    {
        ItemManager.SetSkinUsePvP(index_, ItemManager.GetSkinUsePvP(index_) == indexSkinShow ? 0 : indexSkinShow);
        skins.ShowPower();
    }

    /// <summary>The skin goes on from this level once it was promoted.</summary>
    public static bool NeedsSkinPromotion(int ship, int skin, int level) =>
        level == SyncDataUtil.PROMOTION_SKIN_POWER && NewbieEventManager.GetPromotionShip(ship, skin) != 1;

    void UpgradeSkinSuccess(string bindingToken)
    {
        var (ship, skin) = (index_, indexSkinShow);
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.UPGRADE, 1);
        ItemManager.SetPowerSkinShip(ship, skin, 1);
        ItemManager.UpdatePowerSkin();
        var level = ItemManager.GetPowerSkinShip(ship, skin);
        if (level > SyncDataUtil.PROMOTION_SKIN_POWER)
        {
            TechManager.AddTechPoint(1);
            UIRewardAll.ShowItem(TypeRewardAll.TECH_CORE, 1);
        }
        Hangar.UpdateCP(true);
        SetInfoRequireStoneUpgrade();
        UpdateProfileBehaviour.OnUpgradeShipSkin(ship, skin, level, bindingToken);
        skins.CelebrateUpgrade();
        SetInfoPowerSkin(skin);
    }

    static IEnumerable<int> SkinsOf(int ship) => ShipModel.Of(ship) is { } model ? Enumerable.Range(1, model.BestSkin) : [];
}
