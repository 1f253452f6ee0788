/*
 * Lists the top 100 of the all-time tournament ranking in a popup. Build creates the list, and
 * OnBegin asks for the records and hands them to it as rows once the reply has come, unless the
 * popup is gone by then.
 */
namespace Torvane;

/// <summary>Who has won most in all tours.</summary>
public class TourLeaderboard : SingletonPopup<TourLeaderboard>
{
    const int Size = 100;

    AnsweredRows list;

    public static void Show() => Instance.Open();

    protected override Element Build() =>
        new PlacePage([new("crown", "title_tournament") { Scene = TournamentManager.Scene }, new("trophy", "btn_all_time")], "btn_all_time", Text("btn_all_time"), Share.Button("tournament ranking")) { new AnsweredRows().Out(out list) };

    protected override void OnBegin()
    {
        var own = FiBPvPLeaderBoard.GetOrRandomUserId();
        RequestBehaviour.PostRequest(new ReadTopAllTournamentRequest { userId = own, size = Size }, reply =>
        {
            // Missing records count as an empty list, and the status tells the list whether the
            // request worked. Places follow the order of the reply, from 1.
            if (this != null)
                list.Show(reply.status == Reply.OK, (reply.records ?? []).Select((record, index) => Row(index + 1, record, record.id == own)));
        }, tries: 2);
    }

    static PersonRow Row(int place, TournamentAllScore record, bool isOwn) =>
        new(new Face(People.Find(record.id)?.Avatar ?? GAMESTATE.Us.offlineAvatar, 78, record.countryCode, clicked: isOwn ? null : () => ItemManager.ShowUserProfile(record.id)), $"{place}. {SyncDataUtil.ShownName(record.nickname)}", "",
            new PriceTag("star", record.score, 32, Ink.Gold), isOwn: isOwn);
}
