/*
 * Supplies the hangar's ship, drone and wing tabs through methods marked with a place and a
 * number. A method that returns null brings no tab, and the sign and click lambdas read the game's
 * state only when they are called.
 */
namespace Torvane;

/// <summary>The hangar's own tabs. Other parts of it bring theirs along. A newcomer finds those on which there is something to do.</summary>
static class HangarTabs
{
    public const string Ships = "tab_ships", Drones = "tab_drones", Wings = "tab_wings", Scene = "Upgrade";

    const int FirstDroneLevel = 8, FirstWingLevel = 14;

    [Tab(Place.Hangar, 10)]
    static PlaceTab ShipsTab() => new("ship", Ships, static () => UIUpgradeShip.instance.ClickTabMain())
    {
        Scene = Scene, Sign = static () => CheckNotiUpgrade.Ship > 0 ? -1 : 0,
    };

    /// <summary>
    /// One reason is enough for the tab: at level 3 a single ticket or an owned drone brings it,
    /// and from level 8 it needs neither.
    /// </summary>
    [Tab(Place.Hangar, 20)]
    static PlaceTab DronesTab() =>
        ItemManager.PlayerLevel < FirstDroneLevel && ItemManager.GetTicketMiniship() == 0 && !UIUpgradeShip.HasDrone
            ? null
            : new("drone", Drones, static () => UIUpgradeShip.instance.ClickTabMini())
            {
                Scene = Scene, Sign = static () => UIUpgradeShip.CanImproveDrones ? -1 : 0,
            };

    /// <summary>
    /// At level 13 a highest wing of 1 still gives null; any other value, or level 14, gives the
    /// tab.
    /// </summary>
    [Tab(Place.Hangar, 30)]
    static PlaceTab WingsTab() =>
        ItemManager.PlayerLevel < FirstWingLevel && ItemManager.GetMaxWing() == 1
            ? null
            : new("wing", Wings, static () => UIUpgradeShip.instance.ClickTabWings()) { Scene = Scene };
}
