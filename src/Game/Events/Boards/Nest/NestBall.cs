namespace Torvane;

/// <summary>
/// The ball of the dragons' nest. It moves by fixed small steps and rules alone: the same throw ends the same, so it can be reckoned to its end first and shown
/// afterwards. Lengths are the field's own; up is y.
/// </summary>
public sealed class NestBall
{
    public const float Step = 0.005f, Radius = 0.16f, PillarRadius = 0.27f, Left = -3.1f, Wall = 2.55f, Right = 3.2f, WallTop = 3.1f, Floor = -3.9f,
        RestX = 2.9f, RestY = -0.3f, LongestPull = 1.5f;
    public const int Slots = 7;

    const float Gravity = 9.81f, Rebound = 0.4f, ArchRebound = 0.1f, Kick = 2.5f, SpeedOfPull = 9.5f, PegHigh = 0.45f, TiredAfter = 12, EndsAfter = 16;

    public static readonly Vector2[] Pillars =
    [
        new(-2.75f, 1.9f), new(-1.9f, 1.2f), new(-2.4f, 0.2f), new(-1.1f, 2.2f), new(-1.2f, 0.1f),
        new(-0.2f, 1.2f), new(-1.9f, -0.9f), new(-0.4f, -0.9f), new(1.5f, 1.6f), new(0.6f, 0),
        new(1.9f, -0.2f), new(-1.2f, -1.9f), new(0.4f, -2),
    ];

    /// <summary>The arch spans the field and the lane.</summary>
    public static readonly Vector2 ArchMiddle = new((Left + Right) / 2, WallTop);
    public const float ArchRadius = (Right - Left) / 2;

    public Vector2 At { get; private set; } = new(RestX, RestY);
    public Vector2 Speed { get; private set; }
    public float Seconds { get; private set; }
    public int Hits { get; private set; }

    /// <summary>The pillar of the last hit.</summary>
    public int LastPillar { get; private set; } = -1;

    /// <summary>It has left the lane, and does not come back.</summary>
    public bool IsOut { get; private set; }

    /// <summary>Where it has landed, from the left; -1 while it flies and when it has fallen back.</summary>
    public int Slot { get; private set; } = -1;

    public bool IsOver { get; private set; }

    /// <param name="pull">0 to <see cref="LongestPull"/>.</param>
    public NestBall(float pull) => Speed = new(0, pull * SpeedOfPull);

    public static float SlotX(int slot) => Left + (slot + 0.5f) * (Wall - Left) / Slots;

    /// <summary>To its end, at once.</summary>
    public NestBall Finish()
    {
        while (!IsOver)
            Move();
        return this;
    }

    public void Move()
    {
        if (IsOver)
            return;
        Seconds += Step;
        Speed -= new Vector2(0, Gravity * Step);
        At += Speed * Step;
        if (Seconds > EndsAfter)
            At = new(At.X, Floor);
        else
            Bounce();
        if (!IsOut && At.X < Wall - Radius)
            IsOut = true;
        if (!IsOut && At.Y <= RestY && Speed.Y < 0)
            (At, IsOver) = (new(RestX, RestY), true);
        else if (At.Y <= Floor)
            (Slot, IsOver) = (Math.Clamp((int)((At.X - Left) / (Wall - Left) * Slots), 0, Slots - 1), true);
    }

    void Bounce()
    {
        var inside = ArchRadius - Radius;
        if (At.Y > WallTop && (At - ArchMiddle).Length() > inside)
            Push(Vector2.Normalize(ArchMiddle - At), (At - ArchMiddle).Length() - inside, ArchRebound);
        Side(Left, 1);
        Side(IsOut && At.Y < WallTop ? Wall : Right, -1);
        if (!IsOut && At.Y < WallTop)
            Side(Wall, 1);
        else if (!IsOut || At.X > Wall - Radius)
            Round(new(Wall, WallTop), 0);
        for (var pillar = 0; pillar < Pillars.Length; pillar++)
            if (Round(Pillars[pillar], PillarRadius) && Seconds < TiredAfter)
            {
                Speed += Vector2.Normalize(At - Pillars[pillar]) * Kick;
                Hits++;
                LastPillar = pillar;
            }
        if (At.Y < Floor + PegHigh)
            for (var peg = 1; peg < Slots; peg++)
                Round(new(Left + peg * (Wall - Left) / Slots, Math.Min(At.Y, Floor + PegHigh)), 0.03f);
    }

    void Side(float x, int inward)
    {
        var depth = (x - At.X) * inward + Radius;
        if (depth > 0)
            Push(new(inward, 0), depth, Rebound);
    }

    /// <summary>Something round is in the way.</summary>
    bool Round(Vector2 middle, float radius)
    {
        var away = At - middle;
        var depth = radius + Radius - away.Length();
        return depth > 0 && Push(away == Vector2.Zero ? Vector2.UnitY : Vector2.Normalize(away), depth, Rebound);
    }

    /// <summary>True when it was moving against it.</summary>
    bool Push(Vector2 normal, float depth, float rebound)
    {
        At += normal * depth;
        var against = Vector2.Dot(Speed, normal);
        if (against >= 0)
            return false;
        Speed -= normal * against * (1 + rebound);
        return true;
    }
}
