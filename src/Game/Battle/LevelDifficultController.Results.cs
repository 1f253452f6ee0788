/*
 * Accepts a win or a loss and changes no state.
 */
namespace Torvane;

public partial class LevelDifficultController
{
    [StandIn]
    public void Win() { }

    [StandIn]
    public void Lose() { }
}
