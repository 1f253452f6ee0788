namespace Torvane;

/// <summary>A bar that fills from 0 to 1.</summary>
[StandIn]
public class WKProgressBar : Component
{
    public float progress { get; set; }
}
