namespace Torvane;

/// <summary>Ship 15, while it is in play.</summary>
[StandIn]
public partial class Spaceship15 : Component
{
    public static Spaceship15 instance;

    public int satelliteCount;
    public bool isShowingBlackhole;
}
