/*
 * Turns hits into random jumps for as long as isGlitching is set. StartGlitching sets the flag,
 * the end time and the invulnerability, and starts the countdown routine; a timer later clears the
 * flag. TakeHit asks for the flag before it asks for invulnerability, so a hit in that time ends
 * in TeleportOnGetHit. Both effects go through one GlitchManager, found or created on first use
 * and kept in a static field.
 */
namespace Torvane;

/// <summary>A super wing makes the ship break up like a bad signal: nothing hurts it, and what hits it throws it elsewhere.</summary>
public partial class Player
{
    const float EffectTime = 1, Jump = 2.5f;

    public static readonly bool enableGlitchEffect = true;
    public const float glitchDuration = 0.5f;
    public static SceneObject glitchManagerObj;

    public bool isGlitching;
    public float glitchEndTime;
    public Routine glitchRoutine;
    public Label txtGlitchTime;

    public void StartGlitching()
    {
        if (isGlitching)
            return;
        PlayGlitchEffect(EffectTime, true);
        isGlitching = true;
        var times = PvpConfig.instance.glitchTime;
        // Stars count from 1 and the list from 0, and the clamp holds both ends: with three
        // entries, 0 or 1 star takes the first and 5 stars take the last. The list must not be
        // empty.
        var duration = times[Math.Clamp(ItemManager.GetSuperWingStar(SuperWings.Eggbit) - 1, 0, times.Count - 1)];
        // Set before the routine starts, because GlitchCoroutine counts down to it.
        glitchEndTime = (float)Time.Now + duration;
        StartGlitchRoutine();
        SetInvul(duration);
        // The jumps end EffectTime before the invulnerability does, so the closing effect still
        // plays under protection. The timer is not the ship's own, hence the check that the ship
        // still exists.
        TimerManager.inst.WaitForTime(duration - EffectTime, () =>
        {
            if (IsDestroyed)
                return;
            isGlitching = false;
            PlayGlitchEffect(EffectTime, true);
        });
    }

    public void StartGlitchRoutine() => Restart(ref glitchRoutine, GlitchCoroutine());

    /// <param name="duration">0 is the usual time.</param>
    public void PlayGlitchEffect(float duration, bool playSound)
    {
        if (!enableGlitchEffect)
            return;
        InitGlitchManager();
        GlitchManager.instance.TriggerGlitchEffect(duration > 0 ? duration : glitchDuration);
        Log.Info("PlayGlitchEffect " + Time.Now);
        if (playSound)
            SoundManager.Instance.PlaySoundFx(SoundManager.Instance.acGlitch);
    }

    public void PlayTeleportEffect(float duration, float flashIntensity)
    {
        if (!enableGlitchEffect)
            return;
        InitGlitchManager();
        GlitchManager.instance.TriggerTeleportEffect(duration > 0 ? duration : glitchDuration, flashIntensity);
        Log.Info("PlayTeleportEffect " + Time.Now);
        SoundManager.Instance.PlaySoundFx(SoundManager.Instance.acGlitch);
    }

    public void InitGlitchManager()
    {
        if (enableGlitchEffect && glitchManagerObj == null)
            glitchManagerObj = (GlitchManager.instance ?? Singletons.Create<GlitchManager>(nameof(GlitchManager))).Host;
    }

    public void TeleportOnGetHit()
    {
        // Up to 2.5 each way on both axes, then passed through InField.
        Transform.Position = PlayerController.InField(Transform.Position + new Vector2(Rand.Range(-Jump, Jump), Rand.Range(-Jump, Jump)));
        PlayTeleportEffect(0.5f, 0.8f); // one sees where it has gone
    }
}
