/*
 * Ends the game by clearing isGameStarted, the flag that StartGame sets.
 */
namespace Torvane;

public partial class WKPongGame
{
    [StandIn]
    public void StopGame() => isGameStarted = false;
}
