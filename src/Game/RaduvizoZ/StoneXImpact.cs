namespace Torvane;

/// <summary>Takes what only the weapons of the roguelite mode do to a rock.</summary>
[StandIn]
public partial class StoneXImpact : Component
{
    public Stone stone;
}
