using Torvane.TZScript;

namespace Torvane;

/// <summary>How fast it moves, plays and fires.</summary>
public partial class Enemy
{
    public float currentSpeedMult = 1;
    public float timeLoopMult = 1;         // of the period between its shots

    float baseSpeedMult = 1;               // what the battle's mode gives every enemy

    /// <summary>What the player has against them slows all but bosses.</summary>
    float UsualSpeed => baseSpeedMult * (boss || Battle == null ? 1 : 1 - Battle.EnemySlow - (eFly?.speedEnemySlow ?? 0));

    /// <summary>Bosses have a hardness of their own.</summary>
    float UsualFireRate => baseSpeedMult * (boss || Battle == null ? 1 : Battle.Mode.FireRate);

    /// <summary>The factor of its first shot's bullets; 0 without shots.</summary>
    public virtual float SpeedBulletMult => allShots.Count > 0 ? allShots[0].speedMult : 0;

    public void SetMoveSpeedMult(float spdMult)
    {
        currentSpeedMult = spdMult;
        twnMove.Rate(spdMult);
        if (eFly != null)
            eFly.SetMoveSpeedMult(spdMult);
        if (bossMove != null)
            bossMove.SetMoveSpeedMult(spdMult);
    }

    /// <summary>2 fires twice as often.</summary>
    public void SetFireRateMult(float mult)
    {
        timeLoopMult = 1 / mult;
        foreach (var shot in allShots)
            shot.betweenDelayMult = timeLoopMult;
        if (!boss || mWKBaseModule == null)
            foreach (var control in allShotCtrls)
                control.shotDelayMult = timeLoopMult;
        else if (mWKBossController != null)
            foreach (var control in allShotCtrls)
                control.shotDelayMult_wkboss = timeLoopMult;
    }

    /// <summary>Two calls multiply.</summary>
    public virtual void SetAnimSpeedMult(float animSpdMult)
    {
        foreach (var animator in Host.AllInChildren<Animator>(inactive: true))
            animator.Speed *= animSpdMult;
    }

    public virtual void SetShotCtrlAfterDelayMult(float mult)
    {
        if (allShotCtrls.Count == 0)
            CollectShotCtrls();
        foreach (var control in allShotCtrls)
            control.SetAfterDelayMult(mult);
    }

    public virtual void SetBulletSpeedMult(float spdMult)
    {
        if (allShots.Count == 0)
            CollectShots();
        foreach (var shot in allShots)
            shot.SetSpeedMult(spdMult);
    }

    public virtual void SetBulletNumberMult(float mult)
    {
        if (mult <= 0)
            return;
        if (allShots.Count == 0)
            CollectShots();
        foreach (var shot in allShots)
            shot.SetNumberMult(mult);
    }

    void ResetSpeeds()
    {
        baseSpeedMult = IsMultiverse(PvpMultiverseModeType.FastFurious) ? 1.3f : 1;
        eFly?.ApplySlowdownCard();
        SetMoveSpeedMult(UsualSpeed);
        SetFireRateMult(UsualFireRate);
    }
}
