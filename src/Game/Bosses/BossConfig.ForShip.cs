namespace Torvane;

public partial class BossConfig
{
    /// <summary>By mode: which bosses are reported when they kill the player; an empty list is all.</summary>
    public Dictionary<GamePlayMode, List<string>> trkDieFilter = [];
}
