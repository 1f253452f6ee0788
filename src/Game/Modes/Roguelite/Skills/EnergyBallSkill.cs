/*
 * Plays a one-second script: Plan throws the ball, lets it slow down and swell, then has SkillSub
 * replace it with an evenly spaced ring of shots. The one ball object is reused for each
 * activation, so Throw must clear what the last one left on it. SetLevel fixes the number of shots
 * before the script runs.
 */
namespace Torvane;

/// <summary>A ball flies up, holds its breath, and bursts into a ring of shots.</summary>
public sealed class EnergyBallSkill : TimedSkill
{
    const float FIXED_SPEED = 28, stopTime = 0.45f, explodeTime = 1, Ahead = 1, Swells = 1.35f, Upwards = 100, Spent = 0.35f;

    public SceneObject ball;

    public SpriteRenderer body;
    public TrailRenderer trail;

    readonly Picture[] bodies = SkillParts.ByLevel("ships/skills/energy-ball");
    int skillNum;

    protected override void SetLevel(int level)
    {
        skillNum = level < MAX_LEVEL ? 12 : 15;
        body.Picture = bodies[SkillData.Level];
        trail.On = level > 1;
    }

    protected override void Plan()
    {
        At(0, Throw);
        // The swelling fills the 0.55 seconds between the end of the flight and the burst.
        At(stopTime, () => ball.Transform.ScaleTo(Swells, explodeTime - stopTime));
        At(explodeTime, SkillSub);
    }

    protected override void StopActivation()
    {
        base.StopActivation();
        ball.SetActive(false);
    }

    void Throw()
    {
        // A tween left from an earlier throw would fight the new flight, and the scale would still
        // be at 1.35.
        Tweens.Stop(ball.Transform);
        ball.Transform.LocalScale = Vector2.One;
        ball.Transform.ShowAt(Ship + new Vector2(0, Ahead));
        // The flight covers 28 * 0.45 = 12.6 units, times AMPLIFY_SPEED, beyond the starting point
        // ahead of the ship.
        ball.Transform.MoveTo(Ship + new Vector2(0, Ahead + FIXED_SPEED * AMPLIFY_SPEED * stopTime), stopTime).With(Ease.OutQuad);
    }

    void SkillSub()
    {
        var at = ball.Transform.Position;
        for (var i = 0; i < skillNum; i++)
        {
            // With 12 shots the turns run from -180 to 150 in steps of 30, and the five beyond 100
            // degrees either way are dimmed. With 15 the step is 24 and seven are dimmed.
            var turn = 360f / skillNum * i - 180;
            var shot = Shoot(at, turn, SkillLevel < MAX_LEVEL ? 0 : BulletController.RADUVIZOZ_PENETRATE);
            // A bright ball that comes down at the ship would look like an enemy's.
            if (MathF.Abs(turn) > Upwards)
                shot.mSpriteRenderer.Alpha = Spent;
        }
        BulletController.SpawnImpact("ExplosionSpecial", at, 0, ImpactType.BulletImpact, true, 1.5f);
        SoundManager.Instance.PlaySoundFx("Run Breath Out");
        ball.SetActive(false);
    }

    [Template("Run/EnergyBall")]
    static SceneObject Build()
    {
        var body = new SpriteRenderer("ships/skills/energy-ball") { Order = 3 };
        var trail = new TrailRenderer("engine/trail", 0.5f) { Lifetime = 0.2f, Color = Color.Hex("#5FDCFF").Fade(0.5f), Order = 2 };
        SceneObject ball = new("Ball", active: false) { body, trail };
        var arm = SkillParts.Arm(new EnergyBallSkill { ball = ball, body = body, trail = trail, acFire = ["Run Breath In"] }, "bola");
        arm.Add(ball);
        return arm;
    }
}
