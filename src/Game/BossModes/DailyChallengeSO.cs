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

    public bool canDropUsingShip = true;    // the ship that is flown may drop
    public bool wrongShipsToPower = true;   // so may ships that the challenge does not allow; they become power

    public int bonusDropRate = 50;                   // percent of the drops that may be ships
    public Dictionary<int, List<int>> shipConfig = []; // by challenge, the ships that may drop

    public DailyChallengeTypeConfig typeConfig = new();
}
