/*
 * Gives the gauge a PlayShowAnim with an empty body.
 */
namespace Torvane;

public partial class IGUIBarrier
{
    [StandIn]
    public void PlayShowAnim() { }
}
