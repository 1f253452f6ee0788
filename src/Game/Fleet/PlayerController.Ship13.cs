namespace Torvane;

/// <summary>The weapon of ship 13, which is still to come.</summary>
public partial class PlayerController
{
    [StandIn]
    public void Fire13(int level) { }

    [StandIn]
    public void Fire13_Sub(bool isLeft, Transform posFire) { }

    [StandIn]
    public void StopBlade13() => isBladeAttack = false;
}
