/*
 * Spreads a number of snowballs in a circle that moves with the ship, then launches one per
 * WaitTime until none is left. The waiting list holds the balls not yet launched, in order, and
 * Launch takes from its front. A launched ball changes parent so that the circling no longer
 * carries it, and StopBalls brings all of them back. BeginPhase therefore calls StopBalls before
 * it fills the list again.
 */
using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>Snowballs circle the ship, then rise one by one and burst into frost. They only freeze: what burns makes them terrible.</summary>
public sealed class IceBallProtectionSkill : TimedSkill
{
    const int EXPLOSION = 0;
    const float ballDistance = 2, Spreading = 0.6f, ballMoveTime = 0.5f, Rise = 6, Rest = 1;

    public SceneObject parentBallsTF;
    public List<Transform> iceBallTFs = [];

    readonly List<Transform> waiting = [];

    public override int Id => 7;

    public override void BeginPhase()
    {
        StopBalls();
        parentBallsTF.SetActive(true);
        // Levels 0 and 1 both give two balls, and level 5 gives six, which is as many as Build
        // makes.
        waiting.AddRange(iceBallTFs.Take(Math.Max(1, SkillLevel) + 1));
        // They start from the centre, and the arranging then spreads them to a radius of 2.
        foreach (var ball in waiting)
            ball.LocalPosition = default;
        ArrangeObjectInCircle(waiting, Spreading, ballDistance);
    }

    protected override void Prepare()
    {
        foreach (var ball in iceBallTFs)
            ball.Host.Get<Collide2DModule>()._OnTriggerEnter2D = DealDamage;
        updateProperty = () => Size(EXPLOSION, withDamage: false);
    }

    protected override void Plan()
    {
        // Must be the same count as in BeginPhase: each Launch takes one ball, and one launch too
        // many would read from an empty list.
        var count = Math.Max(1, SkillLevel) + 1;
        At(0, BeginPhase);
        for (var i = 1; i <= count; i++)
            At(i * SkillData.WaitTime, Launch);
        // The last ball needs half a second to land, and a further second passes before everything
        // is put away.
        At(count * SkillData.WaitTime + ballMoveTime + Rest, StopBalls);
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

    void Launch()
    {
        var ball = waiting[0];
        waiting.RemoveAt(0);
        // The spreading tween may still be running and would fight the rise.
        Tweens.Stop(ball);
        ball.SetParent(Transform);
        // The rise is between 6 and 7.8 units from where the ball is at launch, so the ship's
        // later movement does not change its goal.
        ball.MoveTo(ball.Position + new Vector2(0, Rise * Rand.Range(1f, 1.3f)), ballMoveTime).With(Ease.Linear).Then(() =>
        {
            ball.Host.SetActive(false);
            ShowNext(EXPLOSION, ball.Position);
            SoundManager.Instance.PlaySoundFx("Run Glass");
        });
        SoundManager.Instance.PlaySoundFx("Run Snowball");
        // The remaining balls close the gap, so the circle stays even.
        ArrangeObjectInCircle(waiting, Spreading, ballDistance);
    }

    void DealDamage(Collider other, SceneObject ball, Body body)
    {
        if (other.Host.Layer == Layers.Enemy)
            TryEffect(other.Get<IDamageable>(), Chance, EFFECT.FREEZE);
    }

    void StopBalls()
    {
        parentBallsTF.SetActive(false);
        waiting.Clear();
        foreach (var ball in iceBallTFs)
        {
            Tweens.Stop(ball);
            ball.Host.SetActive(false);
            // Launched balls hang on the skill itself and would miss the next circle if they were
            // not returned here.
            ball.SetParent(parentBallsTF.Transform);
        }
    }

    [Template("Run/IceBallProtection")]
    static SceneObject Build()
    {
        const int Most = 6;
        var skill = new IceBallProtectionSkill { parentBallsTF = new("Snowballs", active: false), acFire = ["Run Snowball"] };
        for (var i = 0; i < Most; i++)
        {
            var ball = SkillParts.Toucher("Snowball", new CircleCollider(0.32f), new SpriteRenderer("ships/skills/snowball") { Size = new(0.66f), Order = 6 });
            skill.iceBallTFs.Add(ball.Transform);
            skill.parentBallsTF.Add(ball);
        }
        // Two blasts more than there are balls, so one activation never runs through the pool.
        var arm = SkillParts.Arm(skill, null,
            (SkillParts.Blast("Frost", StatusTemplates.Of(EFFECT.FREEZE), new() { effects = [new(EFFECT.FREEZE, 1, 1)] }), Most + 2));
        arm.Add(skill.parentBallsTF);
        return arm;
    }
}
