namespace Torvane;

/// <summary>The fire animation of a boss's barrel.</summary>
[StandIn]
public partial class WKAnimFire : Component
{
    public void Recoil() { }
}
