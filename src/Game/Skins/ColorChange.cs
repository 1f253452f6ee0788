namespace Torvane;

/// <summary>Shifts the colours of a sprite.</summary>
[StandIn]
public partial class ColorChange : Component
{
    public float tolerance;

    public void RefreshChildren() { }
}
