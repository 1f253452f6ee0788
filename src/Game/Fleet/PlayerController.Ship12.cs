namespace Torvane;

/// <summary>The weapon of ship 12, which is still to come.</summary>
public partial class PlayerController
{
    [StandIn]
    public void Fire12(int level) { }
}
