namespace Torvane;

/// <summary>The look of the shots from the sides of ship 7.</summary>
[StandIn]
public partial class WKBull7Sub : Component
{
    public static void RefreshAll() { }
}
