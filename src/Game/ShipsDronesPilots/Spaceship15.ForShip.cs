/*
 * Keeps ship 15's thruster layer and its evolve flag, true at first.
 */
namespace Torvane;

public partial class Spaceship15
{
    public int thrusterLayer;
    public bool isEvolveReady = true;

    [StandIn]
    public void OnSetEvolveActivateProg(float v) { }
}
