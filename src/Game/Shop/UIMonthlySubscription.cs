/*
 * Offers nothing and calls whenClosed at once; a null callback is skipped.
 */
namespace Torvane;

/// <summary>Offers a subscription.</summary>
[StandIn]
public static partial class UIMonthlySubscription
{
    public static void Show(Action whenClosed) => whenClosed?.Invoke();
}
