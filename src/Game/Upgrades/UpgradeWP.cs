namespace Torvane;

/// <summary>Upgrades of ships and weapons.</summary>
[StandIn]
public static partial class UpgradeWP
{
    /// <summary>Where it is stored whether the player owns a ship: an encoded 1.</summary>
    public static string GetSpaceShipPrefsNew(int ship) => "SpaceShipDC" + ship;
}
