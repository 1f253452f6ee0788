namespace Torvane;

/// <summary>Invites friends to the game.</summary>
[StandIn]
public static partial class InviteFriends
{
    public static void Show(bool isClan, Action whenClosed) => whenClosed?.Invoke();
}
