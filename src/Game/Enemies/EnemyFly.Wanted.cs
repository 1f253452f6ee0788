/*
 * Lets a flight be told of a freeze, in seconds.
 */
namespace Torvane;

public partial class EnemyFly
{
    [StandIn]
    public void BeFrozen(float seconds) { }
}
