namespace Torvane;

/// <summary>Tuning of the summons.</summary>
[StandIn]
public partial class GachaConfig : WKRemoteScriptableObject<GachaConfig>
{
    /// <summary>What can be won, from the most common on.</summary>
    public TypeRewardAll[] REWARDS = [];
}
