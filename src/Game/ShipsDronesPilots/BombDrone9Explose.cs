namespace Torvane;

/// <summary>The blast of a drone's bomb.</summary>
[StandIn]
public partial class BombDrone9Explose : Component
{
    public float damage;
}
