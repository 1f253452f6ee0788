/*
 * Sends up small ships in turn, each of which bursts into a fan of steered missiles. Plan lays out
 * all the rises in advance, Rise leads to Burst when its movement ends, and Burst launches
 * missiles that the physics step then steers until OnHit takes them away. Fan, damage rate, OnHit
 * and the Build that takes a ready skill are open to derived skills.
 */
namespace Torvane;

/// <summary>Four small ships pop up from below, one after another, and burst into missiles.</summary>
public class DefendSquadSkill : TimedSkill
{
    protected const int BULLET = 0;
    const float POS_X = 1.8f, POS_Y = -9, DISTANCE_Y = 3.5f, Rising = 0.5f, waitFireTime = 0.5f;
    const int fireNum = 16;

    /// <summary>
    /// Indexed by skill level; 0 and 1 share the same rate.
    /// </summary>
    static readonly float[] rates = [0.3f, 0.3f, 0.45f, 0.6f, 0.75f, 0.9f];

    /// <summary>First heading and turn speed of each missile of a burst.</summary>
    protected (float Angle, float Turn)[] fan = [(-70, 200), (-25, 130), (25, 130), (70, 200)];

    public SceneObject[] drones = [];

    protected float missileDamageRate;

    readonly Missiles missiles = new();

    protected override void SetLevel(int level) => missileDamageRate = rates[level];

    protected override void Prepare() => Listen(BULLET, OnHit);

    protected override void Plan()
    {
        for (var i = 0; i < fireNum; i++)
        {
            // With four drones each rises four times, and always on the same side, because their
            // number is even. A drone's turn comes every 2, and its rise takes 0.5, so it is free
            // again by then.
            var drone = drones[i % drones.Length].Transform;
            var side = i % 2 == 0 ? 1 : -1;
            At(i * waitFireTime, () => Rise(drone, side));
        }
        // The last rise begins at 7.5 and bursts at 8; the end comes at 8.5.
        At(fireNum * waitFireTime + Rising, StopActivation);
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        foreach (var drone in drones)
        {
            // Hiding alone isn't enough: the end of a rise sets off Burst, so the movement has to
            // stop too.
            Tweens.Stop(drone.Transform);
            drone.SetActive(false);
        }
    }

    public override void Stop()
    {
        base.Stop();
        // The normal end of an activation leaves missiles in flight; only a full stop hides them.
        missiles.HideAll();
    }

    protected override void OnPhysicsStep() => missiles.Step();

    protected virtual void OnHit(Collider other, SceneObject missile, Body body)
    {
        if (other.Host.Layer != Layers.Enemy)
            return;
        missile.SetActive(false);
        Hit(other, IDamageable.HitImpactType.Laser, missileDamageRate);
    }

    void Rise(Transform drone, int side)
    {
        drone.ShowAt(new(side * POS_X, POS_Y));
        // Climbs from -9 to -5.5, and bursts only once it is there.
        drone.MoveYTo(POS_Y + DISTANCE_Y, Rising).With(Ease.OutBack).Then(() => Burst(drone));
        SoundManager.Instance.PlaySoundFx("Run Cork", 0.8f);
    }

    void Burst(Transform drone)
    {
        drone.Host.SetActive(false);
        BulletController.SpawnImpact("ExplosionSpecial", drone.Position, 0, ImpactType.BulletImpact, true, 1.2f);
        SoundManager.Instance.PlaySoundFx("Small Explosion 1", 0.6f, 0.05f);
        foreach (var (angle, turn) in fan)
            missiles.Steer(Launch(BULLET, drone.Position, angle), turn);
    }

    [Template("Run/DefendSquad")]
    static SceneObject Build() => Build(new DefendSquadSkill());

    internal static SceneObject Build(DefendSquadSkill squad)
    {
        squad.drones = [.. Enumerable.Range(1, 4).Select(static number => new SceneObject("Drone", active: false)
        {
            new SpriteRenderer("ships/skills/squad-" + number) { Size = new(0.8f, 0.87f), Order = 3 },
        })];
        squad.acFire = ["Run Salute"];
        var arm = SkillParts.Arm(squad, null, (SkillParts.Missile(0.7f), 48));
        arm.Add(squad.drones);
        return arm;
    }
}
