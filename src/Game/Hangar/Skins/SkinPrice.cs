using static Torvane.ResourceType;

namespace Torvane;

/// <summary>What the skins of ships cost, to have and to make stronger. Signs, prices on buttons and payments all ask here.</summary>
static class SkinPrice
{
    const int FirstForCrystals = 2, StonesOfFirst = 10, Stones = 20;

    // By ship index, for the first skin of each. Ships 1 to 9 pay gold or crystals, later ones card pieces.
    static readonly int[] unlock = [100000, 100, 100, 120, 150, 170, 200, 250, 500, 100, 120, 130, 140, 150, 150];

    /// <summary>The second skin of ship 1 is for sale too.</summary>
    const int SecondOfShip1 = 150;

    /// <summary>Evolve stones for the merged skin, by ship index.</summary>
    static readonly int[] costMerge = [150, 100, 100, 150, 150, 160, 200, 250, 300, 300];

    // By the skin's level. Thousands of gold for ships 1 to 9, card pieces after them; the last row of the other skins is for all from ship 10 on.
    static readonly int[] stepSkin1 = [1, 2, 2, 3, 3, 3, 4, 4, 5];
    static readonly int[][] costSkin23 =
    [
        [4, 8, 12, 16, 20, 24, 28, 32, 36, 40, 45, 45, 45], [6, 12, 18, 24, 30, 36, 42, 48, 54, 60, 65, 65, 65],
        [8, 16, 24, 32, 40, 48, 56, 64, 72, 80, 90, 90, 90],
        [10, 20, 30, 40, 50, 60, 70, 80, 90, 100, 110, 120, 130],
        [15, 25, 35, 45, 55, 65, 80, 95, 110, 125, 140, 155, 170], [1, 1, 2, 2, 3, 3, 4, 4, 5, 6, 6, 7, 7],
    ];
    static readonly int[] costStoneSkin1 = [1, 1, 1, 2, 2, 2, 3, 3, 3, 3, 4, 4, 5], costStoneSkin23 = [1, 1, 2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 7];

    /// <summary>What else the skins of two ships want: so many stars, or a VIP level.</summary>
    static readonly Dictionary<int, (int Stars, int Vip)> conditions = new() { [9] = (200, 1), [10] = (300, 4) };

    /// <summary>Null for a skin that nobody sells.</summary>
    public static ShipPrice? OfUnlock(int ship, int skin) => (ship, skin) switch
    {
        (1, 1) => new(ship, Gold, unlock[0], StonesOfFirst),
        (1, 2) => new(ship, Crystal, SecondOfShip1, Stones),
        ( >= FirstForCrystals, 1) => new(ship, ship < ShipPrice.FirstPieceShip ? Crystal : Piece, unlock[ship - 1], Stones),
        _ => null,
    };

    /// <summary>No way leads here: it is told on the page that sells them.</summary>
    [Gives]
    static Source Sold() =>
        new("btn_hangar", static () => null,
            Enum.GetValues<TypeRewardAll>().Where(static kind => RewardName.Of(kind) is { Family: RewardFamily.ShipSkin } skin
                && (OfUnlock(skin.Owner, skin.Item) ?? OfMerge(skin.Owner, skin.Item)) != null));

    /// <summary>What the sixth skin costs, beside the two that it is made of.</summary>
    public static ShipPrice? OfMerge(int ship, int skin) =>
        skin == ShipModel.MergedSkin && ship <= costMerge.Length ? new(ship, NONE, 0, costMerge[ship - 1]) : null;

    /// <summary>From this level of the skin to the next.</summary>
    public static ShipPrice OfPower(int ship, int skin, int level)
    {
        const int Thousand = 1000;
        if (skin == 1)
            return new(ship, Gold, (level + 1) * StepOf(ship) * Thousand, ship == 1 ? 1 : costStoneSkin1[level]);
        var cost = costSkin23[ship switch { <= 3 => 0, <= 6 => 1, 7 => 2, 8 => 3, 9 => 4, _ => 5 }][level];
        return ship < ShipPrice.FirstPieceShip ? new(ship, Gold, cost * Thousand, costStoneSkin23[level]) : new(ship, Piece, cost, costStoneSkin23[level]);
    }

    /// <summary>What is missing beside the price, in words; null where the player may buy.</summary>
    public static string Obstacle(int ship) =>
        !ItemManager.OwnsShip(ship) ? Text("txt_skin_ship_first")
        : conditions.TryGetValue(ship, out var need) && ItemManager.vip < need.Vip
        && ItemManager.GetAllCurrentStar() < need.Stars ? Text("txt_skin_stars_or_vip", need.Stars, need.Vip)
        : null;

    static int StepOf(int ship) => stepSkin1[Math.Min(ship, stepSkin1.Length) - 1];
}
