namespace Torvane;

/// <summary>An animation that a boss's clips start and stop.</summary>
[StandIn]
public partial class WKAnimBase : Component
{
    public WKAnimEvent owner;

    public virtual void Play() { }
    public virtual void Stop(bool kill) { }
}
