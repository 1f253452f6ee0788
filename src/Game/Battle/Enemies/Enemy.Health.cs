namespace Torvane;

/// <summary>The health, its bars, and all that heals.</summary>
public partial class Enemy
{
    public const float gradHealTickDur = 0.1f;
    public const int gradHealTicks = 10;

    public float hp;
    public bool canDie = true;           // one that cannot is refilled at zero
    public Action onRefillHp, onFullHeal;
    public Particles fxFullHeal;
    public SoundEffect seFullHeal;

    public WKProgressBar healthBar;
    public SceneObject hpBoss;           // a boss's own bar, scaled by its share of health
    public Transform hpBossContainer;
    public Transform hpTransform;

    public float oriMaxHP;               // before it was first multiplied
    public bool isMaxHPInitted;

    float _maxHp;
    bool matchHealthRaised;

    public float maxHp
    {
        get => _maxHp;
        set
        {
            _maxHp = value;
            maxHealthPerShot = -maxHealthPercPerShot * value;
            Log.Info($"Max HP: {value}; {Host?.Name}");
        }
    }

    public float hpPercent => hp / maxHp;

    /// <summary>The health as all damage and healing sets it: never below zero, and down no faster than the enemy allows.</summary>
    public float health
    {
        get => hp;
        set
        {
            var next = Math.Max(value, 0);
            if (next < hp)
            {
                _hpDelta = hp - next;
                if (maxDmgTakenHalfSec > 0)
                    _hpDelta = Math.Min(_hpDelta, Math.Max(0, maxDmgTakenHalfSec - dmgTakenInHalfSec));
                next = hp - _hpDelta;
            }
            next = OnHpChanged(next - hp);
            if (next < hp)
                dmgTakenInHalfSec += _hpDelta;
            hp = next;
            if (healthBar == null || !healthBar.Host.Active)
                return;
            UpdateHealthBar();
            if (hp <= 0)
                healthBar.Host.SetActive(false);
        }
    }

    /// <summary>The health that a change leads to. The parts of a boss share theirs.</summary>
    public virtual float OnHpChanged(float delta) => hp + delta;

    public virtual void OnRefillHp() => onRefillHp?.Invoke();

    public virtual void HealToFull()
    {
        hp = maxHp;
        if (fxFullHeal != null)
            fxFullHeal.Play();
        seFullHeal?.Play();
        onFullHeal?.Invoke();
    }

    public virtual void SetHp(float val)
    {
        hp = val;
        maxHp = val;
    }

    /// <summary>Scales the health from the first maximum, not from the last, and keeps its share.</summary>
    public void SetHealthMult(float healthMult)
    {
        if (oriMaxHP == 0)
            oriMaxHP = Math.Max(maxHp, hp);
        var share = maxHp <= hp ? 1 : hp / maxHp;
        maxHp = oriMaxHP * healthMult;
        hp = share * maxHp;
    }

    /// <summary>Heals in steps over a second, never quite to the full.</summary>
    public void GradAddHealth(float amount) => Run(HealInSteps(amount));

    /// <summary>It has grown: a little more, by the level.</summary>
    public void UpHp(int lvl)
    {
        AddHealth(13 * (lvl / 10) - lvl + 7, DamageType._NONE);
        maxHp = hp;
    }

    public void ModifiHpByDefficultLevel()
    {
        if (Battle is not { Mode.HardensWaves: true } || GAMESTATE.changeBossHpByDefficult == 0)
            return;
        var bonus = hp * GAMESTATE.changeBossHpByDefficult / 100;
        Log.Info($"bonustHp{bonus}");
        if (hp + bonus > 0)
            hp += bonus;
    }

    public void UpdateHealthBar() => healthBar.progress = hp / maxHp;

    public void EnableHealthBar()
    {
        if (healthBar != null)
            healthBar.Host.SetActive(true);
    }

    void RefillOnEnable()
    {
        if (maxHpOnEnable || enemyOld && dontDestroy && hp < maxHp)
            hp = maxHp;
        if (enemyOld && maxHp == 0 && hp > 0)
            maxHp = hp;
    }

    /// <summary>Who wins many live matches meets tougher enemies. Each life is raised once, after its wave has set its health.</summary>
    void RaiseHealthForMatch()
    {
        if (matchHealthRaised || BattleMode.Current.HealthForWinners is not { } percent)
            return;
        matchHealthRaised = true;
        var extra = (int)MathF.Ceiling(hp * percent / 100);
        if (mWKBossController != null)
        {
            mWKBossController.hp += extra;
            mWKBossController.DistributeHealth(false, true);
        }
        else if (Get<WKBaseModule>() == null)
        {
            AddHealth(extra, DamageType._NONE);
            maxHp += extra;
        }
    }

    IEnumerator<Wait> HealInSteps(float amount)
    {
        for (var tick = 0; tick < gradHealTicks; tick++)
        {
            if (hp > 0)
                health = Math.Clamp(hp + amount / gradHealTicks, 0, maxHp - 0.1f);
            yield return gradHealTickDur;
        }
    }

    /// <summary>Keeps a boss's own bar at its health.</summary>
    IEnumerator<Wait> ICheckUpdateHP()
    {
        for (var isAbove = false; ; isAbove = hp > maxHp)
        {
            if (hp < 0)
                health = 0;
            if (hp > maxHp && !isAbove)
                Log.Warn($"Can kiem tra lai health bi sai: {hp}");
            if (hpTransform != null)
                hpTransform.LocalScale = new(hp / maxHp, 1);
            yield return Wait.Frame;
        }
    }

    /// <summary>Adds its health to that of the whole battle, once its wave has set it.</summary>
    IEnumerator<Wait> RecordHealth()
    {
        yield return Wait.Frame;
        if (UpdateProfileBehaviour.config.pMHpZ > 0 && maxHp == 0 && hp > 0)
            maxHp = hp;
        yield return Wait.Frame;
        if (maxHp <= 0)
        {
            Log.Info($"cannot record hp, {Host.Name}");
            yield break;
        }
        if (Battle != null)
            Battle.totalKestruneHp += maxHp;
        Log.Info($"record hp: {maxHp}, {Host.Name}");
    }
}
