/*
 * Each physics step tries to find the friends at this level until checkAvata is set, which happens
 * once the friend list is there or the feature is off. ShowFriends then makes the bubble and asks
 * for the first friend's picture, which arrives later through a callback. A press opens that
 * friend's profile, or the strip if there are several.
 */
namespace Torvane;

/// <summary>The friends who have come as far as this level, in a bubble above it.</summary>
public partial class LevelItem
{
    const int PictureSize = 110;
    const string Unknown = "--";

    static readonly Vector2 bubblePlace = new(0, 200), behind = new(8, 8);

    public List<User> friend = [];
    public SceneObject avataFriend;
    public Picture avatar;

    /// <summary>It is known who stands here.</summary>
    public bool checkAvata;

    protected override void OnPhysicsStep()
    {
        if (checkAvata)
            return;
        // Switched off by the configuration: the flag ends the search for good.
        if (!UpdateProfileBehaviour.config.fbGFIC)
        {
            checkAvata = true;
            return;
        }
        // The flag stays unset here, so the next step tries again.
        if (!FBManager.IsLoggedIn || GAMESTATE.friend.Count == 0 || obMove == null)
            return;
        checkAvata = true;
        friend = GAMESTATE.GetFriendByLevel(level) ?? [];
        if (friend.Count > 0)
            ShowFriends();
    }

    void ShowFriends()
    {
        if (friend.Count > 1)
        {
            // Made first and set off to (8, 208), as a hint of more friends; it takes no presses,
            // which are left to the front bubble.
            var second = obMove.Make(bubblePlace + behind, parent: mTransform).Get<Button>();
            second.TakesPresses = false;
        }
        avataFriend = obMove.Make(bubblePlace, parent: mTransform);
        avataFriend.Get<Button>().Clicked += friend.Count > 1 ? ShowListFriend : ShowFriend;
        Setimagewithid(friend[0].k);
    }

    public void ShowFriend()
    {
        if (!IsPopupOpen)
            ZELPlugins.PopupManager.Instance.Show_Profile(friend[0], avatar, false, Unknown, Unknown);
    }

    public void ShowListFriend()
    {
        if (!IsPopupOpen)
            GroupFriendsView.Instance.Show(friend);
    }

    public void Setimagewithid(string id)
    {
        try
        {
            // The bubble may be gone when the answer comes, hence the null test before the picture
            // is set.
            FBManager.API($"/{id}/picture?g&width={PictureSize}&height={PictureSize}", (error, picture) =>
            {
                if (!string.IsNullOrEmpty(error))
                    Log.Error($"{error}: for friend {id}");
                else if (picture == null)
                    Log.Info("LoadFriendImg: No Texture returned");
                else if (avataFriend != null)
                    avataFriend.Transform[0].Host.Get<Image>().Picture = avatar = picture;
            });
        }
        catch (Exception exception)
        {
            Log.Error(exception, "UNHANDLED EXCEPTION in LevelItem.Setimagewithid");
        }
    }

    static bool IsPopupOpen => ZELPlugins.PopupManager.Instance.popupStacks.Count > 0;
}
