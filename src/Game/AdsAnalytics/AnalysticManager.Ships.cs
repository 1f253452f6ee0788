/*
 * Takes reports of ship power, purchases and evolution; the empty bodies leave no trace.
 */
namespace Torvane;

public static partial class AnalysticManager
{
    public static void UpdateShipPower(int ship, int power) { }
    public static void ShipBuyNoCash(int ship) { }
    public static void ShipBuy(int ship) { }
    public static void Evolve_Success(int ship) { }
}
