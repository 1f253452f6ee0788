namespace Torvane;

/// <summary>The weapon of ship 8, which is still to come.</summary>
public partial class PlayerController
{
    [StandIn]
    public void Fire8(int level) { }
}
