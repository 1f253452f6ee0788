namespace Torvane;

/// <summary>Drops presents.</summary>
[StandIn]
public partial class TrapChristmasGift : Component
{
    public void Active(bool fromOpponent) { }
}
