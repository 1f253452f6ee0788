/*
 * Fires a broad beam straight ahead of the ship, while the weapon is held back. Plan times the
 * charge in BeginPhase, the start in Fire, a row of DealDamage ticks, the narrowing in EndPhase
 * and the clearing up in StopActivation. Fire fixes the damage of a tick for the whole beam, and
 * each tick searches anew for enemies in it. OnPhysicsStep keeps the beam's parent, and with it
 * all its parts, above the ship.
 */
namespace Torvane;

/// <summary>The gun falls silent, then a white beam burns all ahead. A strong gun makes a strong beam.</summary>
public sealed class SuperLaserSkill : TimedSkill
{
    const int MostSeen = 30;
    const float range = 20, Above = 0.9f, WIDTH_UNIT = 0.35f, END_PHASE_TIME = 0.45f, Shake = 0.1f;

    static readonly Color white = Color.Hex("#E8F6FF").Fade(0.9f), violet = Color.Hex("#D2B4FF").Fade(0.95f);

    /// <summary>By level: how wide it is, and what the gun adds.</summary>
    static readonly (float Width, float OfWeapon)[] rows = [(1.6f, 0.3f), (1.6f, 0.3f), (2, 0.3f), (2.4f, 0.33f), (2.8f, 0.36f), (3.2f, 0.4f)];

    public SceneObject laserParent;
    public LineRenderer laser;
    public SpriteRenderer laserMuzzle;
    public Particles laserCharge;

    readonly TargetDetection<IDamageable> targetDetection = new([ENEMY_LAYER], null, MostSeen);
    readonly List<IDamageable> targets = [];
    CameraShaking.ShakingData shakingData;
    float damage;

    public override int Id => 11;

    /// <summary>
    /// Serves both the drawn beam and the search for enemies, so that they agree: 1.6 * 0.35 = 0.56
    /// at level 1 and 1.12 at level 5.
    /// </summary>
    float Width => rows[SkillLevel].Width * WIDTH_UNIT;

    protected override void Prepare() => shakingData = new(this, true, Shake);

    protected override void SetLevel(int level)
    {
        laser.Color = laserMuzzle.Color = level < MAX_LEVEL ? white : violet;
        laserMuzzle.Size = new(1.2f + 0.15f * level);
    }

    protected override void Plan()
    {
        At(0, BeginPhase);
        At(SkillData.WaitTime, Fire);
        // The first tick comes one interval after the beam starts: with 0.25 and a life of 1 there
        // are four. The interval must be above zero, or this loop would not end.
        for (var at = SkillData.DamagingInterval; at <= SkillData.ExistTime; at += SkillData.DamagingInterval)
            At(SkillData.WaitTime + at, DealDamage);
        At(SkillData.WaitTime + SkillData.ExistTime, EndPhase);
        At(SkillData.WaitTime + SkillData.ExistTime + END_PHASE_TIME, StopActivation);
    }

    public override void BeginPhase()
    {
        HoldWeapon(true);
        // The line is still on from the last beam, as EndPhase only narrows it, so both are put
        // out before the parent is shown for the charge.
        laser.On = laserMuzzle.On = false;
        laserParent.Transform.ShowAt(Ship + new Vector2(0, Above));
        laserCharge.Restart();
    }

    public override void EndPhase()
    {
        laserMuzzle.On = false;
        // Takes just as long as Plan waits before StopActivation. The ticks are over by then, so
        // the fading beam does not burn.
        Tweens.Drive(laser, laser.Width, 0, END_PHASE_TIME, width => laser.Width = width).With(Ease.InQuart);
    }

    /// <summary>
    /// Also undoes what the earlier phases began, the shake and the hold on the weapon, so neither
    /// outlasts the beam.
    /// </summary>
    protected override void StopActivation()
    {
        base.StopActivation();
        Tweens.Stop(laser);
        laserParent.SetActive(false);
        CameraShaking.Inst?.StopShake(shakingData);
        HoldWeapon(false);
    }

    protected override void OnPhysicsStep()
    {
        if (laserParent.ActiveSelf)
            laserParent.Transform.Position = Ship + new Vector2(0, Above);
    }

    void Fire()
    {
        laser.Width = Width;
        laser.On = laserMuzzle.On = true;
        CameraShaking.Inst?.StartShake(shakingData);
        // With Damage 100, a DPS of 200, a life of 2 seconds and an interval of 0.25, level 1
        // gives (100 + 0.3 * 200 * 2) * 0.25 = 55 for each tick. Without a weapon its part is 0.
        damage = (SkillData.Damage + rows[SkillLevel].OfWeapon * (Board?.Weapon?.DPS ?? 0) * SkillData.ExistTime) * SkillData.DamagingInterval;
        SoundManager.Instance.PlaySoundFx("Run White");
    }

    void DealDamage()
    {
        // The box is centred half its length ahead, so it begins at the muzzle and ends 20 units
        // on, like the line that Build draws.
        targetDetection.CheckTargets(laserParent.Transform.Position + new Vector2(0, range / 2), new(Width, range), 0, targets);
        foreach (var target in targets)
        {
            // The cast cuts off the fraction: 55.9 becomes 55, and less than 1 becomes 0.
            target.TakeDamage((int)damage, Host);
            target.RunTakeDamageAnim(Hop);
            target.SpawnHitImpact(IDamageable.HitImpactType.Laser, 1);
        }
    }

    [Template("Run/SuperLaser")]
    static SceneObject Build()
    {
        var look = new Look { Additive = 1 };
        var laser = new LineRenderer("engine/beam", 1) { InWorld = false, TextureLength = 4, ScrollSpeed = 9, Look = look, Order = 7, On = false };
        var muzzle = new SpriteRenderer("engine/flare") { Look = look, Order = 8, On = false };
        // The points are relative to the parent, since InWorld is off, so they are set once and
        // the beam moves along with the ship.
        laser.Set(default, new(0, range));
        var charge = new Particles("engine/glow")
        {
            Loop = false, PlayOnEnable = false, Duration = 0.6f, Rate = 40, From = Emitter.Circle(0.9f), Lifetime = 0.3f, Speed = (-3, -2),
            Size = (0.3f, 0.6f), InWorld = false, Order = 8, Look = look, Colors = SkillParts.Fading(Color.Hex("#BFE6FF"), 0.9f),
        };
        var parent = new SceneObject("Beam", active: false) { laser, new SceneObject("Muzzle") { muzzle }, new SceneObject("Charge") { charge } };
        var arm = SkillParts.Arm(new SuperLaserSkill
        {
            laserParent = parent, laser = laser, laserMuzzle = muzzle, laserCharge = charge, acFire = ["Run Silence"],
        },
            null);
        arm.Add(parent);
        return arm;
    }
}
