namespace Torvane;

/// <summary>What may be done to an enemy for a while: stun, slow, burn, rupture, interference, damage over time, a pull, a shrink.</summary>
public partial class Enemy
{
    public const float appliedDoT_interval = 0.1f;

    public static float pullDistThresSqr = 1, pullReturnSpeed = 3;
    public static int pullFrames = 3;

    // Seconds left; -1 is none.
    public float stunDuration = -1, slowedDuration = -1, burnedDuration = -1, curEmpDur = -1;

    public ElementalStatus eleStatus;
    public Dictionary<ElementalStatus, float> statusExpireTimes = [];
    public bool isRuptured;
    public bool bull6_injExp;              // bursts when it goes
    public float invincibleExpireTime;
    public float appliedDoT_dur, appliedDoT_dmg;
    public int deadFragBuffs;

    public bool IsHasSmallerDebuff;
    public Vector2 originBossScale;
    public Tween emberstarBosstween;

    public int pulled;                     // frames that a pull still holds it
    public Vector2 lastPullPos;

    public Dictionary<string, WKEffectAttacher> attachedEffects = [];

    public SceneObject frozenObj;
    public SpriteRenderer frozenSpr;
    public Picture[] sprFrozen = [];
    public int randomFrozen;
    public bool checkFrozen;               // held in ice

    public Particles fxTickingTimeBomb;

    protected Routine corRuptured, corAppliedDoT;

    public bool isPulled => pulled > 0;

    [StandIn]
    public bool isInvincible => false;

    [StandIn]
    public bool canBeFrozen => true;

    /// <summary>Shows an effect that follows the enemy, until it is removed or so many seconds have passed; -1 is for ever.</summary>
    [StandIn]
    public void AttachEffect(string effectName, float detachDelay) { }

    [StandIn]
    public void RemoveAttachedEffect(string effectName) { }

    [StandIn]
    public void RemoveAllAttachedEffects() { }

    [StandIn]
    public bool HasElementalStatus(ElementalStatus status) => false;

    [StandIn]
    public void AddElementalStatus(ElementalStatus status, float duration) { }

    [StandIn]
    public virtual void ApplyStun(float duration) { }

    [StandIn]
    public virtual void RemoveStun() { }

    [StandIn]
    public virtual void ApplySlowed(float duration, float spdMult) { }

    [StandIn]
    public virtual void RemoveSlowed() { }

    [StandIn]
    public virtual void ApplyBurned(float duration, float dot) { }

    [StandIn]
    public virtual void RemoveBurned() { }

    [StandIn]
    public virtual void ApplyRuptured(float duration) { }

    [StandIn]
    public virtual void ApplyInjectedExplosion() { }

    [StandIn]
    public void GotHitByEMP(float empDur) { }

    [StandIn]
    public void WearOffEMP() { }

    [StandIn]
    public void PauseAllShotCtrls(bool isPaused) { }

    [StandIn]
    public void ApplyDoT(float totalDmg, float dur, DamageType dmgType) { }

    [StandIn]
    public void StopDoT() { }

    /// <summary>What a hit leaves behind besides its damage.</summary>
    [StandIn]
    public void ApplyDebuffs(float stunDuration, TemperatureState tempState) { }

    [StandIn]
    public void SetInvincible(float duration) { }

    [StandIn]
    public virtual void ApplyShrink(int level, float invincibleDur) { }

    [StandIn]
    public virtual void RemoveShrink(int level) { }

    /// <summary>Draws it towards something, as long as this is called every frame.</summary>
    [StandIn]
    public void GetPulled(Transform toward, float speed) { }

    [StandIn]
    public void ShowFrozen() { }

    [StandIn]
    public void ShowTickingTimeBomb(float duration) { }
}
