/*
 * Switches four event boards off whenever Begin runs, at construction and on each Restart.
 */
namespace Torvane;

public sealed partial class TestGame
{
    partial void StopBoards()
    {
        foreach (var board in (BoardManager[])[LuckLotteryManager.Instance, LuckyDrawManager.Instance, MysticalDiamondManager.Instance, DragonNestManager.Instance])
            board.eventActive = false;
    }
}
