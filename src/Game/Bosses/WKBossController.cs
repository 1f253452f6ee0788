namespace Torvane;

/// <summary>A boss of many parts.</summary>
[StandIn]
public partial class WKBossController : WKBaseModule
{
    public void Multi_SetBossHP(long totalHp, long[] currentHp) { }
}
