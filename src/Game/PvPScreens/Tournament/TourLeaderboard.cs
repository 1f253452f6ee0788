namespace Torvane;

/// <summary>Who has won most in all tours.</summary>
public class TourLeaderboard : SingletonPopup<TourLeaderboard>
{
    const int Size = 100;

    public Column rows;
    public WaitSign wait;
    public EmptyState nobody;

    public static void Show() => Instance.Open();

    protected override Element Build()
    {
        const float Top = 176;
        rows = new Column(10, 720, 0, VerticalAlign.Top) { Padding = new(0, 10, 0, 20) };
        return new PlacePage([new("crown", "title_tournament") { Scene = TournamentManager.Scene }, new("trophy", "btn_all_time")], "btn_all_time", Text("btn_all_time"), Share.Button("tournament ranking"))
        {
            new ScrollView(720, 1280 - Top - FootBar.Room, layout: rows).Pin(0.5f, 1).At(0, -Top),
            new WaitSign().Out(out wait),
            new EmptyState("world", Text("msg_check_internet")).Hidden().Out(out nobody),
        };
    }

    protected override void OnBegin() => RequestBehaviour.PostRequest(new ReadTopAllTournamentRequest { userId = FiBPvPLeaderBoard.GetOrRandomUserId(), size = Size }, reply =>
    {
        if (this == null)
            return;
        wait.Host.SetActive(false);
        nobody.Host.SetActive(reply.status != Reply.OK);
        var (place, own) = (0, FiBPvPLeaderBoard.GetOrRandomUserId());
        foreach (var record in reply.records ?? [])
            rows.Add(Row(++place, record, record.id == own));
    }, tries: 2);

    static PersonRow Row(int place, TournamentAllScore record, bool isOwn) =>
        new(new Face(People.Find(record.id)?.Avatar ?? GAMESTATE.Us.offlineAvatar, 78, record.countryCode, clicked: isOwn ? null : () => ItemManager.ShowUserProfile(record.id)), $"{place}. {record.nickname}", "",
            new PriceTag("star", record.score, 32, Ink.Gold), isOwn: isOwn);
}
