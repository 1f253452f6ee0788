namespace Torvane;

public partial class RaduvizoZManager
{
    /// <summary>The chapter that is played.</summary>
    [StandIn]
    public ChapterDataSO ChapterDataSO { get; } = new();

    [StandIn]
    public void RandomizeEnemySkin(Enemy enemy, int type) { }
}
