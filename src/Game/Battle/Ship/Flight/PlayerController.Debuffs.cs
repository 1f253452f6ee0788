/*
 * Keeps the timed debuffs of the ship. ApplyDebuff stores the time left, plays the effect on the
 * ship and lets Begin start what is special to the kind; StepDebuffs counts down once a frame, and
 * RemoveDebuff undoes the kind when its time is over. Stun, the blocked weapon and the sweep of
 * enemy bullets have timers of their own beside these, and a stun also blocks the weapon. Screen
 * effects are made once per type and kept, with their hiding timed on the battle's manager. The
 * physics step measures the ship's movement, from which OnShake sheds goo.
 */
namespace Torvane;

/// <summary>What enemies do to the ship for a while: it moves, steers or fires worse, or not at all.</summary>
public partial class PlayerController
{
    public const float defaultDebuffDur = 9;

    public Sound acStun = "Zap";
    public Vector2 velocity;                    // the way of the last physics step
    public float velocityX;
    public Dictionary<ScreenEffect, SceneObject> screenEffects = [];
    public string screenEffectPath = "WK/ScreenEffect/", debuffEffectPath = "WK/Debuffs/";
    public Dictionary<PlayerDebuff, bool> debuffStatus = [];
    /// <summary>
    /// Seconds left. Above 0 the debuff runs, from there down to -1 it has run out but is not yet
    /// undone, and -1 means removed.
    /// </summary>
    public Dictionary<PlayerDebuff, float> debuffDuration = [];
    public Dictionary<PlayerDebuff, Particles> debuffEffects = [];
    public SceneObject fxBeFrozen;
    public bool isFrozen, isSlow;
    public float stunDur, curWeaponFrozenDur = -1, slowMult = 0.2f;
    public float destroyEbullDur, destroyEbullRadius;
    public int maskEbull = Layers.Mask(Layers.EnemyBullet);
    public Vector2 fearMoveDirection;           // where a ship that is afraid drifts
    public Vector2 lastPosition;
    public List<PlayerDebuff> debuffKeys = [];  // the kinds that have come so far
    public Dictionary<ScreenEffect, Routine> screenEffectCors = [];
    public Routine corRandomizeFearDirection;
    public float miniStunCooldown, lastMiniStun;

    readonly List<Hit> destroyEbullHits = [];

    /// <summary>Blocks the weapon; a shorter time than is left changes nothing.</summary>
    public void FreezeWeapon(float dur)
    {
        if (BattleMode.Current.HasRunArms || dur <= curWeaponFrozenDur)
            return;
        // Tested before the new time is stored, so the sound comes when the weapon jams and not
        // when a running block grows longer.
        if (curWeaponFrozenDur <= 0)
            SoundManager.Instance.PlaySoundFx("BrokenGun");
        curWeaponFrozenDur = dur;
        if (fxBeFrozen != null)
            fxBeFrozen.SetActive(true);
        isFrozen = true;
        if (player != null)
            player.RefreshFrozenStatus();
    }

    /// <summary>Destroys the enemy bullets above the ship for a while.</summary>
    public void SetDestroyEbullByRaycast(float dur, float radius) => (destroyEbullDur, destroyEbullRadius) = (dur, radius);

    public void StopDestroyEbullByRaycast() => destroyEbullDur = 0;

