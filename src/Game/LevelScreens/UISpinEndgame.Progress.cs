/*
 * Lets callers collect progress or hide the wheel, without any effect.
 */
namespace Torvane;

public static partial class UISpinEndgame
{
    [StandIn]
    public static void CollectRewardProgress() { }

    [StandIn]
    public static void Hide() { }
}
