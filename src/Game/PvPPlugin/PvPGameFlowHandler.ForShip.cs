/*
 * Answers false without looking at the Config or the controller.
 */
namespace Torvane;

public partial class PvPGameFlowHandler
{
    [StandIn]
    public bool IsSuperLeague() => false;
}
