/*
 * Unfolds two guns that ride with the ship, lets each fire a fixed number of shots, and folds them
 * away. Plan schedules everything at the start from the row for the level. Each Fire shoots along
 * the gun's present turn and then calls Aim, which spends the time until the next shot turning to
 * the target. Each gun remembers its own target and looks for another only when that one is lost.
 */
namespace Torvane;

/// <summary>Two guns beside the ship that follow whoever stands in front of them.</summary>
public sealed class MachineGunSkill : TimedSkill
{
    const int MostSeen = 10;
    const float prepareTime = 1, initRotateTime = 0.3f, MAX_ANGLE = 60, Folded = 55, Above = 3, Beside = 0.95f, Muzzle = 0.5f;

    static readonly Vector2 DETECT_SIZE = new(8, 16), noTarget = new(0, 10);

    /// <summary>By level: recoil, shots of each gun, straying in degrees, and seconds between shots.</summary>
    static readonly (float Recoil, int Shots, float Stray, float Every)[] rows =
        [(0.2f, 20, 3.3f, 0.2f), (0.2f, 20, 3.3f, 0.2f), (0.22f, 25, 3.6f, 0.16f), (0.22f, 30, 4, 0.12f), (0.24f, 40, 4.4f, 0.1f), (0.26f, 60, 5.7f, 0.08f)];

    public SceneObject holder;
    public Transform[] guns = [];
    public Particles[] muzzleFlash = [];

    readonly TargetDetection<IDamageable> targetDetection = new([ENEMY_LAYER], null, MostSeen);
    readonly List<IDamageable> targets = [];
    /// <summary>
    /// One entry per gun, kept between shots so that a gun does not jump to whoever is nearest at
    /// the moment.
    /// </summary>
    readonly IDamageable[] targetEnemys = new IDamageable[2];

    public override int Id => 13;

    protected override void Plan()
    {
        var (recoil, shots, stray, every) = rows[SkillLevel];
        At(0, Unfold);
        for (var gun = 0; gun < guns.Length; gun++)
        {
            // The lambdas run after the loop has ended and would all see its final value if they
            // captured gun itself.
            var number = gun;
            // The second gun is half an interval behind, so the two fire in turn: at 0.08 seconds
            // between shots it lags by 0.04.
            var begin = 2 * prepareTime + gun * every / 2;
            At(begin, () => Aim(number, initRotateTime));
            for (var shot = 1; shot <= shots; shot++)
                At(begin + initRotateTime + shot * every, () => Fire(number, recoil, stray, every));
        }
        // At level 5 the last shot falls at about 7.14 seconds, the guns begin to shrink at 9.2,
        // and all is put away at 10.2.
        var end = 2 * prepareTime + 2 * initRotateTime + every * (shots + 2 * SkillLevel) + prepareTime;
        At(end, EndPhase);
        At(end + prepareTime, StopActivation);
    }

    public override void EndPhase()
    {
        foreach (var gun in guns)
            gun.ScaleTo(0, prepareTime);
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        foreach (var gun in guns)
            Tweens.Stop(gun);
        // Hiding the holder also stops OnFrame from moving it.
        holder.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (holder.ActiveSelf)
            holder.Transform.Position = Ship;
    }

    void Unfold()
    {
        holder.SetActive(true);
        for (var i = 0; i < guns.Length; i++)
        {
            var gun = guns[i];
            Tweens.Stop(gun);
            // A target from the last activation must not be taken over.
            targetEnemys[i] = null;
            (gun.LocalScale, gun.Rotation) = (default, (i == 0 ? -1 : 1) * Folded);
            gun.ScaleTo(1, prepareTime / 2).With(Ease.OutBack);
            gun.TurnTo(0, prepareTime / 2).Delay(prepareTime / 2);
        }
    }

    /// <summary>The nearest one in the cone ahead.</summary>
    IDamageable CheckTargets(Vector2 from)
    {
        // The box is centred on the given point and so reaches behind it too; the angle test then
        // leaves only what lies within 60 degrees of straight ahead.
        targetDetection.CheckTargets(from, DETECT_SIZE, 0, targets);
        targets.RemoveAll(target => MathF.Abs(AngleTo(target.Transform.Position, from)) > MAX_ANGLE);
        return Nearest(from, targets);
    }

    float Aim(int number, float seconds, float stray = 0)
    {
        var at = guns[number].Position;
        var target = targetEnemys[number];
        // A null target fails the pattern as well, so the first call also ends up searching.
        if (target is not Component { IsDestroyed: false, Host.Active: true } || target.Hp <= 0
            || MathF.Abs(AngleTo(target.Transform.Position, at)) > MAX_ANGLE)
            target = targetEnemys[number] = CheckTargets(at + new Vector2(0, Above)) ?? CheckTargets(at);
        // With no target the gun points at a fixed spot on the field. The clamp keeps it from
        // turning beyond 60 degrees when the ship is beside or past that spot.
        var aim = Math.Clamp(AngleTo(target?.Transform.Position ?? noTarget, at), -MAX_ANGLE, MAX_ANGLE);
        guns[number].TurnTo(aim + stray, seconds).With(Ease.Linear);
        return aim;
    }

    void Fire(int number, float recoil, float stray, float every)
    {
        var gun = guns[number];
        // Uses the turn reached by now, so the stray drawn at the end of this method shows in the
        // next shot, and the first shot flies without any.
        Shoot(gun.Position + gun.Up * Muzzle, gun.Rotation, BulletController.RADUVIZOZ_SKILL_10);
        muzzleFlash[number].Play();
        audioHelper.PlayRapidSfx("Run Rattle");
        // Takes the gun's first child, so Build must add the barrel before anything else.
        var barrel = gun[0];
        barrel.LocalPosition = new(0, -recoil);
        // The barrel is back after 80 percent of the interval, ready to be kicked again by the
        // next shot.
        barrel.LocalMoveTo(default, every * 0.8f);
        Aim(number, every, Rand.Range(-stray, stray));
    }

    [Template("Run/MachineGun")]
    static SceneObject Build()
    {
        var skill = new MachineGunSkill
        {
            holder = new("Guns", active: false), guns = new Transform[2], muzzleFlash = new Particles[2], audioHelper = new(), acFire = ["Run Cock"],
        };
        for (var i = 0; i < skill.guns.Length; i++)
        {
            skill.muzzleFlash[i] = SkillParts.Wave("engine/flare", Color.Hex("#FFC05A"), 0.6f, 0.07f, 1);
            var gun = new SceneObject("Gun", at: new((i == 0 ? -1 : 1) * Beside, 0.1f))
            {
                new SceneObject("Barrel")
                {
                    new SpriteRenderer("ships/turret-gun") { Size = new(0.32f, 0.75f), Order = 8 },
                    new SceneObject("Muzzle", at: new(0, Muzzle)) { skill.muzzleFlash[i] },
                },
            };
            skill.guns[i] = gun.Transform;
            skill.holder.Add(gun);
        }
        var arm = SkillParts.Arm(skill, "round");
        arm.Add(skill.holder);
        arm.Add(skill.audioHelper);
        return arm;
    }
}