    /// <param name="customCharFx">The effect on the ship, where it is not the usual one.</param>
    /// <param name="canStack">Replaces a shorter one of its kind; otherwise the first has to end.</param>
    public void ApplyDebuff(PlayerDebuff type, float duration, Template customCharFx = null, bool canStack = false)
    {
        if (!canStack && GetDebuffDur(type) > 0)
            return;
        // The longer time wins and they do not add up: with 3 s left, 5 gives 5 and 2 leaves 3.
        // The parameter takes the result too, so Begin times its effects by what is really left.
        debuffDuration[type] = duration = Math.Max(GetDebuffDur(type), duration);
        debuffStatus[type] = true;
        // Made once per kind and played again later. A missing template is stored as null, which
        // spares loading it each time.
        if (!debuffEffects.TryGetValue(type, out var effect))
        {
            var template = customCharFx ?? Content.Load(debuffEffectPath + type);
            debuffEffects.Add(type, effect = template?.Make(parent: mTransform).InChildren<Particles>(inactive: true));
        }
        effect?.Play();
        // A new list instead of a change to the old one: a StepDebuffs loop under way finishes on
        // its own list, and a kind that is new joins in the next frame.
        debuffKeys = [.. debuffDuration.Keys];
        Begin(type, duration);
    }

    public void RemoveDebuff(PlayerDebuff type)
    {
        debuffStatus[type] = false;
        // Tells Step that the end has been dealt with. A time that just ran out, say -0.006, is
        // still above it.
        debuffDuration[type] = -1;
        if (debuffEffects.TryGetValue(type, out var effect))
            effect?.Stop();
        switch (type)
        {
            case PlayerDebuff.Slow:
                isSlow = false;
                break;
            case PlayerDebuff.Fear:
                // ApplyForcedMovement takes zero for no drift. The routine that turns the
                // direction ends by itself at its next round, as no time is left.
                fearMoveDirection = default;
                break;
            case PlayerDebuff.Corroded:
                if (player != null)
                    player.gooAmount = player.gooInFrame = 0; // also what this frame has brought already
                HideScreenEffect(ScreenEffect.Corroded);
                break;
        }
    }

    public void RemoveAllDebuffs()
    {
        // Walks a copy, because RemoveDebuff writes to the same dictionary.
        foreach (var type in debuffStatus.Keys.ToArray())
            RemoveDebuff(type);
    }

    public bool HasDebuff(PlayerDebuff id) => debuffStatus.GetValueOrDefault(id);

    /// <summary>
    /// Gives 0 for a kind that has not come yet and -1 after removal, so test for more than 0.
    /// </summary>
    public float GetDebuffDur(PlayerDebuff id) => debuffDuration.GetValueOrDefault(id);

    /// <summary>The ship neither moves nor fires. A shorter time than is left changes nothing.</summary>
    public void ApplyStun(float dur)
    {
        if (dur < stunDur)
            return;
        SoundManager.Instance.PlaySoundFx(acStun);
        stunDur = dur;
        FreezeWeapon(dur);
    }

    public void TryApplyMiniStun()
    {
        if (Time.Now < lastMiniStun + miniStunCooldown)
            return;
        var stun = WKElementManager.DISRUPTED_MINISTUN_DURATION.GetRandomWithin();
        ApplyStun(stun);
        // The pause counts from the end of the stun: a stun of 0.5 s and a pause of 2 s put the
        // next one 2.5 s after this one began.
        miniStunCooldown = stun + WKElementManager.DISRUPTED_MINISTUN_COOLDOWN.GetRandomWithin();
        lastMiniStun = (float)Time.Now;
    }

    public void BreakFrozen()
    {
        if (!isFrozen)
            return;
        // Puts the timer at rest; while it lies between -1 and 0, StepDebuffs calls this method.
        curWeaponFrozenDur = -1;
        ThawWeapon();
    }

    public IEnumerator<Wait> WaitHideFrozen(float dur)
    {
        yield return dur;
        ThawWeapon();
    }

