namespace Torvane;

/// <summary>How hits arrive, and what becomes of them.</summary>
public partial class Enemy
{
    // What it can take.
    public bool enableDamage = true;
    public bool blocksNormalDamage;        // only pure damage gets through
    public float dmgRecvMult = 1;
    public float maxHealthPercPerShot = 1; // the largest share of its health that one hit may take
    public float maxDmgTakenHalfSec;       // the most it loses in half a second; 0 is no limit
    public bool useHalfSecLoop;
    public float relativeDpsResist;        // grows with the strength of the player's ship
    public bool jumpOnHit = true;

    // Its present life.
    public bool hasLaserShield;
    public ThickCloudProtectEnemy thickCloud;
    public bool isBuffPvpMultiverse;
    public float maxHealthPerShot;
    public float dmgTakenInHalfSec;
    public float damageTaken;
    public bool checkTake;                 // reacts to a hit at the moment
    public bool checkStayDmg;              // a bullet that stays on it hurts again later

    protected float _hpDelta;

    [StandIn]
    public virtual bool isProtectedByThickCloud => false;

    [StandIn]
    public float GetDmgRecvMult() => dmgRecvMult;

    /// <summary>Hurts (below zero) or heals. Refusals, multipliers and limits apply; the caller asks <see cref="CheckDie"/> afterwards.</summary>
    [StandIn]
    public virtual void AddHealth(float delta, DamageType dmgType, BulletController bc = null) => health = hp + delta;

    /// <summary>Books damage that was taken.</summary>
    [StandIn]
    public virtual void TakeDamage(float damage, DamageType dmgType) { }

    /// <summary>Flat damage that passes all refusals and multipliers by. Answers the health that is left.</summary>
    [StandIn]
    public virtual float TakeDame(int damage) => hp;

    /// <summary>Damage of beams, areas and of what hurts over time.</summary>
    [StandIn]
    public void TakeDamageByLazer(float dmg, float dmgPercentatePerBoss, DamageType dmgType, float dmgMultBoss) { }

    [StandIn]
    public void TakeHeadshot() { }

    /// <summary>Shows that it was hit.</summary>
    [StandIn]
    public virtual void TakeDmg() { }

    public void EndTake() => checkTake = false;

    [StandIn]
    public virtual void DoCollideWithBullet(BulletController bc) { }

    /// <summary>Something touched it; its tag says what happens.</summary>
    [StandIn]
    public void OnGetHit(SceneObject c) { }
}
