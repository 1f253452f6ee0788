/*
 * The answer is the same for each wave number.
 */
namespace Torvane;

public partial class PVPDifficultyHandler
{
    [StandIn]
    public bool IsEnemyMoveToPlayerEnable(int wave) => true;
}
