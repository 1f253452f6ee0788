namespace Torvane;

/// <summary>Its end: what is switched off, what is left of it, and who is told.</summary>
public partial class WKBaseModule
{
    const int maxBurnParticles = 50;
    const float ExplosionSize = 4;

    public bool isDead;
    public bool isCritical;                // takes the phase, or what carries it, along
    public bool onlyDisableOnDead = true;  // what is left of it stays in sight

    // What its end shows.
    public bool burnOnDes = true;
    public SceneObject objDisabled;        // its wreck
    public Template prefabBurning;
    public Particles effectBurning;
    public Transform placeholderBurning;

    // What its end switches.
    public SceneObject weapon;
    public Component[] disableOnDes = [];
    public SceneObject[] deactivateOnDes = [], activateOnDes = [];
    public Action invokeOnDes;

    // What its end means for the boss's clips and shots.
    public int[] disableShotsOnDes = [];       // the shots that it carries; one that nobody carries any more is gone
    public string[] disablePathStateOnDes = [];
    public Animator directAnim;
    public int[] disableAnimStateOnDes = [];   // shots whose states its own animator no longer plays
    public string playAnimOnDes = "";
    public bool useDirectDesAnim;
    public bool autoDesAnim;                   // a shot that it was firing is broken off
    public WKAttachTransform[] phaseDisableAnimOverride = [];
    public WKAttachTransform currentAnimOverride;

    public virtual void OnChildDie(WKBaseModule child)
    {
        if (!Switches.ZP_HD)
            return;
        isDead = Array.TrueForAll(childModules, static part => part.isDead);
        if (isDead && parentModule != null)
            parentModule.OnChildDie(this);
    }

    /// <param name="to1HP">Leaves it with the last bit of its health.</param>
    public virtual void Kill(bool to1HP)
    {
        if (hp <= 0)
            return;
        health = to1HP ? 1 : 0;
        CheckDie();
    }

    public override void BossDes()
    {
        if (!canDie)
            return;
        StopCorOnDes();
        if (parentModule != null)
            DisableModule(true);
        else
            base.BossDes();
        DesChildren();
    }

    /// <param name="nonRemote">False where it is only told that it has died elsewhere.</param>
    public void DisableModule(bool nonRemote)
    {
        if (isDead)
            return;
        isDead = true;
        RemoveFromAlivePool();
        try
        {
            SwitchOff(nonRemote);
        }
        catch (Exception exception)
        {
            // The rest of the boss must go on without it.
            Log.Error($"> EXCEPTION: DisableModule: {Host.Name} :: {exception}");
            if (WKDebugHotkey.instance != null)
                WKDebugHotkey.instance.ShowText($"ERROR: DisableModule: {Host.Name} :: {exception.Message}");
        }
    }

    public void DesChildren()
    {
        foreach (var child in childModules)
        {
            if (child.isDead || child.hp <= 0)
                continue;
            child.canDie = true;
            child.hp = 0;
            child.CheckDie();
        }
    }

    public void ReleaseAnimOverride()
    {
        if (currentAnimOverride != null)
            currentAnimOverride.On = false;
        currentAnimOverride = null;
    }

    void SwitchOff(bool nonRemote)
    {
        if (hitBox != null)
            hitBox.On = false;
        if (parentBossController != null && phaseDisableAnimOverride.ElementAtOrDefault(parentBossController.currentPhase) is { } held && held != null)
        {
            held.On = true;
            currentAnimOverride = held;
        }
        if (nonRemote && burnOnDes && parentBossController is not { isPulled: true })
            Burn();
        if (burnOnDes && objDisabled != null)
            objDisabled.SetActive(true);
        if (!onlyDisableOnDead)
            Host.SetActive(false);
        if (nonRemote && parentModule != null)
            parentModule.OnChildDie(this);
        if (hpBoss != null)
            hpBoss.Transform.Parent?.Parent?.Host.SetActive(false);
        if (weapon != null)
            weapon.SetActive(false);
        foreach (var component in disableOnDes)
            component.On = false;
        SetAll(deactivateOnDes, false);
        SetAll(activateOnDes, true);
        if (isCritical)
            TakeParentAlong();
    }

    void Burn()
    {
        BulletController.SpawnImpact("Explosion", Transform.Position, 0, ImpactType.DeadExplosion, true, ExplosionSize);
        if (prefabBurning != null && effectBurning == null)
        {
            effectBurning = prefabBurning.Make(parent: Transform).InChildren<Particles>(inactive: true);
            if (placeholderBurning != null)
                effectBurning.Transform.Position = placeholderBurning.Position;
        }
        if (effectBurning == null)
            return;
        effectBurning.Most = maxBurnParticles;
        effectBurning.Play();
    }

    void TakeParentAlong()
    {
        if (parentModule == null)
            return;
        if (parentModule == parentBossController && parentBossController.HasNextPhase)
            parentBossController.KillCurrentPhase(false);
        else
            parentModule.BossDes();
    }

    protected static void SetAll(SceneObject[] objects, bool active)
    {
        foreach (var thing in objects)
            if (thing != null)
                thing.SetActive(active);
    }
}
