/*
 * Keeps the passing conditions of an enemy and the effects that show them. Stun, slow, burn and
 * interference are seconds left, which OnFrame runs down through CountStatusesDown and
 * CountEmpDown; at zero the matching Remove or WearOff method restores the enemy and sets -1.
 * Elemental statuses and invincibility hold the game time at which they end, so nothing has to
 * count them. Rupture and damage over time run as routines that must be halted before another is
 * started. The attached effects come from a pool, so an entry counts only while its effect still
 * follows this enemy.
 */
namespace Torvane;

/// <summary>What may be done to an enemy for a while: stun, slow, burn, rupture, interference, damage over time, invincibility.</summary>
public partial class Enemy
{
    /// <summary>Seconds between two bites of what hurts over time.</summary>
    public const float appliedDoT_interval = 0.1f;

    const float DebuffTime = 5, ChillFactor = 0.5f, ChilledFireFactor = 0.75f;

    // Seconds left; -1 is none.
    public float stunDuration = -1, slowedDuration = -1, burnedDuration = -1, curEmpDur = -1;

    public ElementalStatus eleStatus;
    /// <summary>
    /// End times on the clock of Time.Now, not seconds left.
    /// </summary>
    public Dictionary<ElementalStatus, float> statusExpireTimes = [];
    public bool isRuptured;
    public bool bull6_injExp;              // bursts when it goes
    public float invincibleExpireTime;
    /// <summary>
    /// Seconds still to hurt, and the damage of one bite; HurtOverTime reads both anew at each
    /// bite.
    /// </summary>
    public float appliedDoT_dur, appliedDoT_dmg;
    public int deadFragBuffs;

    /// <summary>The effects that follow it, by name.</summary>
    public Dictionary<string, WKEffectAttacher> attachedEffects = [];

    public Particles fxTickingTimeBomb;

    Routine corRuptured, corAppliedDoT;
    float tickingRate;

    public bool isInvincible => Time.Now < invincibleExpireTime;

    /// <summary>Shows an effect that follows the enemy until it is removed, or for so many seconds; -1 is for ever.</summary>
    public void AttachEffect(string effectName, float detachDelay)
    {
        // An effect that still follows is kept and only gets a new delay, so repeated hits do not
        // pile up copies. One that has gone back to the pool or serves another enemy is replaced.
        if (!attachedEffects.TryGetValue(effectName, out var effect) || !Follows(effect))
            attachedEffects[effectName] = effect = PoolUtils.Spawn<WKEffectAttacher>(effectName, VisualTransform.Position);
        if (effect == null)
            return;
        effect.target = Transform;
        effect.detachDelay = detachDelay;
    }

    public void RemoveAttachedEffect(string effectName)
    {
        // The pool may have handed the effect to another enemy since, and detaching it would strip
        // that one.
        if (!attachedEffects.TryGetValue(effectName, out var effect) || effect == null || effect.target != Transform)
            return;
        effect.Detach();
        attachedEffects.Remove(effectName);
    }

    public void RemoveAllAttachedEffects()
    {
        foreach (var effect in attachedEffects.Values)
            if (Follows(effect))
                effect.Detach();
        attachedEffects.Clear();
    }

    /// <summary>
    /// The flag stays set after the time has run out, so the end time decides. It is looked up by
    /// the exact value: a combination of flags is found only if it was added as that combination.
    /// </summary>
    public bool HasElementalStatus(ElementalStatus status) =>
        (eleStatus & status) != 0 && statusExpireTimes.TryGetValue(status, out var end) && Time.Now < end;

    public void AddElementalStatus(ElementalStatus status, float duration)
    {
        eleStatus |= status;
        var end = (float)Time.Now + duration;
        // A shorter dose never cuts a longer one. With an end at 15, two seconds added at 12 would
        // end at 14 and are dropped.
        if (duration <= 0 || statusExpireTimes.TryGetValue(status, out var before) && end <= before)
            return;
        statusExpireTimes[status] = end;
        if (status == ElementalStatus.Wet)
            AttachEffect("EnemyWetEffect", duration);
    }

    public virtual void ApplyStun(float duration) => stunDuration = Math.Max(stunDuration, duration);

