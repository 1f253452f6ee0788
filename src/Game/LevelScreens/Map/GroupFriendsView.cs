namespace Torvane;

/// <summary>A strip with several friends.</summary>
[StandIn]
public partial class GroupFriendsView : Singleton<GroupFriendsView>
{
    public void Show(List<User> users) { }
}
