namespace Torvane;

/// <summary>The paths of the small waves: a list for each of their eight shapes, with a path for each enemy.</summary>
public partial class RaduvizoZEnemySpawner
{
    public List<Vector2[]> flock = [], rain = [], diagonal = [], slam = [], cross = [], twist = [], star = [], twistRain = [];
    public List<float> delaySpawnTime = [];
    public int pathIndex;

    /// <summary>How long an enemy takes for a path of this shape.</summary>
    [StandIn]
    public float GetPathSpeed(int shape) => 3;
}
