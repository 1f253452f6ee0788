/*
 * Holds the tables of the lottery: what cells can contain, which five cells open which golden one,
 * and the gifts, trades and packs around it. Positions 0 to 24 are the normal cells row by row, 25
 * to 36 the golden ones. RandomNewMapItem draws an index into the table that fits the position,
 * and Of turns it back into the gift, so both must split the positions alike.
 */
using static Torvane.TypeRewardAll;

namespace Torvane.BrisaEvent.Model;

/// <summary>What a cell can hold, and how often it does.</summary>
public class LuckLotteryMapItemModel
{
    /// <summary>
    /// Equals the position in its list, as Items numbers the rows.
    /// </summary>
    public int index;
    /// <summary>
    /// The rates of each of the two tables add up to 100.
    /// </summary>
    public float rate;
    public RewardItemDBModel rwItem = new();
}

/// <summary>A line: the golden cell at its end and the five that open it.</summary>
public class LuckLotteryMapLinkModel
{
    /// <summary>
    /// The position of the golden cell on the board, 25 to 36.
    /// </summary>
    public int index;
    public List<int> listLink = [];
}

public class LuckLotteryAssetData : BoardAssetData
{
    /// <summary>
    /// Bonus is one golden cell for each of five rows, five columns and two diagonals.
    /// </summary>
    public const int Side = 5, Normal = Side * Side, Bonus = 12;

    /// <summary>
    /// Filled at the first draw from each table; rates changed after that have no effect.
    /// </summary>
    List<float> normalRates, bonusRates;

    public int pointRwTarget = 12, chanceLimitOneDay = 30;

    /// <summary>
    /// A dealt cell keeps only the index of its row, so moving rows changes what boards already
    /// dealt contain.
    /// </summary>
    public List<LuckLotteryMapItemModel> listMapItemNormal = Items((30, "EVENT_LUCKLOTTERY_POINTEX 1"), (12, "EVENT_LUCKLOTTERY_POINTEX 4"), (25, "GOLD 500"),
        (10, "GOLD 1500"), (8, "CRYSTAL 1"),
        (7, "TICKET_MINISHIP 1"), (3, "ZAROZED_KEY_PIECE 1"), (3, "EVENT_LUCKLOTTERY_TICKET 1"), (2, "NORMAL_CHEST 1"));

    public List<LuckLotteryMapItemModel> listMapItemBonus = Items((25, "GOLD 4000"), (20, "NORMAL_CHEST 1"), (20, "EVENT_LUCKLOTTERY_POINTEX 10"),
        (14, "CRYSTAL 4"), (10, "TICKET_MINISHIP 3"),
        (7, "EPIC_CHEST 1"), (3, "TICKET_MATRIX 1"), (1, "MYTHICAL_CHEST 1"));

    /// <summary>Rows end in the right column, columns in the bottom row, the diagonals in the corners.</summary>
    public List<LuckLotteryMapLinkModel> listMapLink =
    [
        .. Enumerable.Range(0, Side).Select(static row => Line(Normal + row, cell => row * Side + cell)),
        .. Enumerable.Range(0, Side).Select(static column => Line(Normal + Side + column, cell => cell * Side + column)),
        Line(Normal + Side * 2, static cell => cell * (Side + 1)), Line(Normal + Side * 2 + 1, static cell => (cell + 1) * (Side - 1)),
    ];

    public LuckLotteryAssetData()
    {
        listRwItem = Steps([.. Enumerable.Range(1, 12)]);
        listQuest = QuestsOfDay();
        listExItem = Trades(("EPIC_CHEST 1", EVENT_LUCKLOTTERY_POINTEX, 30, 2), ("PIECE 1", EVENT_LUCKLOTTERY_POINTEX, 15, 4),
            ("TICKET_MATRIX 1", EVENT_LUCKLOTTERY_POINTEX, 25, 2),
            ("PILOT_RANDOM_NEW", EVENT_LUCKLOTTERY_POINTEX, 140, 1), ("MYTHICAL_CHEST 1", EVENT_LUCKLOTTERY_POINTEX, 80, 1),
            ("OLD_WING_RANDOM", EVENT_LUCKLOTTERY_POINTEX, 200, 1),
            ("TICKET_MINISHIP 3", EVENT_LUCKLOTTERY_POINTEX, 12, 9),
            ("TWIN_POWER_RANDOM", EVENT_LUCKLOTTERY_POINTEX, 120, 1));
        listShopPack = Packs("lottery", IapStatus.EventLuckLottery);
        listRwItemAdPack = OfVideo(EVENT_LUCKLOTTERY_TICKET, 2);
    }

    /// <summary>What a cell of the board gets, golden ones from 25 on.</summary>
    public LuckLotteryMapItemDBModel RandomNewMapItem(int position) =>
        new() { itemIndex = Utilities.WheelRandom(position < Normal ? normalRates ??= RatesOf(listMapItemNormal) : bonusRates ??= RatesOf(listMapItemBonus)) };

    /// <summary>
    /// The same index means different gifts: 3 is GOLD 1500 at position 10, but CRYSTAL 4 at
    /// position 30.
    /// </summary>
    public RewardItemDBModel Of(int position, LuckLotteryMapItemDBModel cell) =>
        (position < Normal ? listMapItemNormal : listMapItemBonus)[cell.itemIndex].rwItem;

    static List<float> RatesOf(List<LuckLotteryMapItemModel> items) => items.ConvertAll(static item => item.rate);

    /// <summary>
    /// Only the first gift of each text counts, and the text must name at least one.
    /// </summary>
    static List<LuckLotteryMapItemModel> Items(params (float Rate, string Gives)[] rows) =>
        [.. rows.Select(static (row, index) => new LuckLotteryMapItemModel { index = index, rate = row.Rate, rwItem = RewardItemDBModel.Read(row.Gives)[0] })];

    static LuckLotteryMapLinkModel Line(int bonus, Func<int, int> cell) => new() { index = bonus, listLink = [.. Enumerable.Range(0, Side).Select(cell)] };
}
