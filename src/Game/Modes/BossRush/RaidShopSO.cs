using System.Globalization;

namespace Torvane;

/// <param name="cost">In coins of the boss rush.</param>
/// <param name="rate">In percent of its place.</param>
public readonly record struct ItemShopRaid(TypeRewardAll iconType, int quantity, int cost, int rate);

/// <summary>What the shop of the boss rush can offer at its three places, one after the other.</summary>
public sealed class RaidShopSO
{
    /// <summary>Where the goods of each place begin and end.</summary>
    public static readonly Range[] Places = [new(0, 8), new(8, 18), new(18, 25)];

    public ItemShopRaid[] itemSlot =
    [
        .. TuningTable.Rows("RaidShop")
        .Select(static row => new ItemShopRaid(Enum.Parse<TypeRewardAll>(row[0]), Number(row[1]), Number(row[2]), Number(row[3]))),
    ];

    /// <summary>What the renewals of a day cost in crystals, one after another.</summary>
    public int[] costRenew = [3, 6, 9, 12, 15, 15];

    static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);
}
