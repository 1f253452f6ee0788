/*
 * Takes reports of how battles end, along with level, attribution and stone reports. The bodies
 * here are empty, so a call returns at once, leaves no record and gives the caller nothing to
 * check.
 */
namespace Torvane;

// How battles end.
public static partial class AnalysticManager
{
    /// <summary>
    /// The text may be left out, and is null then.
    /// </summary>
    [StandIn]
    public static void LogEvent(string name, string text = null) { }

    /// <summary>For the attribution service.</summary>
    [StandIn]
    public static void LogAttribution(string name, string key, int value) { }

    [StandIn]
    public static void LogEvent_LevelUp(int level) { }

    [StandIn]
    public static void SetLevelProperties() { }

    [StandIn]
    public static void CampaignWin(int level) { }

    [StandIn]
    public static void SendUserValues(int level) { }

    [StandIn]
    public static void FirstTimeLevelWin(int level, int mode, int turn, int lastShip) { }

    [StandIn]
    public static void LoseCamPaign(LevelCaimpaign mode, int level, int wave) { }

    [StandIn]
    public static void EndLess(int wave) { }

    [StandIn]
    public static void Collect_Stone(int typeStone, string where) { }
}
