namespace Torvane;

/// <summary>
/// Somebody plays ball with the ship. The ship's guns are silent meanwhile:
/// it throws the ball back by touching it. The game ends with the first
/// ball that the other one misses, or after some that the ship did.
/// </summary>
public abstract class WKPongGame : Component
{
    protected const float Ready = 0.8f;

    const float BetweenBalls = 1.2f;

    public static WKPongGame instance;

    public WKPongBall ball;
    public int balls = 2;

    public bool isGameStarted;

    int left;

    /// <summary>Who serves, and throws back.</summary>
    protected abstract Transform Rival { get; }

    public void StartGame()
    {
        if (isGameStarted)
            return;
        (isGameStarted, left) = (true, balls);
        Enter();
        After(Ready, Serve);
    }

    public void StopGame()
    {
        if (!isGameStarted)
            return;
        isGameStarted = false;
        CancelAll();
        ball.Stop();
        Leave();
    }

    /// <summary>The ball has left the field.</summary>
    internal void Score(bool isForShip)
    {
        left--;
        if (isForShip)
        {
            StopGame();
            Lose();
            return;
        }
        Laugh();
        if (left > 0)
            After(BetweenBalls, Serve);
        else
            StopGame();
    }

    protected abstract void Enter();

    protected abstract void Leave();

    /// <summary>The other one has missed the ball.</summary>
    protected abstract void Lose();

    /// <summary>The ship has.</summary>
    protected virtual void Laugh() { }

    protected override void OnEnabled() => instance = this;

    protected override void OnDisabled()
    {
        if (!Scenes.Unloading)
            StopGame();
    }

    void Serve() => ball.Serve(Rival);
}
