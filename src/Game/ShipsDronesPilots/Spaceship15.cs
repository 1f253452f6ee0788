namespace Torvane;

/// <summary>Ship 15, while it is in play.</summary>
[StandIn]
public partial class Spaceship15 : Component
{
    public static Spaceship15 instance;

    /// <summary>0 full, 1 semi, 2 manual.</summary>
    public static int autoMode = 1;

    public int satelliteCount;
    public bool isShowingBlackhole;

    public int thrusterLayer;
    public bool isEvolveReady = true;

    public void OnSetEvolveActivateProg(float v) { }
    public void OnSuper() { }
}
