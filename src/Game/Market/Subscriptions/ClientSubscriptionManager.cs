using static Torvane.SubscriptionState;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>
/// The four subscriptions: bought for a number of days, with something at once and
/// something on each calendar day on which the player comes. The battle one gives
/// nothing into the hand, but others ask for it: videos, revives, experience.
/// </summary>
public static partial class ClientSubscriptionManager
{
    const int LegendaryDays = 30, BattleDays = 7;

    // By the column that a subscription was bought in.
    public static readonly int[]
        daySub = [30, 10, 7], oneTimeGold = [20_000, 20_000, 20_000], dailyGold = [3000, 8000, 10000], dailyPower = [1, 2, 2], dailySuper = [1, 2, 2],
        oneTimeCrystal = [30, 25, 25], dailyCrystal = [5, 12, 15], dailyBomd = [1, 2, 2], dailyShield = [1, 2, 2], dailyNormal = [1, 3, 4],
            dailyEpic = [1, 3, 4], dailyHeart = [1, 2, 2];

    /// <summary>The one that the player is offered: another each day, and none that he has.</summary>
    public static SubscriptionState showSubscription => CheckHasSubscription(ShowRecommentSub());

    /// <summary>The column of the next purchase.</summary>
    static int subControler => Math.Clamp(FBRemoteConfigManager.GetIntValue(RemoteConfigKey.subscription_controller), 0, daySub.Length - 1);

    public static int DaysOf(SubscriptionState kind) => kind switch
    {
        LegendarySubscription => LegendaryDays,
        BattleSubscription => BattleDays,
        _ => daySub[subControler],
    };

    /// <summary>What it brings when it is bought, without that of the first day.</summary>
    public static PackItem[] AtOnce(SubscriptionState kind) => kind switch
    {
        GoldenSubscription => [new(GOLD, oneTimeGold[subControler])],
        CrystalSubcription => [new(CRYSTAL, oneTimeCrystal[subControler])],
        LegendarySubscription => [new(MYTHICAL_CHEST, 3), new(EPIC_CHEST, 3), new(NORMAL_CHEST, 3)],
        _ => [],
    };

    public static PackItem[] Daily(SubscriptionState kind) => Daily(kind, subControler, isLong: true);

    /// <summary>Each kind for itself; a purchase of one that runs begins it anew.</summary>
    [Grants(IapStatus.Subscription)]
    static void GetSubscription(Purchase purchase)
    {
        var (kind, now) = ((SubscriptionState)purchase.Pack, ItemManager.Now);
        var keys = SubscriptionKeys.Of(kind);
        ItemManager.WriteTimestamp(keys.End, now.Date.AddDays(DaysOf(kind)));
        ItemManager.WriteTimestamp(keys.LastAward, now);
        Stored.NoteDay(keys.PaidDays);
        DecodeData.Set(keys.Column, subControler);
        DecodeData.Set(keys.Renewed, 0);
        if (kind == LegendarySubscription)
            DecodeData.Set("SubLengen30", 1);
        WKEncryptedData.SetInt(keys.Active, 1);
        WKEncryptedData.SetInt(keys.Days, DaysOf(kind));
        WKEncryptedData.SetInt(keys.DaysUsed, 1);
        foreach (var item in AtOnce(kind).Concat(Daily(kind)).GroupBy(static item => item.Kind, static item => item.Amount))
            purchase.Give(item.Key, item.Sum());
    }

    /// <summary>What has run out ends at midnight, also for who does not come to collect.</summary>
    [Each(Turn.Day, 56)]
    static void EndPast()
    {
        foreach (var keys in SubscriptionKeys.All)
            if (keys.IsActive && DecodeData.Get(keys.Renewed) == 0 && ItemManager.ReadTimestamp(keys.End, ItemManager.Now) <= ItemManager.Now)
            {
                WKEncryptedData.SetInt(keys.Active, 0);
                Log.Info($"Out Of date {keys.State}");
            }
    }

