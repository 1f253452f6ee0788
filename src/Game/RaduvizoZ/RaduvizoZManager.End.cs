/*
 * Accepts the outcome of a run without acting on it.
 */
namespace Torvane;

public partial class RaduvizoZManager
{
    [StandIn]
    public void EndGame(bool isWin) { }
}
