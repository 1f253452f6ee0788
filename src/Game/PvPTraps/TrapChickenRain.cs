namespace Torvane;

/// <summary>A rain of chickens.</summary>
[StandIn]
public partial class TrapChickenRain : Component
{
    public int shieldStack;
    public bool shieldActivate;

    public void ActivateSupport(bool fromOpponent) { }
}
