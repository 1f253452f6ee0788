/*
 * Offers two calls for leaving the chat, both with empty bodies.
 */
namespace Torvane;

/// <summary>The chat.</summary>
[StandIn]
public static partial class ChatHandler
{
    public static void UnsubscribeDefaultChannels() { }
    public static void Disconnected() { }
}
