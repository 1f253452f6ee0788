namespace Torvane;

/// <summary>
/// Ship 15, on each of its skins. Satellites join it one by one. With all of them there a double tap, held, lets them fall into the core: a black hole opens,
/// which the finger drags until it lifts. Here is that cycle; aiming and the satellites have a file of their own.
/// </summary>
public sealed partial class Spaceship15 : SkinWeapon
{
    const string Charging = "Charge", Holding = "HoldCharge", Releasing = "Release";
    const int Number = 15;

    /// <summary>The ways of <see cref="autoMode"/>.</summary>
    internal const int FullAuto = 0, SemiAuto = 1, ManualMode = 2;

    /// <summary>The skin that flies by itself, and the one whose hole leads to the opponent.</summary>
    internal const int AutoSkin = 1, AbyssSkin = 3;

    const float returnDur = 0.3f, releaseDur = 0.5f, chargeMult = 2, chargeInitDur = 0.1f, hudScaleMax = 1.1f;
    const float Launch = 0.5f, Vanishing = 1.2f, SizeOnMenus = 0.72f;

    public static Spaceship15 instance;

    static int _autoMode = SemiAuto;

    public Spaceship15Ability ability;
    public Spaceship15Side[] sides = [];
    public Spaceship15Satellite[] satellites = [];
    public Transform satelliteContainer;

    /// <summary>Turns in the core, the faster the fuller it is.</summary>
    public WKSpin coreAnim;
    public Particles fxCharge, fxFullCharge, fxFullSat, fxCoreElect;
    public AudioSource asrcCharge;

    /// <summary>Run to the black hole while it is out.</summary>
    public LineRenderer[] superLasers = [];

    /// <summary>The drawing order of its flames: menus draw them among other things.</summary>
    public int thrusterLayer
    {
        set
        {
            foreach (var flame in shipSkin.fxThrusters)
                flame.Get<SpriteRenderer>().Order = value;
        }
    }

    /// <summary>The satellites are in, and the hole is out.</summary>
    public bool isFullCharge;

    /// <summary>A charge, a hold or a release is in progress.</summary>
    public bool isUsingAbility;

    bool isPointerDown, isPointerUp, doubleTapped, isOutro;
    float lastTapTime, releaseEndTime, _chargeProgress, superLaserAlpha;
    Routine corCharge, corRelease;
    Tween twnLaunchBlackhole, twnSuperLaserAlpha;
    WKCanvasHUD heardHud;

    /// <summary>0 the ship does all by itself, 1 it helps to aim, 2 the player does it all.</summary>
    public static int autoMode
    {
        get => _autoMode;
        set
        {
            _autoMode = value;
            instance?.SetSatsLockOn(value < ManualMode);
        }
    }

    /// <summary>In its third skin the player places the hole also where the ship does all else.</summary>
    public static bool s15k3manBlaPla
    {
        get => WKEncryptedData.GetInt("s15k3manBlaPla", 1) == 1;
        set => WKEncryptedData.SetInt("s15k3manBlaPla", value ? 1 : 0);
    }

    /// <summary>In its third skin the ship goes on firing while the hole pulls.</summary>
    public static bool s15k3atkPulEne
    {
        get => WKEncryptedData.GetInt("s15k3atkPulEne", 0) == 1;
        set => WKEncryptedData.SetInt("s15k3atkPulEne", value ? 1 : 0);
    }

    public bool isShowingBlackhole => Host.Active && ability.isShowingBlackhole;

    /// <summary>An evolve waits for the end of what it is doing. A ship that is gone holds nobody up.</summary>
    public bool isEvolveReady => !Host.Active || IsPreview || !isUsingAbility && shipSkin.anim.State == Firing;

    public bool isCharging => chargeProgress > 0;

    public bool isPlayingEvolveAnim => shipSkin.anim.State.StartsWith("Evolve", StringComparison.Ordinal);

    public bool isReleasing => releaseEndTime > Time.Real;

