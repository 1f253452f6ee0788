namespace Torvane;

/// <summary>Tuning of the bosses.</summary>
public class BossConfig : WKRemoteScriptableObject<BossConfig>
{
    /// <summary>By its id, the settings of a <see cref="WKBossDifficultyController"/> as it writes them down.</summary>
    public Dictionary<string, string> varRefs = [];

    /// <summary>By mode: which bosses are reported when they kill the player; an empty list is all.</summary>
    public Dictionary<GamePlayMode, List<string>> trkDieFilter = [];
}
