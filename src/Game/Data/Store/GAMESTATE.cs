namespace Torvane;

/// <summary>
/// The global state holder: the keys of the store, the names of sounds, and what each feature leaves for others, in the feature's own folder. All of it
/// is static. Its component fills in what follows from the player's account when the run begins.
/// </summary>
public partial class GAMESTATE : Singleton<GAMESTATE>
{
    /// <summary>The screen that the game is told, whatever the window: 720 by 1280.</summary>
    public const float halfScreenWidth = 360, halfScreenHeight = 640;

    /// <summary>The player's account and name, from the start of the run.</summary>
    public static string user_id, name;

    /// <summary>The player as others see him. The clan's service and the choice of a flag fill it in.</summary>
    public static User Us = new();

    /// <summary>The game as it is sold in China, with fewer offers.</summary>
    public static bool CHINA_VERSION;

    /// <summary>The help pages on the web, one for each level.</summary>
    public static string[] Url => ServiceSettings.Instance.help;

    /// <summary>A message of the makers, if there is one today.</summary>
    public static Message Mes;

    public List<DataTopSocialVote> dataTopSocial = [];
    public Picture avatarDefault;
    public object deepLinkRespone;

    public static List<Picture> avatarClan => AvatarConfig.instance.avatarClan;
    public static List<Picture> avatarVipClan => AvatarConfig.instance.avatarVipClan;
    public static List<Picture> avatarOffline => AvatarConfig.instance.avatarOffline;

    /// <summary>Strong enough for the champion room, while it is open.</summary>
    public static bool canEnterChampionRoom => championRoomSetting.enable
        && championRoomSetting.cp < WKEncryptedData.GetInt("CombatPower") && championRoomSetting.pvpP < DecodeData.Get(PVP_POINT);

    /// <summary>Won matches in percent.</summary>
    public static int WinRatePvP
    {
        get
        {
            var wins = WKEncryptedData.GetInt("WinMulti2") + WKEncryptedData.GetInt("WinMulti4");
            var losses = WKEncryptedData.GetInt("LoseMulti2") + WKEncryptedData.GetInt("LoseMulti4");
            return wins + losses == 0 ? 0 : 100 * wins / (wins + losses);
        }
    }

    /// <summary>The avatar of a clan, the first one where there is none of that number.</summary>
    public static Picture GetAvatarClan(int index, int type)
    {
        var avatars = type == 0 ? avatarClan : avatarVipClan;
        return avatars.Count == 0 ? null : avatars[index >= 0 && index < avatars.Count ? index : 0];
    }

    /// <summary>The emblem of somebody's clan, a bought one before a free one; null for who has no clan.</summary>
    public static Picture GetEmblem(string clan, int avatar, int avatarVip) =>
        string.IsNullOrEmpty(clan) ? null : avatarVip > 0 ? GetAvatarClan(avatarVip - 1, 1) : GetAvatarClan(avatar, 0);

    /// <summary>Puts whoever reached a score first before the others who have it.</summary>
    public static void HandhleTopUser(ref List<User> leaderboard)
    {
        for (var i = 0; i < leaderboard.Count; i++)
            for (var j = i + 1; j < leaderboard.Count; j++)
                if (leaderboard[i].a == leaderboard[j].a && leaderboard[i].timeSpan < leaderboard[j].timeSpan)
                    (leaderboard[i], leaderboard[j]) = (leaderboard[j], leaderboard[i]);
    }

    /// <summary>The friends who stand at a campaign level, or null.</summary>
    public static List<User> GetFriendByLevel(int level) => friend.FindAll(user => user.c == level && user.k != user_id) is { Count: > 0 } there ? there : null;

    /// <summary>The friends just below and just above so many PvP points; an empty entry for nobody.</summary>
    public static List<User> GetFriendsByPvP(int userPoint)
    {
        var others = friend.Where(user => user.k != user_id).ToList();
        return
        [
            others.Where(user => user.pvpPoint < userPoint).MaxBy(user => user.pvpPoint) ?? new(),
            others.Where(user => user.pvpPoint > userPoint).MinBy(user => user.pvpPoint) ?? new(),
        ];
    }

    protected override void OnBegin()
    {
        if (Transform.Parent is null)
            Host.Keep();
        user_id = WKMonoAccount.primeAccountId;
        name = SyncDataUtil.GetNameUser("NoName");
        SocialVoteManager.ReadData(static _ => SocialVoteManager.TakeWinners());
    }
}
