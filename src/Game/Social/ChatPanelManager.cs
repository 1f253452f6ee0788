namespace Torvane;

/// <summary>The chat's button and window over a screen.</summary>
[StandIn]
public static partial class ChatPanelManager
{
    /// <summary>Shows the button unless the player does not want it.</summary>
    public static void CheckShowButtonChat() { }
}
