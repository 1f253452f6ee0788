using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>The service panel of the home screen: the player's id, settings, help and the rest that no other button leads to.</summary>
[StandIn]
public partial class UIService : SingletonPopup<UIService>
{
    public static void Show() { }
}
