using System.Globalization;

namespace Torvane;

/// <summary>What is in the packs of all families: the one table from which they are shown and granted.</summary>
static class PackTable
{
    static readonly Dictionary<(IapStatus, int), PackItem[]> packs = TuningTable.ByKey("Packs",
        static row => (row.Name<IapStatus>(0), row.Number(1)),
        static row => Array.ConvertAll(row.Read(2, Read), item => item with { IsAny = row[0] == nameof(IapStatus.TorvaneShop) }));

    /// <summary>Empty for a pack that is not in it, as the shop's gold.</summary>
    public static PackItem[] Of(IapStatus family, int pack) => packs.GetValueOrDefault((family, pack)) ?? [];

    /// <summary>"CRYSTAL 10, GOLD 20000".</summary>
    public static PackItem[] Read(string items) => [.. items.Split(", ").Select(ReadItem)];

    /// <summary>The player has all the ships or cards for which one would buy it.</summary>
    public static bool IsPointless(PackItem[] pack)
    {
        var unlocked = Array.FindAll(pack, static item => item.Amount == 0);
        return unlocked.Length > 0 && unlocked.All(IsOwned);
    }

    /// <summary>It would bring nothing new: the thing is his, or all that its pieces could become.</summary>
    public static bool IsOwned(PackItem item) => RewardName.Of(item.Kind) is { Family: RewardFamily.Ship } ship ? ItemManager.OwnsShip(ship.Item) : item.Kind switch
    {
        _ when item.Drawn is { } rank => MatrixPieces.Pool(rank, item.IsAny).All(one => MatrixPieces.IsOwned(rank, one)),
        TypeRewardAll.DRONE_1 => ItemManager.GetMiniShip(1) == 1,
        TypeRewardAll.CARD_POWER_GOLD => Cards.Level(Cards.Power) >= 3,
        TypeRewardAll.CARD_DAMAGE_GOLD => Cards.Level(Cards.Damage) >= 3,
        TypeRewardAll.CARD_SUPERTIME_GOLD => Cards.Level(Cards.SuperTime) >= 3,
        _ => ItemManager.CheckStatusItem(item.Kind, 1, 0),
    };

    /// <summary>"CRYSTAL 10".</summary>
    public static PackItem ReadItem(string text)
    {
        var words = text.Split(' ');
        var amount = words.Length > 1 ? int.Parse(words[1], CultureInfo.InvariantCulture) : 0;
        return Enum.TryParse<MatrixRank>(words[0], out var rank)
            ? new(TypeRewardAll.BOOSTER_ITEM_RANDOM, amount, rank)
            : new(Enum.Parse<TypeRewardAll>(words[0]), amount);
    }
}
