namespace Torvane;

/// <summary>
/// The home screen lives: its depths move apart as the pointer moves, and the ship leans into the turn. A level that was chosen makes it leap ahead.
/// </summary>
public sealed class HomeMotion : Component
{
    /// <summary>How fast the stars go by.</summary>
    public const float Calm = 6;

    const float Leap = 60, LeapWay = 1100, LeapTime = 0.3f;
    const float Reach = 0.35f, WorldReach = 0.14f, ShipReach = 12, ShipLean = 5, Softness = 3;

    public StarBackground stars;
    public Transform world, ship;

    Vector2 worldAt, shipAt, lean;

    public void LeapAhead()
    {
        Tweens.Drive(stars, Calm, Leap, LeapTime, speed => stars.Speed = speed).With(Ease.InQuad);
        On = false;
        ship.LocalMoveYTo(LeapWay, LeapTime);
    }

    /// <summary>Grains that the ship flies past, and now and then a comet.</summary>
    public static SceneObject Dust() => new("Dust")
    {
        new SceneObject("Grains", at: new(0, 7), turn: 180)
        {
            Streaks(5, Emitter.Box(7.6f, 0.5f), (5, 11), (0.02f, 0.05f), 0.05f, 0.5f),
        },
        new SceneObject("Comets", at: new(-3, 7), turn: 215)
        {
            Streaks(0.22f, Emitter.Box(9, 0.5f, 4), (6, 9), (0.06f, 0.1f), 0.28f, 1),
        },
    };

    protected override void OnBegin() => (worldAt, shipAt) = (world.LocalPosition, ship.LocalPosition);

    protected override void OnFrame()
    {
        var aim = Vector2.Clamp(Input.Pointer / new Vector2(3.6f, 6.4f), -Vector2.One, Vector2.One);
        lean += (aim - lean) * Math.Min(1, Softness * Time.UnscaledDelta);
        stars.Lean = lean * Reach;
        world.LocalPosition = worldAt - lean * WorldReach;
        ship.LocalPosition = shipAt + lean * ShipReach;
        ship.LocalRotation = -lean.X * ShipLean;
    }

    static Particles Streaks(float rate, Emitter from, Between speed, Between size, float stretch, float alpha) => new("engine/spark")
    {
        Rate = rate, From = from, Lifetime = (1.6f, 3), Speed = speed, Size = size, Stretch = stretch, FaceWay = true, Prewarm = true, Order = -5,
        Look = new() { Additive = 1 }, Colors = new Gradient(Ink.Ice, Ink.Cyan).Fade((0, 0), (0.2f, alpha), (1, 0)),
    };
}
