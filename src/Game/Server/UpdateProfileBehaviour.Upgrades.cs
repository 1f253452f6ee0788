/*
 * Takes notices of ship power, bullet, evolution and skin promotion steps. The bodies are empty,
 * so the order of calls has no effect.
 */
namespace Torvane;

public partial class UpdateProfileBehaviour
{
    [StandIn]
    public static void OnUpgradeShipPower(int ship, int power, string bindingToken) { }

    [StandIn]
    public static void OnUpgradeShipBullet(int ship, int level, string bindingToken) { }

    [StandIn]
    public static void OnEvolveShip(int ship, int level, string bindingToken) { }

    [StandIn]
    public static void OnPromotionShipSkin(int ship, int skin, string bindingToken) { }
}
