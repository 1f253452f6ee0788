namespace Torvane;

/// <summary>The quests of the first seven days.</summary>
[StandIn]
public partial class UINewbieEvent : SingletonPopup<UINewbieEvent>
{
    public static void Show() { }
}
