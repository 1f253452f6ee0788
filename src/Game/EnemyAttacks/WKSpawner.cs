namespace Torvane;

/// <summary>Brings ships again and again.</summary>
[StandIn]
public partial class WKSpawner : WKSimpleSpawner
{
    public WKBossController owner;
    public float healthMult = 1;
}
