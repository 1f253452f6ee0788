namespace Torvane;

/// <summary>Recolours all of an object.</summary>
[StandIn]
public partial class WKColorChangeGroup : Component
{
    public void ApplyPreset(int index) { }
}
