namespace Torvane;

public partial class RaduvizoZManager
{
    [StandIn]
    public void RandomizeEnemySkin(Enemy enemy, int type) { }
}
