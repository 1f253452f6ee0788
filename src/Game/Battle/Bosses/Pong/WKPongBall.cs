/*
 * Moves the ball between the ship below and a rival above, and tells the game who scored. For
 * builds it hidden; Serve places it under the rival, shows it and makes the first Throw. OnFrame
 * then turns it at the walls and, by its vertical direction, tests only the side it is flying
 * towards: a hit there leads to Throw, a miss to Leave, which stops the ball and calls Score.
 */
namespace Torvane;

/// <summary>The ball that the ship and whoever is above it play. It grows faster with each throw, and hurts nobody.</summary>
public class WKPongBall : Component
{
    const float Faster = 1.1f, Fastest = 9.5f, Wall = 3.3f, Bottom = -6.8f, Top = 5.6f;
    const float ShipReach = 0.75f, RivalReach = 1.05f, SteepestTurn = 0.9f;

    /// <summary>
    /// Set by Serve and kept after Stop, so a reader must check isMoving as well.
    /// </summary>
    public static WKPongBall instance;

    public WKPongGame game;
    public Body rig;
    public SpriteRenderer light;                  // in the colour of who threw it last
    public float speed = 4.6f;                    // of the first throw

    public bool isMoving;

    /// <summary>
    /// The speed of the next throw, already raised beyond that of the present one.
    /// </summary>
    float pace;
    Transform rival;

    /// <summary>A hidden ball for a game, which serves it.</summary>
    internal static SceneObject For(WKPongGame game, string picture, float speed)
    {
        var light = new SpriteRenderer("engine/ring") { Size = new(0.95f), Look = BossKit.Light, Order = 35 };
        game.ball = new() { game = game, rig = new() { Spin = 200 }, light = light, speed = speed };
        return new("Ball", active: false, scale: 1.4f)
        {
            game.ball, game.ball.rig, new SpriteRenderer(picture) { Order = 36 },
            new TrailRenderer("engine/trail", 0.6f) { Lifetime = 0.35f, Color = Color.White.Fade(0.6f), Order = 34 },
            new SceneObject("Light") { light },
        };
    }

    public void Serve(Transform from)
    {
        (instance, rival, isMoving, pace) = (this, from, true, speed);
        // Starts at the edge of the rival's reach, on the side of the ship.
        Transform.Position = from.Position - new Vector2(0, RivalReach);
        Host.SetActive(true);
        Throw(Rand.Range(-0.5f, 0.5f), isUp: false);
    }

    public void Stop()
    {
        isMoving = false;
        Host.SetActive(false);
    }

    protected override void OnFrame()
    {
        var at = Transform.Position;
        // Turns only a ball that is heading outward; without that test, one still beyond the wall
        // would flip again on the next frame.
        if (MathF.Abs(at.X) > Wall && at.X * rig.Velocity.X > 0)
        {
            rig.Velocity.X = -rig.Velocity.X;
            SoundManager.instance.PlaySoundFx("Bounce", 0.6f);
        }
        // A ball just thrown by one side cannot be caught by that side again while it is still
        // close.
        if (rig.Velocity.Y < 0)
        {
            if (PlayerController.Instance is { } ship && Vector2.Distance(at, ship.Transform.Position) < ShipReach)
                Throw((at.X - ship.Transform.Position.X) / ShipReach, isUp: true);
            else if (at.Y < Bottom)
                Leave(isForShip: false);
        }
        else if (Vector2.Distance(at, rival.Position) < RivalReach)
            Throw(Rand.Range(-1f, 1), isUp: false);
        else if (at.Y > Top)
            Leave(isForShip: true);
    }

    /// <param name="aside">-1 to 1: how far from the middle it was met.</param>
    void Throw(float aside, bool isUp)
    {
        // Normalizing keeps the speed equal to pace at any angle. The vertical part is never 0, so
        // the ball cannot fly level; an aside of 1 gives about 42 degrees from upright.
        rig.Velocity = pace * Vector2.Normalize(new(aside * SteepestTurn, isUp ? 1 : -1));
        // From 4.6 the throws go 4.6, 5.06, 5.57 and so on, and the ninth is held at 9.5.
        pace = Math.Min(pace * Faster, Fastest);
        light.Color = Color.Hex(isUp ? "#4AE0FF" : "#FFFFFF");
        SoundManager.instance.PlaySoundFx("Bounce");
        Transform.PunchScale(0.4f, 0.25f);
    }

    void Leave(bool isForShip)
    {
        // Stops before scoring, because a Stop after Score would also hide a ball that the game
        // had served anew.
        Stop();
        game.Score(isForShip);
    }
}
