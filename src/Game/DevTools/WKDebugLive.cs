namespace Torvane;

/// <summary>The developers' displays in a running battle.</summary>
[StandIn]
public partial class WKDebugLive : WKSingleton<WKDebugLive>
{
    public void ShowEnemyHP(Enemy enemy) { }
}
