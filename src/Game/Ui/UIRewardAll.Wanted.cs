namespace Torvane;

public static partial class UIRewardAll
{
    [StandIn]
    public static void Vibrate(int strength) { }
}
