namespace Torvane;

/// <summary>The boss rush: its bosses, costs and rewards.</summary>
[StandIn]
public partial class BossRushSO
{
    public List<BossInfo> listBossRush = [new() { index = 1 }];
    public int[] bossHP = [6000];

    public class BossInfo
    {
        public int index;
    }
}
