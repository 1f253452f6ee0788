/*
 * Reports benefits that change nothing: no extra energy, adverts stay, and the factors keep their
 * default of 1.
 */
namespace Torvane;

/// <summary>What subscriptions give.</summary>
[StandIn]
public static partial class MonthlySubscriptionManager
{
    public static SubscriptionBenefits BenefitData => new(0, false, false);

    public static void ClaimDailyReward(string bindingToken) { }
}
