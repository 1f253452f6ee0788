namespace Torvane;

/// <summary>A boss wave's slot for its boss, with what makes this one harder.</summary>
[StandIn]
public partial class WKBossVariant : Component
{
    public float maxHP;
    public int spawnCount = 1;
    public bool grief;
    public float shotCtrlAfterDelayMult, bulletSpeedMult, bulletNumberMult, animSpeedMult;

    /// <summary>Makes the boss, or changes it, by these values.</summary>
    public void ApplyDifficult() { }
}
