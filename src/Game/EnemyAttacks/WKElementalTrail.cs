namespace Torvane;

/// <summary>The trail of an element behind its object.</summary>
[StandIn]
public partial class WKElementalTrail : Component
{
    public void Clear() { }
}
