namespace Torvane;

/// <summary>A drone that flies beside the ship.</summary>
[StandIn]
public partial class MiniShipController : Component
{
    public int posOrder;         // 1 on the left, 2 on the right
    public float timeLife;       // seconds until it leaves
    public int levelPower;

    public void CheckState() { }
}
