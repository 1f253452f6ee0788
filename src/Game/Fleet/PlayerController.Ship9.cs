namespace Torvane;

/// <summary>The weapon of ship 9, which is still to come.</summary>
public partial class PlayerController
{
    public bool isFireShieldStart;              // the shield wave has begun

    [StandIn]
    public void Fire9(int level) { }

    [StandIn]
    public void Fire9_ShieldWave(bool forced) { }

    [StandIn]
    public void StopPrepShieldBomb() { }
}
