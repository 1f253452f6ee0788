/*
 * Holds the fixed data of the diamond board: what its cells can hide, its gifts, quests, trades,
 * packs and videos, and which cells are linked on the map. The constructor fills the lists of the
 * base class through its helpers, and the link tables are worked out once for the type, so they
 * are shared and must not be changed.
 */
using static Torvane.TypeRewardAll;

namespace Torvane.BrisaEvent.Model;

/// <summary>What a cell can hide, and how often it does.</summary>
public class MysticalDiamondMapItemModel
{
    public int index;
    public float rate;
    public RewardItemDBModel rwItem = new();
}

/// <summary>The map of 49 cells. Each hides a remote, the first of the things that it can hold.</summary>
public class MysticalDiamondAssetData : BoardAssetData
{
    /// <summary>
    /// Cells are numbered row by row from 0, so cell 10 is row 1, column 3. The odd side gives a
    /// true middle: 49 / 2 is 24, row 3, column 3.
    /// </summary>
    public const int Side = 7, Cells = Side * Side, Middle = Cells / 2;

    /// <summary>
    /// Each index is the row's place here, so a row put in between shifts those after it. The
    /// remote must stay first. The rates add up to 106, so they are not percentages.
    /// </summary>
    public List<MysticalDiamondMapItemModel> listMapItem =
    [
        .. new (float Rate, string Gives)[]
        {
            (0, "EVENT_MYSTICALDIAMOND_REMOTE 1"), (7, "EVENT_MYSTICALDIAMOND_ENERGY 2"),
            (0.5f, "EVENT_MYSTICALDIAMOND_LAMP 1"), (4, "EVENT_MYSTICALDIAMOND_ROW 1"), (4, "EVENT_MYSTICALDIAMOND_COL 1"),
            (4, "EVENT_MYSTICALDIAMOND_BOMB 1"), (1, "EVENT_MYSTICALDIAMOND_MAGNETICRED 1"),
            (1, "EVENT_MYSTICALDIAMOND_MAGNETICORANGE 1"), (1, "EVENT_MYSTICALDIAMOND_MAGNETICBLUE 1"),
            (1, "EVENT_MYSTICALDIAMOND_MAGNETICGREEN 1"), (12, "EVENT_MYSTICALDIAMOND_DIAMONDRED 1"),
            (10, "EVENT_MYSTICALDIAMOND_DIAMONDORANGE 1"), (7, "EVENT_MYSTICALDIAMOND_DIAMONDBLUE 1"),
            (4, "EVENT_MYSTICALDIAMOND_DIAMONDGREEN 1"), (30, "GOLD 300"), (12, "GOLD 800"), (4, "CRYSTAL 1"),
            (2, "TICKET_MINISHIP 1"), (1, "NORMAL_CHEST 1"), (0.5f, "ZAROZED_KEY_PIECE 1"),
        }.Select(static (row, index) => new MysticalDiamondMapItemModel { index = index, rate = row.Rate, rwItem = RewardItemDBModel.Read(row.Gives)[0] }),
    ];

    public MysticalDiamondAssetData()
    {
        // Give turns PILOT_RANDOM_NEW into a pilot that the player lacks, or into other gifts when
        // none is left.
        listRwItem = Steps([1, 2, 3, 4, 5, 6, 7, 8, 10, 13, 16, 19, 22, 25, 28, 31, 34, 37, 40], "PILOT_RANDOM_NEW");
        listQuest = QuestsOfDay();
        listExItem = Trades(("TICKET_MINISHIP 2", EVENT_MYSTICALDIAMOND_DIAMONDRED, 10, 6), ("NORMAL_CHEST 1", EVENT_MYSTICALDIAMOND_DIAMONDORANGE, 12, 5),
            ("PIECE 1", EVENT_MYSTICALDIAMOND_DIAMONDBLUE, 14, 3),
            ("EPIC_CHEST 1", EVENT_MYSTICALDIAMOND_DIAMONDBLUE, 20, 2), ("MYTHICAL_CHEST 1", EVENT_MYSTICALDIAMOND_DIAMONDGREEN, 18, 1),
            ("OLD_WING_RANDOM", EVENT_MYSTICALDIAMOND_DIAMONDRED, 50, 1));
        listShopPack = Packs("diamond", IapStatus.EventMysticalDiamond);
        listRwItemAdPack = OfVideo(EVENT_MYSTICALDIAMOND_ENERGY, 2);
    }

    /// <summary>Which cells are uncovered with each cell; a bomb takes as many.</summary>
    public static readonly int[][]
        Around = Links(static (cell, other) => Math.Abs(other % Side - cell % Side) <= 1 && Math.Abs(other / Side - cell / Side) <= 1),
        Row = Links(static (cell, other) => other / Side == cell / Side), Column = Links(static (cell, other) => other % Side == cell % Side);

    /// <summary>
    /// The cell itself is left out of its own list. In Around, corner 0 has 1, 7 and 8, while 24
    /// has eight neighbours; each list in Row and Column has six.
    /// </summary>
    static int[][] Links(Func<int, int, bool> isLinked) =>
        [.. Enumerable.Range(0, Cells).Select(cell => Enumerable.Range(0, Cells).Where(other => other != cell && isLinked(cell, other)).ToArray())];
}
