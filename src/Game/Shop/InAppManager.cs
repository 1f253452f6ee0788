namespace Torvane;

/// <summary>Buys products of a store for money. Where there is no store, nothing is offered for money.</summary>
[StandIn]
public static partial class InAppManager
{
    public static bool CanBuy => false;

    public static string GetPrice(string product, string otherwise) => otherwise;

    /// <summary>Buys a pack of the family of single items, and grants what is in it.</summary>
    public static void BuyItem(string product, int pack, Action<bool> whenDone) => whenDone(false);

    /// <summary>Buys a ship, and grants it.</summary>
    public static void BuyShip(string product, int ship, Action<bool, bool> whenDone) => whenDone(false, true);
}
