namespace Torvane;

/// <summary>
/// A boss plays ball with the ship. The ship's guns are silent meanwhile: it throws the ball back by touching it. A ball that the boss misses stuns it.
/// </summary>
public class WKPongGame : Component
{
    const float Ready = 0.8f, BetweenBalls = 1.2f, Stun = 3;

    public static WKPongGame instance;

    public WKBossController boss;
    public WKPongBall ball;
    public int balls = 2;
    public float blow = 5;                        // percent of the boss's health for the one that it misses

    public bool isGameStarted;

    int left;

    public void StartGame()
    {
        if (isGameStarted)
            return;
        (isGameStarted, left) = (true, balls);
        boss.anim.Set("isPlayingPong", true);
        boss.EngageShield(true);
        boss.wkBossMovePong.Play();
        boss.Transform.MoveTo(new(0, boss.wkBossMovePong.bossOffsetY), Ready);
        boss.pongScaleT.ScaleTo(boss.pongScale, Ready);
        After(Ready, Serve);
    }

    public void StopGame()
    {
        if (!isGameStarted)
            return;
        isGameStarted = false;
        CancelAll();
        ball.Stop();
        boss.anim.Set("isPlayingPong", false);
        boss.EngageShield(false);
        boss.wkBossMovePong.Stop();
        boss.pongScaleT.ScaleTo(1, Ready);
    }

    /// <summary>The ball has left the field.</summary>
    internal void Score(bool isForShip)
    {
        left--;
        if (isForShip)
        {
            StopGame();
            boss.animEvent.OnMiniShakeScreen(0.5f);
            SoundManager.instance.PlaySoundFx("Big Explosion");
            BulletController.SpawnImpact("Explosion", boss.Transform.Position, 0, ImpactType.DeadExplosion, true, 3);
            boss.TakeDamageByBomb(blow);
            boss.ApplyStun(Stun);
            return;
        }
        boss.asPlayerDieLaugh.Play();
        if (left > 0)
            After(BetweenBalls, Serve);
        else
            StopGame();
    }

    protected override void OnEnabled() => instance = this;

    protected override void OnDisabled()
    {
        if (!Scenes.Unloading)
            StopGame();
    }

    void Serve() => ball.Serve(boss);
}
