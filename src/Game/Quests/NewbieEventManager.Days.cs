/*
 * Leaves the label it is given untouched and reports no waiting reward.
 */
namespace Torvane;

public partial class NewbieEventManager
{
    [StandIn]
    public static void SetTimeEvent7Day(Label into) { }

    /// <summary>A reward waits.</summary>
    [StandIn]
    public static bool IsNotiNewbieEvent() => false;
}
