namespace Torvane;

/// <summary>Animations one after the other.</summary>
[StandIn]
public partial class WKAnimGroup : Component
{
    public WKAnimEvent owner;
    public float shotDelayMult = 1;

    public virtual void Play() { }
    public virtual void Stop() { }
}
