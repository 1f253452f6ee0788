namespace Torvane;

/// <summary>The home of the roguelite mode.</summary>
[StandIn]
public partial class UIRaduvizoZ : Component
{
    public enum TAB_INDEX { MAP, UPGRADE, TALENT }
}
