using Torvane.BrisaEvent.Model;

namespace Torvane;

/// <summary>What a battle of the big event brought.</summary>
[StandIn]
public static partial class DialogEventGAme
{
    public static void ShowRewards(List<RewardItemDBModel> rewards, bool isAugment) { }
}
