namespace Torvane;

/// <summary>The ways to the game's communities.</summary>
[StandIn]
public partial class PopupSocialNetwork : SingletonPopup<PopupSocialNetwork>
{
    public static void Show() { }
}
