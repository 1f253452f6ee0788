namespace Torvane;

/// <summary>Tuning of the battle gear and of the barrier.</summary>
[StandIn]
public partial class BattleGearConfig : WKRemoteScriptableObject<BattleGearConfig>
{
    /// <summary>What a hit takes from the barrier: by difficulty, stage and wave.</summary>
    public Dictionary<GamePlayMode, float[][][]> waveDamage = [];
    public Dictionary<GamePlayMode, float> wavDmgMul = [];
    public bool barrStDmg;
    public float barrDmgMult = 1;
}
