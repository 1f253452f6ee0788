namespace Torvane;

/// <summary>The screen before a battle against the world boss.</summary>
[StandIn]
public partial class BossWorldHomeController : Component
{
    public static BossWorldHomeController instance;

    /// <summary>The back key hides the list of rewards. False where it is not open.</summary>
    public bool CloseRewards() => false;
}
