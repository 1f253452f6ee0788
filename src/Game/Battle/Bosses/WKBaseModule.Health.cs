namespace Torvane;

/// <summary>Its share of the boss's health, and how its hits reach the rest of the boss.</summary>
public partial class WKBaseModule
{
    public float parentHealthShare;        // of what carries it; 0 keeps its own health
    public bool isMaxHPFixed;              // only a forced distribution changes it
    public bool hurtsParentOnTakeHit = true;
    public float percToChangePhase;        // below this share a hit on it moves the boss on towards its phase

    static ProfileCacheConfig Switches => UpdateProfileBehaviour.config;

    public override float OnHpChanged(float delta)
    {
        const float HealedWhenBarred = 0.01f;
        if (delta > 0 && parentBossController is { canHeal: false })
            delta *= HealedWhenBarred;
        if (delta < 0 && dmgRecvMult > 1 && psCritDmgImpact != null)
            psCritDmgImpact.Play();
        var newHp = base.OnHpChanged(delta);
        if (parentModule != null && hurtsParentOnTakeHit)
            parentModule.ChangeHpByChild(delta);
        if (delta < 0)
        {
            FlashOnHit();
            if (parentBossController != null)
                parentBossController.OnModuleGetHit(this);
        }
        if (parentBossController != null && percToChangePhase != 0 && myPhase >= 0 && parentBossController.currentPhase != myPhase
            && newHp / maxHp < percToChangePhase)
            parentBossController.ChangePhase(parentBossController.currentPhase + 1);
        return newHp;
    }

    /// <summary>Something that hangs on it was hurt or healed. Nothing bounds this, and nobody dies of it here.</summary>
    public virtual void ChangeHpByChild(float delta)
    {
        hp += delta;
        if (!Switches.ZP_HHC)
            return;
        if (healthBar != null)
            healthBar.OnSetProgress(hp / maxHp);
        if (parentModule != null)
            parentModule.ChangeHpByChild(delta);
    }

    /// <summary>Takes its present health for its full one, and gives what hangs on it their shares.</summary>
    /// <param name="forced">Those of fixed health get theirs too.</param>
    /// <param name="finalMaxHp">What they get stays their full health when they begin.</param>
    public virtual void DistributeHealth(bool forced, bool finalMaxHp)
    {
        Log.Info("DISTRIBUTE HEALTH; forced: " + forced);
        maxHp = hp;
        foreach (var part in childModules)
            Give(part);
        foreach (var part in extraModules)
            Give(part);

        void Give(WKBaseModule part)
        {
            if (part.isMaxHPFixed && !forced || part.parentHealthShare <= 0)
                return;
            part.maxHp = part.parentHealthShare * maxHp;
            part.hp = part.maxHp;
            part.isMaxHPInitted |= finalMaxHp;
            if (Switches.ZP_HDH)
                part.DistributeHealth(forced, false);
            Log.Info($"Distribute health: {part.Host.Name}: {part.hp}");
        }
    }

    /// <summary>Takes its own share anew.</summary>
    public virtual void SelfDistributeHealth(bool forced)
    {
        if (isMaxHPFixed && !forced || parentHealthShare <= 0)
            return;
        if (parentModule == null)
            parentModule = Transform.Parent?.Host.InParents<WKBossController>();
        if (parentModule == null)
            return;
        maxHp = parentModule.maxHp * parentHealthShare;
        hp = maxHp;
        if (Switches.ZP_HDH)
            DistributeHealth(forced, false);
        Log.Info($"Distribute health: {Host.Name}: {hp}, share: {parentHealthShare}, parent hp: {parentModule.hp}");
    }

    public void Multi_SetModuleData(WKModuleData mData)
    {
        hp = mData.hp;
        if (hp > maxHp)
            maxHp = hp;
    }
}
