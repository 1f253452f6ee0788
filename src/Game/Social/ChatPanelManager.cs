namespace Torvane;

/// <summary>The chat's button and window over a screen.</summary>
[StandIn]
public partial class ChatPanelManager : Component
{
    public static ChatPanelManager Instance;

    /// <summary>The window is open.</summary>
    public bool isShowed;

    /// <summary>Shows the button unless the player does not want it.</summary>
    public static void CheckShowButtonChat() { }

    public void OnHideClick() { }
}
