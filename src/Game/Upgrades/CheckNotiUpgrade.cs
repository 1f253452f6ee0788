namespace Torvane;

/// <summary>Lights the dot on the way to the hangar when something there can be paid, and remembers the ship. So far it knows of ships alone.</summary>
[StandIn]
public partial class CheckNotiUpgrade : Component
{
    public Badge notiUpgrade;

    /// <summary>A new one that can be bought, else the first that can be made stronger, else 0.</summary>
    public static int Ship =>
        Find(static ship => !ItemManager.OwnsShip(ship) && ItemManager.GetSeenNewShip(ship) == 0 && IconPickUpgrade.CheckNotiUnlock(ship)) is > 0 and var bought ? bought
            : Find(static ship => ItemManager.OwnsShip(ship) && IconPickUpgrade.CheckNotiUpgrade(ship));

    protected override void OnBegin()
    {
        ItemManager.shipNotiRequire = Ship;
        notiUpgrade.Count = ItemManager.shipNotiRequire > 0 ? -1 : 0;
    }

    static int Find(Predicate<int> canPay)
    {
        for (var ship = 1; ship <= IconPickUpgrade.LastSoldShip; ship++)
            if (canPay(ship))
                return ship;
        return 0;
    }
}
