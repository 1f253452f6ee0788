/*
 * Shows the ranking over all tours, requested whenever OnBegin runs. Row turns the reply into at
 * most 100 lines, and the own line is handed over separately, so the player sees himself even when
 * he is not among them. A failed request passes no own line.
 */
namespace Torvane;

/// <summary>Who has won most in all tours.</summary>
public class TourLeaderboard : SingletonPopup<TourLeaderboard>
{
    const int Size = 100;

    AnsweredRows list;

    public static void Show() => Instance.Open();

    protected override Element Build() =>
        new PlacePage([new("crown", "title_tournament") { Scene = TournamentManager.Scene }, new("trophy", "btn_all_time")],
            "btn_all_time", Text("btn_all_time"), Share.Button("tournament ranking")) { new AnsweredRows(withOwn: true).Out(out list) };

    protected override void OnBegin()
    {
        var own = FiBPvPLeaderBoard.GetOrRandomUserId();
        RequestBehaviour.PostRequest(new ReadTopAllTournamentRequest { userId = own, size = Size }, reply =>
        {
            // The answer can come after the popup is gone.
            if (this == null)
                return;
            var records = reply.records ?? [];
            // A player missing from the records is shown with his local name and country.
            var mine = records.Find(record => record.id == own) ?? new()
            {
                id = own, nickname = SyncDataUtil.GetNameUser("NoName"), countryCode = GAMESTATE.Us.idCountry,
            };
            var isRead = reply.status == Reply.OK;
            // Places are counted from the order of the reply.
            list.Show(isRead, records.Take(Size).Select((record, index) => Row($"{index + 1}", record, record.id == own)),
                isRead ? Row(reply.rank, mine, true) : null);
        }, tries: 2);
    }

    static PersonRow Row(string place, TournamentAllScore record, bool isOwn)
    {
        // A place that is no number becomes 0 and loses its prefix: "7" gives "7. Name", "-" just
        // "Name".
        _ = int.TryParse(place, out var number);
        return new(new Face(People.Find(record.id)?.Avatar ?? GAMESTATE.Us.offlineAvatar, 78,
            record.countryCode,
            clicked: isOwn
                ? null
                : () => ItemManager.ShowUserProfile(record.id)), $"{(number > 0 ? $"{number}. " : "")}{SyncDataUtil.ShownName(record.nickname)}", "",
            new Row(14) { PersonRow.Cup(number), new PriceTag("star", record.score, 32, Ink.Gold) }, isOwn: isOwn);
    }
}
