namespace Torvane;

/// <summary>The boss rush: its bosses, costs and rewards.</summary>
[StandIn]
public partial class BossRushSO
{
    public List<BossInfo> listBossRush = [];
    public int[] bossHP = [];

    public class BossInfo
    {
        public int index;
    }
}
