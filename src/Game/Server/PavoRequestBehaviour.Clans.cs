/*
 * Takes clan points and does nothing with them.
 */
namespace Torvane;

public static partial class PavoRequestBehaviour
{
    [StandIn]
    public static void ContributeClanPoint(ClanPointSupply supply, int point) { }
}
