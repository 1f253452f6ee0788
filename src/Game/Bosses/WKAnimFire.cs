namespace Torvane;

/// <summary>A barrel that kicks as it fires.</summary>
[StandIn]
public partial class WKAnimFire : WKAnimBase
{
    public float shotDelayMult = 1;

    public void Recoil() { }
}
