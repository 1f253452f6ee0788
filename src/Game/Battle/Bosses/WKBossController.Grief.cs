/*
 * Two changes of state for a boss. A larva takes multiplied damage from its parts until a timer
 * makes it adult. When one of a pair dies, its BossDes calls OnSiblingDies on the survivor, which
 * either grows stronger where it stands or, given a clone, mourns in Restore and hands the fight
 * over. Restore then calls OnSiblingDies on the clone's controller, so the strengthening happens
 * there.
 */
namespace Torvane;

/// <summary>A boss that is still a larva, and one that has lost the other of its pair.</summary>
public partial class WKBossController
{
    const float GriefTime = 1, HurtWhileGriefing = 0.5f;

    public bool isLarva;
    public float larvaGrowTime = 5;
    public float larvaDmgTakenMult = 10;

    public WKBossController sibling;
    public bool grief_restoration = true;  // a clone with new health takes its place
    public SceneObject grief_clone;
    public float grief_hpMult = 2;
    public float grief_animSpdIncr = 1, grief_bulletSpdIncr = 0.5f;
    public float grief_rotMult = 2, grief_moveMult = 1.5f, grief_scale = 1.1f;
    public int grief_colorIndex = -1;
    public string grief_animId = "", animPreGriefId = "";
    public Particles grief_fxStart;
    public Particles[] grief_fxTrails = [];
    public Color grief_fxTrailColor = Color.White;
    public Sound grief_sound;

    public ColorChange[] colorChange = [];
    public WKColorChangeGroup colorChangeGroup;

    /// <summary>
    /// Set before the mourning starts; IsFighting counts a griefed boss even when dead, so the
    /// fight isn't decided before the clone rises.
    /// </summary>
    bool isGriefing, griefed;

    public void SetLarva()
    {
        isLarva = true;
        PlayState("LarvaIntro");
        Run(GrowUp());
    }

    public void SetAdult()
    {
        isLarva = false;
        // Heals only a living larva: at zero health it stays at zero.
        if (hp > 0 && hp < maxHp)
            hp = maxHp;
        PlayState("Intro");
    }

    public override void ChangeHpByChild(float delta)
    {
        // What all players wear down counts for the one who hit it.
        if (BossWorld && delta < 0)
            ItemManager.totalDameInTurn -= delta;
        // Only the boss's own loss is multiplied, the turn's total above takes the plain hit: with
        // a factor of 10, a delta of -50 costs 500 health but adds 50 there.
        base.ChangeHpByChild(isLarva ? larvaDmgTakenMult * delta : delta);
    }

    /// <summary>The other boss of the pair is dead.</summary>
    public virtual void OnSiblingDies(WKBossController deadSibling)
    {
        if (grief_restoration && grief_clone != null)
        {
            // A second call while it mourns must not start another Restore.
            if (!griefed)
                Run(Restore(deadSibling));
            return;
        }
        isGriefing = true;
        if (grief_animId != "")
            PlayState(grief_animId);
        if (grief_colorIndex >= 0 && colorChangeGroup != null)
            colorChangeGroup.ApplyPreset(grief_colorIndex);
        if (grief_fxStart != null)
            grief_fxStart.Play();
        if (grief_sound != null)
            SoundManager.instance.PlaySoundFx(grief_sound);
        foreach (var trail in grief_fxTrails)
            trail.SetStartColor(grief_fxTrailColor, false);
        SetAnimSpeedMult(0);
        SetBulletSpeedMult(-1);
        if (miniMove != null)
            miniMove.speedMult *= grief_rotMult;
        if (campaignMove != null)
            campaignMove.baseSpdMult *= grief_moveMult;
        Transform.LocalScale *= grief_scale;
    }

    public void SetColorChangeAmount(float amount)
    {
        foreach (var change in colorChange)
        {
            change.tolerance = amount;
            change.RefreshChildren();
        }
    }

    IEnumerator<Wait> GrowUp()
    {
        yield return larvaGrowTime;
        SetAdult();
    }

    /// <summary>Mourns for a second; then the clone fights on from its place.</summary>
    IEnumerator<Wait> Restore(WKBossController deadSibling)
    {
        griefed = true;
        if (animPreGriefId != "")
            PlayState(animPreGriefId);
        animEvent.OnReturnToStart(0);
        SetDmgTakenMult(HurtWhileGriefing);
        yield return GriefTime;
        grief_clone.Transform.Position = default;
        var next = grief_clone.InChildren<WKBossController>(inactive: true);
        // Makes OnModuleGetHit end the clone once the shared health is gone, and keeps SetHp from
        // applying hpMult on top.
        next.modulesCanDie = false;
        next.hideHealthBars = true; // of its parts: they share one life
        foreach (var part in next.childModules)
        {
            part.healthBar?.Host.SetActive(false);
            if (!part.isCritical)
                part.canDie = false;
        }
        next.Transform.Position = Transform.Position;
        next.Transform.Rotation = Transform.Rotation;
        if (!BattleMode.Current.May(EnemyTrick.Defend))
            grief_hpMult = 1;
        // SetHp also spreads the health over the parts; otherwise only the shared pool is set. A
        // maxHp of 1000 with grief_hpMult 2 gives 2000.
        if (next.isMultiHpSet)
            next.SetHp(maxHp * grief_hpMult);
        else
            next.hp = maxHp * grief_hpMult;
        grief_clone.SetActive(true);
        next.OnSiblingDies(deadSibling);
        // Comes last, as it switches off this boss along with everything under its parent.
        Transform.Parent.Host.SetActive(false);
    }
}
