/*
 * Takes the type and id of selected content, and drops both.
 */
namespace Torvane;

public static partial class AnalysticManager
{
    [StandIn]
    public static void LogEvent_SellectContent(ContentType type, string itemId) { }
}
