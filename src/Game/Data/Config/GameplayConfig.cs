namespace Torvane;

/// <summary>Tuning of the battle.</summary>
public partial class GameplayConfig : WKRemoteScriptableObject<GameplayConfig>
{
    public int lv200md = 1;                                 // hardest open difficulty of the bosses after the 48th: above 1 medium, above 2 hard
    public float bombDMOB = 0.15f;                          // base share of a boss's health that a bomb takes, before talent and pilot bonuses
    public int[] hexPoTarSP = [500, 650, 800, 1000, 1200];  // zarozed power targets by level index outside PvP
    public int[] hexPoTarMP = [500, 500, 500, 500, 500];    // the same in PvP
    public Dictionary<GameplayConfigId, float> dic = [];    // named tuning values
    /// <summary>Energy that the dragonfire stone gains per kill of each enemy kind.</summary>
    public Dictionary<EnemyType, float> dfEnergy = new()
    {
        [EnemyType.Normal] = 0.05f, [EnemyType.MiniBoss] = 0.5f, [EnemyType.WkBossPart] = 0, [EnemyType.WkBoss] = 1,
        [EnemyType.OldBoss] = 1, [EnemyType.OldEnemy] = 0.05f,
    };
    public bool tutPvP;      // newcomers meet the game in a duel
    public int bric = 2;     // crystal price of the boss rush's instant option
    public int brivl;        // lowest VIP level for the boss rush's instant option
    public int seidcas = 1;  // unused
    public int secdc = 1;    // 1: enemies swapped in on a non-looping path fly without their hit box
    public int mgbctdl;      // 0: multi-part bosses take no damage through the laser-damage path of the enemy base
    public float msesd = 5;  // seconds after which a spawner whose enemies are all disabled is removed

    static readonly Dictionary<GameplayConfigId, float> defaults = new()
    {
        [GameplayConfigId.TmpFroDur] = 2.5f,
        [GameplayConfigId.DDurS1K7] = 5,
        [GameplayConfigId.TphS2K7] = -4,
        [GameplayConfigId.TphS3K7] = 5,
        [GameplayConfigId.LASdmg] = 20,
        [GameplayConfigId.LASdmgM] = 0.5f,
        [GameplayConfigId.LASdur] = 15,
        [GameplayConfigId.LASaugP] = 1,
        [GameplayConfigId.LASsupST] = 5,
        [GameplayConfigId.LAScost] = 6,
        [GameplayConfigId.GphS4K7] = 0.02f,
        [GameplayConfigId.DFBcrit] = 0.1f,
        [GameplayConfigId.DFBtph] = 5,
        [GameplayConfigId.DFBsupST] = 5,
        [GameplayConfigId.DFBegm] = 1,
        [GameplayConfigId.MBHPOD] = 1,
        [GameplayConfigId.TphS11K5I] = -32,
        [GameplayConfigId.TphS11K5F] = 45,
        [GameplayConfigId.TpsS11K5I] = -8,
        [GameplayConfigId.TphS11K5IT] = -2,
        [GameplayConfigId.S12K5MD] = 50,
        [GameplayConfigId.S12K5MDM] = 0.5f,
        [GameplayConfigId.S12K5MDS] = 10,
        [GameplayConfigId.GooPs] = 0.15f,
    };

    public static float Get(GameplayConfigId id) => instance.dic[id];

    public static bool Has(GameplayConfigId id) => instance.dic.ContainsKey(id);

    /// <summary>Adds the named values that the record lacks.</summary>
    public void CheckDefaults()
    {
        foreach (var (id, value) in defaults)
            dic.TryAdd(id, value);
    }

    /// <summary>The power a zarozed ship of this level aims for.</summary>
    public int GetHexPowerTarget(int level)
    {
        var targets = GameManager.Instance is PvPGameManager ? hexPoTarMP : hexPoTarSP;
        return targets[Math.Clamp(level, 0, targets.Length - 1)];
    }

    protected internal override void Complete() => CheckDefaults();
}
