namespace Torvane;

/// <summary>A web that holds the ship.</summary>
[StandIn]
public partial class WKWebber : Component
{
    public float speedMult = 1;
}
