namespace Torvane;

/// <summary>The fire animation of a boss's barrel.</summary>
[StandIn]
public partial class WKAnimFire : WKAnimBase
{
    public float shotDelayMult = 1;

    public void Recoil() { }
}