    /// <summary>0 to 1: the satellites slide into the core.</summary>
    public float chargeProgress
    {
        get => _chargeProgress;
        set
        {
            _chargeProgress = Math.Clamp(value, 0, 1);
            fxCharge.StartColor = fxCharge.StartColor.Fade(_chargeProgress);
            SpinCore(_chargeProgress);
            if (!IsPreview && GameManager.hasInstance && isUsingAbility && !isShowingBlackhole)
            {
                TargetHUD.SetScale(1 + _chargeProgress * (hudScaleMax - 1));
                TargetHUD.position = GetBlackholePos();
            }
            foreach (var satellite in satellites)
                satellite.chargeProgress = _chargeProgress;
            if (_chargeProgress < 1)
                isFullCharge = false;
            else if (!isFullCharge)
                FullCharge();
        }
    }

    /// <summary>In duels its third skin holds its fire, so that the hole gets them alive.</summary>
    protected override bool HoldsFire => IsAbyss && !s15k3atkPulEne && isShowingBlackhole && Boss is null or { isPulled: true };

    static bool IsAbyss => ItemManager.GetSpaceshipSkinIndex(Number) == AbyssSkin;

    static Enemy Boss => GameManager.aliveBosses.Count > 0 ? GameManager.aliveBosses[0] : null;

    /// <summary>How much harder it hits in a mode, as a text.</summary>
    public static string GainOf(int mode) =>
        ShipConfig.instance.s15ADM.ElementAtOrDefault(mode) is > 1 and var factor ? Text("title_percent_dmg", $"+{Math.Round((factor - 1) * 100)}") : "";

    protected override void OnWake()
    {
        if (!IsPreview)
            ability.Transform.SetParent(null); // the hole stays where it is when the ship moves
    }

    protected override void OnDestroyed()
    {
        if (!ability.IsDestroyed)
            ability.Host.Destroy();
    }

    protected override void OnBegin()
    {
        if (!IsPreview && GameManager.hasInstance)
            TargetHUD.Init();
        if (ItemManager.shipTryNow == Number && ItemManager.skinTryNow == AutoSkin)
            autoMode = FullAuto;
        else if (ItemManager.s15Auto != FullAuto || ItemManager.isTryNow || Inventory.GetUnlockShipSkin(Number, AutoSkin))
            autoMode = ItemManager.s15Auto;
        else
            autoMode = ItemManager.s15Auto = SemiAuto;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (!IsPreview || !PlayerController.hasInstance)
            instance = this;
        (isUsingAbility, doubleTapped, isOutro, isPointerDown, isPointerUp) = (false, false, false, false, false);
        (releaseEndTime, _chargeProgress) = (0, 0);
        RemoveAllSats();
        StopCharging();
        DisableSuperLasers();
        if (IsPreview)
        {
            satelliteContainer.LocalScale = new(SizeOnMenus);
            ability.Transform.LocalScale = new(SizeOnMenus / 2);
            RestoreAllSats();
            return;
        }
        StartCallingInSats();
        if ((heardHud = GameManager.Instance?.hud) == null)
            return;
        heardHud.onBgPointerDown += OnBgPointerDown;
        heardHud.onBgPointerUp += OnBgPointerUp;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        twnLaunchBlackhole.Stop();
        if (IsPreview)
            return;
        TargetHUD.Hide();
        if (heardHud != null)
        {
            heardHud.onBgPointerDown -= OnBgPointerDown;
            heardHud.onBgPointerUp -= OnBgPointerUp;
        }
        heardHud = null;
        ability.StopBlackhole();
        isUsingAbility = false;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        ShowSuperLasers();
        if (IsPreview || Gun == null)
            return;
        AimLaser();
        if (!GameManager.hasInstance)
            return;
        if (GameManager.state is GameManager.State.Win && !isOutro)
            Outro();
        if (hasFullSats || isFullCharge)
            FollowFinger();
        if (isFullCharge)
            DragBlackhole();
    }

    // The finger

    public void OnBgPointerDown(Touch touch) => (isPointerDown, isPointerUp) = (true, false);

    public void OnBgPointerUp(Touch touch) => (isPointerDown, isPointerUp) = (false, true);

