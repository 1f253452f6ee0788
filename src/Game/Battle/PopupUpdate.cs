namespace Torvane;

/// <summary>Asks for an update of the game.</summary>
[StandIn]
public partial class PopupUpdate : SingletonPopup<PopupUpdate>
{
    public static void Show(bool forceUpdate, string text) { }
}
