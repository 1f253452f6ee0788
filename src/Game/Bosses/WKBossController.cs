namespace Torvane;

/// <summary>A boss of many parts.</summary>
[StandIn]
public partial class WKBossController : Enemy
{
    public void Multi_SetBossHP(long totalHp, long[] currentHp) { }
}
