namespace Torvane;

/// <summary>The banner that names the boss who comes.</summary>
[StandIn]
public partial class NameBossView : Singleton<NameBossView>
{
    public int typeBossNow, levelBossNow;

    public void Show(int index, int type, int newBossIndex) { }
}
