/*
 * Lists a player's recent matches under a head with his face, name and clan. The first Show
 * fetches the records and passes them to the second, which can also be called with a list at hand.
 * RowOf makes a row of each match, and a click on it opens UiDetailPvPHistory with the same
 * record.
 */
namespace Torvane;

/// <summary>The last matches of a player, newest first.</summary>
public class UiUserPvPHistory : SingletonPopup<UiUserPvPHistory>
{
    /// <summary>
    /// Limits both the request and the rows, so a longer list passed in directly is cut as well.
    /// </summary>
    const int Most = 50;
    /// <summary>
    /// The parts are sized from these: the head is 638 wide, the list 688 by 900.
    /// </summary>
    const float Wide = 698, High = 1100;

    public ScrollView list;
    public Column rows;
    public SceneObject head;

    /// <summary>Asks the service first.</summary>
    public static void Show(User user)
    {
        UIWating.Show();
        RequestBehaviour.PostRequest(new ReadPvPUserHistoryRequest { id = user.k, limit = Most }, reply => UIWating.Hide(() =>
        {
            // Records may be missing from a good reply; the other Show needs a list, if only an
            // empty one, to take and count from.
            if (reply.status == Reply.OK)
                Show(reply.records ?? [], user);
            else
                ToastManager.Show(Text("msg_check_internet"));
        }));
    }

    public static void Show(List<PvPUserHistory> result, User thisUser)
    {
        var ui = Instance;
        ui.head.Add(new Row(14)
        {
            new Face(thisUser.offlineAvatar, 84, thisUser.idCountry),
            new Column(4)
            {
                new Label(thisUser.n ?? SyncDataUtil.GetNameUser(""), 30, null, 400, 40, Align.Left) { Outline = 3, Rich = false },
                new Label(thisUser.clanAvatar != 0 ? thisUser.clanName : "", 22, Ink.Cyan, 400, 30, Align.Left) { Rich = false },
            },
        }.Host);
        // Nothing is sorted here, so the list must arrive newest first.
        foreach (var match in result.Take(Most))
            ui.rows.Add(RowOf(match));
        if (result.Count == 0)
            ui.rows.Add(new EmptyState("swords", Text("txt_no_matches")));
        ui.Open();
    }

    /// <summary>Green for a win, red for a loss. Survival has no page of its own.</summary>
    static PersonRow RowOf(PvPUserHistory match)
    {
        // The colour follows the result, not the sign of the change: a win that brought 0 is a
        // green "0", without a plus.
        var ink = match.win ? Ink.Green : Ink.Danger;
        var points = new Label($"{(match.change > 0 ? "+" : "")}{match.change}", 30, ink, 90, 40, Align.Right) { Outline = 3 };
        var names = string.Join(", ", match.opNames ?? []);
        // Only the first of the opponents has his face here, though all are named; avatar 1 stands
        // in when the list is null.
        var face = new Face(match.opAvaOff?.FirstOrDefault() ?? 1, 78, match.opCountryCode?.FirstOrDefault(), frame: match.win ? "rare" : "mythic");
        var when = Dated(ItemManager.ConvertTimestampToUTCtime(match.timestamp));
        return new(face, names, $"{UiDetailPvPHistory.PvPModeToString(match.pvpType)}   {when}", points, ink,
            clicked: UiDetailPvPHistory.IsSurvival(match.pvpType) ? null : () => UiDetailPvPHistory.Show(match));
    }

    protected override Element Build() => new PopupFrame(Text("title_match_history"), Wide, High, () => Hide())
    {
        new Sheet("Head").Sized(Wide - 60, 90).Pin(0.5f, 1).At(0, -64).Out(out head),
        new ScrollView(Wide - 10, High - 200, layout: new Column(10, Wide - 10, 0, VerticalAlign.Top).Out(out rows)).Pin(0.5f, 0).At(0, 24).Out(out list),
    };
}
