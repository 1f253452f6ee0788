using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>What a place in a chest may hold: one to so many units of a kind, with a chance in percent.</summary>
public readonly record struct ChestItem(TypeRewardAll Kind, float Rate, int Most = 1, int Unit = 1);

/// <summary>What came out of a chest.</summary>
public readonly record struct ChestPrize(TypeRewardAll Kind, int Amount);

/// <summary>What chests hold at each of their levels, from content/tuning/Chests.tsv: the one table from which they are drawn and explained.</summary>
static class ChestContents
{
    const int Stones = 10, Boosters = 5, Most = 4;

    static readonly float[][] levels = [.. TuningTable.Rows("Chests").Select(static row => row.Fractions())];

    /// <summary>The openings that lead on from each level of a gear chest.</summary>
    public static readonly int[] GearSteps = [0, .. levels.Select(static row => (int)row[1]).SkipLast(1)];

    /// <summary>The places of a chest, each of which gives one thing; the last one of a mythical chest mostly stays empty.</summary>
    public static List<ChestItem[]> Of(TypeChest chest, int level)
    {
        var row = levels[level - 1];
        ChestItem[] boosters = Even(ITEM_POWER, ITEM_SUPER, ITEM_SHIELD, ITEM_BOMB, ITEM_LIFE);
        if (chest == TypeChest.NormalChest)
            return [boosters, Even([First(chest, level), .. Later(2, 5, kind => level >= 2 * kind ? Stone(kind) : Ship(kind + 3))]), GoldOrPiece(row[2])];
        if (chest == TypeChest.EpicChest)
            return
            [
                boosters,
                Even([First(chest, level), .. Later(2, 5, kind => level >= 2 * kind ? Stone(2 * kind - 1) : Ship(kind + 3))]),
                GoldOrPiece(row[3]),
                Even([.. Later(1, 5, kind => level >= Math.Min(Stones, 2 * kind + 1) ? Stone(2 * kind) : Ship(kind + 5))]),
                [new(CRYSTAL, 40, Most), new(PILOT_ITEM_RECHARGE, 10), new(GOLDEN_LIFE, 10), new(ZAROZED_KEY_PIECE, 20), new(PIECE, 20)],
            ];
        const float StoneRate = 0.65f, Rest = 10 / 3f;
        ChestItem[] place =
        [
            .. Later(1, Stones, static kind => Stone(kind)).Select((kind, i) => new ChestItem(kind, row[5 + i] * StoneRate))
            .Where(static item => item.Rate > 0),
            new(ZAROZED_KEY_PIECE, 15), new(PIECE, 10), new(TICKET_MINISHIP, Rest), new(PILOT_ITEM_RECHARGE, Rest), new(GOLDEN_LIFE, Rest),
        ];
        return [.. Enumerable.Repeat(place, 5), [new(ZAROZED_KEY, row[4])]];
    }

    /// <summary>The chance of each rarity of gear, in percent.</summary>
    public static ReadOnlySpan<float> GearRates(int level) => levels[level - 1].AsSpan(5 + Stones);

    /// <summary>One thing for each place, in any order.</summary>
    public static List<ChestPrize> Draw(TypeChest chest, int level)
    {
        var prizes = new List<ChestPrize>();
        foreach (var place in Of(chest, level))
            if (Pick(place) is { Kind: not NONE } item)
                prizes.Insert(Rand.Range(0, prizes.Count + 1), new(item.Kind, item.Unit * Rand.Range(1, item.Most + 1)));
        return prizes;
    }

    static ChestItem Pick(ChestItem[] place)
    {
        var roll = Rand.Range(0f, 100f);
        foreach (var item in place)
            if ((roll -= item.Rate) < 0)
                return item;
        return place.Length > 1 ? place[0] : default; // rounding left a gap, or the place may be empty
    }

    /// <summary>Newcomers get a ship to try in place of the lowest stone.</summary>
    static TypeRewardAll First(TypeChest chest, int level)
    {
        var other = chest == TypeChest.NormalChest ? TypeChest.EpicChest : TypeChest.NormalChest;
        return level <= 1 && ItemManager.GetLevelChest((int)other) <= 1 ? Ship(4) : Stone(1);
    }

    static ChestItem[] GoldOrPiece(float gold) => [new(GOLD, gold, Most, 1000), new(PIECE, 100 - gold)];

    static ChestItem[] Even(params TypeRewardAll[] kinds) => Array.ConvertAll(kinds, static kind => new ChestItem(kind, 100f / Boosters));

    static IEnumerable<TypeRewardAll> Later(int from, int to, Func<int, TypeRewardAll> kind) => Enumerable.Range(from, to - from + 1).Select(kind);

    static TypeRewardAll Ship(int ship) => NUM_SPACE2 + (ship - 2);

    static TypeRewardAll Stone(int ship) => EVOLVE_STONE_1 + (ship - 1);
}
