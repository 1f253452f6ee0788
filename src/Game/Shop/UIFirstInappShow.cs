namespace Torvane;

/// <summary>The first offer that a player sees.</summary>
[StandIn]
public partial class UIFirstInappShow : SingletonPopup<UIFirstInappShow>
{
    public static void Show() { }
}
