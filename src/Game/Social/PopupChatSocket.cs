namespace Torvane;

/// <summary>The chat with a friend.</summary>
[StandIn]
public static partial class PopupChatSocket
{
    public static bool IsShown => false;

    public static void Show(string userId) { }
}
