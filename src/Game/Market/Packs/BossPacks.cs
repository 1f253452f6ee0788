namespace Torvane;

/// <summary>Ten packs, each sold once. A boss that was beaten leads to the next.</summary>
static class BossPacks
{
    /// <summary>By pack: the product, and the level that opens it.</summary>
    static readonly (string Product, int Level)[] all =
    [
        ("bosspack5", 5), ("bosspack25", 21), ("bosspack45", 37), ("bosspack65", 53), ("bosspack85", 69),
        ("bosspack105", 85), ("bosspack125", 101), ("bosspack145", 117), ("bosspack33", 133), ("bosspack37", 149),
    ];

    /// <summary>Those that are for sale to this player, by number.</summary>
    public static IEnumerable<int> Available =>
        Enumerable.Range(1, all.Length).Where(static pack => ItemManager.PlayerLevel >= all[pack - 1].Level && WKEncryptedData.GetInt("BossPack" + pack) == 0);

    public static string Product(int pack) => all[pack - 1].Product;

    [Grants(IapStatus.BossPack)]
    static void Grant(Purchase purchase)
    {
        WKEncryptedData.SetInt("BossPack" + purchase.Pack, 1);
        purchase.GivePack();
    }
}
