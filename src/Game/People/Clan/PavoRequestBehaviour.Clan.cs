/*
 * Takes the player to his clan or its boss, and reports to the clan service what he does for the
 * clan. InitClan and InitClanBoss put up the waiting sign, ask, and take it down again whichever
 * way the reply goes. InitClan also stores the reply in GAMESTATE and in the saved data before the
 * page opens. Points from deeds, the VIP gift and donations all end in CountClanPoints, which
 * feeds achievements and the daily quest and has an open clan page read itself anew.
 */
using Torvane.Clan;

namespace Torvane;

// The player's clan.
public partial class PavoRequestBehaviour
{
    /// <summary>From this VIP level on the clan has something of it, too.</summary>
    public const int FirstVipForClan = LocalWorld.FirstVipForClan;

    /// <summary>
    /// Goes by the user id and the level alone, not by clanInfo, so it can hold before a clan has
    /// been read. With FromLevel at 21, a player of level 20 is turned away.
    /// </summary>
    internal static bool IsInClan => !string.IsNullOrEmpty(GAMESTATE.user_id) && ItemManager.PlayerLevel >= UIClanInfor.FromLevel;

    /// <summary>Leads to the boss of the player's clan as it stands now.</summary>
    public static void InitClanBoss()
    {
        UIWating.Show();
        ClanBossHome.Ask(new ReadClanBossRequest { userId = GAMESTATE.user_id }, static status =>
        {
            if (status == Reply.OK)
                UIWating.Hide(static () =>
                {
                    // Asked before the scene changes, while the clan's page can still be there;
                    // the way back then goes through InitClan, which reads the clan again.
                    if (UIClanInfor.hasInstance)
                        WayBack.Over(InitClan);
                    WaitScene.LoadScene("BossClan");
                });
            else
                UIWating.Hide(() =>
                {
                    ToastManager.Show(ConvertClanSttToString(status));
                    // EndClanBoss.Leave comes here from a battle that is over. If the boss cannot
                    // be read, staying there would lead nowhere, so the player goes to Home unless
                    // he is there already.
                    if (Scenes.Current != "Home")
                        WaitScene.LoadScene("Home");
                });
        });
    }

    /// <summary>What the player does brings points to his clan. Each source has its end for the day.</summary>
    public static void ContributeClanPoint(ClanPointSupply supply, int point)
    {
        // Zero or negative points send nothing. What counts in the end is what the reply grants,
        // not what was asked for: with 50 sent and a reply of 20, CountClanPoints adds 20.
        if (point > 0 && IsInClan)
            RequestBehaviour.PostRequest(new ContributeClanPointRequest { userId = GAMESTATE.user_id, supply = (int)supply, point = point }, CountClanPoints,
                isDeed: true);
    }

    /// <summary>With the gift of the day.</summary>
    public static void VipBenefitClan(int vip)
    {
        // No amount is sent, only the VIP level: the reply says how many points it was worth.
        if (vip >= FirstVipForClan && IsInClan)
            RequestBehaviour.PostRequest(new VipDailyBenefitRequest { userId = GAMESTATE.user_id, vip = vip }, CountClanPoints);
    }

