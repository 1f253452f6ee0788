/*
 * Adds the gauge's particle effect, which the template's Build does not set.
 */
namespace Torvane;

public partial class IGUIBarrier
{
    public Particles fxSuper;
}
