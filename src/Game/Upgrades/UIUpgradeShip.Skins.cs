namespace Torvane;

public partial class UIUpgradeShip
{
    /// <summary>A skin of the ship can be had.</summary>
    [StandIn]
    public bool CheckNotiUnlockSkin(int ship) => false;

    /// <summary>A skin of the ship can be made stronger.</summary>
    [StandIn]
    public bool CheckNotiUpgradeSkin(int ship) => false;

    [StandIn]
    public void SetInfoPowerSkin(int skin) { }
}
