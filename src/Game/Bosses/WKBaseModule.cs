namespace Torvane;

/// <summary>A part of a boss.</summary>
[StandIn]
public partial class WKBaseModule : Enemy
{
    public virtual void DistributeHealth(bool forced, bool finalMaxHp) { }
}
