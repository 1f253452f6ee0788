namespace Torvane;

/// <summary>A player's profile.</summary>
[StandIn]
public class UIFriendLeaderboard : ZELPlugins.SingletonPopup<UIFriendLeaderboard>
{
    [Template("PopUps/UIFriendLeaderboard")]
    static SceneObject Build() => new("UIFriendLeaderboard") { new UIFriendLeaderboard() };

    public void Show(User user, Picture avatar, bool isUser, string rankGlobal, string rankCountry)
    {
        ToastManager.Show(Text("msg_coming_soon"));
        Host.Destroy();
    }
}
