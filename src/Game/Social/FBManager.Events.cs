/*
 * Takes events by name and does nothing with them: both bodies are empty.
 */
namespace Torvane;

public partial class FBManager
{
    [StandIn]
    public static void AppsFlyerTrackEvent(string name) { }

    [StandIn]
    public static void PutEventFB(string name, int value, Dictionary<string, object> parameters) { }
}
