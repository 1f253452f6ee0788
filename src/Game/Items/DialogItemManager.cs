namespace Torvane;

/// <summary>Shows what an item is.</summary>
[StandIn]
public static partial class DialogItemManager
{
    public static bool check;
}
