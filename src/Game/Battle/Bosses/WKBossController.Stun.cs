/*
 * Holds the boss still during a stun and sets it going again afterwards. ApplyStun stores animator
 * speeds, running spins, the beam flag, the mover's multiplier and burning effects in the preStun
 * fields before it changes them; RemoveStun writes them back and empties the collections. The
 * entries of preStun_animSpeed double as the stunned flag behind IsStunned, and SetAnimatorSpeeds
 * writes new tempos into them meanwhile.
 */
namespace Torvane;

/// <summary>A stun freezes all of the boss as it stands, and gives everything back afterwards.</summary>
public partial class WKBossController
{
    const float StunVolume = 0.5f, StunFade = 0.3f;

    public Sound acStunStart;
    public AudioSource asStunned;
    public SceneObject[] activateOnStunned = [], deactivateOnStunned = [];
    public Particles[] psStunned = [];
    public Particles[] psLife = [];        // burn only while it is awake

    // What the stun has changed; the first is empty while there is none.
    readonly Dictionary<Animator, float> preStun_animSpeed = [];
    readonly List<WKSpin> preStun_mGSpins = [];
    readonly List<Particles> preStun_psLifePlaying = [];
    bool preStun_usingBeam;
    float preStun_miniMoveMult;
    Tween twnAsStunned;

    public override void ApplyStun(float duration)
    {
        if (isPlayingDieAnim)
            return;
        base.ApplyStun(duration);
        // A further stun reaches only the base. Saving again would store the frozen values, such
        // as speed 0, as the ones to return to.
        if (IsStunned)
            return;
        foreach (var effect in psStunned)
            effect.Play();
        foreach (var animator in anims)
        {
            preStun_animSpeed[animator] = animator.Speed;
            animator.Speed = 0;
        }
        foreach (var spin in mGSpins)
        {
            if (spin.On)
                preStun_mGSpins.Add(spin);
            // Cleared before the switch, so that turning the spin off now and on again later does
            // not act on them.
            spin.zeroOnEnable = spin.zeroOnDisable = false;
            spin.On = false;
        }
        if (wkBossMove != null)
            wkBossMove.StopMoving(false);
        // Stored first, so that a beam in use before the stun still counts as in use after it.
        preStun_usingBeam = isUsingBeam;
        isUsingBeam = true;
        if (miniMove != null)
        {
            preStun_miniMoveMult = miniMove.speedMult;
            miniMove.speedMult = 0;
        }
        foreach (var effect in psLife)
            if (effect.IsPlaying)
            {
                preStun_psLifePlaying.Add(effect);
                effect.Stop();
            }
        SetAll(activateOnStunned, true);
        SetAll(deactivateOnStunned, false);
        if (asStunned != null)
        {
            // A fade still running from the last stun would pull the volume to 0 and stop the
            // sound.
            twnAsStunned.Stop();
            asStunned.Volume = StunVolume;
            asStunned.Play();
        }
        if (acStunStart != null)
            SoundManager.instance.PlaySoundFx(acStunStart);
    }

    public override void RemoveStun()
    {
        base.RemoveStun();
        if (!IsStunned)
            return;
        foreach (var effect in psStunned)
            effect.Stop();
        // These can differ from the speeds at the start, since a tempo set during the stun
        // replaces them.
        foreach (var (animator, speed) in preStun_animSpeed)
            animator.Speed = speed;
        preStun_animSpeed.Clear();
        foreach (var spin in preStun_mGSpins)
            spin.On = true;
        preStun_mGSpins.Clear();
        isUsingBeam = preStun_usingBeam;
        if (miniMove != null)
            miniMove.speedMult = preStun_miniMoveMult;
        if (wkBossMove != null)
            wkBossMove.OnCompleteMove();
        // Effects that were not burning before stay off, and so do those no longer listed in
        // psLife.
        foreach (var effect in preStun_psLifePlaying)
            if (psLife.Contains(effect))
                effect.Play();
        preStun_psLifePlaying.Clear();
        SetAll(activateOnStunned, false);
        SetAll(deactivateOnStunned, true);
        if (asStunned != null)
            twnAsStunned = Tweens.Drive(asStunned, () => asStunned.Volume, volume => asStunned.Volume = volume, 0, StunFade).Then(asStunned.Stop);
    }
}
