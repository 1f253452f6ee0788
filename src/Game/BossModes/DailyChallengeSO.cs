namespace Torvane;

/// <summary>The daily challenge as the remote configuration describes it.</summary>
[StandIn]
public partial class DailyChallengeSO : WKRemoteScriptableObject<DailyChallengeSO>
{
    public float nextWaveDelay = 2, skipWaveDelay = 1;
}
