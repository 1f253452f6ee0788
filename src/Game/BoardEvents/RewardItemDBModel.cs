namespace Torvane.BrisaEvent.Model;

/// <summary>One reward: its kind and amount.</summary>
[StandIn]
public class RewardItemDBModel
{
    public TypeRewardAll index;
    public int value = 1;
}
