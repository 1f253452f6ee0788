/*
 * Pays out the daily reward of a subscription and queues a result that shows it. ClickClaim calls
 * ShowRewardSubscription while the claimed result is still current, so what is collected here
 * waits in the queue behind it. The first subscription that pays ends the search, golden before
 * crystal before legendary. ShowNewSub and ShowSubscription both check, grant, and then hand kinds
 * and amounts to Show.
 */
using static Torvane.ClientSubscriptionManager;
using static Torvane.TypeRewardAll;

namespace Torvane;

// The daily rewards of subscriptions. They are collected here, one with each result that the player claims beside the daily gift.
public partial class UIRewardAll
{
    /// <summary>
    /// Types count from 1 and the array below from 0, hence typeSub - 1 at each access; a type
    /// outside 1 to 3 throws.
    /// </summary>
    const int Golden = 1, Crystal = 2, Legendary = 3;

    static readonly SubscriptionKeys[] subscriptions = SubscriptionKeys.All[..Legendary];

    /// <summary>Collects for the next subscription that has something today, if the daily gift allows it.</summary>
    public static void ShowRewardSubscription()
    {
        if (!isAllowShowSub)
            return;
        for (var type = Golden; type <= Legendary; type++)
            if (DecodeData.Get(subscriptions[type - 1].Renewed) != 0 ? ShowNewSub(type) : ShowSubscription(type))
                return;
    }

    /// <summary>Collects and shows the day's reward of one that a store renews: 1 golden, 2 crystal, 3 legendary.</summary>
    public static bool ShowNewSub(int typeSub)
    {
        var keys = subscriptions[typeSub - 1];
        if (WKEncryptedData.GetInt(keys.Active) != 1 || !HandleSubscriptions.CheckConditionSub(keys.State))
            return false;
        var token = WKUtils.NewId_FromRandomLong();
        switch (typeSub)
        {
            case Golden: HandleSubscriptions.GetAwardSubGold(false); break;
            case Crystal: HandleSubscriptions.GetAwardSubCrytal(false, token); break;
            case Legendary: HandleSubscriptions.GetAwardSublegendary(false, token); break;
        }
        // These amounts are only displayed. The grant happens in the calls above, so a change on
        // one side needs the same on the other.
        Show(typeSub, typeSub switch
        {
            Golden => [(GOLD, 4000), (ITEM_POWER, 1), (ITEM_SUPER, 1)],
            Crystal => [(CRYSTAL, 6), (ITEM_MISSILE, 1), (ITEM_SHIELD, 1)],
            _ => [(NORMAL_CHEST, 1), (EPIC_CHEST, 1), (HandleSubscriptions.reward, 1)],
        });
        return true;
    }

    /// <summary>The same for one that was bought for a number of days, and ends with them.</summary>
    public static bool ShowSubscription(int typeSub)
    {
        var keys = subscriptions[typeSub - 1];
        var column = DecodeData.Get(keys.Column);
        var isLong = typeSub == Legendary && DecodeData.Get("SubLengen30") == 1;
        // The last day still counts: with 30 days, DaysUsed 30 passes and 31 switches the
        // subscription off, which the check below then reads.
        if (WKEncryptedData.GetInt(keys.DaysUsed) > (isLong ? 30 : daySub[column]))
            WKEncryptedData.SetInt(keys.Active, 0);
        if (WKEncryptedData.GetInt(keys.Active) != 1 || !CheckSubscription(keys.State))
            return false;
        var token = WKUtils.NewId_FromRandomLong();
        // The same token goes into this call and into the grant; the golden grant takes none.
        UpdateProfileBehaviour.OnClaimDailySubscription(typeSub, token);
        switch (typeSub)
        {
            case Golden: GetDailyAwardByGoldenSubscription(); break;
            case Crystal: GetDailyAwardByCrystalSubscription(token); break;
            case Legendary: GetDailyAwardLegendarySubscription(token); break;
        }
        Show(typeSub, typeSub switch
        {
            Golden => [(GOLD, dailyGold[column]), (ITEM_POWER, dailyPower[column]), (ITEM_SUPER, dailySuper[column])],
            Crystal => [(CRYSTAL, dailyCrystal[column]), (ITEM_MISSILE, dailyBomd[column]), (ITEM_SHIELD, dailyShield[column])],
            _ when isLong => [(NORMAL_CHEST, 1), (EPIC_CHEST, 1)],
            _ => [(NORMAL_CHEST, dailyNormal[column]), (EPIC_CHEST, dailyEpic[column]), (ITEM_LIFE, dailyHeart[column])],
        });
        return true;
    }

    static void Show(int typeSub, (TypeRewardAll Kind, int Amount)[] rewards)
    {
        var now = ItemManager.Now;
        // Hours leaves out whole days, which are shown through dayLeft: 26 hours, 5 minutes and 9
        // seconds read 2:05:09.
        var left = ItemManager.ReadTimestamp(subscriptions[typeSub - 1].State.ToString(), now) - now;
        ShowItem([.. rewards.Select(static reward => (int)reward.Kind)], [.. rewards.Select(static reward => reward.Amount)], isRewardSub: true,
            typeSub: typeSub,
            timeSub: $"{left.Hours}:{left.Minutes:00}:{left.Seconds:00}", dayLeft: subscriptions[typeSub - 1].DaysLeft);
    }
}
