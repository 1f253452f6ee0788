/*
 * Gives enemies a shield that ends in a beam. Activate picks unshielded hosts through
 * WKTrapPvpDeadFrag.Hosts and attaches a pooled WKTrapPvpLaserShield_Buff to each one taken. The
 * shield is an Enemy of its own whose life drains by itself and can be shot away. Either way, or
 * when its host dies, Fire runs once and spawns the beam as a separate object. WKTrapPvp125 adds a
 * bullet storm to the same attack.
 */
namespace Torvane;

/// <summary>Shields on enemies. Shot through or worn out, each ends in a beam straight down.</summary>
public class WKTrapPvpLaserShield : Component, IRivalTrap
{
    public int[] infectCount = [5, 7], infectCountChampions = [5, 7];

    [Attacks(PvpAttackType.Ship, 8, Skin = 5)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvpLaserShield>("laser-shield", "txt_attack_pvplasershield");

    public virtual void Activate(int level)
    {
        WKTrapPvpDeadFrag.ShowInfection();
        // Those that wear a shield are left out, so an attack may place fewer than its number.
        foreach (var enemy in WKTrapPvpDeadFrag.Hosts(static enemy => !enemy.hasLaserShield).Take(TrapStrength.Of(infectCount, infectCountChampions)[TrapStrength.Evolved(level)]))
            PoolUtils.Spawn<WKTrapPvpLaserShield_Buff>("TrapLaserShield", enemy.centerPos).Attach(enemy);
    }

    [Template("Traps/WKTrapPvpLaserShield")]
    static SceneObject Build() => new("WKTrapPvpLaserShield") { new WKTrapPvpLaserShield() };
}

/// <summary>More such shields, and a storm of shots.</summary>
public sealed class WKTrapPvp125 : WKTrapPvpLaserShield
{
    public WKTrapPvpBulletStorm bulletStorm;

    [Attacks(PvpAttackType.Ship, 12, Skin = 5)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvp125>("125", "txt_attack_pvplasershield");

    public override void Activate(int level)
    {
        base.Activate(level);
        bulletStorm.Activate(level);
    }

    [Template("Traps/WKTrapPvp125")]
    static SceneObject Build()
    {
        // Read once, when the template is built. The storm needs speed and acceleration before it
        // makes its shot.
        var config = PvpConfig.instance;
        var trap = new WKTrapPvp125
        {
            infectCount = config.s12k5ic, infectCountChampions = config.s12k5icc,
            bulletStorm = new()
            {
                numShots = [3, 4], numShotsChampions = [3, 5], timeGapRange = [3, 4],
                timeGapRangeChampions = [3, 5], speed = config.s12k5bspd, acceleration = config.s12k5aspd,
            },
        };
        return new("WKTrapPvp125") { trap, trap.bulletStorm };
    }
}

/// <summary>
/// Ties a shield to its host. isActive holds from Attach to Fire and keeps the beam to one.
/// </summary>
public sealed class WKTrapPvpLaserShield_Buff : Component
{
    static readonly Color shieldColorFull = Color.Hex("#FFC0F4"), shieldColorEmpty = Color.Hex("#FF2A5A");
    /// <summary>
    /// Seconds that a shield lasts if nobody shoots at it, picked within the range; the second
    /// range is for champions.
    /// </summary>
    static readonly float[] shieldDuration = [8, 10], shieldDurationChampions = [15, 16];

    public Enemy shield;
    public SpriteRenderer fxShield, fxWarn;

    Enemy target;
    float shieldDecayPerSec;
    bool isActive;

    public void Attach(Enemy enemy)
    {
        (target, isActive) = (enemy, true);
        target.hasLaserShield = true;
        // Grows with the wave. Without a LevelManager, or at wave 0, the factor is 1.
        shield.SetHp(PvpConfig.instance.hpScale * (LevelManager.instanceExists ? Math.Max(1, LevelManager.Instance.coutWave) : 1));
        // Needs the maxHp that belongs to the new life, so it follows SetHp. With 40 life and 8 s
        // the shield loses 5 a second.
        shieldDecayPerSec = shield.maxHp / TrapStrength.Of(shieldDuration, shieldDurationChampions).GetRandomWithin();
    }

    /// <summary>
    /// Subscribed here and not in Attach, which runs at each reuse and would add the handler again.
    /// </summary>
    protected override void OnWake() => shield.onKilled += Fire;

    protected override void OnFrame()
    {
        if (!isActive)
            return;
        shield.hp -= shieldDecayPerSec * Time.Delta;
        // 1 when fresh, 0 when used up: the shield goes from its full to its empty colour while
        // the warning glow fades in.
        var left = Math.Clamp(shield.hp / shield.maxHp, 0, 1);
        fxShield.Color = WKUtils.TintColorPerc(shieldColorEmpty, shieldColorFull, left);
        fxWarn.Color = Color.White.Fade(1 - left);
        // A host that is dead or gone empties the shield, so the beam comes in this same frame,
        // from the last place it was seen.
        if (target != null && target is { hp: > 0, Host.Active: true })
            Transform.Position = target.centerPos;
        else
            shield.hp = 0;
        if (shield.hp > 0)
            return;
        Fire();
        PoolUtils.Despawn(Transform, false);
    }

    /// <summary>
    /// Called by onKilled when shots break the shield and by OnFrame when it runs dry. Whichever
    /// comes second finds isActive cleared and does nothing.
    /// </summary>
    void Fire()
    {
        if (!isActive)
            return;
        isActive = false;
        if (target != null)
            target.hasLaserShield = false;
        // An object of its own, so it goes on after the shield has returned to the pool.
        PoolUtils.Spawn("TrapShieldBeam", Transform.Position);
    }

    [Template("Pools/TrapLaserShield")]
    static SceneObject Build()
    {
        var sprite = new SpriteRenderer("rivals/traps/enemy-shield") { Size = new(1.5f), Order = 34 };
        var warning = new SpriteRenderer("engine/glow") { Size = new(2), Look = new() { Additive = 1 }, Order = 33 };
        var body = new SceneObject("Body") { sprite };
        // isNotInWave keeps Hosts from choosing a shield as a host for fragments or further
        // shields. The life of 1 holds until Attach calls SetHp.
        var shield = new Enemy { enemy18 = true, isNotInWave = true, timeDelayAnim = -1, hp = 1, maxHp = 1, maxHpOnEnable = true, sprBody = sprite };
        return new("TrapLaserShield", Layers.Enemy, tag: "Ebull")
        {
            shield, new CircleCollider(0.72f), body, new SceneObject("Glow") { warning },
            new WKTrapPvpLaserShield_Buff { shield = shield, fxShield = sprite, fxWarn = warning },
        };
    }

    [Template("Pools/TrapShieldBeam")]
    static SceneObject Beam()
    {
        const float Warning = 0.85f, Fires = 1.2f;
        var beam = Warnings.Beam(14, Warning);
        // Switched on in the template, as Fire merely spawns it. It is released after 0.85 + 1.2 =
        // 2.05 s.
        beam.SetActive(true);
        return new("TrapShieldBeam") { new EffectRelease { time = Warning + Fires }, beam };
    }
}
