namespace Torvane;

/// <summary>Tuning of the battle gear and of the barrier.</summary>
[StandIn]
public partial class BattleGearConfig : WKRemoteScriptableObject<BattleGearConfig>
{
    /// <summary>What a hit takes from the barrier: by difficulty, stage and wave.</summary>
    public Dictionary<GamePlayMode, float[][][]> waveDamage = [];
    public Dictionary<GamePlayMode, float> wavDmgMul = [];
    public bool barrStDmg;
    public float barrS2K = 1; // what a kill feeds the barrier, in its version for that
    public float barrDmgMult = 1;
}
