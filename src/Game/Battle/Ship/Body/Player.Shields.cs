using System.Globalization;

namespace Torvane;

/// <summary>The shields that protect the ship for a while: those of ships 8 and 12, of two wings, the bubble.</summary>
public partial class Player
{
    const float WingShieldFade = 0.9f;
    const int ChargingSkin = 4, OtherChargingSkin = 6;

    static readonly Color green = new(0, 1, 0), red = new(1, 0, 0);

    public float shieldUntil;

    /// <summary>Ship 9 prepares its wave, and the preparation protects it.</summary>
    public bool safeLifeShieldBomb;

    // The shields of ships 8 and 12 rest before they come again; while this is set only forced ones come.
    public bool checkActive;
    public bool shield8everActive, shield12everActive;      // in this battle
    public double ship8_shieldStartDmg;                     // the battle's damage when it came
    public float cooldownShield8, cooldownShield12;
    public Routine WaitShield8, WaitShield12, corDeactiveShield, corShip8Skin4ShieldCharge, WaitEffWings;
    public float targetShieldDeactivateTime;                // 0 while none is to go
    public SceneObject safeSpaceShip8, safeSpaceShip12;
    public bool isEvole12;                                  // ship 12 is evolved, and its shield thunders
    public SceneObject thunderFx;

    public Particles chickenWingShield;
    public SceneObject goldenWingsEff, cooldownGolden;

    public Particles shieldBubble, bubbleExplosion;
    public Label txtCountDown;
    public bool isShieldBubbleActive;
    public float timeBubblePop;
    public Routine WaitShieldBubbleCoroutine;
    int bubbleSeconds;                                      // as the text shows them

    public Animator ship10ShieldBuff;

    public bool isShield => shieldUntil >= Time.Now;

    public bool IsShieldBubbleActive => isShieldBubbleActive;

    /// <summary>Heat and cold do not reach the ship.</summary>
    public bool isElementalShieldOn => isShieldBubbleActive || WKElementalShield.instance is { isActivated: true };

    /// <summary>Later than it would end anyway, or not at all.</summary>
    public void SetShield(float dur) => shieldUntil = Math.Max(shieldUntil, (float)Time.Now + dur);

    public void ActiveShieldBomb(bool safe) => safeLifeShieldBomb = safe;

    /// <summary>The shield of ship 8.</summary>
    public void ActiveShield(float duration, bool forced)
    {
        if (isDie || checkActive && !forced)
            return;
        shield8everActive = true;
        ship8_shieldStartDmg = Battle.totalDamageDealt;
        Log.Info("ACTIVATE SHIELD 8");
        LendShield(duration);
        if (ship8skin4_shieldAnim != null && ItemManager.GetSpaceshipSkinIndex(8) is ChargingSkin or OtherChargingSkin)
        {
            ship8skin4_shieldAnim.Host.SetActive(true);
            ship8skin4_shieldAnim.Play("Open", 0);
            Restart(ref corShip8Skin4ShieldCharge, CorShip8Skin4ShieldCharge(duration));
        }
        cooldownShield8 = evolveActivateInterval[Ship8].GetRandomWithin();
        Restart(ref WaitShield8, ReCheckShieldShip8());
        checkActive = true;
    }

    /// <summary>A shield from elsewhere. It waits for no rest of the ship's own, and begins none.</summary>
    public void LendShield(float duration)
    {
        if (isDie)
            return;
        SoundManager.Instance.PlaySoundFx(acBarrierStart);
        safeSpaceShip8?.SetActive(true);
        SetShield(duration);
        DeactivateShield(duration, true);
        CountDown(safeSpaceShip8);
    }

    /// <summary>The shield of ship 12, which flies as a robot meanwhile.</summary>
    public void ActiveShield12(float duration, bool forced)
    {
        if (isDie || checkActive && !forced)
            return;
        shield12everActive = true;
        Log.Info("ACTIVATE SHIELD 12");
        safeSpaceShip12?.SetActive(true);
        if (playerCtrl.typeBull == Ship12)
        {
            Ship12Controller.instance?.TransformRobot();
            if (isEvole12)
                thunderFx?.SetActive(true);
        }
        SetShield(duration);
        DeactivateShield(duration, false);
        cooldownShield12 = evolveActivateInterval[Ship12].GetRandomWithin();
        Restart(ref WaitShield12, ReCheckShieldShip12());
        checkActive = true;
        CountDown(safeSpaceShip12);
    }

    /// <summary>Lets the looks of both shields go after a while. The latest end counts.</summary>
    public void DeactivateShield(float delay, bool isShip8)
    {
        Log.Info($"DEACTIVATING SHIELD delay {delay} ship8 {isShip8}");
        if (targetShieldDeactivateTime > Time.Now + delay)
        {
            Log.Info("SKIPPING SHIELD DEACTIVATION");
            return;
        }
        targetShieldDeactivateTime = (float)Time.Now + delay;
        Restart(ref corDeactiveShield, CorDeactiveShield(delay));
    }

