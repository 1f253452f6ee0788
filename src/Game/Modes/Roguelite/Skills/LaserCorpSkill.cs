/*
 * Flies up to five drones in from the edges, turns them, and keeps their beams on for ExistTime
 * before they fly back. The beams are only drawn; the damage comes from DealDamage, which checks a
 * box along each drone at fixed intervals. The level decides how many take part, counted from the
 * front of the arrays, and the last one is special: it goes to the ship and follows it. That
 * following depends on its laser being active, so switching the laser also switches the movement.
 */
namespace Torvane;

/// <summary>Surveyors fly in beside the ship and rule lines across the field.</summary>
public sealed class LaserCorpSkill : TimedSkill
{
    const int MostSeen = 20, OfShip = 4;
    const float Flying = 1.5f, Turning = 0.5f, Length = 15, Width = 0.5f, Beside = 0.8f, Follows = 4;

    /// <summary>
    /// Both arrays and restTurn share the drone's index, with even ones on the left and odd ones on
    /// the right. The last entry of attack is not read, because that drone heads for the ship.
    /// </summary>
    static readonly Vector2[]
        rest = [new(-5, -2), new(5, -2), new(-5, -5), new(5, -5), new(-5, 0)],
        attack = [new(-2.6f, -3), new(2.6f, -3), new(-2.6f, -5), new(2.6f, -5), default];

    /// <summary>They fly in bow first.</summary>
    static readonly float[] restTurn = [-110, 110, -90, 90, 0];

    public Transform[] drones = [];
    public SceneObject[] lasers = [];

    readonly TargetDetection<IDamageable> targetDetection = new([ENEMY_LAYER], null, MostSeen);
    readonly List<IDamageable> targets = [];

    public override int Id => 5;

    /// <summary>
    /// One drone at levels 0 and 1, and one more per level up to the five that exist.
    /// </summary>
    int skillNum => Math.Max(1, SkillLevel);

    protected override void Plan()
    {
        const float Begin = Flying + Turning;
        At(0, MoveDrones);
        At(Flying, Turn);
        At(Begin, ShootLaser);
        // With an interval of 0.5 and an ExistTime of 2 the beams strike four times, at 2.5, 3,
        // 3.5 and 4 seconds. The interval must be above zero, or this loop would not end.
        for (var at = SkillData.DamagingInterval; at <= SkillData.ExistTime; at += SkillData.DamagingInterval)
            At(Begin + at, DealDamage);
        At(Begin + SkillData.ExistTime, Return);
        At(Begin + SkillData.ExistTime + Flying, StopActivation);
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        // Goes through all drones rather than the first skillNum, so none stays behind whatever
        // the level is now.
        for (var i = 0; i < drones.Length; i++)
        {
            Tweens.Stop(drones[i]);
            drones[i].Host.SetActive(false);
            lasers[i].SetActive(false);
        }
    }

    protected override void OnPhysicsStep()
    {
        // While the beam is off, the drone is being moved by the tweens of MoveDrones or Return,
        // and following would fight them.
        if (lasers[OfShip].ActiveSelf)
            drones[OfShip].Position += (Ship + new Vector2(Beside, 0) - drones[OfShip].Position) * Math.Min(1, Follows * Time.Delta);
    }

    void MoveDrones()
    {
        for (var i = 0; i < skillNum; i++)
        {
            lasers[i].SetActive(false);
            drones[i].ShowAt(rest[i], restTurn[i]);
            drones[i].MoveTo(i == OfShip ? Ship : attack[i], Flying).With(Ease.InOutSine);
        }
    }

    /// <summary>Inwards, each by another angle.</summary>
    void Turn()
    {
        // The drone at the ship is left out and so keeps its turn of 0, ruling straight ahead.
        // Left ones turn to a negative angle and right ones to a positive one, up to 45 degrees.
        for (var i = 0; i < Math.Min(skillNum, OfShip); i++)
            drones[i].TurnTo((i % 2 == 0 ? -1 : 1) * Rand.Range(0, 45), Turning);
    }

    void ShootLaser()
    {
        for (var i = 0; i < skillNum; i++)
            lasers[i].SetActive(true);
        SoundManager.Instance.PlaySoundFx("Run Ruler");
    }

    void DealDamage()
    {
        for (var i = 0; i < skillNum; i++)
        {
            // The box is centred half a beam, 7.5 units, ahead of the drone and turned with it, so
            // it covers the line from the drone outwards. A target under two beams is hurt by
            // both.
            targetDetection.CheckTargets(drones[i].Position + drones[i].Up * (Length / 2), new(Width, Length), drones[i].Rotation, targets);
            foreach (var target in targets)
                Hurt(target, IDamageable.HitImpactType.Laser);
        }
    }

    void Return()
    {
        for (var i = 0; i < skillNum; i++)
        {
            // The beams go out before the flight, which also frees the ship's drone from
            // following.
            lasers[i].SetActive(false);
            drones[i].MoveTo(rest[i], Flying).With(Ease.InOutSine);
        }
    }

    [Template("Run/LaserCorp")]
    static SceneObject Build()
    {
        var corp = new LaserCorpSkill { drones = new Transform[rest.Length], lasers = new SceneObject[rest.Length], acFire = ["Run Survey"] };
        var arm = SkillParts.Arm(corp, null);
        for (var i = 0; i < rest.Length; i++)
        {
            var beam = new LineRenderer("engine/beam", Width)
            {
                InWorld = false, TextureLength = 3, ScrollSpeed = 6, Color = Color.Hex("#7FE6C8").Fade(0.75f), Look = new() { Additive = 1 }, Order = 2,
            };
            beam.Set(default, new(0, Length));
            // The laser is a child of its drone, so it turns and moves along without further code.
            corp.lasers[i] = new("Laser", at: new(0, 0.4f), active: false) { beam };
            var drone = new SceneObject("Surveyor", at: rest[i], active: false)
            {
                new SpriteRenderer("ships/skills/surveyor") { Size = new(0.95f, 0.7f), Order = 4 }, corp.lasers[i],
            };
            corp.drones[i] = drone.Transform;
            arm.Add(drone);
        }
        return arm;
    }
}
