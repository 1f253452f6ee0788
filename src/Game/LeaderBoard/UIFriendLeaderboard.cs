/*
 * Answers a request for a profile with a coming-soon toast and then destroys its own host,
 * whichever player was passed.
 */
namespace Torvane;

/// <summary>A player's profile.</summary>
[StandIn]
public class UIFriendLeaderboard : SingletonPopup<UIFriendLeaderboard>
{
    protected override Element Build() => new Sheet("Profile");

    public void Show(User user, Picture avatar, bool isUser, string rankGlobal, string rankCountry)
    {
        ToastManager.Show(Text("msg_coming_soon"));
        Host.Destroy();
    }
}
