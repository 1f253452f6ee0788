namespace Torvane;

/// <summary>The player's first seven days, and the boss rush.</summary>
[StandIn]
public partial class NewbieEventManager : Component
{
    public static NewbieEventManager Inst;

    public BossRushSO bossRushSO = new();

    /// <summary>The run's level, boss number and kind of boss, 0 for a campaign boss.</summary>
    public int bossRushLevel = 1, bossRushNum = 1, bossRushType;

    public void SetBossRushSeason(int season) { }

    protected override void OnWake() => Inst = this;
}
