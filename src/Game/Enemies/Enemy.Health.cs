namespace Torvane;

/// <summary>The health, its bars, and all that heals.</summary>
public partial class Enemy
{
    public static float gradHealTickDur = 0.1f;
    public static int gradHealTicks = 10;

    public float hp;
    public WKProgressBar healthBar;
    public SceneObject hpBoss;           // a boss's own bar, scaled by its share of health
    public Transform hpBossContainer;
    public bool canDie = true;           // one that cannot is refilled at zero
    public Action onRefillHp, onFullHeal;
    public Particles fxFullHeal;
    public SoundEffect seFullHeal;

    public float oriMaxHP;
    public bool isMaxHPInitted;
    public Transform hpTransform;

    float _maxHp;

    public float maxHp
    {
        get => _maxHp;
        [StandIn]
        set => _maxHp = value;
    }

    /// <summary>The health as all damage and healing sets it: never below zero, and no faster down than the enemy allows.</summary>
    public float health
    {
        get => hp;
        [StandIn]
        set => hp = Math.Max(0, value);
    }

    public float hpPercent => hp / maxHp;

    /// <summary>The health that a change leads to. A boss's parts share theirs.</summary>
    public virtual float OnHpChanged(float delta) => hp + delta;

    public virtual void OnRefillHp() => onRefillHp?.Invoke();

    [StandIn]
    public virtual void HealToFull() { }

    public virtual void SetHp(float val)
    {
        hp = val;
        maxHp = val;
    }

    /// <summary>Scales the health from the first maximum, not from the last.</summary>
    [StandIn]
    public void SetHealthMult(float healthMult) { }

    /// <summary>Heals in steps over one second, never quite to the full.</summary>
    [StandIn]
    public void GradAddHealth(float amount) { }

    [StandIn]
    public void UpHp(int lvl) { }

    [StandIn]
    public void ModifiHpByDefficultLevel() { }

    [StandIn]
    public void UpdateHealthBar() { }

    [StandIn]
    public void EnableHealthBar() { }
}
