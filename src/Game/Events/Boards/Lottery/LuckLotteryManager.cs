using Torvane.BrisaEvent.Model;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The lottery: each ticket uncovers a cell, and a whole line pays the golden cell at its end.</summary>
public sealed class LuckLotteryManager : BoardManager<LuckLotteryDBModel>
{
    const int ResetPrice = 3;

    public static readonly LuckLotteryManager Instance = new();

    public readonly LuckLotteryAssetData assetData = new();

    LuckLotteryManager() : base(BrisaEventType.LuckLottery, MiniEvent.LUCKY_LOTTERY,
        GAMESTATE.H_EVENT_LUCKLOTTERY, "lottery", IapStatus.EventLuckLottery, EVENT_LUCKLOTTERY_TICKET, 6) => counters = new()
        {
            [EVENT_LUCKLOTTERY_TICKET] = new(() => dbModel.ticket, value => dbModel.ticket = value),
            [EVENT_LUCKLOTTERY_POINTEX] = new(() => dbModel.star, value => dbModel.star = value),
        };

    public override BoardAssetData Assets => assetData;

    public override (int Reached, int All) Prizes =>
        (Math.Min(dbModel.rwIndex + dbModel.pointRw / assetData.pointRwTarget, assetData.listRwItem.Count), assetData.listRwItem.Count);

    public override int GiftsReady => dbModel.pointRw / assetData.pointRwTarget;

    /// <summary>The last gift comes again and again.</summary>
    public RewardItemDBModel NextGift => assetData.listRwItem[Math.Min(dbModel.rwIndex, assetData.listRwItem.Count - 1)].rwItem;

    public int ChancesLeft => Math.Max(0, assetData.chanceLimitOneDay - dbModel.chanceToday);

    /// <summary>It rises with each new board of the day.</summary>
    public int NewBoardPrice => ResetPrice * (dbModel.crystalResetCount + 1);

    public override void ResetData()
    {
        dbModel = new() { dayNow = ItemManager.Now.DayOfYear };
        dbModel.Deal(assetData);
    }

    protected override void BeginDay()
    {
        base.BeginDay();
        dbModel.chanceToday = dbModel.crystalResetCount = 0;
    }

    /// <summary>A ticket for a cell. What it brings is the player's before anything is shown.</summary>
    public (LotteryDraw Draw, Present Present) Draw()
    {
        var token = WKUtils.NewId_FromRandomLong();
        Change(currency, -1, Source("Play"), token);
        var draw = dbModel.Draw(assetData);
        CountPlay();
        var present = BrisaEventManager.Grant(draw.Gifts, token, Source("Play"));
        Save();
        return (draw, present);
    }

    /// <summary>Free after a line. Else it costs crystals; false where they are missing.</summary>
    public bool Deal()
    {
        if (!dbModel.resetMap)
        {
            if (GoldInapp.crystal < NewBoardPrice)
                return false;
            GoldInapp.UpdateCrystal(-NewBoardPrice, SpendCrystal.BuyEnergy, "", true, WKUtils.NewId_FromRandomLong(), Source("Play"));
            dbModel.crystalResetCount++;
        }
        dbModel.Deal(assetData);
        Save();
        return true;
    }

    /// <summary>The gifts that the draws have earned.</summary>
    protected override void GiveReached(Present present)
    {
        while (HasNotifySlide)
        {
            var gift = NextGift;
            dbModel.pointRw -= assetData.pointRwTarget;
            UpdateProfileBehaviour.OnClaimProgressMiniEvent(type, dbModel.rwIndex++, present.Token, 0);
            BrisaEventManager.Give(present, gift.index, gift.value);
        }
    }
}
