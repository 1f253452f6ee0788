namespace Torvane;

/// <summary>The rules of the elements.</summary>
[StandIn]
public partial class WKElementManager : Component
{
    // Seconds, from the least to the most
    public static readonly float[] DISRUPTED_MINISTUN_DURATION = [0.5f, 0.5f], DISRUPTED_MINISTUN_COOLDOWN = [1, 1];
}
