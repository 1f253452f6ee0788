namespace Torvane;

// Duels between friends. Who accepts opens a room and tells its name; the other enters it.
public partial class SocketManager
{
    const double PauseOfStrangers = 30;

    /// <summary>Challenges reach the player. While he waits for the answer to his own they do not.</summary>
    public static bool isCanPlay = true;

    static string room;
    static double lastChallenge = double.MinValue;

    /// <summary>The player's level is high enough for duels.</summary>
    public static bool CanDuel => ItemManager.PlayerLevel >= GAMESTATE.LEVEL_PVP_UNLOCK;

    /// <summary>Asks somebody for a duel. Who does not answer is busy.</summary>
    public static void InvitePvP(string id)
    {
        if (!IsOpen)
        {
            ToastManager.Show(Text("msg_check_internet"));
            return;
        }
        isCanPlay = false;
        UIWating.Show();
        Ask(new InvitePvPReq { oK = id }, 4, static () =>
        {
            isCanPlay = true;
            AchivermentManager.getFBFriend++;
            AchivermentManager.Instance.UpdateData();
            UIWating.Hide(static () => JoinRoom(room));
        }, static () =>
        {
            isCanPlay = true;
            UIWating.Hide(Text("txt_player_busy"));
        });
    }

    /// <summary>The player takes up a challenge.</summary>
    public static void AcceptPvPReq(string id)
    {
        if (Send(new AcceptPvPReq { oK = id, r = GAMESTATE.user_id }))
            Play(GAMESTATE.user_id, isNew: true);
        else
            ToastManager.Show(Text("msg_check_internet"));
    }

    public static void JoinRoom(string name) => Play(name, isNew: false);

    /// <summary>Asks a member of the clan into a room that the player opens when he comes.</summary>
    public static void InviteIntoRoom(string id, string room, Action comes, Action isBusy) => Ask(new InvitePvPReq { oK = id, r = room }, 4, comes, isBusy);

    /// <summary>The player is in the room in which the other one waits.</summary>
    public static void AcceptIntoRoom(string id, string room) => Send(new AcceptPvPReq { oK = id, r = room });

    /// <summary>For the members of his clan.</summary>
    public static void SetClanStatus(ChatUserState state) => Send(new ClanStatusReq { s = (int)state });

    /// <summary>It costs neither gold nor energy. On days of random ships it is flown in one.</summary>
    static void Play(string name, bool isNew)
    {
        var type = PVPRandomModeController.isOnline ? PVPType.PVP1vs1Random : PVPType.PvPSocketInvite;
        ZelClientLib.RequestMananger.ValidateBeforePlay(isAllowed =>
        {
            if (isAllowed)
                ZELPlugins.PopupManager.Instance.HideAllPopup(() => MatchSearch.PlayByCode(DuelKind.Two.Ask(type, code: name), isNew));
        });
    }

    static void Offer(InvitePvPRes challenge)
    {
        if (!string.IsNullOrEmpty(challenge.r))
        {
            ClanPvPChat.Hear(challenge);
            return;
        }
        if (!isCanPlay || !CanDuel || !IsHeard || !DataStorage.IsOnline(challenge.oK) && Time.Real - lastChallenge <= PauseOfStrangers)
            return;
        lastChallenge = Time.Real;
        foreach (var listener in listeners.Where(static listener => listener.Owner != null).ToArray())
            listener.Challenge(challenge.oK, challenge.oN, challenge.oA);
    }
}
