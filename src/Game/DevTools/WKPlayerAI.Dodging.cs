using System.Numerics;

namespace Torvane;

/// <summary>
/// How it stays alive. It sees where everything dangerous goes, lays a grid round the ship for each of the next moments, and finds the way
/// through them that keeps the most room and still leads to its goal.
/// </summary>
public partial class WKPlayerAI
{
    const int Half = 12, Moments = 11;
    const int Step = 3; // cells that the ship can move from one moment to the next, along and across

    // A rim that costs as much as leaving the field lets all cells be treated alike.
    const int Width = 32, Rim = 4, Stride = Width + 2 * Rim, Rows = 2 * (Half + Step) + 1;

    const float Cell = 0.2f, Moment = 0.08f;

    const float ShipRadius = 0.16f, Sight = 6, Room = 0.4f;
    const float HitCost = 1000, RoomCost = 14, GoalCost = 0.1f, MoveCost = 0.004f, OffField = 1e6f;

    /// <summary>Something that kills: a round thing, or a long one along its axis. Blasts grow.</summary>
    readonly record struct Danger(Vector2 Center, Vector2 Velocity, Vector2 Axis, float Radius, float Growth);

    readonly List<Danger> dangers = [];
    readonly Dictionary<Collider, (Vector2 At, float Radius, long Frame)> seen = [];

    /// <summary>For each moment, what it costs to be in a cell then, and later what the best way on from there costs as well.</summary>
    readonly float[][] grids = [.. Enumerable.Range(0, Moments).Select(_ => new float[Rows * Stride])];
    readonly float[] wishes = [.. Enumerable.Repeat(OffField, Rows * Stride)], rows = [.. Enumerable.Repeat(OffField, Rows * Stride)];

    static int DangerMask => Layers.Mask(Layers.Enemy, Layers.EnemyBullet);

    void Look(Vector2 from)
    {
        dangers.Clear();
        Physics.OverlapCircle(from, Sight, DangerMask, near);
        foreach (var hit in near)
        {
            var collider = hit.Collider;
            if (collider.Host.Tag is not ("Ebull" or "ShieldEnemy" or "poison" or Warnings.Tag))
                continue;
            var (center, axis, radius) = ShapeOf(collider);
            var (velocity, growth) = ChangeOf(collider, center, radius);
            dangers.Add(new(center, velocity, axis, radius, growth));
        }
    }

