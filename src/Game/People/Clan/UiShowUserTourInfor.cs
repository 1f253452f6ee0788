/*
 * Builds one row of the clans' tournament ranking from a player's record and his place. The
 * constructor puts the gifts, wins and clan emblem together and wires up the clicks; the caller
 * takes the finished Row. A click on the row requests that player's fights and hands those of the
 * current or last tournament to UIClanTourHistory.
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
        var right = new Row(10);
        foreach (var gift in UIClanTour.Awards.Of(place))
            right.Add(RewardLook.Cell(gift.Kind, gift.Amount, 64));
        right.Add(new Label($"{user.winCount}", 36, Ink.Gold, 46, 48) { Outline = 3 });
        right.Add(new Button(76, 76, () => UIClanInfor.Visit(user.clanId)) { new Image(GAMESTATE.GetAvatarClan(user.clanAvatar, 0), 72, 72) });
        // The player's own face has no click of its own, but his row still leads to his fights.
        Row = new(new Face(user.avaOff, 78, clicked: isOwn ? null : OnClickUser), $"{place}. {user.name}",
            Text("txt_win_streak", user.maxWinStreak), right, isOwn: isOwn, clicked: OnClickHistory);
    }

    public PersonRow Row { get; }

    void OnClickUser() => ItemManager.ShowUserProfile(user.userId);

    void OnClickHistory()
    {
        UIWating.Show();
        RequestBehaviour.PostRequest(new GetClanTourHistoryRequest { u = user.userId }, reply => UIWating.Hide(() =>
        {
            // Begin lies 2 days before tillEndMs while the tournament is on, and 10 days before it
            // otherwise. A fight exactly at Begin is kept. A failed reply or one without data ends
            // in a toast.
            if (reply.status == Reply.OK && reply.data != null)
                UIClanTourHistory.Show(user.userId, reply.data.FindAll(static fight => fight.timestamp >= Begin), user);
            else
                ToastManager.Show(Text("msg_check_internet"));
        }));
    }

    /// <summary>When this weekend's tournament begins, or the last one's began.</summary>
    static long Begin => GAMESTATE.clanTourInfo.tillEndMs - (long)TimeSpan.FromDays(GAMESTATE.clanTourInfo.onTime ? 2 : 10).TotalMilliseconds;
}
