namespace Torvane;

/// <summary>The place where developers try bosses.</summary>
[StandIn]
public partial class WKBossTest : Component
{
    public static WKBossTest instance;
}