    /// <param name="duration">0 shows it until it is hidden.</param>
    public void ShowScreenEffect(ScreenEffect type, float duration)
    {
        if (!screenEffects.TryGetValue(type, out var effect))
            screenEffects.Add(type, effect = Content.Load(screenEffectPath + type)?.Make(parent: Camera.Main?.Transform));
        if (effect == null)
            return;
        if (effect.InChildren<Particles>(inactive: true) is { } particles)
        {
            particles.Play();
            // Without this, the timer of an earlier showing would stop the particles of the new
            // one too soon.
            Battle.Halt(screenEffectCors.GetValueOrDefault(type));
            if (duration > 0)
                screenEffectCors[type] = Battle.Run(HideScreenEffect(duration, particles));
        }
        if (effect.InChildren<Animator>(inactive: true) is not { } animator)
            return;
        // Fits the clip to the time, with 9 s as normal speed: 4.5 s plays it at 2, 18 s at 0.5.
        if (duration > 0)
            animator.Speed = defaultDebuffDur / duration;
        animator.Play("Effect", 0);
    }

    public void HideScreenEffect(ScreenEffect type)
    {
        if (screenEffects.TryGetValue(type, out var effect) && effect != null)
        {
            effect.InChildren<Particles>(inactive: true)?.Stop();
            // An effect that is not in its main state gets no trigger, and the speed goes back to
            // 1 so that the way out is not stretched or hurried.
            if (effect.InChildren<Animator>(inactive: true) is { State: "Effect" } animator)
            {
                animator.Speed = 1;
                animator.Pull("Out");
            }
        }
        Battle?.Halt(screenEffectCors.GetValueOrDefault(type));
    }

    public void StopAllScreenEffects()
    {
        foreach (var type in screenEffects.Keys)
            HideScreenEffect(type);
    }

    public void StartRandomizeFearDirection()
    {
        // Ends the routine of an earlier fear, or two would turn the ship by turns.
        Halt(corRandomizeFearDirection);
        corRandomizeFearDirection = Run(CorRandomizeFearDirection());
    }

    public void RandomizeFearDirection()
    {
        // Any angle of the full circle; sine and cosine give a vector of length 1, so the speed is
        // the same in each direction.
        var (sin, cos) = MathF.SinCos(Rand.Range(0, MathF.Tau));
        fearMoveDirection = new Vector2(cos, sin) * ShipConfig.instance.s14k3spd;
    }

    public void ApplyForcedMovement()
    {
        if (fearMoveDirection.LengthSquared() >= 1e-10f)
            Move(fearMoveDirection * Time.Delta);
    }

    /// <summary>Changing the direction shakes goo off, the faster the more.</summary>
    public void OnShake(float power)
    {
        const float Clean = 0.01f;
        if (WKAttack_StickyBlob.IsPlayerInNoShakeZone() || player == null || player.gooAmount <= 0)
            return;
        // One turn sheds at most gooMaxShakeDec, however hard it is. A rest of 0.01 or less ends
        // the whole debuff.
        player.gooAmount -= Math.Clamp(Player.gooShakeMult * power, 0, Player.gooMaxShakeDec);
        if (player.gooAmount <= Clean)
            RemoveDebuff(PlayerDebuff.Corroded);
    }

    /// <summary>Sweeps the enemy bullets above the ship away, once.</summary>
    public void DestroyEbullByRaycast()
    {
        const float Height = 14;
        // Casts a circle straight up from the ship, so bullets below it are spared, as are those
        // that ignore destroyers.
        Physics.CastCircle(mTransform.Position, destroyEbullRadius, new(0, 1), Height, maskEbull, destroyEbullHits);
        foreach (var hit in destroyEbullHits)
            if (hit.Object.Get<EBull>() is { canIgnoreDestroyers: false } bullet)
                bullet.DestroyByDestroyer();
    }

    protected override void OnPhysicsStep()
    {
        var at = mTransform.Position;
        var before = velocityX;
        // The first step has nothing to compare with; the way from the origin would pass for a
        // huge speed.
        if (lastPosition != default)
        {
            velocity = at - lastPosition;
            velocityX = velocity.X;
        }
        lastPosition = at;
        // Only a direct reversal counts: from 0.2 to -0.1 shakes with 0.3, while from 0.2 to 0
        // does nothing, and neither does the step from 0 to -0.1.
        if (before != 0 && Math.Sign(before) == -Math.Sign(velocityX))
            OnShake(Math.Abs(velocityX - before));
    }