    public virtual void RemoveStun() => stunDuration = -1;

    /// <summary>A weaker or shorter slow never replaces a stronger or longer one.</summary>
    public virtual void ApplySlowed(float duration, float spdMult)
    {
        // The duration is measured against what is left, not against the first dose. An equal
        // speed factor passes, so the same chill can be renewed.
        if (duration <= slowedDuration || checkFrozen || spdMult > currentSpeedMult)
            return;
        slowedDuration = duration;
        SetMoveSpeedMult(spdMult);
        // Fire suffers more than movement: a factor of 0.5 leaves half the speed, but 0.5 * 0.75 =
        // 0.375 of the fire rate.
        SetFireRateMult(spdMult * ChilledFireFactor);
        AttachEffect("EnemyChilledEffect", duration);
    }

    public virtual void RemoveSlowed()
    {
        slowedDuration = -1;
        SetMoveSpeedMult(UsualSpeed);
        SetFireRateMult(UsualFireRate);
        RemoveAttachedEffect("EnemyChilledEffect");
    }

    /// <summary>What burns is hurt more by everything.</summary>
    public virtual void ApplyBurned(float duration, float dot)
    {
        // With 3 seconds left a new burn of 5 starts over at 5; one of 2 is ignored.
        if (duration <= burnedDuration)
            return;
        burnedDuration = duration;
        AttachEffect("EnemyBurnedEffect", duration);
    }

    public virtual void RemoveBurned()
    {
        burnedDuration = -1;
        RemoveAttachedEffect("EnemyBurnedEffect");
    }

    public virtual void ApplyRuptured(float duration)
    {
        // Otherwise the first routine would clear isRuptured at its own end, in the midst of the
        // new rupture. The newest duration counts, even if it is shorter.
        Halt(corRuptured);
        corRuptured = Run(Rupture(duration));
        AttachEffect("EnemyRupturedEffect", duration);
    }

    public virtual void ApplyInjectedExplosion()
    {
        bull6_injExp = true;
        AttachEffect("EnemyInjExpEffect", -1);
    }

    /// <summary>Interference: no shots and no shield.</summary>
    public void GotHitByEMP(float empDur)
    {
        if (boss)
            return;
        curEmpDur = Math.Max(curEmpDur, empDur);
        // Has no end of its own, since further hits may lengthen the time; WearOffEMP takes it
        // away.
        AttachEffect("EnemyEmpEffect", -1);
        DisruptShield();
        PauseAllShotCtrls(true);
    }

    public void WearOffEMP()
    {
        // Also called whenever the enemy is enabled or disabled, where without interference there
        // is nothing to undo.
        if (curEmpDur <= -1)
            return;
        curEmpDur = -1;
        RemoveAttachedEffect("EnemyEmpEffect");
        PauseAllShotCtrls(false);
    }

    public void PauseAllShotCtrls(bool isPaused)
    {
        foreach (var control in allShotCtrls)
            control.isShotRoutinePaused = isPaused;
    }

    /// <summary>Spreads damage over some seconds. A second dose goes on with the first one's kind of damage.</summary>
    public void ApplyDoT(float totalDmg, float dur, DamageType dmgType)
    {
        if (hp <= 0)
            return;
        // 50 damage over 5 seconds makes 50 * 0.1 / 5 = 1 a bite. The duration is a divisor and
        // must be above zero.
        appliedDoT_dmg = totalDmg * appliedDoT_interval / dur;
        if (appliedDoT_dur > 0 && corAppliedDoT is { Ended: false })
        {
            // The running routine picks up the new bite and time; what the first dose had left is
            // not added.
            appliedDoT_dur = dur;
            return;
        }
        AttachEffect("EnemyDoTEffect", -1);
        // After its last bite the old routine still waits once with no time left. Left alive, it
        // would see the new time and bite alongside the new one.
        Halt(corAppliedDoT);
        appliedDoT_dur = dur;
        corAppliedDoT = Run(HurtOverTime(dmgType));
    }