    /// <summary>By a clock that was ahead they had run out.</summary>
    [Each(Turn.Back, 56)]
    static void GoOn()
    {
        foreach (var keys in SubscriptionKeys.All)
            if (!keys.IsActive && DecodeData.Get(keys.Renewed) == 0 && WKEncryptedData.GetInt(keys.DaysUsed) <= WKEncryptedData.GetInt(keys.Days)
                && ItemManager.ReadTimestamp(keys.End, default) > ItemManager.Now)
                WKEncryptedData.SetInt(keys.Active, 1);
    }

    /// <summary>It runs, and gave nothing yet on this calendar day. Asking takes the day's award.</summary>
    public static bool CheckSubscription(SubscriptionState kind)
    {
        var (keys, now) = (SubscriptionKeys.Of(kind), ItemManager.Now);
        if (!keys.IsActive || ItemManager.ReadTimestamp(keys.LastAward, now).Date == now.Date)
            return false;
        if (ItemManager.ReadTimestamp(keys.End, now) <= now)
        {
            WKEncryptedData.SetInt(keys.Active, 0);
            Log.Info($"Out Of date {kind}");
            return false;
        }
        ItemManager.WriteTimestamp(keys.LastAward, now);
        return Stored.NoteDay(keys.PaidDays);
    }

    public static void GetDailyAwardByGoldenSubscription() => GiveDay(GoldenSubscription, "");
    public static void GetDailyAwardByCrystalSubscription(string bindingToken) => GiveDay(CrystalSubcription, bindingToken);
    public static void GetDailyAwardLegendarySubscription(string bindingToken) => GiveDay(LegendarySubscription, bindingToken);

    /// <summary>The first that the player lacks, in their circle from this one on.</summary>
    public static SubscriptionState CheckHasSubscription(SubscriptionState first)
    {
        for (var step = 0; step < SubscriptionKeys.All.Length; step++)
        {
            var kind = ((int)first - 1 + step) % SubscriptionKeys.All.Length + 1;
            if (SubscriptionKeys.All[kind - 1].IsActive)
                continue;
            WKEncryptedData.SetInt("DayShowSub", kind);
            return (SubscriptionState)kind;
        }
        return Nothing;
    }

    /// <summary>It begins with the one for battles, and goes on by one each day.</summary>
    static SubscriptionState ShowRecommentSub()
    {
        var (shown, now) = ((SubscriptionState)WKEncryptedData.GetInt("DayShowSub"), ItemManager.Now);
        if (shown != Nothing && ItemManager.ReadTimestamp("lastDay", now).Date == now.Date)
            return shown;
        ItemManager.WriteTimestamp("lastDay", now);
        return shown is Nothing ? BattleSubscription : shown == BattleSubscription ? GoldenSubscription : shown + 1;
    }

    static void GiveDay(SubscriptionState kind, string token)
    {
        var keys = SubscriptionKeys.Of(kind);
        Stored.AddInt(keys.DaysUsed, 1);
        foreach (var item in Daily(kind, DecodeData.Get(keys.Column), DecodeData.Get("SubLengen30") == 1))
            RewardAllManager.UpdateRewardData(item.Kind == ITEM_MISSILE ? ITEM_BOMB : item.Kind,
                item.Amount, token, TransactionSource.Subscription, DetailSource.Subscription);
    }

    /// <param name="isLong">Of the legendary one, which then has the same contents in each column.</param>
    static PackItem[] Daily(SubscriptionState kind, int column, bool isLong) => kind switch
    {
        GoldenSubscription => [new(GOLD, dailyGold[column]), new(ITEM_POWER, dailyPower[column]), new(ITEM_SUPER, dailySuper[column])],
        CrystalSubcription => [new(CRYSTAL, dailyCrystal[column]), new(ITEM_MISSILE, dailyBomd[column]), new(ITEM_SHIELD, dailyShield[column])],
        LegendarySubscription when isLong => [new(EPIC_CHEST, 1), new(NORMAL_CHEST, 1)],
        LegendarySubscription => [new(EPIC_CHEST, dailyEpic[column]), new(NORMAL_CHEST, dailyNormal[column]), new(ITEM_LIFE, dailyHeart[column])],
        _ => [],
    };
}
