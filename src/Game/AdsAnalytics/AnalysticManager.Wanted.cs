/*
 * Takes reports of daily challenge rewards and expert items, and keeps none.
 */
namespace Torvane;

public static partial class AnalysticManager
{
    [StandIn]
    public static void DropDailyChallengeReward(string reward) { }

    [StandIn]
    public static void UseExpertItem(ExpertItemId id, float seconds) { }
}
