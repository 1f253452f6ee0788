/*
 * Reports a jump as complete at once, within the same call.
 */
namespace Torvane;

public partial class BossMove
{
    [StandIn]
    public void JumpTo(Vector2 pos, float jumpPower, int numJumps, float duration, bool snapping, Ease ease, Action onComplete) => onComplete?.Invoke();
}
