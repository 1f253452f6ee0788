/*
 * Takes in what a store reports about self-renewing subscriptions and hands out their daily award.
 * ReceiveSubscriptionProduct turns a report into the stored entries of SubscriptionKeys and then
 * calls Award, as the three GetAward methods do. Award asks CheckConditionSub first, so one rule
 * holds on each path: the date under the Collected key allows one award per UTC day.
 * ClientSubscriptionManager writes the same entries, and Renewed tells the two apart.
 */
using static Torvane.SubscriptionState;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>
/// Subscriptions that a store renews by itself, and reports
/// at each start. They give fixed amounts, once for each day
/// of universal time. The game's own store has none of them.
/// </summary>
public static class HandleSubscriptions
{
    const double Margin = 300; // seconds, at both ends

    static readonly (SubscriptionState Kind, string[] Products)[] products =
    [
        (GoldenSubscription, ["subgoldnew", "Subgold3m", "Subgold6m", "Subgold12m"]),
        (CrystalSubcription, ["subcrystalnew", "Subcrystal3m", "Subcrystal6m", "Subcrystal12m"]),
        (LegendarySubscription, ["sublegendarynew", "SubLegen3m", "SubLegen6m", "SubLegen12m"]),
        (BattleSubscription, ["subbattlenew", "Subbattle1m", "Subbattle3m", "Subbattle6m", "Subbattle12m"]),
    ];

    /// <summary>What the legendary award drew.</summary>
    public static TypeRewardAll reward;

    /// <param name="buyItem">It was just bought; else the store only says that it runs.</param>
    public static void ReceiveSubscriptionProduct(RenewedProduct info, bool buyItem, string transactionId)
    {
        // A product found in no row yields the default tuple, whose kind is Nothing, so unknown
        // products change nothing.
        var (kind, _) = Array.Find(products, product => product.Products.Contains(info.product));
        if (kind == Nothing)
            return;
        var keys = SubscriptionKeys.Of(kind);
        if (info.isExpired == true)
        {
            WKEncryptedData.SetInt(keys.Active, 0);
            return;
        }
        if (kind is CrystalSubcription or LegendarySubscription)
            UpdateProfileBehaviour.OnClaimOneTimeSubscription(info.product, transactionId);
        ItemManager.WriteTimestamp(keys.LastAward, info.begin);
        ItemManager.WriteTimestamp(keys.End, info.end);
        // Whole days left, with the begun one counted: 29.5 days give 29 + 1 = 30.
        WKEncryptedData.SetInt(keys.Days, (int)(info.end - TimeFromToGoogle.UtcNow).TotalDays + 1);
        // Keeps EndPast and GoOn of ClientSubscriptionManager away from this entry, since both act
        // only where Renewed is 0.
        DecodeData.Set(keys.Renewed, 1);
        // Must come before Award, which adds 1 for today.
        WKEncryptedData.SetInt(keys.DaysUsed, 0);
        WKEncryptedData.SetInt(keys.Active, 1);
        // Award stands first in the condition, so it grants whether or not this is a new purchase;
        // buyItem decides only about the window. The battle kind has no items and shows none.
        if (Award(kind, transactionId) is { Length: > 0 } items && buyItem)
            UIRewardAll.ShowItem([.. items.Select(static item => (int)item.Kind)],
                [.. items.Select(static item => item.Amount)], isRewardSub: true, typeSub: (int)kind, dayLeft: keys.DaysLeft);
    }

    /// <summary>The day's award is due.</summary>
    public static bool CheckConditionSub(SubscriptionState kind)
    {
        var (keys, now) = (SubscriptionKeys.Of(kind), TimeFromToGoogle.UtcNow);
        if (ItemManager.ReadTimestamp(Collected(kind), default).Date >= now.Date)
            return false;
        // With an end at 12:00:00 the award is still due at 12:04:59, but no longer at 12:05:00.
        // Outside the span, merely asking clears the Active flag.
        if ((now - ItemManager.ReadTimestamp(keys.LastAward, now)).TotalSeconds >= -Margin
            && (ItemManager.ReadTimestamp(keys.End, now) - now).TotalSeconds > -Margin)
            return true;
        Log.Info($"Out Of date {kind}");
        WKEncryptedData.SetInt(keys.Active, 0);
        return false;
    }

    public static void GetAwardSubGold(bool isFirst) => Award(GoldenSubscription, "");
    public static void GetAwardSubCrytal(bool isFirst, string bindingToken) => Award(CrystalSubcription, bindingToken);
    public static void GetAwardSublegendary(bool isFirst, string bindingToken) => Award(LegendarySubscription, bindingToken);

    static string Collected(SubscriptionState kind) => "TimeCollectAward" + kind;

    static PackItem[] Award(SubscriptionState kind, string token)
    {
        if (!CheckConditionSub(kind))
            return [];
        ItemManager.WriteTimestamp(Collected(kind), TimeFromToGoogle.UtcNow);
        Stored.AddInt(SubscriptionKeys.Of(kind).DaysUsed, 1);
        PackItem[] items = kind switch
        {
            GoldenSubscription => [new(GOLD, 4000), new(ITEM_POWER, 1), new(ITEM_SUPER, 1)],
            CrystalSubcription => [new(CRYSTAL, 6), new(ITEM_MISSILE, 1), new(ITEM_SHIELD, 1)],
            LegendarySubscription => [new(NORMAL_CHEST, 1), new(EPIC_CHEST, 1), new(reward = ItemManager.GetTypeStoneRandom(), 1)],
            _ => [],
        };
        // Missiles are credited as bombs, while the returned items keep the missile kind for
        // display.
        foreach (var item in items)
            RewardAllManager.UpdateRewardData(item.Kind == ITEM_MISSILE ? ITEM_BOMB : item.Kind,
                item.Amount, token, TransactionSource.Subscription, DetailSource.Subscription);
        return items;
    }
}
