/*
 * Sends one bouncing scale from the top of the field at the angle its sender chose. Build makes
 * the launcher, with speed and bounces from PvpConfig; Scale makes the bullet, which fires a ring
 * of splinters at each bounce. The bullet also carries hidden sparks, which ActivateTrail shows
 * and the next enabling hides again.
 */
namespace Torvane;

/// <summary>A scale that glances off the walls. With each bounce it leaves splinters, which hang there for a moment.</summary>
public sealed class WKTrapPvpDidivarIrevi : Component, IRivalTrap, ITrapBase
{
    const int Number = (int)BoosterType.Shield * 10 + 3;
    const float Height = 5.9f;

    public TrapMuzzle launcher;

    [Attacks(PvpAttackType.Booster, Number)]
    static PvpAttack Attack() => PvpAttack.By<WKTrapPvpDidivarIrevi>("didivar-irevi", "title_booster_shield_la");

    /// <param name="angle">As its sender has aimed.</param>
    public void Activate(int angle)
    {
        Log.Info($"WKTrapPvpDidivarIrevi Activate {angle}");
        // The half turn sends it down the field: 0 leaves as 180, and 20 as 200.
        launcher.Fire(new(0, Height), angle + 180);
    }

    public void Demo()
    {
        // The limit holds to both sides; the cast then cuts towards zero, so the angle stays
        // within it.
        var most = PvpConfig.instance.laShieldAngle;
        Activate((int)Rand.Range(-most, most));
    }

    [Template("Traps/WKTrapPvpDidivarIrevi")]
    static SceneObject Build()
    {
        var config = PvpConfig.instance;
        var trap = new WKTrapPvpDidivarIrevi
        {
            launcher = TrapMuzzle.Build(new QorNwayShot
            {
                _BulletPrefab = Content.Load("RivalBulls/Scale"), _BulletNum = 1, _WayNum = 1, _BulletSpeed = config.laShieldSpeed,
                maxBounces = config.laShieldBounces, useLocalAngle = true, _InitialPooling = false, shotAudioClip = "Shot Wave",
            }),
        };
        trap.launcher.Host.Add(new Cushions());
        return new("WKTrapPvpDidivarIrevi") { trap, trap.launcher.Host };
    }

    [Template("RivalBulls/Scale")]
    static SceneObject Scale()
    {
        const float Hangs = 0.85f, Starts = 0.08f;
        var config = PvpConfig.instance;
        // Splinters start at half the configured speed, stop after 0.08 seconds and fly on at
        // 0.93, so they hang for 0.85.
        var splinters = new QorCircleShot
        {
            _BulletPrefab = RivalBulls.Neon(3), _BulletNum = config.laShieldSubB, _BulletSpeed = config.laShieldSubBS / 2f,
            useRandomAngle = true, _UsePauseAndResume = true, _PauseTime = Starts, _ResumeTime = Starts + Hangs, _InitialPooling = false,
        };
        var sparks = new SceneObject("Sparks", active: false)
        {
            new Particles("engine/bolt")
            {
                Rate = 30, From = Emitter.Circle(0.4f), Lifetime = (0.08f, 0.2f), Speed = 0,
                Size = (0.4f, 1), Angle = (0, 360), StartColor = Color.Hex("#FFD9A0"), Order = 40,
            },
        };
        // The bounce calls the Shot of the very splinters placed as a child here, and the sparks
        // are likewise both a child and the trail that the last component switches. Each pair must
        // stay one object.
        return new("Scale", Layers.EnemyBullet, tag: "Ebull")
        {
            new CircleCollider(0.16f), new EBull(), new QorBullet(), new SpriteRenderer("rivals/attacks/didivar-irevi") { Size = new(0.9f), Order = 41 },
            new WKBouncingBullet { layer = Layers.Mask(Layers.Breaker), acBounce = "Bounce", onBounce = splinters.Shot }, new SceneObject("Shot") { splinters },
            new TrailRenderer("engine/trail", 0.3f) { Lifetime = 0.3f, Color = Color.Hex("#FF6AB0").Fade(0.6f), Order = 39 },
            sparks, new WKTrapPvpDidivarIrevi_Bull { electTrail = sparks },
        };
    }
}

/// <summary>The scale takes sparks along from a stun bomb that it flies through.</summary>
public sealed class WKTrapPvpDidivarIrevi_Bull : Component
{
    public SceneObject electTrail;

    public void ActivateTrail() => electTrail.SetActive(true);

    /// <summary>
    /// A reused bullet may still show the sparks of its last flight.
    /// </summary>
    protected override void OnEnabled() => electTrail.SetActive(false);
}