    void FollowFinger()
    {
        if (isCharging || isReleasing)
        {
            if (isCharging && isPointerUp)
            {
                isPointerUp = false;
                ReleaseAbility();
            }
            return;
        }
        var config = ShipConfig.instance;
        var manualPlace = IsAbyss && s15k3manBlaPla;
        var waits = autoMode != FullAuto || manualPlace || doubleTapped || Boss == null && GameManager.aliveEnemies.Count <= config.s15ALBE
            || GameManager.Instance.enemiesTotalHP <= config.s15ALBEH;
        if (waits && !doubleTapped)
        {
            if (!isPointerDown)
                return;
            isPointerDown = false;
            doubleTapped = Time.Real - lastTapTime < config.s15DTT && (manualPlace || autoMode != FullAuto);
            lastTapTime = (float)Time.Real;
            return;
        }
        if (doubleTapped && isPointerUp)
        {
            doubleTapped = isPointerUp = false;
            return;
        }
        if (Time.Real - lastTapTime < chargeInitDur)
            return;
        StartCharging();
        doubleTapped = false;
    }

    // The charge

    void StartCharging()
    {
        if (Gun.isPlayingTransAnim || isCharging || isUsingAbility || shipSkin.anim.State is not (Idle or Firing))
            return;
        isPointerUp = false;
        isUsingAbility = true;
        shipSkin.anim.Set("IsCharging", true);
        shipSkin.anim.Play(Charging, 0);
        TargetHUD.Show(GetBlackholePos());
        SoundManager.Instance.PlaySoundFx("Gravity Charge");
        asrcCharge.Play();
        DrawSatsIn();
    }

    void DrawSatsIn()
    {
        StopReturnSats();
        fxCharge.Play();
        Halt(corCharge);
        corCharge = Run(Charge());
    }

    IEnumerator<Wait> Charge()
    {
        while (chargeProgress < 1)
        {
            chargeProgress += Time.Delta * chargeMult;
            yield return Wait.Frame;
        }
    }

    void StopCharging()
    {
        Halt(corCharge);
        fxCharge.Stop();
        asrcCharge.Stop();
        chargeProgress = 0;
        shipSkin.anim?.Set("IsCharging", false);
    }

    void FullCharge()
    {
        StopCallingInSats();
        isFullCharge = true;
        asrcCharge.Stop();
        fxFullCharge.Play();
        RemoveAllSats();
        if (IsPreview)
            return;
        SoundManager.Instance.PlaySoundFx("Gravity Open");
        shipSkin.anim.Play(Holding, 0);
        ability.ShowBlackhole();
        ability.Transform.Position = Transform.Position;
        twnLaunchBlackhole.Stop();
        twnLaunchBlackhole = ability.Transform.MoveTo(GetBlackholePos(), Launch).With(Ease.InOutSine);
    }

    /// <summary>The finger has lifted, or the hole has had its time. Before the charge is full that only calls it off.</summary>
    public void ReleaseAbility()
    {
        var reached = chargeProgress;
        StopCharging();
        if (reached < 1)
        {
            ReturnSats(reached);
            isUsingAbility = false;
        }
        else
        {
            releaseEndTime = (float)Time.Real + releaseDur;
            shipSkin.anim.Play(Releasing, 0);
            Halt(corRelease);
            corRelease = Run(Release());
            if (ItemManager.shipTryNow == Number && WKEncryptedData.GetInt("S15BHCount") is var count && count < ShipConfig.instance.s15BhTu)
                WKEncryptedData.SetInt("S15BHCount", count + 1);
        }
        ability.ClearExpire();
        if (ItemManager.evolveLevel[Number - 1] == 0)
            TargetHUD.Hide();
    }

    IEnumerator<Wait> Release()
    {
        yield return Wait.Real(releaseDur / 2);
        foreach (var side in sides)
            side.CloseAllArmorDoors(0);
        yield return Wait.Real(releaseDur / 2);
        StartCallingInSats();
        yield return Wait.Frame;
        isUsingAbility = false;
        ability.FadeOutBlackhole(Vanishing);
    }

    // The hole

