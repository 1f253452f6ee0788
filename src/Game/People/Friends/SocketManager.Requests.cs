namespace Torvane;

// What the player asks of his friends.
public partial class SocketManager
{
    const string Inviter = "invitedBy";
    const float SearchPatience = 5;

    static bool dontAskUnfollow;

    public static void ReadListFollow() => Send(new ReadListFollowReq());

    public static void FollowUser(string id) => Ask(new FollowOtherReq { oId = id }, 101, () =>
    {
        DataStorage.SetFollowed(id, true);
        Tell("followed");
    }, Refuse);

    /// <summary>Follows whoever invited the player, as soon as there is a line: a beginner has none.</summary>
    public static void FollowInviter(string id)
    {
        WKEncryptedData.SetString(Inviter, id);
        FollowInviter();
    }

    public static void UnFollowUser(string id)
    {
        if (dontAskUnfollow)
            UnFollow();
        else
            DialogConfirm.Show(Text("unfollow_confirm"), UnFollow, static () => { }, OnDontAskAgain: static isOn => dontAskUnfollow = isOn);

        void UnFollow() => Ask(new UnFollowOtherReq { oId = id }, 101, () =>
        {
            DataStorage.Forget(id);
            Tell("unfollowed");
        }, Refuse);
    }

    /// <summary>Those who were in a match with the player.</summary>
    public static void MeetUser(List<string> ids) => Send(new MeetOtherReq { oIds = ids });

    /// <summary>The people found are in <see cref="DataStorage.resultSearch"/>.</summary>
    public static void Search(string name, Action whenFound, Action whenFailed) =>
        Ask(new SearchOtherReq { n = name }, 2, whenFound, whenFailed, SearchPatience);

    /// <summary>False where the line is closed: it was not said.</summary>
    public static bool Say(string to, string text)
    {
        if (!Send(new ChatReq { tK = to, t = text }))
            return false;
        DataStorage.Keep(new() { t = text, fK = GAMESTATE.user_id, fN = GAMESTATE.name, fA = GAMESTATE.Us.offlineAvatar }, to);
        Changed?.Invoke();
        return true;
    }

    static void FollowInviter()
    {
        if (!IsOpen || WKEncryptedData.GetString(Inviter) is not { Length: > 0 } id)
            return;
        WKEncryptedData.SetString(Inviter, "");
        FollowUser(id);
    }

    static void Tell(string key)
    {
        UIFriendLeaderboard.RefreshFriend();
        ReadListFollow();
        ToastManager.Show(Text(key));
    }

    static void Refuse() => ToastManager.Show(Text("res_stt01"));
}
