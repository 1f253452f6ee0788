/*
 * Collects the colliders in a cone into one reused list. Scan tests the centres of what lies
 * within reach, then casts a ray along both edges, redraws the cone and reports the result. It
 * runs on call, or in each frame with autoUpdate.
 */
namespace Torvane;

/// <summary>Finds what lies in a cone ahead of its tip.</summary>
public sealed class ConeObjectDetector2D : Component
{
    public Transform coneApex;
    public float coneAngle = 45, coneLength = 10; // the whole opening
    public int detectionLayer = Layers.Mask(Layers.Enemy);
    public bool onlyEnemyAndStone = true, useRaycasts = true;
    public bool autoUpdate;                       // looks in every frame
    public ConeRenderer coneRenderer;
    public Action<List<Collider>> onDetected;

    /// <summary>What the last scan has found; the next one fills it anew.</summary>
    public readonly List<Collider> detectedColliders = [];

    /// <summary>
    /// A buffer shared by the circle query and both rays, so its hits must be used up before the
    /// next query.
    /// </summary>
    readonly List<Hit> hits = [];

    protected override void OnFrame()
    {
        if (autoUpdate)
            Scan();
    }

    public List<Collider> Scan()
    {
        detectedColliders.Clear();
        // With useRaycasts off nothing is looked for: the list stays empty and onDetected is
        // silent, but the cone is still redrawn.
        if (useRaycasts)
        {
            Vector2 tip = coneApex.Position, way = coneApex.Up;
            Physics.OverlapCircle(tip, coneLength, detectionLayer, hits);
            foreach (var hit in hits)
            {
                var to = hit.Collider.Bounds.Center - tip;
                // A centre right on the tip has no direction and counts as inside. Otherwise an
                // opening of 45 allows 22.5 degrees to either side.
                if (to == default || WKUtils.Angle2D(way, to) <= coneAngle / 2)
                    AddDetected(hit.Collider);
            }
            // One whose middle lies outside may still reach in.
            AddAlong(tip, Utilities.AngleToVector(coneAngle / 2 - coneApex.Rotation));
            AddAlong(tip, Utilities.AngleToVector(-coneAngle / 2 - coneApex.Rotation));
        }
        coneRenderer?.UpdateConeProperties(coneAngle, coneLength);
        if (detectedColliders.Count > 0)
            onDetected?.Invoke(detectedColliders);
        // This is the reused list itself, so a caller that needs it beyond the next scan must copy
        // it.
        return detectedColliders;
    }

    void AddAlong(Vector2 tip, Vector2 edge)
    {
        Physics.Ray(tip, edge, coneLength, detectionLayer, hits);
        // The circle or the other ray may have found the same collider already.
        foreach (var hit in hits)
            if (!detectedColliders.Contains(hit.Collider))
                AddDetected(hit.Collider);
    }

    void AddDetected(Collider found)
    {
        var enemy = found.GetEnemy(true);
        // A null enemy passes the first test, so stones get as far as the second one.
        if (enemy is not { isProtectedByThickCloud: true } && (!onlyEnemyAndStone || enemy != null || found.Get<Stone>() != null))
            detectedColliders.Add(found);
    }
}
