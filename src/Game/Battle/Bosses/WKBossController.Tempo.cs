/*
 * Works out the boss's multipliers for health, fire and speed and hands them to its parts. The
 * setters store a base value, add anger and grief where these count, and push the result on;
 * ApplyStatMult runs them all when the boss begins. SetAnimSpeedMult first has FindTempoParts
 * record the parts' original values, and later tempos are worked out from those, so repeated calls
 * do not pile up. SetAngry only sets the rates, and GrowAngrier applies and raises them once a
 * second.
 */
namespace Torvane;

/// <summary>
/// One tempo for all that moves and fires: animators, shots, beams, movers, sounds. Anger raises it second by second, and so does the death
/// of the other boss of a pair. A setter keeps its last value where it is given none that makes sense.
/// </summary>
public partial class WKBossController
{
    const float ShortestMove = 0.5f;

    /// <summary>
    /// The setters accept 0 for shotCtrlAfterDelayMult and bulletSpeedMult; the other three must be
    /// above 0, and tempo is also a divisor.
    /// </summary>
    public float healthMult = 1, shotCtrlAfterDelayMult = 1, bulletSpeedMult = 1, bulletNumberMult = 1, animSpeedMult = 1;

    public bool[] phaseAngry = new bool[MaxPhases];            // phases that make it angry
    public float angryIncrAnim = 0.01f, angryIncrBullet = 0.01f; // what each second adds
    public float curAngryRateAnim, curAngryRateBullet;
    public SceneObject[] immortalObjs = [];

    readonly Dictionary<AudioSource, float> oriPitch = [];
    readonly List<WKFadeOutLaser> fadingLasers = [];
    readonly List<WKAnimGroup> animGrps = [];
    readonly List<WKAnimFire> animFires = [];
    BossMove campaignMove;
    bool knowsTempoParts;

    // As they were before the tempo touched them.
    float oriAnimSpeed, oriMoveDurMult, oriJumpDur, oriRotSpeed, oriNonLerp, oriDiscRotDur;

    public override float SpeedBulletMult => bulletSpeedMult;

    /// <summary>
    /// The parts are added, not multiplied: a base of 1.2 with anger 0.05 and no grief gives 1.25.
    /// </summary>
    float AnimTempo => animSpeedMult + curAngryRateAnim + (isGriefing ? grief_animSpdIncr : 0);

    bool IsStunned => preStun_animSpeed.Count > 0;

    public void ApplyStatMult()
    {
        // Each argument lies outside what its setter accepts, so the stored values are applied
        // again unchanged.
        SetHPMult(0);
        SetShotCtrlAfterDelayMult(-1);
        SetBulletSpeedMult(-1);
        SetAnimSpeedMult(0);
        SetBulletNumberMult(0);
    }

    public void SetHPMult(float mult)
    {
        if (mult > 0)
            healthMult = mult;
        foreach (var child in childModules)
            child.SetHealthMult(healthMult);
        foreach (var spawner in spawners)
            spawner.healthMult = healthMult;
        // Without parts there is nothing to add up, and the boss keeps its own health instead of
        // dropping to 0.
        if (childModules.Length == 0)
            return;
        maxHp = childModules.Sum(static child => child.maxHp);
        hp = childModules.Sum(static child => child.hp);
    }

    public override void SetShotCtrlAfterDelayMult(float mult)
    {
        if (mult >= 0)
            shotCtrlAfterDelayMult = mult;
        base.SetShotCtrlAfterDelayMult(shotCtrlAfterDelayMult);
    }

    public override void SetBulletSpeedMult(float spdMult)
    {
        if (spdMult >= 0)
            bulletSpeedMult = spdMult;
        // Anger and grief go only into the value passed on. Stored in bulletSpeedMult, they would
        // be added again at every refresh.
        base.SetBulletSpeedMult(bulletSpeedMult + curAngryRateBullet + (isGriefing ? grief_bulletSpdIncr : 0));
    }

    public override void SetBulletNumberMult(float mult)
    {
        if (mult > 0)
            bulletNumberMult = mult;
        base.SetBulletNumberMult(bulletNumberMult);
    }

    public override void SetAnimSpeedMult(float spdMult)
    {
        if (spdMult > 0)
            animSpeedMult = spdMult;
        FindTempoParts();
        var tempo = AnimTempo;
        // Waits shrink as speeds grow: tempo 1.25 makes each delay 0.8 of its length.
        var delay = 1 / tempo;
        SetAnimatorSpeeds(tempo * oriAnimSpeed);
        foreach (var laser in fadingLasers)
            laser.durationMult = delay;
        foreach (var control in allShotCtrls)
            control.shotDelayMult_wkboss = delay;
        foreach (var matrix in allLaserMatrixes)
            matrix.timeMult = delay;
        foreach (var group in animGrps)
            group.shotDelayMult = delay;
        foreach (var fire in animFires)
            fire.shotDelayMult = delay;
        SetMoverTempo(tempo);
        if (WKScreenshotManager.instance == null)
            foreach (var (source, pitch) in oriPitch)
                source.Pitch = tempo * pitch;
        // Uses the argument, not the tempo, so anger leaves the disc alone. A refresh with 0 skips
        // it, which also avoids dividing by zero.
        if (bossDisc != null && spdMult != 0)
            bossDisc.rotDuration = oriDiscRotDur / spdMult;
        // Takes the base value alone, without anger or grief.
        if (wkBossMovePong != null)
            wkBossMovePong.moveSpeedMult = animSpeedMult;
        foreach (var barrage in shuffleShots)
            barrage.fixedGapMult = delay;
        foreach (var detonator in detonators)
            detonator.gapMult = delay;
    }

