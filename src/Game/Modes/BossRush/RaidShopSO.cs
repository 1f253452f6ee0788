namespace Torvane;

/// <param name="place">From 0.</param>
/// <param name="cost">In coins of the boss rush.</param>
/// <param name="rate">In percent of its place.</param>
public readonly record struct ItemShopRaid(int place, TypeRewardAll iconType, int quantity, int cost, int rate);

/// <summary>What the shop of the boss rush can offer at each of its places.</summary>
public sealed class RaidShopSO
{
    public const int Places = 3;

    public ItemShopRaid[] itemSlot =
    [
        .. TuningTable.Rows("RaidShop")
        .Select(static row => new ItemShopRaid(row.Number(0) - 1, row.Name<TypeRewardAll>(1), row.Number(2), row.Number(3), row.Number(4))),
    ];

    /// <summary>What the renewals of a day cost in crystals, one after another.</summary>
    public int[] costRenew = [3, 6, 9, 12, 15, 15];
}
