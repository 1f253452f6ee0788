namespace Torvane;

/// <summary>A boss with four faces.</summary>
[StandIn]
public partial class WKBoss_Disc : Component
{
    public float rotDuration = 8;
}
