namespace Torvane;

/// <summary>A wave of a live match, as it also goes over the wire.</summary>
public class PvPLevelData
{
    public int L, W; // the campaign's level and wave; of a boss its level, or 600 and the number of a newer one, and its variant
    public bool B;   // a boss
    public float H;  // its health
    public int O;    // the level of the boss that a newer one stands in for
    public float S;  // the speed of its bullets

    public string ToLevelNamePath()
    {
        if (!B)
            return $"Level{L}-{W}";
        var boss = $"LevelBoss{L}-{W}";
        return "DataBossCampaign/" + (WKDebugHotkey.instance != null ? WKDebugHotkey.instance.ChooseBossId(boss) : boss);
    }
}
