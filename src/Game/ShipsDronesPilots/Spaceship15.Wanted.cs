/*
 * Adds the OnSuper call, which takes no arguments, to ship 15.
 */
namespace Torvane;

public partial class Spaceship15
{
    [StandIn]
    public void OnSuper() { }
}
