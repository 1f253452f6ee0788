namespace Torvane;

/// <summary>How a boss shows what it is about to do. The shot falls at its sharpest point.</summary>
/// <param name="part">That of the attack.</param>
/// <param name="start">When it begins, in seconds of the clip.</param>
delegate void Gesture(Posture posture, string part, float start, float shot);

/// <summary>The gestures that attacks choose from. All begin and end at rest.</summary>
static class Gestures
{
    /// <summary>The whole body draws back, and comes forward with the shot.</summary>
    public static readonly Gesture Rear = static (posture, _, start, shot) =>
        posture.Move("", (start, 0, 0), (shot - 0.15f, 0, 0.28f), (shot, 0, -0.12f), (shot + 0.5f, 0, 0));

    /// <summary>The part goes up, and down with the shot.</summary>
    public static readonly Gesture Raise = static (posture, part, start, shot) =>
        posture.Turn(part, (start, 0), (shot - 0.2f, 16), (shot, -6), (shot + 0.6f, 0));

    /// <summary>The part goes up as far as it can, and comes down hard with the shot.</summary>
    public static readonly Gesture Slam = static (posture, part, start, shot) =>
    {
        posture.Turn(part, (start, 0), (shot - 0.3f, 38), (shot - 0.12f, 42), (shot, -10), (shot + 0.6f, 0));
        posture.Move("", (start, 0, 0), (shot - 0.15f, 0, 0.2f), (shot, 0, -0.14f), (shot + 0.5f, 0, 0));
    };

    /// <summary>Short beats, like those of wings.</summary>
    public static readonly Gesture Beat = static (posture, part, start, shot) =>
        posture.Turn(part, (start, 0), (shot - 0.2f, 30), (shot, -14), (shot + 0.3f, 0));

    /// <summary>The two sides part, and close behind the shot.</summary>
    public static readonly Gesture Open = static (posture, part, start, shot) =>
        posture.Move(part, (start, 0, 0), (shot - 0.1f, 0.22f, 0.08f), (shot + 0.4f, 0.18f, 0.04f), (shot + 0.9f, 0, 0));

    /// <summary>It reaches out at the ship.</summary>
    public static readonly Gesture Point = static (posture, part, start, shot) =>
        posture.Move(part, (start, 0, 0), (shot - 0.2f, 0, 0.16f), (shot, 0, -0.22f), (shot + 0.6f, 0, -0.12f), (shot + 1, 0, 0));

    /// <summary>From the edges to the middle, and back.</summary>
    public static readonly Gesture Sweep = static (posture, part, start, shot) =>
        posture.Move(part, (start, 0, 0), (shot - 0.2f, 0.6f, 0.2f), (shot, 0.6f, 0.2f), (shot + 2, -0.5f, 0), (shot + 2.9f, 0, 0));

    public static readonly Gesture Nod = static (posture, part, start, shot) =>
        posture.Move(part, (start, 0, 0), (shot - 0.2f, 0, 0.1f), (shot, 0, -0.14f), (shot + 0.5f, 0, 0));

    /// <summary>It draws together, and bursts out.</summary>
    public static readonly Gesture Swell = static (posture, part, start, shot) =>
        posture.Scale(part, (start, 1), (shot - 0.15f, 0.8f), (shot, 1.22f), (shot + 0.5f, 1));

    public static readonly Gesture Spin = static (posture, part, start, shot) =>
    {
        posture.Turn(part, (start, 0), (shot - 0.4f, -24), (shot + 2, 360), (shot + 2.01f, 0));
        posture.Scale(part, (start, 1), (shot, 1.1f), (shot + 2, 1));
    };

    public static readonly Gesture Shiver = static (posture, part, start, shot) =>
        posture.Turn(part, (start, 0), (shot - 0.6f, 5), (shot - 0.45f, -5), (shot - 0.3f, 6),
            (shot - 0.15f, -6), (shot, 4), (shot + 0.15f, -4), (shot + 0.4f, 0));

    /// <summary>The whole body leans to one side and to the other.</summary>
    public static readonly Gesture Sway = static (posture, _, start, shot) =>
        posture.Turn("", (start, 0), (shot, 9), (shot + 1.2f, -9), (shot + 2.2f, 0));
}
