namespace Torvane;

/// <summary>All events that run.</summary>
[StandIn]
public partial class UIEventList : SingletonPopup<UIEventList>
{
    public static void Show() { }
}
