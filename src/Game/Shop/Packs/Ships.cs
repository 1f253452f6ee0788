namespace Torvane;

/// <summary>A single ship; the pack's number is its own. The hangar shows it by itself.</summary>
static class Ships
{
    [Grants(IapStatus.UnLock), Grants(IapStatus.NewShip)]
    static void Grant(Purchase purchase) => purchase.GiveShip(purchase.Pack);
}
