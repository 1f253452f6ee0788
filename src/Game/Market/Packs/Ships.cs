namespace Torvane;

/// <summary>Single ships; the number of a pack is that of its ship.</summary>
static class Ships
{
    /// <summary>The first ones join the player by themselves.</summary>
    const int FirstSold = 4;

    /// <summary>The one that comes after those that the player has, where the store sells it; else 0.</summary>
    public static int Next
    {
        get
        {
            var ship = Enumerable.Range(FirstSold, SyncDataUtil.MAX_SHIP + 1 - FirstSold)
                .FirstOrDefault(static ship => !ItemManager.OwnsShip(ship));
            return Torvane.Product.Price(Product(ship)) != null && ItemManager.OwnsShip(UpgradeWP.ShipBefore(ship)) ? ship : 0;
        }
    }

    public static string Product(int ship) => "spaceship" + ship;

    public static TypeRewardAll Kind(int ship) =>
        Enum.GetValues<TypeRewardAll>().First(kind => RewardName.Of(kind) is { Family: RewardFamily.Ship } name && name.Item == ship);

    [Grants(IapStatus.UnLock), Grants(IapStatus.NewShip)]
    static void Grant(Purchase purchase) => purchase.Give(Kind(purchase.Pack));
}