    /// <summary>A week as a member of the better kind.</summary>
    public static void RegisterClanSub()
    {
        // The membership is set here before the service is asked and does not depend on the reply,
        // which is dropped. It lasts in memberInfo until InitClan puts the service's own record in
        // its place.
        const int Kind = 1, Days = 7;
        (GAMESTATE.memberInfo.subType, GAMESTATE.memberInfo.subEnd) = (Kind, ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow.AddDays(Days)));
        RequestBehaviour.PostRequest(new RegisterClanSubRequest { userId = GAMESTATE.user_id, subType = Kind, days = Days }, static _ => { });
    }

    /// <summary>For the player, why the clan service did not do what he asked.</summary>
    public static string ConvertClanSttToString(int status)
    {
        // A status that ClanStt has no name for is logged as its bare number, and then falls to
        // the last arm of the switch. NO_ANSWER belongs to Reply and is cast, so that one switch
        // serves both.
        Log.Info($"Clan: {(ClanStt)status}");
        return (ClanStt)status switch
        {
            (ClanStt)Reply.NO_ANSWER => Text("msg_check_internet"),
            ClanStt.ERROR => Text("res_stt01"),
            ClanStt.INVALID_PARAM => Text("res_stt03"),
            ClanStt.USER_NOT_JOIN_CLAN => Text("res_stt04"),
            ClanStt.FORBIDDEN_ACCESS => Text("res_stt05"),
            ClanStt.LEADER_SHALL_NOT_LEAVE => Text("res_stt06"),
            ClanStt.DIFFERENT_CLAN => Text("res_stt07"),
            ClanStt.REACHED_LIMIT => Text("res_stt08"),
            ClanStt.NOT_IN_FIRST_27_DAYS_OF_MONTH => Text("res_stt09"),
            ClanStt.NOT_TIME_TO_KICK => Text("res_stt11"),
            ClanStt.REQUEST_HAD_SENT_RECENTLY => Text("res_stt12"),
            ClanStt.NOT_IN_BOSS_TIME => Text("res_stt23"),
            ClanStt.BOSS_ONGOING => Text("res_stt21"),
            ClanStt.BOSS_TIME_INVALID => Text("res_stt22"),
            ClanStt.CLAN_HAD_OTHER_PVP_MATCH => Text("res_stt24"),
            ClanStt.TIME_INVALID => Text("res_stt30"),
            ClanStt.NEED_CLAIM_OLD_AID => Text("res_stt29"),
            ClanStt.AID_TYPE_HAD_SENT_BEFORE => Text("res_stt25"),
            ClanStt.AID_HAD_BEEN_APPROVED => Text("res_stt26"),
            ClanStt.AID_NOT_APPROVED => Text("res_stt27"),
            ClanStt.OWNERS_AID => Text("res_stt28"),
            ClanStt.REACHED_MAX_CLAN_REQUEST => Text("res_stt31"),
            ClanStt.NOT_ENOUGH_CONDITION => "Not enough condition",
            ClanStt.USER_HAD_JOINED_CLAN => Text("res_stt13"),
            ClanStt.CLAN_EXISTED => Text("res_stt14"),
            ClanStt.USER_NOT_FOUND => Text("res_stt15"),
            ClanStt.NOT_ENOUGH_GOLD => Text("res_stt16"),
            ClanStt.CLAN_NOT_EXIST => Text("res_stt17"),
            ClanStt.CLAN_NOT_EMPTY => Text("res_stt18"),
            ClanStt.CLAN_IS_FULL => Text("res_stt19"),
            ClanStt.USER_HAD_LEFT_RECENTLY => Text("res_stt20"),
            _ => Text("res_stt02"),
        };
    }

    /// <summary>Leads to the player's clan.</summary>
    public static void InitClan() => InitClan(null);

    /// <param name="next">Opens over the clan's page.</param>
    public static void InitClan(Action next)
    {
        SoundManager.PlayClick();
        UIWating.Show();
        // A user id with an empty clan id asks for that player's clan. If he is missing from the
        // members, memberInfo becomes an empty record instead of null, so its readers need not
        // check for that.
        ReadFullClanInfor(GAMESTATE.user_id, "", reply =>
        {
            (GAMESTATE.clanInfo, GAMESTATE.memberInfo) = (reply.clan, reply.members.Find(static member => member.userId == GAMESTATE.user_id) ?? new());
            (GAMESTATE.Us.clanName, GAMESTATE.Us.clanAvatar) = (reply.clan.name, reply.clan.avatar);
            // The clan's name and emblem are kept in the saved data as well, beside the copies in
            // GAMESTATE.Us.
            WKEncryptedData.SetString("ClanName", reply.clan.name); // for what others see of the player
            WKEncryptedData.SetInt("ClanAvatar", reply.clan.avatar);
            WKEncryptedData.SetInt("ClanAvatarVip", reply.clan.avatarVip);
            // All state is stored by now, so the page and whatever next opens find the new clan.
            UIWating.Hide(() =>
            {
                UIClanInfor.ShowInfor(reply);
                next?.Invoke();
            });
        }, static reason => UIWating.Hide(reason));
    }

    /// <summary>Asks for a clan, or for that of a player.</summary>
    /// <param name="failure">Hears the reason, in the player's words.</param>
    public static void ReadFullClanInfor(string userId, string clanId, Action<ReadFullClanInfoResponse> result, Action<string> failure) =>
        RequestBehaviour.PostRequest(new ReadFullClanInfoRequest { userId = userId, clanId = clanId }, reply =>
        {
            // An OK without a clan or without members counts as a failure. InitClan and
            // UIClanInfor.Fill rely on this and use both without a check.
            if (reply.status == Reply.OK && reply is { clan: not null, members: not null })
                result(reply);
            else
                failure(ConvertClanSttToString(reply.status));
        });

    /// <summary>What a member gives to another is worth points, too.</summary>
    public static void CountDonation(int points)
    {
        // Counts the gift itself and then its points. It leaves contributeClanPoint alone, since a
        // donation's reply carries no remainders for the day to this method.
        AchivermentManager.donateToClan++;
        CountClanPoints(points);
    }

    /// <summary>
    /// Takes in a reply about earned points. A refusal, or a grant of 0, changes nothing at all.
    /// </summary>
    static void CountClanPoints(ContributeClanPointResponse reply)
    {
        if (reply.status != Reply.OK || reply.point <= 0)
            return;
        // A reply without remainders keeps those known so far, so that the array does not become
        // null here.
        GAMESTATE.contributeClanPoint = reply.remain ?? GAMESTATE.contributeClanPoint;
        CountClanPoints(reply.point);
    }

    /// <summary>
    /// Where donations and earned points meet. The clan's own total is not added up here: Refresh
    /// asks the service for it, and does so only while the page of the player's own clan exists.
    /// </summary>
    static void CountClanPoints(int points)
    {
        AchivermentManager.getClanPoint += points;
        AchivermentManager.Instance.UpdateData();
        NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.LOGIN_CLAN, points);
        UIClanInfor.Refresh();
    }
}
