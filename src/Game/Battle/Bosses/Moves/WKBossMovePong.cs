namespace Torvane;

/// <summary>Plays a ball with the ship: slides to where it will come, and swings at it.</summary>
public class WKBossMovePong : Component
{
    const float FollowFalling = 0.3f, Standing = 1e-5f;

    public WKBossController owner;
    public SceneObject obstructor;         // shown while it plays
    public float bossOffsetY = 4, limitX = 3;
    public float moveSpeed = 3, moveSpeedMult = 1;
    public float swingImpactTime = -1;     // seconds before the ball comes; below 0 it never swings
    public float swingDistance;            // how far beside the ball it waits for the swing
    public string animSwingL = "", animSwingR = "";
    public float offset = 1.2f, offsetRefresh = 1; // it does not aim well, and each second differently

    public bool isPlaying;

    Transform shieldTransform;
    float cOffset, tillNextOffset = -1;

    public void Play()
    {
        if (isPlaying)
            return;
        isPlaying = true;
        var mover = owner.wkBossMove;
        mover.StopMoving(false);
        if (mover.NewBossMove)
        {
            // This holds the way from waypoint to waypoint until the end of the game.
            owner.isUsingBeam = true;
            mover.OnCompleteMove();
        }
        mover.KeepStraight(true);
        if (obstructor != null)
            obstructor.SetActive(true);
    }

    public void Stop()
    {
        if (!isPlaying)
            return;
        isPlaying = false;
        var mover = owner.wkBossMove;
        if (mover.NewBossMove)
            owner.isUsingBeam = false;
        else
            mover.ResumeMoving();
        mover.KeepStraight(false);
        if (obstructor != null)
            obstructor.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (!isPlaying || WKPongBall.instance is not { isMoving: true } ball || ball == null)
            return;
        if (shieldTransform == null)
            shieldTransform = owner.shield != null ? owner.shield.Transform : Transform;
        var speed = ball.rig.Velocity;
        var impact = Math.Clamp(WhereItCrosses(ball.Transform.Position, speed), -limitX, limitX);
        Follow(impact, speed.Y > 0);
        Swing(ball.Transform.Position, speed, impact);
        tillNextOffset -= Time.Delta;
        if (tillNextOffset > 0)
            return;
        tillNextOffset = offsetRefresh;
        cOffset = Rand.Range(-offset, offset);
    }

    /// <summary>Where the ball's path meets the height of the shield. One that flies level never does.</summary>
    float WhereItCrosses(Vector2 ball, Vector2 speed) =>
        MathF.Abs(speed.Y) <= Standing ? 0 : ball.X + speed.X * (shieldTransform.Position.Y - ball.Y) / speed.Y;

    void Follow(float impact, bool rising)
    {
        var boss = owner.Transform;
        var goal = new Vector2(cOffset + impact, bossOffsetY);
        if (swingImpactTime >= 0)
            goal.X += boss.Position.X > impact ? swingDistance : -swingDistance;
        var share = moveSpeed * moveSpeedMult * Time.Delta * (rising ? 1 : FollowFalling);
        boss.Position = Vector2.Lerp(boss.Position, goal, Math.Clamp(share, 0, 1));
    }

    void Swing(Vector2 ball, Vector2 speed, float impact)
    {
        var boss = owner.Transform.Position;
        if (swingImpactTime < 0 || ball.Y >= boss.Y || speed.Y <= 0 || swingImpactTime < Vector2.Distance(boss, ball) / speed.Length())
            return;
        var clip = owner.currentClipName;
        if (animSwingL == "" || animSwingR == "" || clip == animSwingL || clip == animSwingR)
            return;
        owner.anim.Play(boss.X < impact ? animSwingR : animSwingL, 0);
    }
}