    /// <summary>How much harder its parts are hit.</summary>
    public void SetDmgTakenMult(float mult)
    {
        foreach (var child in childModules)
            child.dmgRecvMult = mult;
    }

    public void SetAngry(bool isOn, float angryIncrAnim, float angryIncrBullet)
    {
        // The larger of argument and field wins, so a caller can raise the starting rate but not
        // lower it. The parts feel it when the speed setters next run.
        curAngryRateAnim = isOn ? Math.Max(angryIncrAnim, this.angryIncrAnim) : 0;
        curAngryRateBullet = isOn ? Math.Max(angryIncrBullet, this.angryIncrBullet) : 0;
    }

    /// <summary>Nothing hurts it any more, and it rages.</summary>
    public void SetImmortal(float angryIncrAnim, float angryIncrBullet)
    {
        SetAngry(true, angryIncrAnim, angryIncrBullet);
        foreach (var sign in immortalObjs)
            sign.SetActive(true);
        foreach (var child in childModules)
            child.enableDamage = false;
    }

    /// <summary>A phase may make it angry, or calm it; one that is angry already stays so.</summary>
    void StartPhaseAnger()
    {
        // With zeros as arguments, the boss's own angryIncrAnim and angryIncrBullet become the
        // starting rates.
        if (curAngryRateAnim <= 0 && curAngryRateBullet <= 0 && currentPhase < phaseAngry.Length)
            SetAngry(phaseAngry[currentPhase], 0, 0);
    }

    void FindTempoParts()
    {
        if (knowsTempoParts)
            return;
        // Set once and for all: a second search would take values already changed by the tempo for
        // the originals.
        knowsTempoParts = true;
        oriAnimSpeed = anim != null ? anim.Speed : 1;
        // Inactive parts are included, so that those hidden now already have the right tempo when
        // they appear.
        Host.InChildren(fadingLasers, inactive: true);
        Host.InChildren(animGrps, inactive: true);
        Host.InChildren(animFires, inactive: true);
        campaignMove = InChildren<BossMove>(inactive: true) ?? wkBossMove;
        if (campaignMove != null)
            oriMoveDurMult = campaignMove.moveDurMult;
        // Stays null when the mover found is of another kind; the jump settings are then skipped.
        if (wkBossMove == null)
            wkBossMove = campaignMove as WKBossMove;
        if (wkBossMove != null)
            oriJumpDur = wkBossMove.jumpDuration;
        if (miniMove == null)
            miniMove = InChildren<BossMinimove>(inactive: true);
        if (miniMove != null)
            (oriRotSpeed, oriNonLerp) = (miniMove.rotSpeed, miniMove.nonLerpDegPerSec);
        if (bossDisc != null)
            oriDiscRotDur = bossDisc.rotDuration;
        foreach (var source in Host.AllInChildren<AudioSource>(inactive: true))
        {
            source.Group = SoundManager.instance.mixerGroupSFX;
            oriPitch[source] = source.Pitch;
        }
    }

    void SetAnimatorSpeeds(float speed)
    {
        // While it is stunned they stand still, and take the new speed afterwards.
        foreach (var animator in anims)
            if (IsStunned)
                preStun_animSpeed[animator] = speed;
            else
                animator.Speed = speed;
    }

    void SetMoverTempo(float tempo)
    {
        // Falls in a straight line, unlike the delays: from an original 1, tempo 1.2 gives 0.8,
        // while 1.8 would give 0.2 and is held at 0.5.
        if (campaignMove != null)
            campaignMove.moveDurMult = Math.Clamp(oriMoveDurMult + 1 - tempo, ShortestMove, 999);
        // campaignMove is set here, because FindTempoParts falls back on wkBossMove when it finds
        // no other mover.
        if (wkBossMove != null)
            wkBossMove.jumpDuration = oriJumpDur * campaignMove.moveDurMult;
        if (miniMove != null)
            (miniMove.rotSpeed, miniMove.nonLerpDegPerSec) = (oriRotSpeed * tempo, oriNonLerp * tempo);
    }

    IEnumerator<Wait> GrowAngrier()
    {
        while (true)
        {
            // The animation rate alone decides whether both rates grow. They are applied before
            // they are raised, so with steps of 0.01 and a base of 1 the first pass gives tempo
            // 1.01, the next 1.02, and the fiftieth 1.5. Growth follows the fields, even if
            // SetAngry began with a higher rate.
            if (curAngryRateAnim > 0)
            {
                SetAnimSpeedMult(0);
                SetBulletSpeedMult(-1);
                curAngryRateAnim += angryIncrAnim;
                curAngryRateBullet += angryIncrBullet;
            }
            yield return 1;
        }
    }
}
