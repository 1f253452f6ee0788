namespace Torvane;

/// <summary>Fades its object out and in again.</summary>
[StandIn]
public partial class WKCloaking : Component
{
    public bool isCloaked;
}
