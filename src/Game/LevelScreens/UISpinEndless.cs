namespace Torvane;

/// <summary>The reward spin between the waves of an endless run.</summary>
[StandIn]
public static partial class UISpinEndless
{
    public static void Show(Action whenClosed) => whenClosed();
    public static void CollectRewardProgress() { }
    public static void Hide() { }
}