    /// <summary>A box counts as a round stick of its length.</summary>
    static (Vector2 Center, Vector2 Axis, float Radius) ShapeOf(Collider collider)
    {
        var bounds = collider.Bounds;
        if (collider is not BoxCollider box)
            return (bounds.Center, default, bounds.Size.X / 2);
        ref readonly var world = ref box.Transform.World;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(box.Turn));
        var along = Vector2.TransformNormal(new Vector2(cos, sin) * box.Size.X / 2, world);
        var across = Vector2.TransformNormal(new Vector2(-sin, cos) * box.Size.Y / 2, world);
        if (along.LengthSquared() < across.LengthSquared())
            (along, across) = (across, along);
        var radius = across.Length();
        var length = along.Length();
        return (bounds.Center, length > 0 ? along * (1 - radius / length) : default, radius);
    }

    /// <summary>Since the last look, for each second; what has jumped, or is new, is taken to stand.</summary>
    (Vector2 Velocity, float Growth) ChangeOf(Collider collider, Vector2 center, float radius)
    {
        const int Forgotten = 6;
        const float Jump = 1;
        var isKnown = seen.TryGetValue(collider, out var last) && Time.Frame - last.Frame is > 0 and <= Forgotten
            && Vector2.DistanceSquared(last.At, center) < Jump * Jump;
        seen[collider] = (center, radius, Time.Frame);
        if (!isKnown)
            return default;
        var seconds = (Time.Frame - last.Frame) * Time.Delta;
        return ((center - last.At) / seconds, Math.Max(0, radius - last.Radius) / seconds);
    }

    /// <summary>The velocity that begins the best way; also tells whether even that one is hit.</summary>
    Vector2 Choose(Vector2 from, Vector2 goal, out bool isTrapped)
    {
        Wish(from, goal);
        for (var moment = Moments - 1; moment >= 0; moment--)
        {
            wishes.CopyTo(grids[moment], 0);
            Price(grids[moment], from, moment);
            if (moment < Moments - 1)
                AddBestOf(grids[moment + 1], grids[moment]);
        }
        var least = float.MaxValue;
        var first = Vector2.Zero;
        for (var y = -Step; y <= Step; y++)
            for (var x = -Step; x <= Step; x++)
            {
                var move = new Vector2(x, y);
                var cost = grids[0][At(x, y)] + MoveCost * move.Length();
                if (cost < least)
                    (least, first) = (cost, move);
            }
        isTrapped = least >= HitCost / 2;
        return first * (Cell / Moment);
    }

    static int At(int x, int y) => (y + Half + Step) * Stride + x + Half + Rim;

    /// <summary>What each cell costs by itself: the way that is left to the goal, and all outside the field.</summary>
    void Wish(Vector2 from, Vector2 goal)
    {
        const float EdgeX = 3.6f, EdgeY = PlayerController.MAX_MOVE_Y;
        var cost = GoalCost * Urge(from);
        for (var y = -Half; y <= Half; y++)
            for (var x = -Half; x <= Half; x++)
            {
                var at = from + new Vector2(x, y) * Cell;
                wishes[At(x, y)] = Math.Abs(at.X) > EdgeX || Math.Abs(at.Y) > EdgeY ? OffField : cost * Vector2.Distance(at, goal);
            }
    }

    /// <summary>Boxed in among its enemies it may hit none of them: the longer that lasts, the more it risks to get out.</summary>
    float Urge(Vector2 from)
    {
        const float Patience = 5, Most = 12, High = HomeY + 3;
        var waited = (float)(Time.Now - harmedAt) - Patience;
        return from.Y < High || waited < 0 ? 1 : MathF.Pow(2, Math.Min(waited, Most));
    }

    /// <summary>Adds to each cell the cheapest one that the ship can go on to: first along the rows, then across them.</summary>
    void AddBestOf(float[] next, float[] grid)
    {
        for (var row = Step; row < Rows - Step; row++)
            for (var at = row * Stride + Rim; at < row * Stride + Rim + Width; at += Vector<float>.Count)
                Least(next, at, 1).CopyTo(rows, at);
        for (var row = Step; row < Rows - Step; row++)
            for (var at = row * Stride + Rim; at < row * Stride + Rim + Width; at += Vector<float>.Count)
                (new Vector<float>(grid, at) + Least(rows, at, Stride)).CopyTo(grid, at);

        static Vector<float> Least(float[] costs, int at, int apart)
        {
            var least = new Vector<float>(costs, at);
            for (var step = 1; step <= Step; step++)
                least = Vector.Min(least, Vector.Min(new Vector<float>(costs, at - step * apart), new Vector<float>(costs, at + step * apart)));
            return least;
        }
    }

    /// <summary>Marks where the dangers are at a moment, and the way that they came since the one before.</summary>
    void Price(float[] grid, Vector2 from, int moment)
    {
        var time = (moment + 1) * Moment;
        var weight = 1 / (1 + time); // the farther ahead, the less certain
        var far = Math.Min(Half, Step * (moment + 1)); // cells beyond are out of reach until then
        foreach (var danger in dangers)
        {
            var way = danger.Velocity * (Moment / 2);
            var axis = danger.Axis == default ? way : danger.Axis;
            var center = danger.Center + danger.Velocity * time - way - from;
            float hit = danger.Radius + danger.Growth * time + ShipRadius, near = hit + Room;
            float halfX = Math.Abs(axis.X) + near, halfY = Math.Abs(axis.Y) + near;
            int minX = Math.Max(-far, (int)MathF.Ceiling((center.X - halfX) / Cell)), maxX = Math.Min(far, (int)MathF.Floor((center.X + halfX) / Cell));
            int minY = Math.Max(-far, (int)MathF.Ceiling((center.Y - halfY) / Cell)), maxY = Math.Min(far, (int)MathF.Floor((center.Y + halfY) / Cell));
            float length = axis.LengthSquared(), perLength = length > 0 ? 1 / length : 0;
            float hitSquared = hit * hit, nearSquared = near * near, perRoom = 1 / (nearSquared - hitSquared);
            for (var y = minY; y <= maxY; y++)
                for (var x = minX; x <= maxX; x++)
                {
                    float toX = x * Cell - center.X, toY = y * Cell - center.Y;
                    var along = (toX * axis.X + toY * axis.Y) * perLength;
                    along = along < -1 ? -1 : along > 1 ? 1 : along;
                    toX -= axis.X * along;
                    toY -= axis.Y * along;
                    var distance = toX * toX + toY * toY;
                    if (distance >= nearSquared)
                        continue;
                    var crowded = (nearSquared - distance) * perRoom;
                    grid[At(x, y)] += weight * (distance <= hitSquared ? HitCost : RoomCost * crowded * crowded);
                }
        }
    }
}
