/*
 * Accepts the start of a session and does nothing with it.
 */
namespace Torvane;

public static partial class AnalysticManager
{
    public static void SessionStart() { }
}
