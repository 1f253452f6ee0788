/*
 * Keeps a ring of beads round the ship for a time. Plan opens the ring with BeginPhase, draws it
 * in with EndPhase and clears it with StopBalls, while the physics step turns the parent that
 * carries the beads. A bead's trigger leads to DealDamage, which destroys shots and answers their
 * shooter, or spends the bead on an enemy. The list currentElectricBall holds the beads still in
 * play, and all these steps work on it.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>Beads of lightning circle the ship, eat shots, strike back at who fired them, and burst on whoever comes near.</summary>
public class ElectricBallProtectionSkill : TimedSkill
{
    protected const int OVERLOAD_EXPLOSION = 0;
    const float ballDistance = 1.5f, Again = 0.5f;

    public SceneObject parentBallsTF;
    public List<Transform> electricBallTFs = [];

    protected readonly List<Transform> currentElectricBall = [];

    public override int Id => 8;

    /// <summary>
    /// Levels 0 and 1 give 2 beads, level 2 gives 3 and level 5 gives 6, which is all that Build
    /// makes; Take would hand out no more.
    /// </summary>
    protected virtual int numOfBall => Math.Max(1, SkillLevel) + 1;

    public override void BeginPhase()
    {
        // Clears the list first, or beads from an earlier round would be entered twice.
        StopBalls();
        parentBallsTF.SetActive(true);
        currentElectricBall.AddRange(electricBallTFs.Take(numOfBall));
        // All start at the centre, so that the ring opens outwards from the ship.
        foreach (var ball in currentElectricBall)
            ball.LocalPosition = default;
        ArrangeObjectInCircle(currentElectricBall, SkillData.WaitTime, ballDistance);
    }

    public override void EndPhase()
    {
        // The beads stay in the list while they draw in, so they can still burst on an enemy until
        // StopBalls.
        foreach (var ball in currentElectricBall)
            ball.LocalMoveTo(default, SkillData.WaitTime);
    }

    protected override void Prepare()
    {
        foreach (var ball in electricBallTFs)
            ball.Host.Get<Collide2DModule>()._OnTriggerEnter2D = DealDamage;
        updateProperty = () => Size(OVERLOAD_EXPLOSION);
    }

    /// <summary>
    /// EndPhase needs WaitTime for the way back to the centre, so the beads are hidden only that
    /// much later.
    /// </summary>
    protected override void Plan()
    {
        At(0, BeginPhase);
        At(SkillData.ExistTime, EndPhase);
        At(SkillData.ExistTime + SkillData.WaitTime, StopBalls);
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        StopBalls();
    }

    protected override void OnPhysicsStep()
    {
        if (parentBallsTF.ActiveSelf)
            Circle(parentBallsTF.Transform);
    }

    void DealDamage(Collider other, SceneObject ball, Body body)
    {
        // A shot doesn't cost the bead, an enemy does. Remove is true only the first time, so a
        // bead that touches two enemies at once bursts once.
        if (other.Host.Layer == Layers.EnemyBullet)
            StrikeBack(other.Get<IDealDamageable>(), ball.Transform);
        else if (other.Host.Layer == Layers.Enemy && currentElectricBall.Remove(ball.Transform))
        {
            ball.SetActive(false);
            // Those that are left move to close the gap.
            ArrangeObjectInCircle(currentElectricBall, Again, ballDistance);
            ShowNext(OVERLOAD_EXPLOSION, ball.Transform.Position);
            SoundManager.Instance.PlaySoundFx("Run Overload");
        }
    }

    void StrikeBack(IDealDamageable shot, Transform ball)
    {
        if (shot == null)
            return;
        // Read before the shot is despawned, while it still belongs to its shooter.
        var source = shot.Source;
        shot.Despawn();
        // The shot is gone by now even if its shooter is dead or inactive; only the answer is
        // dropped.
        if (source == null || source.hp <= 0 || !source.Host.Active)
            return;
        Crackle(source.VisualTransform);
        Bolt(ball, source.VisualTransform);
        SoundManager.Instance.PlaySoundFx("Zap", 0.7f, 0.05f, 1.6f);
        // The bolt is shown each time, but damage depends on the chance.
        if (Utilities.PercentRandom(Chance))
            source.RaduvizoZImpact.TakeDamage(Damage, ball.Host);
    }

    void StopBalls()
    {
        parentBallsTF.SetActive(false);
        currentElectricBall.Clear();
        // Goes through all beads, not just those in play, so that none is left moving or visible.
        foreach (var ball in electricBallTFs)
        {
            Tweens.Stop(ball);
            ball.Host.SetActive(false);
        }
    }

    [Template("Run/ElectricBallProtection")]
    static SceneObject Build() => Build(new ElectricBallProtectionSkill());

    internal static SceneObject Build(ElectricBallProtectionSkill skill)
    {
        const int Most = 6;
        skill.parentBallsTF = new("Beads", active: false);
        for (var i = 0; i < Most; i++)
        {
            var bead = SkillParts.Toucher("Bead", new CircleCollider(0.34f), new SpriteRenderer("ships/skills/lightning-bead") { Size = new(0.72f), Order = 6 });
            bead.Layer = Layers.Breaker;
            // The list hands beads out and the parent carries them round, so each must be in both.
            skill.electricBallTFs.Add(bead.Transform);
            skill.parentBallsTF.Add(bead);
        }
        skill.acFire = ["Run Beads"];
        var arm = SkillParts.Arm(skill, null,
            (SkillParts.Blast("Overload", StatusTemplates.Of(EFFECT.ZAP), new() { effects = [new(EFFECT.ZAP, 1, 1)] }), Most + 2));
        arm.Add(skill.parentBallsTF);
        return arm;
    }
}
