namespace Torvane;

/// <summary>The places between which a boss moves.</summary>
public class WKWaypointList
{
    public List<Transform> waypoints = [];
}