    /// <summary>No kind is active when the battle begins.</summary>
    void ClearDebuffs()
    {
        // Gives every kind an entry, so RemoveAllDebuffs later reaches also those that never came.
        foreach (var type in Enum.GetValues<PlayerDebuff>())
            debuffStatus[type] = false;
    }

    /// <summary>Once a frame: counts all of them down.</summary>
    void StepDebuffs()
    {
        foreach (var type in debuffKeys)
            Step(type);
        if (stunDur > 0)
            stunDur -= Time.Delta;
        // A time that has run out is undone in the next frame by BreakFrozen, which sets -1, and
        // from then on neither branch applies.
        if (curWeaponFrozenDur > 0)
            curWeaponFrozenDur -= Time.Delta;
        else if (curWeaponFrozenDur > -1)
            BreakFrozen();
        if (destroyEbullDur <= 0)
            return;
        destroyEbullDur -= Time.Delta;
        DestroyEbullByRaycast();
    }

    void Step(PlayerDebuff type)
    {
        // The entry exists, since debuffKeys is copied from this dictionary and RemoveDebuff
        // overwrites entries without taking them out.
        var left = debuffDuration[type];
        if (left <= 0)
        {
            if (left > -1)
                RemoveDebuff(type);
            return;
        }
        debuffDuration[type] = left - Time.Delta;
        // Goo grows by time and not by frame, so the frame rate does not matter. Mini stuns are
        // tried each frame and held back by their own cooldown.
        if (type == PlayerDebuff.Corroded)
            player.AddGooInFrame(Player.gooPerSec * Time.Delta, false);
        else if (type == PlayerDebuff.Disrupted)
            TryApplyMiniStun();
    }

    void Begin(PlayerDebuff type, float duration)
    {
        switch (type)
        {
            case PlayerDebuff.Disoriented:
                ShowScreenEffect(ScreenEffect.Blind, duration);
                break;
            case PlayerDebuff.Jammed:
                ShowScreenEffect(ScreenEffect.Jammed, duration);
                SoundManager.Instance.PlaySoundFx("BrokenGun");
                break;
            case PlayerDebuff.Corroded:
                ShowScreenEffect(ScreenEffect.Corroded, duration);
                break;
            case PlayerDebuff.Disrupted:
                ShowScreenEffect(ScreenEffect.Disrupted, duration);
                player?.ForceDeactivateShield();
                break;
            case PlayerDebuff.Fear:
                ShowScreenEffect(ScreenEffect.Disrupted, duration);
                // Relies on ApplyDebuff having stored the time already, as the routine's loop ends
                // at once when Fear has none left.
                StartRandomizeFearDirection();
                break;
            case PlayerDebuff.Slow:
                isSlow = true;
                ShowScreenEffect(ScreenEffect.Slowed, duration);
                break;
            case PlayerDebuff.Stun:
                ShowScreenEffect(ScreenEffect.Stun, duration);
                ApplyStun(duration);
                break;
        }
    }

    void ThawWeapon()
    {
        isFrozen = false;
        player?.RefreshFrozenStatus();
        fxBeFrozen?.SetActive(false);
    }

    /// <summary>While the ship is afraid it drifts another way every now and then.</summary>
    IEnumerator<Wait> CorRandomizeFearDirection()
    {
        while (GetDebuffDur(PlayerDebuff.Fear) > 0)
        {
            RandomizeFearDirection();
            yield return ShipConfig.instance.s14k3int;
        }
    }

    /// <summary>Runs on the battle's manager, which outlives the ship.</summary>
    static IEnumerator<Wait> HideScreenEffect(float dur, Particles ps)
    {
        yield return dur;
        // The effect may be gone by the time the wait is over.
        if (ps != null)
            ps.Stop();
    }
}
