namespace Torvane;

/// <summary>Lights the dot on the way to the hangar when something there can be paid, and remembers the ship. So far it knows of ships alone.</summary>
[StandIn]
public partial class CheckNotiUpgrade : Component
{
    public Badge notiUpgrade;

    protected override void OnBegin()
    {
        var ship = Find(static ship => !ItemManager.OwnsShip(ship) && ItemManager.GetSeenNewShip(ship) == 0 && IconPickUpgrade.CheckNotiUnlock(ship));
        if (ship == 0)
            ship = Find(static ship => ItemManager.OwnsShip(ship) && IconPickUpgrade.CheckNotiUpgrade(ship));
        ItemManager.shipNotiRequire = ship;
        notiUpgrade.Count = ship > 0 ? -1 : 0;
    }

    static int Find(Predicate<int> canPay)
    {
        for (var ship = 1; ship <= IconPickUpgrade.LastSoldShip; ship++)
            if (canPay(ship))
                return ship;
        return 0;
    }
}
