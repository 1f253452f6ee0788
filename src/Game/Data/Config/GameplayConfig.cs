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
    public int bric = 2;     // crystal price of the boss rush's instant option
    public int brivl;        // lowest VIP level for the boss rush's instant option
    public int seidcas = 1;  // unused
    public int secdc = 1;    // 1: enemies swapped in on a non-looping path fly without their hit box
    public int mgbctdl;      // 0: multi-part bosses take no damage through the laser-damage path of the enemy base
    public float msesd = 5;  // seconds after which a spawner whose enemies are all disabled is removed
}
