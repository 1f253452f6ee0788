namespace Torvane;

/// <summary>The daily challenge as the remote configuration describes it.</summary>
public partial class DailyChallengeSO : WKRemoteScriptableObject<DailyChallengeSO>
{
    public int maxWave = 25;

    /// <summary>Whoever got further than this wave of a stage has won.</summary>
    public int maxWavePerStage = 5;

    public float nextWaveDelay = 2, skipWaveDelay = 1;
    public float waveHpMult = 1, bossHpMult = 1;
    public bool showWaveTimeList = true;

    // How enemies leap when their wave's time is up.
    public Ease jumpEase = Ease.Linear;
    public float jumpPower = 7, jumpDur = 1, jumpYRange = 5;

    public bool canDropUsingShip = true;    // the ship that is flown may drop
    public bool wrongShipsToPower = true;   // so may ships that the challenge does not allow; they become power

    public int bonusDropRate = 30;          // percent of the drops that may be ships

    public Dictionary<TypeChallenge, DailyChallengeTypeConfig> types = [];

    /// <summary>The planet of the present run, or the last one.</summary>
    public static DailyChallengeTypeConfig typeConfig => instance.types[ItemManager.typeChallenge];

    /// <summary>Whether a ship, from 0, may be flown in the present run.</summary>
    public static bool Allows(int ship) => ship + 1 >= typeConfig.minShip && ship < typeConfig.maxShip;

    protected internal override void Complete() => Populate();
}
