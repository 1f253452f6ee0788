/*
 * Fades the ship out and back through one number, cloakAlpha, which Cloak tweens and ShowLook
 * turns into the tint and dissolve of a look shared by the ship's sprites and images. Evade goes
 * down and up again by itself, whereas TweenStartEvade goes down and stays there until
 * TweenStopEvade or StopEvade. EvadeFixedDuration adds an end time and a routine to that second
 * way. SwapEvadeMats must have handed the shared look to a ship before a fade can show on it.
 */
namespace Torvane;

/// <summary>For a while the ship is half there, and small hits pass through it: after one that it dodged, or under a cloak.</summary>
public partial class Player
{
    public const float EVADE_DEFAULT_TWEEN_DUR = 0.5f;

    const float ScrollTime = 0.66f, ScrollTimeOfShip14 = 0.5f, HolesAtMost = 0.3f;

    public float evadeEndTime;
    public Routine corEndEvade;
    public Tween twnEvade;

    /// <summary>What all the ship's pictures are drawn with: they vanish, and blink, as one.</summary>
    public Look newEvadeSwapMat;
    public bool evadeMatInstanced;
    public List<SpriteRenderer> evadeMatExcludeSprs = [];
    public Sound acEvade = "Cloak";
    public float evadeCloakMin = 0.38f, defaultEvadeDur = 1;

    bool _isEvading;
    Tween twnScroll;

    public bool isEvading
    {
        get => _isEvading;
        // The skin is told the new and the old value, so this call has to come before the field
        // changes.
        set
        {
            if (WKShipSkin.instance != null)
                WKShipSkin.instance.OnSetEvade(value, _isEvading);
            _isEvading = value;
        }
    }

    /// <summary>1 is there, 0 gone.</summary>
    public float cloakAlpha { get; set; } = 1;

    /// <summary>The ship dodges a hit.</summary>
    public void Evade(float dur, bool showText)
    {
        // A dodge during another one is dropped: it neither restarts nor lengthens the fade.
        if (isEvading)
            return;
        if (showText)
            Battle.PlayEvadeEffect(Transform.Position);
        SoundManager.Instance.PlaySoundFx(acEvade);
        isEvading = true;
        ScrollEvadeMat();
        // Half the time down, half back: with dur 1 and a minimum of 0.38 the ship is faintest
        // after 0.5 seconds and whole after 1.
        Cloak(evadeCloakMin, dur / 2, Ease.OutQuint, () => Cloak(1, dur / 2, Ease.InCubic, StopEvade));
    }

    /// <summary>Ignored while a longer one runs.</summary>
    public void EvadeFixedDuration(float duration, EvadeType type)
    {
        // A duration of 3 gives 2.5 here, and the call is refused if evadeEndTime is still 2.5
        // seconds or more away. A refused call does not reach the gear effects below either.
        var held = duration - EVADE_DEFAULT_TWEEN_DUR;
        if (evadeEndTime >= Time.Now + held)
            return;
        if (type == EvadeType.Cloak)
        {
            if (BattleGearManager.HasModByLevel(weaponLevel, BattleGearType.DMG, 0))
                SuperPower(false, SuperTime - Gear.barrSupDur, 0);
            if (BattleGearManager.HasModByLevel(weaponLevel, BattleGearType.DMG, 1))
                ForceSendPVPSkill();
        }
        evadeEndTime = (float)Time.Now + held;
        TweenStartEvade(EVADE_DEFAULT_TWEEN_DUR);
        Restart(ref corEndEvade, CorEndEvade(held));
    }

    public void TweenStartEvade(float dur)
    {
        SoundManager.Instance.PlaySoundFx(acEvade);
        // The reset puts cloakAlpha back to 1 and stops the scrolling, so it has to precede the
        // new fade and ScrollEvadeMat.
        if (isEvading)
            StopEvade();
        isEvading = true;
        Cloak(evadeCloakMin, dur, Ease.OutQuint, null);
        ScrollEvadeMat();
    }

