namespace Torvane;

/// <summary>What brings the enemies of a wave. The wave is over when it destroys its own object.</summary>
[StandIn]
public partial class BaseSpawner : Component
{
    /// <summary>Those of the additional waves that are running.</summary>
    public static readonly List<BaseSpawner> additionalInstances = [];

    public virtual void StartSpawn() { }
}
