/*
 * Adds a weapon path to the shot, which GetWeaponPath returns unchanged.
 */
namespace Torvane;

public partial class QorBaseShot
{
    public string weaponPath;

    [StandIn]
    public string GetWeaponPath() => weaponPath;
}
