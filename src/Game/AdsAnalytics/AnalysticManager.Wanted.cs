namespace Torvane;

public static partial class AnalysticManager
{
    [StandIn]
    public static void DropDailyChallengeReward(string reward) { }
}
