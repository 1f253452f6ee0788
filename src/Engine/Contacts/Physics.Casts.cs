/*
 * Answers rays, casts and overlaps through one test, since a ray is a circle of radius 0 and an
 * overlap a cast that goes nowhere. The public methods only build the shape and pass it to First,
 * which keeps the best hit, or to All, which gathers, sorts and cuts. Both walk the collider
 * groups of the masked layers and leave each single collider to Meet.
 */
namespace Torvane.Engine;

/// <summary>
/// Casts and overlaps see every collider where it stands at this moment, on the layers of a mask. They answer nearest first, among those
/// that overlap the start the nearest centre, then the older; one hit for each collider. Lists are emptied before they are filled.
/// </summary>
public static partial class Physics
{
    public static bool Ray(Vector2 from, Vector2 direction, float distance, int mask, out Hit hit) =>
        First(new(from, 0), direction, distance, mask, out hit);

    public static int Ray(Vector2 from, Vector2 direction, float distance, int mask, List<Hit> hits, int max = int.MaxValue) =>
        All(new(from, 0), direction, distance, mask, hits, max);

    public static bool CastCircle(Vector2 from, float radius, Vector2 direction, float distance, int mask, out Hit hit) =>
        First(new(from, radius), direction, distance, mask, out hit);

    public static int CastCircle(Vector2 from, float radius, Vector2 direction, float distance, int mask, List<Hit> hits, int max = int.MaxValue) =>
        All(new(from, radius), direction, distance, mask, hits, max);

    public static bool CastBox(Vector2 from, Vector2 size, float turn, Vector2 direction, float distance, int mask, out Hit hit) =>
        First(Shape.Box(from, size, turn), direction, distance, mask, out hit);

    public static int CastBox(Vector2 from, Vector2 size, float turn, Vector2 direction, float distance, int mask, List<Hit> hits, int max = int.MaxValue) =>
        All(Shape.Box(from, size, turn), direction, distance, mask, hits, max);

    /// <summary>
    /// With no direction the way is zero, so only what overlaps at the start is found, at distance
    /// 0.
    /// </summary>
    public static bool OverlapCircle(Vector2 at, float radius, int mask, out Hit hit) => First(new(at, radius), default, 0, mask, out hit);

    public static int OverlapCircle(Vector2 at, float radius, int mask, List<Hit> hits, int max = int.MaxValue) =>
        All(new(at, radius), default, 0, mask, hits, max);

    public static bool OverlapBox(Vector2 at, Vector2 size, float turn, int mask, out Hit hit) =>
        First(Shape.Box(at, size, turn), default, 0, mask, out hit);

    public static int OverlapBox(Vector2 at, Vector2 size, float turn, int mask, List<Hit> hits, int max = int.MaxValue) =>
        All(Shape.Box(at, size, turn), default, 0, mask, hits, max);

    /// <summary>All that overlap a collider, itself left out.</summary>
    public static int Overlap(Collider collider, int mask, List<Hit> hits, int max = int.MaxValue) =>
        All(collider.Shape, default, 0, mask, hits, max, collider);

    /// <summary>
    /// Keeps the least hit by Hit.Compare as it goes, so it needs no list and agrees with the first
    /// entry that All would give.
    /// </summary>
    static bool First(in Shape shape, Vector2 direction, float distance, int mask, out Hit first)
    {
        first = default;
        var way = Way(direction, distance);
        // The mask is tested in the inner condition, so a layer outside of it ends at once; layer
        // 3 needs bit 8.
        for (var layer = 0; layer < Layers.Count; layer++)
            for (var i = 0; (mask & 1 << layer) != 0 && i < groups[layer].Count; i++)
                if (Meet(shape, way, groups[layer][i], out var hit) && (first.Collider is null || Hit.Compare(hit, first) < 0))
                    first = hit;
        // A default hit has no collider, which is how nothing found is told here and in the loop.
        return first.Collider is not null;
    }

    static int All(in Shape shape, Vector2 direction, float distance, int mask, List<Hit> hits, int max, Collider except = null)
    {
        hits.Clear();
        var way = Way(direction, distance);
        for (var layer = 0; layer < Layers.Count; layer++)
            for (var i = 0; (mask & 1 << layer) != 0 && i < groups[layer].Count; i++)
                if (!ReferenceEquals(groups[layer][i], except) && Meet(shape, way, groups[layer][i], out var hit))
                    hits.Add(hit);
        hits.Sort(Hit.Compare);
        // Cut only after sorting, so that the nearest hits remain and not those that came first in
        // the groups.
        if (hits.Count > max)
            hits.RemoveRange(max, hits.Count - max);
        return hits.Count;
    }

    /// <summary>
    /// The direction may have any length, as only the distance counts. A zero direction stays zero,
    /// since normalizing it would give NaN.
    /// </summary>
    static Vector2 Way(Vector2 direction, float distance)
    {
        const float beyondAll = 1000;
        // The clamp makes an infinite distance 1000, where infinity times a zero component would
        // be NaN; a negative one becomes 0, and so an overlap test.
        return direction == default ? default : Vector2.Normalize(direction) * Math.Clamp(distance, 0, beyondAll);
    }

    static bool Meet(in Shape shape, Vector2 way, Collider collider, out Hit hit)
    {
        var other = collider.Shape;
        if (!Shape.Sweep(shape, way, other, out var time, out var normal))
        {
            hit = default;
            return false;
        }
        var fromCenter = Vector2.DistanceSquared(shape.Center, other.Center);
        // Sweep leaves the normal zero only where the shapes overlap from the start. Otherwise
        // time is a part of the way: 0.25 of a way of 10 is a distance of 2.5.
        if (normal != default)
        {
            // The shape is first moved to where it stops, because Touch expects two shapes that
            // just meet.
            var point = Shape.Touch(shape.At(shape.Center + way * time), other, normal);
            hit = new(collider, point, normal, way.Length() * time, fromCenter);
            return true;
        }
        var nearest = other.Nearest(shape.Center);
        // A centre inside the collider is its own nearest point and gives no direction, so the
        // collider's centre is used; if both centres coincide, the normal stays zero.
        var away = shape.Center - (nearest == shape.Center ? other.Center : nearest);
        hit = new(collider, nearest, away == default ? away : Vector2.Normalize(away), 0, fromCenter);
        return true;
    }
}
