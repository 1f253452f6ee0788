namespace Torvane;

/// <summary>The chat over the home screen.</summary>
[StandIn]
public partial class ChatPanelManager : Component
{
    public static ChatPanelManager Instance;

    public bool isShowed;

    public void OnHideClick() { }
}
