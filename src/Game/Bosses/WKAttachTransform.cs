namespace Torvane;

/// <summary>Keeps its object where another one is.</summary>
[StandIn]
public partial class WKAttachTransform : Component
{
    public Transform target;
}
