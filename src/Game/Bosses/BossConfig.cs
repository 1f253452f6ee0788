namespace Torvane;

/// <summary>Tuning of the bosses.</summary>
[StandIn]
public partial class BossConfig : WKRemoteScriptableObject<BossConfig>
{
    /// <summary>By mode: which bosses are reported when they kill the player; an empty list is all.</summary>
    public Dictionary<GamePlayMode, List<string>> trkDieFilter = [];
}