    public Vector2 GetBlackholePos()
    {
        const float Edge = 1;
        var config = ShipConfig.instance;
        if (TargetHUD.Locked is { } locked)
            return locked;
        if (autoMode != FullAuto)
            return GameManager.ClampInsideScreenOffset(Gun.mTransform.Position + new Vector2(0, config.s15ExpD), Edge, Edge);
        return Boss is { isProtectedByThickCloud: false } boss ? boss.centerPos : new(0, config.s15ALBO);
    }

    void DragBlackhole()
    {
        const float Fast = 30, Close = 0.2f;
        if (twnLaunchBlackhole.Running)
            return;
        var (hole, to) = (ability.Transform, GetBlackholePos());
        TargetHUD.position = to;
        var isFast = TargetHUD.Locked != null || autoMode == FullAuto;
        var way = to - hole.Position;
        var step = (isFast ? Fast : ShipConfig.instance.s15BhDS) * Time.Delta;
        hole.Position = way.Length() <= Math.Max(step, isFast ? Close : 0) ? to : hole.Position + Vector2.Normalize(way) * step;
    }

    // The evolved form: it gathers, and goes off

    /// <param name="v">How near the form is, or how much of it is left.</param>
    public void OnSetEvolveActivateProg(float v)
    {
        const float Near = 0.7f, NearOnTrial = 0.5f;
        if (IsPreview || !Host.Active || Gun?.typeBull != Number - 1)
            return;
        TargetHUD.instance.txtRight.Text = $"{(int)(v * 100)}%";
        if (!isOutro && v >= (ItemManager.isTryNow ? NearOnTrial : Near) && !ability.isExploding)
        {
            TargetHUD.Show();
            if (!isFullCharge)
                TargetHUD.position = GetBlackholePos();
            if (!isShowingBlackhole)
                TargetHUD.instance.txtLeft.Text = "";
        }
        else if (!isShowingBlackhole && !isCharging)
            TargetHUD.Hide();
    }

    /// <param name="power">0 to 1: how fast its core turns, and how much it sparks.</param>
    public void SpinCore(float power)
    {
        coreAnim.SetSpeedMult(1 + 2 * power);
        fxCoreElect.Rate = 5 + 5 * power;
    }

    public void OnEvolve()
    {
        const int Best = 3;
        if (IsPreview || ItemManager.evolveLevel[Number - 1] >= Best && Rand.Value > ShipConfig.instance.s15ReSat)
            RestoreAllSats();
    }

    public void EvolveExplode()
    {
        if (!IsPreview && GameManager.hasInstance)
        {
            TargetHUD.Hide();
            if (!isShowingBlackhole)
                ability.Transform.Position = GetBlackholePos();
        }
        ability.Explode();
        if (IsPreview)
            RemoveAllSats();
    }

    /// <summary>On menus they come back after it.</summary>
    public void UICallInSat()
    {
        if (IsPreview)
            CallInSatellite();
    }

    /// <summary>Menus show how it charges, without a sound.</summary>
    public void UIStartCharging()
    {
        if (IsPreview)
            DrawSatsIn();
    }

    public void UIStopCharging()
    {
        if (IsPreview)
            StopCharging();
    }

    public void OnSuper() => RestoreAllSats();

    /// <summary>The ship leaves the level.</summary>
    public void Outro()
    {
        isOutro = true;
        if (isFullCharge)
            ability.FadeOutBlackhole(Vanishing);
        StopCharging();
        StopCallingInSats();
        RemoveAllSats();
        TargetHUD.Hide();
        isUsingAbility = false;
    }

    // Light between the ship and the hole

    public void FadeSuperLaserAlpha(float value, float dur)
    {
        twnSuperLaserAlpha.Stop();
        twnSuperLaserAlpha = Tweens.Drive(this, superLaserAlpha, value, dur, alpha => superLaserAlpha = alpha);
    }

    public void DisableSuperLasers()
    {
        twnSuperLaserAlpha.Stop();
        superLaserAlpha = 0;
    }

    void ShowSuperLasers()
    {
        foreach (var laser in superLasers)
        {
            laser.On = superLaserAlpha > 0 && isShowingBlackhole;
            laser.Color = laser.Color.Fade(superLaserAlpha);
            if (laser.On)
                laser.Set(laser.Transform.Position, ability.Transform.Position);
        }
    }
}
