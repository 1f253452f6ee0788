/*
 * Keeps the state of the ship, jail, fork, doubling cards and pot, and plays a roll on it. Roll
 * first lets IsHeld settle jail, then walks square by square, and Land applies the square where
 * the ship stops. Gifts are only collected in the DiceMove; granting them and saving is left to
 * LuckyDrawManager. AvoidSpecial and Holds look ahead without changing anything, so Holds must
 * follow the same rule as IsHeld.
 */
using static Torvane.BrisaEvent.Model.LuckyDrawMapItemType;
using static Torvane.TypeRewardAll;

namespace Torvane.BrisaEvent.Model;

public class LuckyDrawMapItemDBModel
{
    public int itemIndex;
}

/// <summary>Where a roll has led, square by square, and what lay there.</summary>
/// <param name="IsHeld">Jail has kept the ship where it was.</param>
public sealed record DiceMove(int Dice1, int Dice2, bool IsHeld, List<(int Square, List<RewardItemDBModel> Gifts)> Steps)
{
    public IEnumerable<RewardItemDBModel> Gifts => Steps.SelectMany(static step => step.Gifts);
}

public class LuckyDrawDBModel : BoardDBModel
{
    public int totalPoint, currentIndex, diceNormal = 5, diceSpecial;
    public bool inJail;

    /// <summary>In jail the rolls until the way is free, else how many doubles came in a row.</summary>
    public int jailCount;

    /// <summary>The fork leads to the golden road.</summary>
    public bool directDown;

    public int x2CardCount;

    /// <summary>The pot. All points that are found fill it, too.</summary>
    public int currentPoint;

    public int adToday2;
    public List<LuckyDrawMapItemDBModel> listMapItem = [];

    public RewardItemDBModel Of(int square, LuckyDrawAssetData assets) =>
        LuckyDrawAssetData.TypeOf(square) == RwItem ? assets.listMapItem[listMapItem[square].itemIndex].rwItem : null;

    /// <summary>The square so many steps on.</summary>
    public int Ahead(int steps) => Enumerable.Range(0, steps).Aggregate(currentIndex, (square, _) => LuckyDrawAssetData.Next(square, directDown));

    /// <summary>Normal dice do not come to rest on a great prize.</summary>
    public (int, int) AvoidSpecial(int dice1, int dice2, LuckyDrawAssetData assets) =>
        (jailCount >= 2 && !inJail) || Of(Ahead(dice1 + dice2), assets) is not { isSpecial: true }
            ? (dice1, dice2)
            : dice1 < 6 ? (dice1 + 1, dice2)
            : dice2 < 6 ? (dice1, dice2 + 1)
            : (5, 6);

    /// <summary>Whether jail would keep the ship where it is.</summary>
    public bool Holds(int dice1, int dice2, LuckyDrawAssetData assets) =>
        inJail ? dice1 != dice2 && jailCount > 1 : dice1 == dice2 && jailCount + 1 >= assets.jailLockCount;

    public DiceMove Roll(int dice1, int dice2, LuckyDrawAssetData assets)
    {
        // IsHeld changes the jail state, so it must run just once per roll, before the walk.
        var move = new DiceMove(dice1, dice2, IsHeld(dice1 == dice2, assets), []);
        for (var step = 0; !move.IsHeld && step < dice1 + dice2; step++)
        {
            currentIndex = LuckyDrawAssetData.Next(currentIndex, directDown);
            var gifts = new List<RewardItemDBModel>();
            move.Steps.Add((currentIndex, gifts));
            if (currentIndex != 0)
                continue;
            // Reached when passing the start as well as when stopping there. The pot is set back
            // to 10 rather than added to, the same 10 points are given, and the rest of the roll
            // runs over newly dealt squares.
            currentPoint = assets.squareTotalPointMinValue;
            gifts.Add(Points(currentPoint));
            listMapItem = assets.Deal();
        }
        if (!move.IsHeld)
            Land(move.Steps, assets);
        return move;
    }

    /// <summary>
    /// With a limit of 3, the first and second double in a row let the ship move and the third
    /// jails it; each also adds a normal die. In jail the count goes 3, 2, 1, 0: two rolls are held
    /// and the third moves, while a double frees the ship at once.
    /// </summary>
    bool IsHeld(bool isDouble, LuckyDrawAssetData assets)
    {
        if (inJail)
        {
            jailCount = isDouble ? 0 : jailCount - 1;
            inJail = jailCount > 0;
        }
        else if (!isDouble)
            jailCount = 0;
        else
        {
            diceNormal++;
            inJail = ++jailCount >= assets.jailLockCount;
        }
        return inJail;
    }

    void Land(List<(int Square, List<RewardItemDBModel> Gifts)> steps, LuckyDrawAssetData assets)
    {
        var gifts = steps[^1].Gifts;
        switch (LuckyDrawAssetData.TypeOf(currentIndex))
        {
            case RwItem:
                var gift = Of(currentIndex, assets);
                if (x2CardCount > 0 && !gift.isSpecial)
                {
                    x2CardCount--;
                    // The gift belongs to the asset table, so doubling it without a copy would
                    // change that item wherever it lies.
                    gift = gift.Clone();
                    gift.value *= 2;
                }
                Take(gift, gifts);
                break;
            case Jail:
                (inJail, jailCount) = (true, assets.jailLockCount);
                break;
            case Direct:
                // Only stopping here turns the switch, and it takes effect with the next step from
                // the fork.
                directDown = !directDown;
                break;
            case X2Card:
                x2CardCount++;
                break;
            case SecretIn:
                // The passage visits 18 to 22 and takes each gift, without using a doubling card,
                // then leaves the ship at 23.
                for (currentIndex = LuckyDrawAssetData.Passage; currentIndex < LuckyDrawAssetData.Joined; currentIndex++)
                {
                    steps.Add((currentIndex, []));
                    Take(Of(currentIndex, assets), steps[^1].Gifts);
                }
                steps.Add((currentIndex, []));
                break;
            // An empty pot gives nothing. It stays at 0 until a star is found or the start is
            // reached.
            case TotalPoint when currentPoint > 0:
                gifts.Add(Points(currentPoint));
                currentPoint = 0;
                break;
        }
    }

    void Take(RewardItemDBModel gift, List<RewardItemDBModel> gifts)
    {
        gifts.Add(gift);
        if (gift.index == EVENT_LUCKYDRAW_STAR)
            currentPoint += gift.value;
    }

    static RewardItemDBModel Points(int value) => new() { index = EVENT_LUCKYDRAW_STAR, value = value };
}
