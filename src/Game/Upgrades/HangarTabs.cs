/*
 * Declares the hangar's tabs for ships and drones; their clicks look up UIUpgradeShip.instance
 * only when pressed.
 */
namespace Torvane;

/// <summary>The hangar's own tabs. Other parts of it bring theirs along.</summary>
static class HangarTabs
{
    public const string Ships = "tab_ships", Drones = "tab_drones", Scene = "Upgrade";

    /// <summary>
    /// The sign is -1, as on the badge of CheckNotiUpgrade, when a ship can be paid.
    /// </summary>
    [Tab(Place.Hangar, 10)]
    static PlaceTab ShipsTab() => new("ship", Ships, static () => UIUpgradeShip.instance.ClickTabMain())
    {
        Scene = Scene, Sign = static () => CheckNotiUpgrade.Ship > 0 ? -1 : 0,
    };

    /// <summary>
    /// Gives null instead of a tab while UIMiniShip is not built.
    /// </summary>
    [Tab(Place.Hangar, 20)]
    static PlaceTab DronesTab() => Built.Part<UIMiniShip>() ? new("drone", Drones, static () => UIUpgradeShip.instance.ClickTabMini()) { Scene = Scene } : null;
}
