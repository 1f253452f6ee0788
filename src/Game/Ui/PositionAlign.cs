namespace Torvane;

/// <summary>Keeps a thing at the edge of another.</summary>
[StandIn]
public partial class PositionAlign : Component
{
    public void AlignPosition() { }
}
