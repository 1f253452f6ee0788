namespace Torvane;

/// <summary>How a battle scene starts and how it is left.</summary>
public partial class GameManager
{
    /// <summary>The seeds of this battle's chance, and of the one to replay.</summary>
    public static int _randomSeed, replayRandomSeed;

    public List<string> extraPoolNames = ["XP_Bull6InjExp", "XP_ExpertItems", "XP_Ship14", "XP_Misc"];
    public int[] indexSprEnemyPvP = [-1, -1, -1, -1, -1, -1, -1, -1, -1, -1];
    public int cacheBoss = -1;
    public bool isMasterLeague;
    public bool _isInspector; // as it was when the battle began

    // What the learned talents give.
    public float talentSuperValue, talentShieldValue, talentBombValue, talentDamageValue, talentSlowEnemyValue, talentSlowBulletValue,
        talentQuestItemValue, talentLuckyValue, talentDroneTimeValue, talentDroneDamageValue, talentEvolveValue, talentStoneValue;
    public int talentPowerUpValue;

    /// <summary>The merged ships that the player owns, by number.</summary>
    public List<int> ShipMergeOwned = [];

    public static int randomSeed
    {
        get => _randomSeed;
        set => _randomSeed = value;
    }

    protected override void OnWake()
    {
        _instance = this;
        startWaveTime = (float)Time.Real;
        LevelManager.OnSpawnNextWave += OnWaveSpawn;
    }

    protected override void OnBegin()
    {
        player = Player.Instance.OrNull()?.Host;
        countSave = 0;
        state = State.StartGame;
        LoadLevel();
    }

    protected override void OnDisabled()
    {
        aliveEnemies.Clear();
        base.OnDisabled();
    }

    protected override void OnDestroyed() => LevelManager.OnSpawnNextWave -= OnWaveSpawn;
}
