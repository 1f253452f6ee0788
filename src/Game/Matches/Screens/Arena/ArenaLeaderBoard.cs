/*
 * Shows the arena ranking as a popup page. Build lays out the page and keeps hold of its list,
 * OnBegin then asks for the top records, and Row turns each record of the reply into a line. The
 * list stays unfilled until that reply comes.
 */
namespace Torvane;

/// <summary>The best runs through the arena.</summary>
public class ArenaLeaderBoard : SingletonPopup<ArenaLeaderBoard>
{
    const int Size = 40;

    AnsweredRows list;

    public static void Show() => Instance.Open();

    protected override Element Build() =>
        new PlacePage([new("swords", "txt_arena") { Scene = UIArenaHome.Scene }, new("trophy", "btn_ranking")],
            "btn_ranking", Text("txt_arena"), Share.Button("Arena ranking"), palette: "red-space") { new AnsweredRows().Out(out list) };

    protected override void OnBegin()
    {
        var own = FiBPvPLeaderBoard.GetOrRandomUserId();
        RequestBehaviour.PostRequest(new ReadTopPvPArenaRequest { userId = own, size = Size }, reply =>
        {
            // The reply comes later, when the popup may be gone, hence the check. Places follow
            // the order of the reply, index 0 being place 1; nothing is sorted here.
            if (this != null)
                list.Show(reply.status == Reply.OK, (reply.records ?? []).Select((record, index) => Row(index + 1, record, record.id == own)));
        });
    }

    static PersonRow Row(int place, PvPArenaRecord record, bool isOwn)
    {
        var right = new Row(6) { PersonRow.Cup(place), new Icon("swords", 38), new Label($"{record.win}", 32, Ink.Gold) { Outline = 2 } };
        // PVPArenaControler.Book sends the remaining hearts as lose, so a lose of 2 draws two
        // hearts.
        for (var i = 0; i < Math.Min(record.lose, PVPArenaControler.Hearts); i++)
            right.Add(new Icon("heart", 30));
        return new(new Face(record.avaOff, 78, record.countryCode, clicked: isOwn ? null : () => ItemManager.ShowUserProfile(record.userId)),
            $"{place}. {SyncDataUtil.ShownName(record.nickname)}", UIPVPRanking.About(record.clanName, record.vip), right, isOwn: isOwn,
            emblem: GAMESTATE.GetEmblem(record.clanName, record.clanAvatar, record.clanAvatarVip));
    }
}
