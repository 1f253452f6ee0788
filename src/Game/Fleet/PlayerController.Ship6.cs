namespace Torvane;

/// <summary>The weapon of ship 6, which is still to come.</summary>
public partial class PlayerController
{
    [StandIn]
    public void Fire6(int level) { }

    [StandIn]
    public void Bull6_InjectedExplode(Vector2 posFire, bool isMiniBoss) { }
}
