namespace Torvane;

/// <summary>
/// The LA shield: scales open round the ship one after another, turn about it, and cut what they touch. The ship itself stays as easy to hit as before.
/// </summary>
public sealed class WKShield_DidivarIrevi : Component
{
    const int Steps = 5;
    const float Step = -360f / Steps, Between = 0.1f;

    public Particles fx;
    public Transform partContainer;             // turns
    public WKShield_DidivarIreviSection[] sections = [];
    public int currentRotateStep;

    public SceneObject aim;                     // the way that it will fly to the other players

    Tween twnRotate;
    bool queuedForLaunch;

    /// <summary>While it is tried, its attack comes back to this field.</summary>
    static bool IsTried => ItemManager.isTryNowEvent && ItemManager.shieldTryNow == (int)ShieldType.LA || WKDebugHotkey.instance is { fakePvp: true };

    static bool IsAugmented => ItemManager.GetShieldAugmented_LA() || WKDebugHotkey.instance is { isAugmented: true };

    /// <summary>It spins, where a plain one turns scale by scale.</summary>
    static bool IsStrong => IsAugmented || GameplayConfig.Get(GameplayConfigId.LASaugP) == 1;

    /// <summary>Just before the booster ends.</summary>
    public void FadeOut()
    {
        StopRotating();
        fx.Stop();
        Play(IsStrong ? "CloseAugment" : "Close");
        queuedForLaunch = IsTried || IsAugmented && BattleMode.Current.SendsAttacks;
        if (queuedForLaunch)
            Run(ShowAim());
        if (IsStrong && ItemManager.IsSuperWingOn(SuperWings.Liberty) && GameplayConfig.Get(GameplayConfigId.LASsupST) is >= 0 and var start)
            Player.Instance.SuperPower(true, start, 0);
    }

    /// <summary>Begins the next turn. With each the scales cut anew.</summary>
    public void RotateParts()
    {
        const float Rest = 0.3f, Turn = 0.7f;
        foreach (var section in sections)
            section.bc.hitTargets.Clear();
        twnRotate.Stop();
        if (IsStrong || currentRotateStep >= Steps)
            (currentRotateStep, partContainer.LocalRotation) = (0, 0);
        currentRotateStep++;
        twnRotate = IsStrong ? partContainer.SpinTo(-360, 1).With(Ease.Linear)
            : partContainer.SpinTo(currentRotateStep * Step, Turn).With(Ease.InOutCubic).Delay(Rest);
        twnRotate.Then(RotateParts);
    }

    /// <summary>The present turn is the last.</summary>
    public void StopRotating()
    {
        twnRotate.Then(null);
        currentRotateStep = 0;
    }

    protected override void OnEnabled()
    {
        if (InParents<ItemInGamePlay>() is { } boosters)
            boosters.onFadeOutShield = FadeOut;
        (currentRotateStep, partContainer.LocalRotation) = (0, 0);
        queuedForLaunch = false;
        aim.SetActive(false);
        Run(Open());
        RotateParts();
    }

    protected override void OnDisabled()
    {
        twnRotate.Stop();
        if (InParents<ItemInGamePlay>() is { } boosters && boosters.onFadeOutShield == FadeOut)
            boosters.onFadeOutShield = null;
        if (queuedForLaunch && GameManager.isPlaying)
            LaunchPvpSkill();
        queuedForLaunch = false;
    }

    /// <summary>The ship aims with its place: straight up from the middle, to the side from there.</summary>
    IEnumerator<Wait> ShowAim()
    {
        const float Closing = 0.5f;
        yield return Closing;
        aim.SetActive(true);
        while (true)
        {
            var half = GameManager.screenHalfWidth;
            aim.Transform.LocalRotation = PvpConfig.instance.laShieldAngle * Math.Clamp(Player.Instance.Transform.Position.X / half, -1, 1);
            yield return Wait.Frame;
        }
    }

    void LaunchPvpSkill()
    {
        const float Way = 14;
        var angle = aim.Transform.LocalRotation;
        var flying = PoolUtils.Spawn("ThrownScale", Transform.Position, aim.Transform.Rotation);
        flying.MoveTo(flying.Position + flying.Up * Way, 1).With(Ease.Linear).Then(() =>
        {
            PoolUtils.Despawn(flying, false);
            SendPvpSkill(angle);
        });
    }

    static void SendPvpSkill(float angle)
    {
        const int Kind = 3;
        if (IsTried)
        {
            TrapManager.InitInstance();
            TrapManager.instance.ActivateBoosterAttack(BoosterType.Shield, Kind, true, angle);
        }
        else
            PvPGameManager.localPlayerData.AddCustomEvent(PvPPlayerData.CustomEventId.OnLAShieldAttack,
                angle.ToString("F2", System.Globalization.CultureInfo.InvariantCulture));
    }

    [Template("Pools/ThrownScale")]
    static SceneObject Thrown() => new("ThrownScale")
    {
        new SpriteRenderer("rivals/attacks/didivar-irevi") { Size = new(1), Order = 12 },
        new TrailRenderer("engine/trail", 0.4f) { Lifetime = 0.3f, Color = Ink.Cyan, Order = 11 },
    };

    IEnumerator<Wait> Open()
    {
        Play("Closed");
        foreach (var section in sections)
        {
            section.anim.Play(IsStrong ? "OpenAugment" : "Open", 0);
            yield return Between;
        }
    }

    void Play(string state)
    {
        foreach (var section in sections)
            section.anim.Play(state, 0);
    }
}

/// <summary>One scale. What it does to those that it touches grows with the weapon.</summary>
public sealed class WKShield_DidivarIreviSection : Component
{
    public Animator anim;
    public BulletController bc;

    protected override void OnBegin() =>
        (bc.dmg, bc.powerDmgMultAdd) = (GameplayConfig.Get(GameplayConfigId.LASdmg), GameplayConfig.Get(GameplayConfigId.LASdmgM));
}
