/*
 * Asks the service for the top 40 arena runs and lists them in a popup. Build lays out the page
 * and stores the column, the wait sign and the failure notice in fields. The reply in OnBegin then
 * switches those and adds one Row for each record.
 */
namespace Torvane;

/// <summary>The best runs through the arena.</summary>
public class ArenaLeaderBoard : SingletonPopup<ArenaLeaderBoard>
{
    const int Size = 40;

    public Column rows;
    public WaitSign wait;
    public EmptyState nobody;

    public static void Show() => Instance.Open();

    protected override Element Build()
    {
        const float Top = 176;
        rows = new Column(10, 720, 0, VerticalAlign.Top) { Padding = new(0, 10, 0, 20) };
        return new PlacePage([new("swords", "txt_arena") { Scene = UIArenaHome.Scene }, new("trophy", "btn_ranking")], "btn_ranking", Text("txt_arena"), Share.Button("Arena ranking"), palette: "red-space")
        {
            new ScrollView(720, 1280 - Top - FootBar.Room, layout: rows).Pin(0.5f, 1).At(0, -Top),
            new WaitSign().Out(out wait),
            new EmptyState("world", Text("msg_check_internet")).Hidden().Out(out nobody),
        };
    }

    protected override void OnBegin() => RequestBehaviour.PostRequest(new ReadTopPvPArenaRequest { userId = FiBPvPLeaderBoard.GetOrRandomUserId(), size = Size }, reply =>
    {
        // The reply can come after the popup is gone, and its elements must not be touched then.
        if (this == null)
            return;
        wait.Host.SetActive(false);
        nobody.Host.SetActive(reply.status != Reply.OK);
        // A place is the record's position in the reply, counted from 1, so the order of the
        // service decides the ranking.
        var (place, own) = (0, FiBPvPLeaderBoard.GetOrRandomUserId());
        foreach (var record in reply.records ?? [])
            rows.Add(Row(++place, record, record.id == own));
    });

    static PersonRow Row(int place, PvPArenaRecord record, bool isOwn)
    {
        var right = new Row(6) { new Icon("swords", 38), new Label($"{record.win}", 32, Ink.Gold) { Outline = 2 } };
        // One heart for each loss, but at most Hearts of them, however many losses the record
        // names.
        for (var i = 0; i < Math.Min(record.lose, PVPArenaControler.Hearts); i++)
            right.Add(new Icon("heart", 30));
        return new(new Face(record.avaOff, 78, record.countryCode, clicked: isOwn ? null : () => ItemManager.ShowUserProfile(record.userId)), $"{place}. {record.nickname}", UIPVPRanking.About(record.clanName, record.vip), right, isOwn: isOwn);
    }
}
