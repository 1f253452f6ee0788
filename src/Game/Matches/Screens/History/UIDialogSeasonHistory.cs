/*
 * Lists a player's points at the end of each past season, newest on top. ShowOf fetches them by
 * user id and passes them to Show, which reads the player's own from ItemManager when given null.
 * Show trims the list, and RowOf turns each index into a league, a season name and an end date.
 */
namespace Torvane;

/// <summary>What a player had reached at the end of each past season.</summary>
public class UIDialogSeasonHistory : SingletonPopup<UIDialogSeasonHistory>
{
    public Column rows;

    /// <summary>Asks the service first.</summary>
    public static void ShowOf(string userId)
    {
        UIWating.Show();
        RequestBehaviour.PostRequest(new ReadPvPSeasonHistoryRequest { id = userId }, reply => UIWating.Hide(() =>
        {
            // A missing list becomes an empty one, because null would make Show list the player's
            // own seasons instead.
            if (reply.status == Reply.OK)
                Show(reply.point ?? []);
            else
                ToastManager.Show(Text("msg_check_internet"));
        }));
    }

    /// <param name="listPoint">The newest season first; null for the player's own.</param>
    public static void Show(int[] listPoint)
    {
        var ui = Instance;
        var seasons = ItemManager.GetSeasonJoinPVP();
        var points = (listPoint ?? Enumerable.Range(0, seasons).Select(ItemManager.GetSeasonHistoryPoint)).Take(seasons).ToArray();
        // Zeros behind the last positive entry are dropped, those between stay: [1200, 0, 800, 0,
        // 0] gives 2 + 1 = 3 rows. Without any points the index is -1, so own is 0.
        var own = Array.FindLastIndex(points, static one => one > 0) + 1; // before them he was not there yet
        for (var i = 0; i < own; i++)
            ui.rows.Add(RowOf(i, seasons, points[i]));
        if (own == 0)
            ui.rows.Add(new EmptyState("medal", Text("txt_no_seasons")));
        ui.Open();
    }

    static Well RowOf(int index, int seasons, int points)
    {
        // The oldest season is rated by a scale of its own. Of 5 seasons, index 0 is named season
        // 4, index 3 season 1, and index 4 the old one.
        var isOld = index == seasons - 1;
        var league = isOld ? PVPPointCalculator.GetLevelPvPOld(points) : PVPPointCalculator.GetLevelPvP(points);
        var row = new Well(600, 96)
        {
            new LeagueMark(league, 76).Pin(0, 0.5f).At(16, 0),
            new Label(isOld ? Text("txt_old_season") : Text("txt_season", seasons - index - 1), 28, null, 260, 38, Align.Left) { Outline = 2 }.Pin(0, 0.5f)
                .At(110, 16),
            new Label(Dated(PvPSeason.End.AddDays(-PvPSeason.Days * (index + 1)), withTime: false), 21, Ink.Dim, 260, 28, Align.Left)
                .Pin(0, 0.5f).At(110, -20),
            new Label(Grouped(points), 32, Ink.Gold, 170, 42, Align.Right) { Outline = 3 }.Pin(1, 0.5f).At(-20, 0),
        };
        if (PvPSeason.HonorOf(league) is > 0 and var honor)
            row.Add(new Icon("crown", 34, Ink.Gold).WithTip(Text($"txt_pvp_rank{honor}")).Pin(1, 0.5f).At(-200, 0));
        return row;
    }

    protected override Element Build() => new PopupFrame(Text("title_seasons"), 660, 900, () => Hide())
    {
        new ScrollView(640, 780, layout: new Column(10, 640, 0, VerticalAlign.Top).Out(out rows)).At(0, -20),
    };
}
