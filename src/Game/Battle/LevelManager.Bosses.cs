namespace Torvane;

public partial class LevelManager
{
    /// <summary>The boss that an endless run has met last.</summary>
    public int idBossEndless;
}
