/*
 * The daily claim takes a binding token and changes nothing here.
 */
namespace Torvane;

public static partial class MonthlySubscriptionManager
{
    public static void ClaimDailyReward(string bindingToken) { }
}
