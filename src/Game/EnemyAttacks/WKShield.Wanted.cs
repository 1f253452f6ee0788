/*
 * Records whether the shield is engaged; each call overwrites the flag.
 */
namespace Torvane;

public partial class WKShield
{
    public bool isEngaged;

    [StandIn]
    public void Engage(bool engaged) => isEngaged = engaged;
}
