namespace Torvane;

/// <summary>A barrage from shuffled points.</summary>
[StandIn]
public partial class WKShuffleShot : Component
{
    public float fixedGap, fixedGapMult = 1;
}
