namespace Torvane;

/// <summary>The friends who have come as far as this level, in a bubble above it.</summary>
public partial class LevelItem
{
    static readonly Vector2 bubblePlace = new(0, 112), bubbleOverShip = new(0, 190);

    public List<User> friend = [];
    public SceneObject avataFriend;

    /// <summary>Anew, as far as it is known where they stand.</summary>
    public void ShowFriends()
    {
        avataFriend?.Destroy();
        friend = UpdateProfileBehaviour.config.fbGFIC ? GAMESTATE.GetFriendByLevel(level) ?? [] : [];
        if (friend.Count == 0)
            return;
        avataFriend = obMove.Make(level == passlevel ? bubbleOverShip : bubblePlace, parent: mTransform);
        var face = avataFriend.Get<Face>();
        face.Show(friend[0].offlineAvatar, friend[0].k);
        if (friend.Count == 1)
            return;
        face.Add(new Label($"+{friend.Count - 1}", 24) { Outline = 3 }.Pin(1, 0).At(6, 0));
        face.Clicked = ShowListFriend;
    }

    public void ShowListFriend() => GroupFriendsView.Show(friend);
}