    /// <summary>The looks go; the time of the shield stays.</summary>
    public void _DeactiveShield()
    {
        if (safeSpaceShip8 is { ActiveSelf: true })
            SoundManager.Instance.PlaySoundFx(acBarrierShutdown);
        safeSpaceShip8?.SetActive(false);
        ship8skin4_shieldAnim?.Host.SetActive(false);
        if (playerCtrl.typeBull == Ship12)
        {
            if (ItemManager.GetSpaceshipSkinIndex(12) == 1)
                playerCtrl.fxMerge?.SetActive(true);
            Ship12Controller.instance?.TransformShip();
        }
        safeSpaceShip12?.SetActive(false);
        thunderFx?.SetActive(false);
        isEvole12 = false;
        targetShieldDeactivateTime = 0;
    }

    public void ForceDeactivateShield()
    {
        Halt(WaitEffWings);
        cooldownGolden?.SetActive(false);
        goldenWingsEff?.SetActive(false);
        Halt(corDeactiveShield);
        _DeactiveShield();
        if (ItemInGamePlay.Instance != null)
            ItemInGamePlay.Instance.ForceDeactivateShield();
    }

    public void ActiveChickenWingShield(float dur)
    {
        SetInvul(dur);
        chickenWingShield?.Play();
        TimerManager.inst.WaitForTime(dur - WingShieldFade, () => chickenWingShield?.Stop());
        TimerManager.inst.WaitForTime(dur, () =>
        {
            if (TrapManager.instance is { trapChickenRain: { } rain })
                rain.shieldActivate = false;
        });
    }

    /// <summary>The golden wings protect the ship.</summary>
    public void ActiveShieldHawkWing() => Restart(ref WaitEffWings, WaitHideEffWings());

    public void ActivateShip10ShieldBuff(bool isOn)
    {
        if (isOn)
            ship10ShieldBuff.Host.SetActive(true);
        ship10ShieldBuff.Play(isOn ? "Intro" : "Outro", 0);
    }

    public void DebugActivateShip10ShieldBuff() => ActivateShip10ShieldBuff(true);

    /// <summary>While the bubble is round the ship nothing gets through.</summary>
    public void ActivateShieldBubble(bool isOn, float dur, bool force = false)
    {
        if (isOn && dur > 0)
        {
            if (dur > 1 && txtCountDown != null)
                txtCountDown.Tint = green;
            timeBubblePop = (float)Time.Now + dur;
            Restart(ref WaitShieldBubbleCoroutine, WaitShieldBubble(dur));
        }
        if (shieldBubble == null || isOn == isShieldBubbleActive)
            return;
        isShieldBubbleActive = isOn;
        ItemInGamePlay.Instance.RefreshSafety();
        bubbleSeconds = -1;
        if (isOn)
        {
            shieldBubble.Play();
            LastBlinks.Before(dur, shieldBubble.Host);
        }
        else
        {
            bubbleExplosion?.Play();
            shieldBubble.Stop();
            SoundManager.Instance.PlaySoundFx("etfx_explosion_bubble");
        }
        if (txtCountDown == null)
            return;
        txtCountDown.Tint = green;
        txtCountDown.Host.SetActive(isOn);
    }

    /// <summary>The bars of the pulse and of the evolve share one place below the ship, and part where both are there.</summary>
    public void RepositionProgBars()
    {
        const float Apart = 25;
        bool pulse = IsShown(shieldPulse_prog), evolve = IsShown(evolveActivateProg);
        if (pulse)
            shieldPulse_prog.Transform.LocalRotation = evolve ? Apart : 0;
        if (evolve)
            evolveActivateProg.Transform.LocalRotation = pulse ? -Apart : 0;

        static bool IsShown(WKProgressBar bar) => bar != null && bar.Host.ActiveSelf;
    }

    /// <summary>Both looks go together: each blinks before that, and the newest tells when.</summary>
    void CountDown(SceneObject newest)
    {
        var left = targetShieldDeactivateTime - (float)Time.Now;
        foreach (var look in new[] { safeSpaceShip8, safeSpaceShip12 })
        {
            LastBlinks.Before(left, look);
            if (look?.InChildren<DownTimeShield>(inactive: true) is not { } label)
                continue;
            label.Host.SetActive(look == newest);
            label.timeShield = left;
            label.ResetTime();
        }
    }

    void ShowBubbleTime()
    {
        if (!isShieldBubbleActive || txtCountDown == null)
            return;
        var left = Math.Max(0, (int)Math.Ceiling(timeBubblePop - Time.Now));
        if (left == bubbleSeconds)
            return;
        bubbleSeconds = left;
        txtCountDown.Text = left.ToString(CultureInfo.InvariantCulture);
        if (left <= 1)
            txtCountDown.Tint = red;
    }

    void Restart(ref Routine routine, IEnumerator<Wait> steps)
    {
        Halt(routine);
        routine = Run(steps);
    }
}
