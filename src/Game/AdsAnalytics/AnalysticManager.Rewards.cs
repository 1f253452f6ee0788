/*
 * Takes an achievement's type and time, and drops both.
 */
namespace Torvane;

public static partial class AnalysticManager
{
    [StandIn]
    public static void Achievement(string type, int time) { }
}
