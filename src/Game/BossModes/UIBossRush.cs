namespace Torvane;

/// <summary>The boss rush between its runs.</summary>
[StandIn]
public static partial class UIBossRush
{
    public static void Show() { }
}
