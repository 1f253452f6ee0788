/*
 * Offers the mission's popup a static Show with an empty body.
 */
namespace Torvane;

/// <summary>The torvane mission.</summary>
[StandIn]
public partial class UIOnlineQuest : SingletonPopup<UIOnlineQuest>
{
    public static void Show() { }
}
