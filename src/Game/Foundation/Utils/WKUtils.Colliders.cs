namespace Torvane;

// Finding targets around a point.
public partial class WKUtils
{
    static readonly List<Hit> hits = [];

    /// <summary>What overlaps a circle, without those to ignore or, if asked for, off the screen. In front means towards the object's up.</summary>
    public static List<Collider> GetCollidersWithinCircle(Transform transform, float radius, int layerMask, bool prioritizeFront, bool inScreen,
        List<Collider> ignoredTargets = null)
    {
        var found = Around(transform.Position, radius, layerMask, ignoredTargets);
        if (inScreen)
            found.RemoveAll(collider => !GameManager.IsInsideScreen(collider.Transform.Position, default));
        if (prioritizeFront)
            found.Sort((a, b) => CompareByAngle(a, b, transform));
        return found;
    }

    /// <summary>The one whose centre is nearest; nothing where all centres lie outside the circle.</summary>
    public static Collider GetClosestCollider(Vector2 center, float radius, int layerMask, bool inScreen, List<Collider> ignoredTargets = null)
    {
        Collider closest = null;
        var nearest = radius * radius;
        foreach (var collider in Around(center, radius, layerMask, ignoredTargets))
        {
            var position = collider.Transform.Position;
            var distance = Vector2.DistanceSquared(position, center);
            if (distance >= nearest || inScreen && !GameManager.IsInsideScreen(position, default))
                continue;
            (closest, nearest) = (collider, distance);
        }
        return closest;
    }

    /// <summary>What lies in a cone around the object's up, so many degrees to either side.</summary>
    public static List<Collider> GetCollidersInAngle(Transform reference, float radius, float angle, int layerMask, List<Collider> ignoredTargets = null)
    {
        var found = Around(reference.Position, radius, layerMask, ignoredTargets);
        found.RemoveAll(collider => Angle2D(collider.Transform.Position - reference.Position, reference.Up) > angle);
        return found;
    }

    public static int CompareByAngle(Component a, Component b, Transform reference)
    {
        float Angle(Component thing) => SignedAngle2D(reference.Up, thing.Transform.Position - reference.Position);
        return Angle(a).CompareTo(Angle(b));
    }

    public static int CompareByDistance(Component a, Component b, Transform reference)
    {
        float Distance(Component thing) => Vector2.DistanceSquared(thing.Transform.Position, reference.Position);
        return Distance(a).CompareTo(Distance(b));
    }

    static List<Collider> Around(Vector2 center, float radius, int layerMask, List<Collider> ignoredTargets)
    {
        Physics.OverlapCircle(center, radius, layerMask, hits);
        var found = new List<Collider>(hits.Count);
        foreach (var hit in hits)
            if (ignoredTargets == null || !ignoredTargets.Contains(hit.Collider))
                found.Add(hit.Collider);
        return found;
    }
}
