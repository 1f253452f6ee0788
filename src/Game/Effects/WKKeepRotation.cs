namespace Torvane;

/// <summary>Keeps its object upright whatever its parents do.</summary>
[StandIn]
public partial class WKKeepRotation : Component
{
    public void Align() => Transform.Rotation = 0;
    public void Scale() { }
}
