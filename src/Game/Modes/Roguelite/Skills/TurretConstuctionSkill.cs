/*
 * Each use unfolds the one turret at the ship, moves it to a random spot, and works through the
 * timetable that Plan writes for the present level. A burst is one Aim, which picks the nearest
 * target and keeps the angle in a field, followed by shots that stray around that angle. At the
 * last level an area blast goes with each burst. Leave then shrinks the turret on its way to the
 * ship, and StopActivation hides it.
 */
namespace Torvane;

/// <summary>A toy fort that unfolds behind the ship, fires a few bursts at whoever is near, and comes home.</summary>
public sealed class TurretConstuctionSkill : TimedSkill
{
    const int MostSeen = 10;
    const float detectRadius = 8, MAX_ANGLE = 60, DELAY_EXPLODE_TIME = 1.5f, cooldownFireTime = 0.1f, Turning = 0.3f, Rest = 2,
        recoilValue = 0.1f, Muzzle = 0.6f, BlastShare = 4;

    /// <summary>By level: seconds between bursts, how many of them, and shots and straying of each.</summary>
    static readonly (float Every, int Bursts, int Bullets, float Stray)[] plans =
    [
        (3, 3, 4, 10), (3, 3, 4, 10), (3, 3, 6, 6.7f), (4, 3, 8, 5), (4, 4, 10, 4), (4, 5, 6, 4),
    ];

    public SceneObject turret, aoeDamage;
    public Transform turretAim, gun;
    public Particles muzzleFlash, explodePs;

    readonly TargetDetection<IDamageable> targetDetection = new([ENEMY_LAYER], null, MostSeen);
    readonly List<IDamageable> targets = [];
    float aim;

    public override void SkillActivation()
    {
        base.SkillActivation();
        turretAim.Rotation = 0;
        // The default is a scale of zero, from which Move lets the turret grow to 1.
        turret.Transform.LocalScale = default;
        turret.Transform.ShowAt(Ship);
        Move(new(Rand.Range(-2.6f, 2.6f), Rand.Range(-4.25f, -2f)), 1);
    }

    protected override void Prepare() => updateProperty = () =>
    {
        var area = aoeDamage.Get<AOEDamage>();
        Size(area);
        // Size has just written the plain damage, so the factor is applied to a fresh figure.
        // Without that, each update would multiply the last result by 4 again.
        area.Damage *= BlastShare;
        aoeDamage.Transform.LocalScale = new(SkillData.AOERange);
    };

    protected override void Plan()
    {
        var (every, bursts, bullets, stray) = plans[SkillLevel];
        var begin = SkillData.WaitTime;
        var isLast = SkillLevel >= MAX_LEVEL;
        // With the row (3, 3, 4, 10) bursts 1 to 3 come 3, 6 and 9 seconds after begin, and Leave
        // at 9 + 2 = 11. The last level counts from 0, so its first burst comes at begin itself:
        // the row (4, 5, 6, 4) gives 0, 4, 8, 12 and 16, and Leave at 22.
        for (var burst = isLast ? 0 : 1; burst < bursts + (isLast ? 0 : 1); burst++)
        {
            var at = begin + every * burst;
            if (isLast)
            {
                At(at, () => explodePs.Play());
                At(at + DELAY_EXPLODE_TIME, Explode);
            }
            At(at, Aim);
            // Shots count from 1, so the first comes 0.4 seconds after Aim, when the turn of 0.3
            // seconds is over. Six shots end at 0.9, before the blast at 1.5.
            for (var shot = 1; shot <= bullets; shot++)
                At(at + Turning + shot * cooldownFireTime, () => Shoot(stray));
        }
        At(begin + every * bursts + Rest, Leave);
        // The additional WaitTime is the length of the tweens in Leave, so the turret is hidden
        // only when it has arrived.
        At(begin + every * bursts + Rest + SkillData.WaitTime, StopActivation);
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        // The next use shows the same turret again, and a tween still running would pull at it.
        Tweens.Stop(turret.Transform);
        turret.SetActive(false);
        aoeDamage.SetActive(false);
    }

    void Move(Vector2 to, float scale)
    {
        turret.Transform.MoveTo(to, SkillData.WaitTime).With(Ease.Linear);
        turret.Transform.ScaleTo(scale, SkillData.WaitTime).With(Ease.Linear);
    }

    void Leave()
    {
        Move(Ship, 0);
        turretAim.TurnTo(0, SkillData.WaitTime).With(Ease.Linear);
    }

    void Aim()
    {
        targetDetection.CheckTargets(turret.Transform.Position, detectRadius, targets);
        var target = Nearest(turret.Transform.Position, targets);
        // Without a target the turret aims straight up and fires all the same. One at 90 degrees
        // to the left is aimed at with 60.
        aim = target == null ? 0 : Math.Clamp(AngleTo(target.Transform.Position, turret.Transform.Position), -MAX_ANGLE, MAX_ANGLE);
        turretAim.TurnTo(aim, Turning).With(Ease.Linear);
    }

    void Shoot(float stray)
    {
        Shoot(turretAim.Position + turretAim.Up * Muzzle, turretAim.Rotation, BulletController.RADUVIZOZ_SKILL_10);
        SoundManager.Instance.PlaySoundFx("Run Bark", 0.8f);
        muzzleFlash.Play();
        gun.LocalPosition = default;
        // Each way takes half the time between two shots, 0.05 seconds, so the barrel is back for
        // the next one.
        gun.LocalMoveYTo(-recoilValue, cooldownFireTime / 2).With(Ease.Linear).BackAndForth(2);
        // This turn is for the next shot; the first of a burst goes out at the exact aim. Straying
        // is counted from aim and not from the present rotation, so it does not add up: an aim of
        // 20 with a stray of 10 stays between 10 and 30.
        turretAim.TurnTo(aim + Rand.Range(-stray, stray), cooldownFireTime).With(Ease.Linear);
    }

    void Explode()
    {
        aoeDamage.Transform.ShowAt(turret.Transform.Position);
        SoundManager.Instance.PlaySoundFx("Explosion 1", 0.8f);
    }

    [Template("Run/TurretConstuction")]
    static SceneObject Build()
    {
        const int Order = 3;
        var color = Color.Hex("#FFC05A");
        var fort = new TurretConstuctionSkill
        {
            muzzleFlash = SkillParts.Wave("engine/flare", color, 0.7f, 0.08f, 1), explodePs = SkillParts.Wave("engine/ring", color, 2.6f, 0.6f, 0.8f, from: 1),
        };
        SceneObject barrel = new("Barrel") { new SpriteRenderer("ships/skills/fort-gun") { Order = Order + 1 }, new SceneObject("Muzzle", at: new(0, Muzzle)) { fort.muzzleFlash } }, aim = new("Aim") { barrel };
        (fort.gun, fort.turretAim) = (barrel.Transform, aim.Transform);
        fort.turret = new("Fort", active: false)
        {
            new SceneObject("Base", scale: 0.75f) { new SpriteRenderer("ships/skills/fort") { Order = Order }, aim },
            new SceneObject("Waves") { fort.explodePs },
        };
        fort.aoeDamage = SkillParts.Blast("Blast", color);
        fort.acFire = ["Run Unfold"];
        var arm = SkillParts.Arm(fort, "round");
        arm.Add([fort.turret, fort.aoeDamage]);
        return arm;
    }
}
