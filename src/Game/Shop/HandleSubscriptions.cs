namespace Torvane;

/// <summary>Subscriptions that a store renews.</summary>
[StandIn]
public static partial class HandleSubscriptions
{
    /// <summary>What the legendary award drew.</summary>
    public static TypeRewardAll reward;

    public static bool CheckConditionSub(SubscriptionState kind) => false;
    public static void GetAwardSubGold(bool isFirst) { }
    public static void GetAwardSubCrytal(bool isFirst, string bindingToken) { }
    public static void GetAwardSublegendary(bool isFirst, string bindingToken) { }
}