    public void StopDoT()
    {
        Halt(corAppliedDoT);
        // A halted routine never reaches its own clean-up, so the time and the effect are cleared
        // here.
        appliedDoT_dur = appliedDoT_dmg = 0;
        RemoveAttachedEffect("EnemyDoTEffect");
    }

    /// <summary>What a hit leaves behind besides its damage.</summary>
    public void ApplyDebuffs(float stunDuration, TemperatureState tempState)
    {
        if (hp <= 0)
            return;
        // This is the parameter, which hides the field of the same name. Bosses can be stunned,
        // but get neither burn nor chill.
        if (stunDuration > 0)
            ApplyStun(stunDuration);
        if (boss)
            return;
        if (tempState == TemperatureState.burned)
            ApplyBurned(DebuffTime, PlayerController.valueShip[ShipIndex] * (DecodeData.Get(GAMESTATE.POWER_UP_SHIP2 + (ShipIndex + 1)) * 0.5f + 1));
        else if (tempState == TemperatureState.chilled)
            ApplySlowed(DebuffTime, ChillFactor);
    }

    public void SetInvincible(float duration) => invincibleExpireTime = Math.Max(invincibleExpireTime, (float)Time.Now + duration);

    public void ShowTickingTimeBomb(float duration)
    {
        if (fxTickingTimeBomb == null)
        {
            fxTickingTimeBomb = Content.Load("WK/FxTickingTimeBomb")?.Make<Particles>(parent: Transform);
            if (fxTickingTimeBomb == null)
                return;
            // Remembered once, because TickFaster overwrites the rate and the effect is used
            // again.
            tickingRate = fxTickingTimeBomb.Rate;
        }
        fxTickingTimeBomb.Rate = tickingRate;
        fxTickingTimeBomb.Play();
        if (duration > 0)
            Run(TickFaster(duration));
    }

    bool Follows(WKEffectAttacher effect) => effect != null && effect.target == Transform && effect.Host.Active;

    /// <summary>
    /// Runs when a new life begins. Stun and slow are missing here because OnEnabled sets them to
    /// 0, which makes the next countdown call their Remove methods.
    /// </summary>
    void ResetStatuses()
    {
        burnedDuration = -1;
        eleStatus = ElementalStatus._NONE;
        statusExpireTimes.Clear();
        isRuptured = false;
        invincibleExpireTime = 0;
        EndShrink();
    }

    void CountStatusesDown()
    {
        if (CountDown(ref stunDuration))
            RemoveStun();
        if (CountDown(ref slowedDuration))
            RemoveSlowed();
        if (CountDown(ref burnedDuration))
            RemoveBurned();
    }

    void CountEmpDown()
    {
        if (CountDown(ref curEmpDur))
            WearOffEMP();
    }

    /// <summary>True once, when the time is up.</summary>
    static bool CountDown(ref float left)
    {
        // 0.01 left less a frame of 0.016 gives -0.006, which reports the end. The caller must
        // then set -1, or it would be reported again in the next frame; a field set to 0 ends at
        // once.
        if (left > 0)
            left -= Time.Delta;
        return left is <= 0 and > -1;
    }

    IEnumerator<Wait> Rupture(float duration)
    {
        isRuptured = true;
        if (Battle != null)
            Battle.PlayRuptureEffect(Transform.Position);
        yield return duration;
        isRuptured = false;
    }

    IEnumerator<Wait> HurtOverTime(DamageType dmgType)
    {
        while (appliedDoT_dur > 0)
        {
            // The first bite comes at once, and the wait follows it.
            TakeDamageByLazer(appliedDoT_dmg, 0, dmgType, 1);
            appliedDoT_dur -= appliedDoT_interval;
            yield return appliedDoT_interval;
        }
        RemoveAttachedEffect("EnemyDoTEffect");
    }

    IEnumerator<Wait> TickFaster(float duration)
    {
        const float Step = 0.2f;
        for (var left = duration; left > 0; left -= Step)
        {
            // Climbs from the usual rate towards ten times it: halfway through, 0.5 * 9 + 1 = 5.5
            // times.
            fxTickingTimeBomb.Rate = tickingRate * ((1 - left / duration) * 9 + 1);
            yield return Step;
        }
    }
}
