namespace Torvane.TZScript;

/// <summary>The timed rounds of live matches that have a rule of their own.</summary>
[StandIn]
public partial class PvpMultiverseManager : Singleton<PvpMultiverseManager>
{
    public bool isOnTime;

    public bool IsRunning(PvpMultiverseModeType mode) => false;
    public static void Init(PvpMultiverseSetting setting) { }
}
