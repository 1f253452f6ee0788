namespace Torvane;

/// <summary>A shield that takes hits.</summary>
[StandIn]
public partial class WKShield : Component
{
    public bool isEngaged;

    public void Engage(bool engaged) => isEngaged = engaged;
}
