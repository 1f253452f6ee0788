namespace Torvane;

/// <summary>Burns the enemies in it.</summary>
[StandIn]
public partial class WKFlameColumn : WKInstantColumn
{
    public float damage = 30;
}
