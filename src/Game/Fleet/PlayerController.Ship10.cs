namespace Torvane;

/// <summary>The weapon of ship 10, which is still to come.</summary>
public partial class PlayerController
{
    [StandIn]
    public void Fire10_Main(int level) { }

    [StandIn]
    public void Fire10_Sub(Vector2 posFire, float rot, Transform dir) { }

    [StandIn]
    public void Fire10_Laser(float[] dmgLaze, bool sp) { }
}
