namespace Torvane.Torm.Utilitys.Physics;

/// <summary>
/// Finds the things of one kind in a circle, a box or the shape of a collider, nearest first. Made once by its owner, whose list each search
/// fills anew, so that a search allocates nothing.
/// </summary>
/// <param name="layerNames">The layers that are searched.</param>
/// <param name="ignored">Never found.</param>
/// <param name="maxDetectedCollider">A search sees no more colliders than these.</param>
/// <param name="detectCollider">The shape of searches without a place. It is switched off between them.</param>
public sealed class TargetDetection<T>(string[] layerNames, T ignored, int maxDetectedCollider, Collider detectCollider = null) where T : class
{
    readonly int mask = Layers.Mask(Array.ConvertAll(layerNames, Layers.Find));
    readonly List<Hit> targetsDetected = new(maxDetectedCollider);

    public T IgnoreDamageable = ignored;

    /// <summary>Only more colliders than this count as a find.</summary>
    public int Condition;

    public void CheckTargets(Vector2 position, float radius, List<T> targets)
    {
        Engine.Physics.OverlapCircle(position, radius, mask, targetsDetected, maxDetectedCollider);
        Collect(targets);
    }

    public void CheckTargets(Vector2 position, Vector2 size, float angle, List<T> targets)
    {
        Engine.Physics.OverlapBox(position, size, angle, mask, targetsDetected, maxDetectedCollider);
        Collect(targets);
    }

    public void CheckTargets(List<T> targets)
    {
        if (detectCollider == null)
        {
            targets.Clear();
            Log.Error("Target Detection Collider NULL");
            return;
        }
        Engine.Physics.Overlap(detectCollider, mask, targetsDetected, maxDetectedCollider);
        Collect(targets);
    }

    void Collect(List<T> targets)
    {
        targets.Clear();
        if (targetsDetected.Count <= Condition)
            return;
        foreach (var hit in targetsDetected)
            if ((hit.Collider.Get<T>() ?? hit.Collider.GetEnemy(true) as T) is { } target && !ReferenceEquals(target, IgnoreDamageable))
                targets.Add(target);
    }
}
