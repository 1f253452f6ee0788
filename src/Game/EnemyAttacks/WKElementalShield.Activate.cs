/*
 * Keeps whether the shield is on as a plain flag.
 */
namespace Torvane;

public partial class WKElementalShield
{
    [StandIn]
    public void Activate(bool on) => isActivated = on;
}
