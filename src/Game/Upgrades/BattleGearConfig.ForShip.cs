namespace Torvane;

public partial class BattleGearConfig
{
    // The barrier: how many waves fill it, the seconds of its super power, and the levels of the gear that bring one
    public float barrWavRat = 0.5f, barrWavDivPVP = 10, barrWavDivEL = 10, barrWavDivDC = 10, barrBossDur = 20;
    public float barrSupDur = 5;
    public bool barrActSupOnFull = true;
    public int BarrActSupLv = 5, BarrExpSupLv = 10;
}
