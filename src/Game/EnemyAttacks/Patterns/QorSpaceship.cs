namespace Torvane;

/// <summary>A ship of the pattern kit: it knows how to explode.</summary>
[StandIn]
public partial class QorSpaceship : Component
{
    public void Explosion() { }
}
