namespace Torvane;

/// <summary>The signs in the list: what can be made stronger, and what can be had.</summary>
public partial class IconPickUpgrade
{
    /// <summary>The last ship that is sold. Those above it are made of two others.</summary>
    internal const int LastSoldShip = 10;

    /// <summary>The player's level from which a ship is pointed out to him.</summary>
    static readonly int[] levelUnlock = [0, 0, 0, 9, 17, 25, 33, 40, 50, 60, 60, 60, 60, 60, 60];

    public void SetNotiSpaceship()
    {
        for (var ship = 1; ship <= spaceship.Count; ship++)
        {
            var item = spaceship[ship - 1];
            item.Refresh();
            if (ItemManager.OwnsShip(ship))
                item.ShowNotice(CanImprove(ship), false, false);
            else if (CheckNotiUnlock(ship))
                item.ShowNotice(false, true, ItemManager.GetSeenNewShip(ship) == 0);
        }
    }

    /// <summary>It, one of its skins or its items can be made stronger, or a skin can be had.</summary>
    public static bool CanImprove(int ship) =>
        CheckNotiUpgrade(ship) || UIUpgradeShip.CanEvolve(ship) || UIUpgradeShip.CheckNotiUnlockSkin(ship)
            || UIUpgradeShip.CheckNotiUpgradeSkin(ship) || ExpertRank.CanImprove(ship);

    /// <summary>The next level of its power or of its weapon can be paid.</summary>
    public static bool CheckNotiUpgrade(int ship)
    {
        var (power, limit) = (DecodeData.Get(GAMESTATE.POWER_UP_SHIP2 + ship), DecodeData.Get(GAMESTATE.LIMIT_POWER2 + ship));
        return limit < SyncDataUtil.LIMIT_POWER && ShipPrice.OfLimit(ship, limit).IsAffordable
            || power < SyncDataUtil.POWER && !UpgradeWP.NeedsPromotion(ship, power) && ShipPrice.OfPower(ship, power).IsAffordable;
    }

    /// <summary>It can be bought, and the player is far enough to want it.</summary>
    public static bool CheckNotiUnlock(int ship) =>
        ItemManager.PlayerLevel >= levelUnlock[ship - 1]
        && (ship > LastSoldShip ? UICraftShip.CanCraft(ship) : ItemManager.OwnsShip(UpgradeWP.ShipBefore(ship)) && ShipPrice.OfUnlock(ship).IsAffordable);

    /// <summary>Once a ship was looked at, it is no longer new, and nobody announces it any more.</summary>
    void CheckSeenNotiShip(int ship)
    {
        if (ship == ShipRecommender.GetShipInReach())
            ShipRecommender.TellOf(ship);
        var item = spaceship[ship - 1];
        item.listNotiGun.Host.SetActive(false);
        if (!item.listNotiNewGun.Host.ActiveSelf)
            return;
        ItemManager.SetSeenNewShip(ship);
        item.listNotiNewGun.Host.SetActive(false);
    }
}
