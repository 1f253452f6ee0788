/*
 * Builds one ranking row from a ClanTourRecordUser and keeps that record for the clicks. Clan and
 * history clicks show UIWating, ask the server and open their screen through Hide; the profile
 * click goes straight to ItemManager.
 */
using Torvane.Clan;

namespace Torvane;

/// <summary>A row of the clans' tournament. The face leads to the player, the emblem to his clan, all else to his fights.</summary>
public sealed class UiShowUserTourInfor
{
    readonly ClanTourRecordUser user;

    public UiShowUserTourInfor(int place, ClanTourRecordUser user)
    {
        this.user = user;
        var isOwn = user.userId == GAMESTATE.user_id;
        var right = new Row(14)
        {
            new Label($"{user.winCount}", 36, Ink.Gold) { Outline = 3 },
            new Button(76, 76, OnClickClan) { new Image(GAMESTATE.GetAvatarClan(user.clanAvatar, 0), 72, 72) },
        };
        // On the player's own row the face gets no handler for opening a profile.
        Row = new(new Face(user.avaOff, 78, clicked: isOwn ? null : OnClickUser), $"{place}. {user.name}", Text("txt_win_streak", user.maxWinStreak), right, isOwn: isOwn, clicked: OnClickHistory);
    }

    public PersonRow Row { get; }

    void OnClickClan()
    {
        UIWating.Show();
        // The empty user id makes this a search by clan.
        PavoRequestBehaviour.ReadFullClanInfor("", user.clanId, static reply => UIWating.Hide(() => UIClanInfor.ShowInfor(reply)), static reason => UIWating.Hide(reason));
    }

    void OnClickUser() => ItemManager.ShowUserProfile(user.userId);

    void OnClickHistory()
    {
        UIWating.Show();
        RequestBehaviour.PostRequest(new GetClanTourHistoryRequest { u = user.userId }, reply => UIWating.Hide(() =>
        {
            // Fights from Begin onwards are kept, that moment included. With tillEndMs at
            // 1,000,000,000, Begin is 827,200,000 while onTime (2 days back), otherwise
            // 136,000,000 (10 days). An empty list still opens the history.
            if (reply.status == Reply.OK && reply.data != null)
                UIClanTourHistory.Show(user.userId, reply.data.FindAll(static fight => fight.timestamp >= Begin), user);
            else
                ToastManager.Show(Text("msg_check_internet"));
        }));
    }

    /// <summary>Of this weekend, or of the last one.</summary>
    static long Begin => GAMESTATE.clanTourInfo.tillEndMs - (long)TimeSpan.FromDays(GAMESTATE.clanTourInfo.onTime ? 2 : 10).TotalMilliseconds;
}
