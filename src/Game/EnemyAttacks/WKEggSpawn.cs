namespace Torvane;

/// <summary>What hatched from an egg, and from which.</summary>
[StandIn]
public partial class WKEggSpawn : Component
{
    public string id;
}
