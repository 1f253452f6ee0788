/*
 * Static, so callers need no instance of the handler.
 */
namespace Torvane;

public partial class PvPPhotonEventHandler
{
    [StandIn]
    public static void Disconnect() { }
}
