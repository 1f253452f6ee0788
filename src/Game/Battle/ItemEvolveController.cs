namespace Torvane;

/// <summary>The evolve stone as a pickup.</summary>
[StandIn]
public partial class ItemEvolveController : Component
{
    public void SetInfoStone(bool isDropByBoss) { }
}
