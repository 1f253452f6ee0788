/*
 * Sends the clan requests and carries the replies into GAMESTATE and the next screen. Paths that
 * open something show UIWating first and hand their next step to its Hide, on success as on
 * failure, while contributed points go out without it. ReadFullClanInfor checks the reply once for
 * its callers and calls exactly one of their two callbacks.
 */
using Torvane.Clan;

namespace Torvane;

// The player's clan.
public partial class PavoRequestBehaviour
{
    /// <summary>Leads to the boss of the player's clan as it stands now.</summary>
    public static void InitClanBoss()
    {
        UIWating.Show();
        ClanBossHome.Ask(new ReadClanBossRequest { userId = GAMESTATE.user_id }, static isThere =>
        {
            if (isThere)
                UIWating.Hide(static () => WaitScene.LoadScene("BossClan"));
            else
                UIWating.Hide(() =>
                {
                    ToastManager.Show(Text("msg_check_internet"));
                    // From any other scene a failure also leads back to Home; in Home the toast is
                    // enough.
                    if (Scenes.Current != "Home")
                        WaitScene.LoadScene("Home");
                });
        });
    }

    /// <summary>What the player does brings points to his clan. Each source has its end for the day.</summary>
    public static void ContributeClanPoint(ClanPointSupply supply, int point)
    {
        if (string.IsNullOrEmpty(GAMESTATE.user_id) || point <= 0 || ItemManager.PlayerLevel < UIClanInfor.FromLevel)
            return;
        RequestBehaviour.PostRequest(new ContributeClanPointRequest { userId = GAMESTATE.user_id, supply = (int)supply, point = point }, static reply =>
        {
            // Progress follows the points in the reply, not those sent: 50 sent and 20 answered
            // adds 20, and 0 changes nothing.
            if (reply.status != Reply.OK || reply.point <= 0)
                return;
            // A reply without remain keeps the value held so far.
            GAMESTATE.contributeClanPoint = reply.remain ?? GAMESTATE.contributeClanPoint;
            AchivermentManager.getClanPoint += reply.point;
            NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.LOGIN_CLAN, reply.point);
        });
    }

    /// <summary>Leads to the player's clan.</summary>
    public static void InitClan()
    {
        SoundManager.PlayClick();
        UIWating.Show();
        // The empty clan id makes this a search by player. A player missing from the member list
        // gets a blank MemberInfo, so memberInfo is not null afterwards.
        ReadFullClanInfor(GAMESTATE.user_id, "", reply =>
        {
            (GAMESTATE.clanInfo, GAMESTATE.memberInfo) = (reply.clan, reply.members.Find(static member => member.userId == GAMESTATE.user_id) ?? new());
            (GAMESTATE.Us.clanName, GAMESTATE.Us.clanAvatar) = (reply.clan.name, reply.clan.avatar);
            UIWating.Hide(() => UIClanInfor.ShowInfor(reply));
        }, static () => UIWating.Hide(Text("msg_check_internet")));
    }

    /// <summary>Asks for a clan, or for that of a player.</summary>
    public static void ReadFullClanInfor(string userId, string clanId, Action<ReadFullClanInfoResponse> result, Action failure) =>
        RequestBehaviour.PostRequest(new ReadFullClanInfoRequest { userId = userId, clanId = clanId }, reply =>
        {
            // An OK reply lacking clan or members counts as failure, so result may read both
            // unchecked.
            if (reply.status == Reply.OK && reply is { clan: not null, members: not null })
                result(reply);
            else
                failure();
        });
}
