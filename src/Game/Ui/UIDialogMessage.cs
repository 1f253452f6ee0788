using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>The broadcast message of the game's service, with a way to its page where it has one.</summary>
[StandIn]
public partial class UIDialogMessage : SingletonPopup<UIDialogMessage>
{
    public static void Show(string content) { }
}
