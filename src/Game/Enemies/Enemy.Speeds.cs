namespace Torvane;

/// <summary>How fast it moves, plays and fires.</summary>
public partial class Enemy
{
    public float currentSpeedMult = 1;
    public float timeLoopMult = 1;         // of the period between its shots

    /// <summary>The factor of its first shot's bullets; 0 without shots.</summary>
    [StandIn]
    public float SpeedBulletMult => 0;

    [StandIn]
    public void SetMoveSpeedMult(float spdMult) => currentSpeedMult = spdMult;

    [StandIn]
    public void SetFireRateMult(float mult) => timeLoopMult = 1 / mult;

    [StandIn]
    public virtual void SetAnimSpeedMult(float animSpdMult) { }

    [StandIn]
    public virtual void SetShotCtrlAfterDelayMult(float mult) { }

    [StandIn]
    public virtual void SetBulletSpeedMult(float spdMult) { }

    [StandIn]
    public virtual void SetBulletNumberMult(float mult) { }
}
