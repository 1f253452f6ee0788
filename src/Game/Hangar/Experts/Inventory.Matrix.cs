using static Torvane.TypeRewardAll;

namespace Torvane;

// What the items of the matrix board stand for, by rank. The pieces of an item are counted by its rank and its place here.
public static partial class Inventory
{
    public static readonly TypeRewardAll[] typeRewardItemS =
    [
        SKIN_SHIP_13, SKIN_SHIP_93, SKIN_SHIP_92, SKIN_SHIP_102, CARD_TIME_SUPER_4, CARD_DAMAGE_PLATINUM, CARD_POWER_PLATINUM, CARD_LUCKY_SHIP_PLATINUM,
        SKIN_SHIP_103, SKIN_SHIP_15, SKIN_SHIP_95, SKIN_SHIP_94, SKIN_SHIP_104, SKIN_SHIP_105, SKIN_SHIP_14, SKIN_SHIP_112, SKIN_SHIP_113, SKIN_SHIP_122,
        SKIN_SHIP_123,
    ];

    public static readonly TypeRewardAll[] typeRewardItemA =
    [
        SKIN_SHIP_43, SKIN_SHIP_53, SKIN_SHIP_63, SKIN_SHIP_73, SKIN_SHIP_83, SKIN_SHIP_42, SKIN_SHIP_52, SKIN_SHIP_62, SKIN_SHIP_72, SKIN_SHIP_82,
        CARD_SLOW_BULLET_PLATINUM, CARD_SHIELD_PLATINUM, CARD_BOMB_DAMAGE_PLATINUM, CARD_SLOW_ENEMY_PLATINUM, CARD_DRONE_DAMAGE_PLATINUM,
        CARD_EVOLVE_TIME_PLATINUM, SKIN_SHIP_45, SKIN_SHIP_55, SKIN_SHIP_65, SKIN_SHIP_75, SKIN_SHIP_85, SKIN_SHIP_44, SKIN_SHIP_54, SKIN_SHIP_64,
        SKIN_SHIP_74, SKIN_SHIP_84,
    ];

    public static readonly TypeRewardAll[] typeRewardItemB =
    [
        SKIN_SHIP_23, SKIN_SHIP_33, SKIN_SHIP_22, SKIN_SHIP_32, SUPER_WING_2, SUPER_WING_3, SUPER_WING_4, SUPER_WING_5, ITEM_SHIELD_FIRE, ITEM_SHIELD_ICE,
        ITEM_BOMB_THUNDER, SKIN_SHIP_25, SKIN_SHIP_35, SKIN_SHIP_24, SKIN_SHIP_34, SUPER_WING_6, SUPER_WING_7, SUPER_WING_8, SUPER_WING_9, SUPER_WING_10,
        SUPER_WING_11, SUPER_WING_12, SUPER_WING_13, SUPER_WING_14, SUPER_WING_15,
    ];

    static readonly TypeRewardAll[][] ranks = [typeRewardItemS, typeRewardItemA, typeRewardItemB];

    /// <summary>The counters of the pieces of a ship's third and second skin, from ship 1 on: every hit of a battle asks for them.</summary>
    static readonly (string Third, string Second)[] skinPieces = [.. Enumerable.Range(1, 10).Select(static ship => (CounterOf(ship, 3), CounterOf(ship, 2)))];

    /// <summary>The rank of an item, 0 for S, and its place there.</summary>
    internal static (int Rank, int Item) FindMatrixItem(TypeRewardAll kind)
    {
        var rank = Array.FindIndex(ranks, items => items.Contains(kind));
        return rank < 0 ? (-1, -1) : (rank, Array.IndexOf(ranks[rank], kind));
    }

    /// <summary>Null for a skin that has no pieces.</summary>
    static string CounterOf(int ship, int skin) =>
        FindMatrixItem(Enum.Parse<TypeRewardAll>($"SKIN_SHIP_{ship}{skin}")) is ( >= 0, _) and var (rank, item)
            ? $"{GAMESTATE.MATRIX_VALUE_ITEM}{rank}{item}"
            : null;
}
