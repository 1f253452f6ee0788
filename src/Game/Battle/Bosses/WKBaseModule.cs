namespace Torvane;

/// <summary>
/// One part of a boss: an enemy in its own right, whose hits also count against the part that carries it. The root of the tree is the
/// <see cref="WKBossController"/>. This file holds what a part is; its health, its death and its looks have files of their own.
/// </summary>
public partial class WKBaseModule : Enemy
{
    // Who it belongs to.
    public string moduleId = "";           // an empty one is numbered by the boss
    public WKBaseModule parentModule;
    public WKBaseModule[] childModules = [];
    public WKBaseModule[] extraModules = [];  // get a share of its health, but their hits and deaths are their own
    public WKBaseModule[] pairedModules = []; // tuned together
    public WKBossController parentBossController;
    public int myPhase = -1;
    public int phaseMainShot = -1;         // the phase whose main shot it fires
    public bool isJumper, isShieldGen;

    // What its life gives.
    public int disableShotOnEnable = -1;   // a shot that waits for its death
    public int enableShotOnDes = -1;       // the one that its death sets free
    public float hpBarEnableDelay;

    protected override void OnBegin()
    {
        base.OnBegin();
        if (hpBarEnableDelay > 0 && healthBar != null && healthBar.Host.Active)
            Run(ShowHealthBarLater());
        Init();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        foreach (var tween in awakeTweens)
            tween.PlayForward(true);
    }

    /// <summary>Called by its boss, once, when that begins.</summary>
    public void InitModule()
    {
        parentBossController.InitTmpDisabledShots();
        if (disableShotOnEnable >= 0)
            parentBossController.tmpDisabledShots[parentBossController.currentPhase].array.AddDistinct(disableShotOnEnable);
    }

    /// <summary>A stun takes the whole boss.</summary>
    public override void ApplyStun(float duration)
    {
        if (parentBossController != null)
            parentBossController.ApplyStun(duration);
        else
            base.ApplyStun(duration);
    }

    void Init()
    {
        foreach (var child in childModules)
            child.parentModule = this;
        InitLooks();
    }

    IEnumerator<Wait> ShowHealthBarLater()
    {
        healthBar.Host.SetActive(false);
        yield return hpBarEnableDelay;
        healthBar.Host.SetActive(true);
    }
}
