namespace Torvane;

/// <summary>Offers a booster for another try.</summary>
[StandIn]
public static partial class UIRetryBooster
{
    public static void Show(Action whenClosed) => whenClosed?.Invoke();
}
