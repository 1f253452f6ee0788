namespace Torvane;

/// <summary>The subscriptions that the player has and is offered.</summary>
[StandIn]
public static partial class ClientSubscriptionManager
{
    public static SubscriptionState showSubscription;

    // By the column that a subscription was bought in.
    public static readonly int[]
        daySub = [30, 10, 7], dailyGold = [3000, 8000, 10000], dailyPower = [1, 2, 2], dailySuper = [1, 2, 2], dailyCrystal = [5, 12, 15], dailyBomd = [1, 2, 2],
        dailyShield = [1, 2, 2], dailyNormal = [1, 3, 4], dailyEpic = [1, 3, 4], dailyHeart = [1, 2, 2];

    /// <summary>The subscription runs, and today's award was not given yet.</summary>
    public static bool CheckSubscription(SubscriptionState kind) => false;

    public static void GetDailyAwardByGoldenSubscription() { }
    public static void GetDailyAwardByCrystalSubscription(string bindingToken) { }
    public static void GetDailyAwardLegendarySubscription(string bindingToken) { }
}
