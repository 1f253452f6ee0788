/*
 * Lets callers collect progress or hide the spin, without any effect.
 */
namespace Torvane;

public static partial class UISpinEndless
{
    [StandIn]
    public static void CollectRewardProgress() { }

    [StandIn]
    public static void Hide() { }
}
