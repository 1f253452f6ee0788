namespace Torvane;

/// <summary>
/// The LA shield: scales open round the ship one after another, turn about it, and cut what they touch. The ship itself stays as easy to hit as before.
/// </summary>
public sealed class WKShield_DidivarIrevi : Component
{
    const int DragonWing = 22;
    const int Steps = 5;
    const float Step = -360f / Steps, Between = 0.1f;

    public Particles fx;
    public Transform partContainer;             // turns
    public WKShield_DidivarIreviSection[] sections = [];
    public int currentRotateStep;

    Tween twnRotate;

    /// <summary>It spins, where a plain one turns scale by scale.</summary>
    static bool IsStrong => ItemManager.GetShieldAugmented_LA() || GameplayConfig.Get(GameplayConfigId.LASaugP) == 1;

    /// <summary>Just before the booster ends.</summary>
    public void FadeOut()
    {
        StopRotating();
        fx.Stop();
        Play(IsStrong ? "CloseAugment" : "Close");
        if (IsStrong && ItemManager.IsSuperWingOn(DragonWing) && GameplayConfig.Get(GameplayConfigId.LASsupST) is >= 0 and var start)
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
        Run(Open());
        RotateParts();
    }

    protected override void OnDisabled()
    {
        twnRotate.Stop();
        if (InParents<ItemInGamePlay>() is { } boosters && boosters.onFadeOutShield == FadeOut)
            boosters.onFadeOutShield = null;
    }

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

    protected override void OnBegin() => (bc.dmg, bc.powerDmgMultAdd) = (GameplayConfig.Get(GameplayConfigId.LASdmg), GameplayConfig.Get(GameplayConfigId.LASdmgM));
}
