namespace Torvane;

/// <summary>Looks up what a player asks support about.</summary>
[StandIn]
public partial class UISupport : SingletonPopup<UISupport>
{
    public static void Show() { }
}
