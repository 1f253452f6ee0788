namespace Torvane;

/// <summary>Beams that fade, and come back.</summary>
[StandIn]
public partial class WKFadeOutLaser : Component
{
    public float durationMult = 1;
}
