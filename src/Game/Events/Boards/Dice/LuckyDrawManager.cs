using Torvane.BrisaEvent.Model;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The dice: a ship runs round a ring, and its points bring gift after gift.</summary>
public sealed class LuckyDrawManager : BoardManager<LuckyDrawDBModel>
{
    public static readonly LuckyDrawManager Instance = new();

    public readonly LuckyDrawAssetData assetData = new();

    LuckyDrawManager() : base(BrisaEventType.LuckyDraw, MiniEvent.LUCKY_DRAW,
        GAMESTATE.H_EVENT_LUCKYDRAW, "draw", IapStatus.EventLuckyDraw, EVENT_LUCKYDRAW_DICENORMAL, 6) => counters = new()
        {
            [EVENT_LUCKYDRAW_STAR] = new(() => dbModel.totalPoint, value => dbModel.totalPoint = value),
            [EVENT_LUCKYDRAW_DICENORMAL] = new(() => dbModel.diceNormal, value => dbModel.diceNormal = value),
            [EVENT_LUCKYDRAW_DICESPECIAL] = new(() => dbModel.diceSpecial, value => dbModel.diceSpecial = value),
        };

    public override BoardAssetData Assets => assetData;

    public override int Points => dbModel.totalPoint;

    internal override EventTrade[] Videos =>
    [
        .. base.Videos, Video("CountDownMiniEvent2", assetData.listRwItemAdPack2, assetData.adLimitOneDay2, () => dbModel.adToday2, () => dbModel.adToday2++),
    ];

    public override void ResetData() =>
        dbModel = new() { dayNow = ItemManager.Now.DayOfYear, currentPoint = assetData.squareTotalPointMinValue, listMapItem = assetData.Deal() };

    /// <summary>Its quests go on for the whole week.</summary>
    protected override void BeginDay() => dbModel.adToday2 = 0;

    /// <summary>Two dice for one. What the roll brings is the player's before anything is shown.</summary>
    public (DiceMove Move, Present Present) Roll()
    {
        var (dice1, dice2) = dbModel.AvoidSpecial(Rand.Range(1, 7), Rand.Range(1, 7), assetData);
        return Roll(dice1, dice2, EVENT_LUCKYDRAW_DICENORMAL);
    }

    /// <param name="die">A golden one falls as the player wants it.</param>
    public (DiceMove Move, Present Present) Roll(int dice1, int dice2, TypeRewardAll die)
    {
        var token = WKUtils.NewId_FromRandomLong();
        Change(die, -1, Source("Play"), token);
        var owned = dbModel.diceNormal;
        var move = dbModel.Roll(dice1, dice2, assetData);
        if (dbModel.diceNormal > owned)
            UpdateProfileBehaviour.OnZarozedAddItem(1, dbModel.diceNormal, Source("Play"), token, EVENT_LUCKYDRAW_DICENORMAL);
        CountPlay();
        // Points come together, so that they are one line of the result.
        var present = BrisaEventManager.Grant(move.Gifts.GroupBy(static gift => (gift.index, gift.isSpecial))
            .Select(static same => new RewardItemDBModel { index = same.Key.index, value = same.Sum(static gift => gift.value) }), token, Source("Play"));
        Save();
        return (move, present);
    }
}