    public void TweenStopEvade(float dur)
    {
        if (isEvading)
            Cloak(1, dur, Ease.InCubic, () =>
            {
                StopEvade();
                // A full barrier is spent once the fade is over. Without the test for a maximum
                // above 0, 0 of 0 would count as full.
                if (BarrierVersion == Cloaks && barrierFullMaxHp > 0 && barrierHp >= barrierFullMaxHp)
                    barrierHp = 0;
            });
    }

    public void StopEvade()
    {
        isEvading = false;
        twnEvade.Stop();
        twnScroll.Stop();
        cloakAlpha = 1;
    }

    public void InitEvadeMat()
    {
        // The sprites hold this very instance; a second copy would leave them with a look that
        // ShowLook no longer writes to.
        if (evadeMatInstanced)
            return;
        newEvadeSwapMat = newEvadeSwapMat?.Copy() ?? new();
        evadeMatInstanced = true;
    }

    public void SwapEvadeMats()
    {
        foreach (var ship in playerType)
            if (ship != null)
                SwapEvadeMats(ship);
    }

    /// <summary>Effects, and parts that glow, keep their own look.</summary>
    public void SwapEvadeMats(SceneObject ship)
    {
        InitEvadeMat();
        foreach (var sprite in ship.AllInChildren<SpriteRenderer>(inactive: true))
            if (sprite.Look is null or { Additive: 0, Flash: 0, Glow: 0 } && sprite.Host.Tag != "Effect" && sprite.Get<SpriteGlowEffect>() == null
                && !evadeMatExcludeSprs.Contains(sprite))
                sprite.Look = newEvadeSwapMat;
        foreach (var image in ship.AllInChildren<Image>(inactive: true))
            if (image.Host.Tag != "Effect")
                image.Look = newEvadeSwapMat;
        if (enableGlitchEffect)
            ship.InChildren<WKShipSkin>(inactive: true)?.SetupGlitchEffect();
    }

    public void ScrollEvadeMat()
    {
        // The loop has no end of its own, so the old one must be stopped before its handle is
        // replaced.
        twnScroll.Stop();
        if (newEvadeSwapMat != null)
            twnScroll = Tweens.Drive(this, 0, -1, Ship == Ship14 ? ScrollTimeOfShip14 : ScrollTime, v => newEvadeSwapMat.DissolveOffset = new(0, v))
                .With(Ease.Linear).Loop(-1);
    }

    void Cloak(float to, float dur, Ease ease, Action then)
    {
        // Only one tween may write cloakAlpha. The new one starts from the present value, so a
        // fade turned round midway does not jump.
        twnEvade.Stop();
        twnEvade = Tweens.Drive(this, cloakAlpha, to, dur, v => cloakAlpha = v).With(ease).Then(then);
    }

    /// <summary>The ship blinks as long as nothing can hurt it. Else it looks as its skin does.</summary>
    void ShowLook()
    {
        if (newEvadeSwapMat == null)
            return;
        // The cosine swings the factor between 0.4 and 1.
        var blink = isInvul && GameManager.state == GameManager.State.Playing ? 0.7f + 0.3f * MathF.Cos((float)Time.Now * BlinkRate * MathF.Tau) : 1;
        var skin = playerCtrl.currentWKShipSkin;
        var (tint, colours) = (skin?.look.Tint ?? Color.White, skin?.customizableColorChanges.FirstOrDefault());
        newEvadeSwapMat.Tint = tint.Fade(tint.A * blink * cloakAlpha);
        // At a cloakAlpha of 0.38 this is 0.62 * 0.3, about 0.19.
        newEvadeSwapMat.Dissolve = (1 - cloakAlpha) * HolesAtMost;
        (newEvadeSwapMat.Hue, newEvadeSwapMat.Grey) = (colours?.Hue ?? 0, colours?.Grey ?? 0);
        // While a glitch runs, its values in the look must not be overwritten with the skin's.
        if (GlitchManager.instance is not { IsGlitching: true })
            newEvadeSwapMat.Glitch = skin?.look.Glitch ?? default;
    }
}
