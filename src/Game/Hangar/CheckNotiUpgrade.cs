namespace Torvane;

/// <summary>
/// Lights the dot on the way to the hangar when something there can be paid, and remembers
/// the ship and the drone. It asks the same as the signs and buttons of the hangar itself.
/// </summary>
public partial class CheckNotiUpgrade : Component
{
    public Badge notiUpgrade;

    /// <summary>A new one that can be had, else one that can be made stronger, else 0.</summary>
    public static int Ship =>
        Find(SyncDataUtil.MAX_SHIP, static ship => !ItemManager.OwnsShip(ship) && ItemManager.GetSeenNewShip(ship) == 0
            && IconPickUpgrade.CheckNotiUnlock(ship)) is > 0 and var sold
        ? sold : Stronger;

    /// <summary>One of the player's that can be made stronger: that which begins each battle, else his latest; 0 for none.</summary>
    public static int Stronger => IconPickUpgrade.CanImprove(1) ? 1
        : Enumerable.Range(2, SyncDataUtil.MAX_SHIP - 1).LastOrDefault(static ship => ItemManager.OwnsShip(ship) && IconPickUpgrade.CanImprove(ship));

    /// <summary>The drone that can be had or made stronger; 0 for none.</summary>
    public static int Drone =>
        Find(DroneTemplates.Count, static drone => ItemManager.GetSeenNewMini(drone) == 0 && UIMiniShip.CanUnlock(drone)) is > 0 and var sold
        ? sold : Find(DroneTemplates.Count, UIUpgradeShip.CanImproveDrone);

    protected override void OnBegin()
    {
        // Of the ships that everybody has, the hangar opens on the one that begins each battle:
        // nobody shall spend his first stones on one that he only catches now and then.
        (ItemManager.shipNotiRequire, ItemManager.droneNotiRequire) = (Ship is > 0 and < ShipRecommender.FirstForSale ? 1 : Ship, Drone);
        notiUpgrade.Count = ItemManager.shipNotiRequire + ItemManager.droneNotiRequire > 0 ? -1 : 0;
    }

    static int Find(int last, Predicate<int> canPay)
    {
        for (var number = 1; number <= last; number++)
            if (canPay(number))
                return number;
        return 0;
    }
}
