using Torvane.ZELPlugins;

namespace Torvane;

/// <summary>The quests of a player's first seven days.</summary>
[StandIn]
public partial class UINewbieEvent : SingletonPopup<UINewbieEvent>
{
    public static void Show() { }
}
