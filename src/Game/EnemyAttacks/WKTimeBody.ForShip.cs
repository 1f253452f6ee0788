/*
 * Takes one duration for the class, not for a single body.
 */
namespace Torvane;

public partial class WKTimeBody
{
    [StandIn]
    public static void SetDuration(float duration) { }
}
