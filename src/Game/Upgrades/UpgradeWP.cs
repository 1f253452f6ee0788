namespace Torvane;

/// <summary>A card of the hangar: it sells a ship, or one more level of the ship's power or weapon.</summary>
[StandIn]
public partial class UpgradeWP : Component
{
    /// <summary>Where it is stored whether the player owns a ship: an encoded 1.</summary>
    public static string GetSpaceShipPrefsNew(int ship) => "SpaceShipDC" + ship;

    /// <summary>The same in older games, which only the cloud save still knows.</summary>
    public static string GetSpaceShipPrefs(int ship) => ship == 9 ? "SpaceShipNew9" : "SpaceShip" + ship;

    public void UpdateTextCoin() { }
    public void UpdateItem() { }
}
