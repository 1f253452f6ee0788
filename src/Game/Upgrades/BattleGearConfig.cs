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

    // The barrier: how many waves fill it, the seconds of its super power, and the levels of the gear that bring one
    public float barrWavRat = 0.5f, barrWavDivPVP = 10, barrWavDivEL = 10, barrWavDivDC = 10, barrBossDur = 20;
    public float barrSupDur = 5;
    public bool barrActSupOnFull = true;
    public int BarrActSupLv = 5, BarrExpSupLv = 10;
}
