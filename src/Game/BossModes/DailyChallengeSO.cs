namespace Torvane;

/// <summary>The daily challenge as the remote configuration describes it.</summary>
[StandIn]
public partial class DailyChallengeSO : WKRemoteScriptableObject<DailyChallengeSO>
{
    public int maxWave = 25;
    public float nextWaveDelay = 2, skipWaveDelay = 1;
    public float waveHpMult = 1, bossHpMult = 1;
    public bool showWaveTimeList = true;

    // How enemies leap when their wave's time is up.
    public Ease jumpEase = Ease.Linear;
    public float jumpPower = 7, jumpDur = 1, jumpYRange = 5;
}
