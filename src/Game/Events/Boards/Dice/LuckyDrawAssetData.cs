/*
 * Fixes the shape of the ring, what its squares can hold and how often, and the prizes, quests and
 * packs that go with it. TypeOf and Next describe the board by square number alone and keep no
 * state. Deal draws an item for each of the 32 squares by weight from listMapItem. The constructor
 * must complete that table before the first draw, which caches the weights in rates.
 */
using static Torvane.TypeRewardAll;

namespace Torvane.BrisaEvent.Model;

public enum LuckyDrawMapItemType { RwItem, Start, Jail, Direct, X2Card, SecretIn, SecretOut, TotalPoint }

/// <summary>What a square can hold, and how often it does.</summary>
public class LuckyDrawMapItemModel
{
    public int index;
    public float rate;
    public RewardItemDBModel rwItem = new();
}

/// <summary>The ring of 32 squares. At the fifth it forks: a short road through the middle, and a golden one over the top.</summary>
public class LuckyDrawAssetData : BoardAssetData
{
    /// <summary>
    /// Squares 0 to 5 lead to the fork. The short road is 6 to 11 and the golden one 12 to 22; both
    /// meet at 23, and after 31 the ring closes at 0. Next and Deal rest on this numbering.
    /// </summary>
    public const int Squares = 32, Fork = 5, Short = 6, Golden = 12, Joined = 23, Passage = 18;

    /// <summary>The two prizes that lie only on the golden road, once each.</summary>
    const int Wing = 4, Look = 28;

    List<float> rates;

    public int jailLockCount = 3, squareTotalPointMinValue = 10, adLimitOneDay2 = 1;

    public List<RewardItemDBModel> listRwItemAdPack2 = OfVideo(EVENT_LUCKYDRAW_DICESPECIAL, 1);

    /// <summary>
    /// The position of a row is its item number, which dealt squares store, so Wing must stay the
    /// fifth row. The 16 rows here and the prize added at Look have rates that sum to 100, so each
    /// reads as a percentage; the fillers between have rate 0.
    /// </summary>
    public List<LuckyDrawMapItemModel> listMapItem = Items((18, "EVENT_LUCKYDRAW_STAR 3"), (8, "EVENT_LUCKYDRAW_STAR 8"), (4, "EVENT_LUCKYDRAW_STAR 15"),
        (14, "GOLD 500"), (0.5f, "OLD_WING_RANDOM"),
        (11.7f, "GOLD 1000"), (6, "GOLD 2000"), (9, "CRYSTAL 1"), (4, "CRYSTAL 2"), (8, "TICKET_MINISHIP 1"),
        (3, "ZAROZED_KEY_PIECE 1"), (5, "NORMAL_CHEST 1"), (4, "EVENT_LUCKYDRAW_DICENORMAL 1"),
        (1.5f, "EPIC_CHEST 1"), (2, "PIECE 1"), (1, "TICKET_MATRIX 1"));

    public LuckyDrawAssetData()
    {
        // The numbers between are free for events to come.
        while (listMapItem.Count < Look)
            listMapItem.Add(new() { index = listMapItem.Count, rwItem = RewardItemDBModel.Read("GOLD 500")[0] });
        listMapItem.Add(new() { index = Look, rate = 0.3f, rwItem = RewardItemDBModel.Read("SHIP_RANDOM")[0] });
        listRwItem = Steps([15, 40, 75, 115, 160, 210, 260, 310, 360, 410, 450, 520], "PILOT_RANDOM_NEW", "MYTHICAL_CHEST 1");
        listQuest = Quests((NewDailyQuestID.LOGIN, [.. Enumerable.Range(1, 7)], [2, 2, 2, 2, 2, 2, 2]), (NewDailyQuestID.PLAY_CAMPAIGN,
            [3, 10, 20, 40, 70], [1, 2, 3, 4, 5]),
            (NewDailyQuestID.PLAY_PVP, [1, 5, 12], [1, 2, 3]), (NewDailyQuestID.OPEN_CHEST, [3, 10, 25], [1, 2, 3]),
            (NewDailyQuestID.WATCH_ADS, [5, 15, 40, 80], [1, 2, 3, 4]),
            (NewDailyQuestID.PLAY_EVENT, [10, 30, 70], [1, 2, 3]));
        listShopPack = Packs("draw", IapStatus.EventLuckyDraw);
        listRwItemAdPack = OfVideo(EVENT_LUCKYDRAW_DICENORMAL, 1);
    }

    /// <summary>
    /// Only squares of type RwItem give their dealt item. Deal fills the others as well, but
    /// LuckyDrawDBModel.Of answers null for them.
    /// </summary>
    public static LuckyDrawMapItemType TypeOf(int square) => square switch
    {
        0 => LuckyDrawMapItemType.Start,
        2 or 24 => LuckyDrawMapItemType.X2Card,
        Fork => LuckyDrawMapItemType.Direct,
        8 => LuckyDrawMapItemType.SecretIn,
        Joined => LuckyDrawMapItemType.SecretOut,
        26 => LuckyDrawMapItemType.TotalPoint,
        29 => LuckyDrawMapItemType.Jail,
        _ => LuckyDrawMapItemType.RwItem,
    };

    /// <param name="isGolden">The way on from the fork.</param>
    public static int Next(int square, bool isGolden) => square switch
    {
        Fork => isGolden ? Golden : Short,
        Golden - 1 => Joined,
        _ => (square + 1) % Squares,
    };

    public LuckyDrawMapItemDBModel RandomNewMapItem() =>
        new() { itemIndex = Utilities.WheelRandom(rates ??= listMapItem.ConvertAll(static item => item.rate)) };

    /// <summary>All squares anew, the two great prizes at most once.</summary>
    public List<LuckyDrawMapItemDBModel> Deal()
    {
        var squares = new List<LuckyDrawMapItemDBModel>();
        for (var square = 0; square < Squares; square++)
        {
            var item = RandomNewMapItem();
            // A great prize is drawn again unless it falls on squares 12 to 22 and is the first of
            // its kind. A second Wing at 20 after one at 14 is replaced, while a first Look may
            // stay.
            while (item.itemIndex is Wing or Look && (square is < Golden or >= Joined || squares.Exists(other => other.itemIndex == item.itemIndex)))
                item = RandomNewMapItem();
            squares.Add(item);
        }
        return squares;
    }

    static List<LuckyDrawMapItemModel> Items(params (float Rate, string Gives)[] rows) =>
        [.. rows.Select(static (row, index) => new LuckyDrawMapItemModel { index = index, rate = row.Rate, rwItem = RewardItemDBModel.Read(row.Gives)[0] })];
}
