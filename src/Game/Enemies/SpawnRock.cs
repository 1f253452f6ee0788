namespace Torvane;

/// <summary>A wave of rocks.</summary>
[StandIn]
public partial class SpawnRock : BaseSpawner;
