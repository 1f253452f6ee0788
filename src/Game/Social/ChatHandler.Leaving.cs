/*
 * Gives callers a Disconnected that returns at once and changes nothing.
 */
namespace Torvane;

public static partial class ChatHandler
{
    public static void Disconnected() { }
}
