namespace Torvane;

/// <summary>Invites friends into the game.</summary>
[StandIn]
public partial class UIInviteFriends : SingletonPopup<UIInviteFriends>
{
    public static void Show() { }
}
