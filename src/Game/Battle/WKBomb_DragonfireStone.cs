namespace Torvane;

/// <summary>A bomb that kills charge.</summary>
[StandIn]
public partial class WKBomb_DragonfireStone : Component
{
    public float energy;

    public void Stop() { }
    public void AddEnergy(EnemyType killed) { }
}
