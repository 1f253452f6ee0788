namespace Torvane;

public static partial class InAppManager
{
    /// <summary>Buys a ship, and grants it.</summary>
    public static void BuyShip(string product, int ship, Action<bool, bool> whenDone) => whenDone(false, true);
}
