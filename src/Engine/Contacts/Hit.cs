namespace Torvane.Engine;

/// <summary>What a ray, cast or overlap has found.</summary>
public readonly struct Hit
{
    // Orders those that overlap the start.
    readonly float fromCenter;

    internal Hit(Collider collider, Vector2 point, Vector2 normal, float distance, float fromCenter)
    {
        Collider = collider;
        Point = point;
        Normal = normal;
        Distance = distance;
        this.fromCenter = fromCenter;
    }

    public Collider Collider { get; }

    public SceneObject Object => Collider?.Host;

    /// <summary>Where it was touched; for what overlaps the start, its nearest point to that.</summary>
    public Vector2 Point { get; }

    /// <summary>Away from the collider.</summary>
    public Vector2 Normal { get; }

    /// <summary>The way to it; 0 for what overlaps the start.</summary>
    public float Distance { get; }

    /// <summary>Nearest first, among those that overlap the start the nearest centre, then the older.</summary>
    internal static int Compare(Hit a, Hit b)
    {
        var order = a.Distance.CompareTo(b.Distance);
        if (order == 0 && a.Distance == 0)
            order = a.fromCenter.CompareTo(b.fromCenter);
        return order != 0 ? order : a.Collider.serial.CompareTo(b.Collider.serial);
    }
}
