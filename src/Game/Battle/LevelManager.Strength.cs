namespace Torvane;

/// <summary>How hard the waves hit, and how strong their bosses are.</summary>
public partial class LevelManager
{
    [StandIn]
    public static int LevelStage => GameManager.levelScene;

    [StandIn]
    public static int MaxWaveIndex => instanceExists ? Math.Max(0, _instance.waveLength - 1) : 0;

    [StandIn]
    public static float GetWaveDamage(GamePlayMode mode, int difficulty, int level, int wave) => 0;

    /// <summary>Factors of 0 or less leave a value as it is.</summary>
    [StandIn]
    public static void SetBossHP(SceneObject assignedWaveObj, float newHP, float bulletSpdMult, bool splitHpMultiBoss = false, float newHpChangeMult = 0,
        float animSpdMult = 0, float bulletNumberMult = 0, float shotCtrlAfterDelayMult = 0) { }
}
