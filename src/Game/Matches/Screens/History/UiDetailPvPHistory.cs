/*
 * Shows one match as a row for the user and one for each opponent or mate that Results yields,
 * with a crown for winners and a skull for losers. Show keeps the match in currentData, refills
 * the popup and opens it; RowOf picks each person's values out of the parallel lists in the
 * record. PvPModeToString and IsSurvival also serve the match list, which opens this popup.
 */
using static Torvane.PVPType;

namespace Torvane;

/// <summary>One past match: who flew, and who won.</summary>
public class UiDetailPvPHistory : SingletonPopup<UiDetailPvPHistory>
{
    /// <summary>
    /// The summary button reads this when it is clicked, so it must be the match on display.
    /// </summary>
    public static PvPUserHistory currentData;

    public Column rows;
    public Label txtMode, txtTime;
    public SceneObject btnSummary;

    public static void Show(PvPUserHistory data)
    {
        currentData = data;
        var ui = Instance;
        // Rows of the match shown before would otherwise stay if the popup is still the same one.
        ui.rows.Host.Clear();
        foreach (var (isWinner, player) in Results(data))
            ui.rows.Add(RowOf(data, player, isWinner));
        ui.rows.Rebuild();
        ui.txtMode.Text = PvPModeToString(data.pvpType);
        ui.txtTime.Text = $"{ItemManager.ConvertTimestampToUTCtime(data.timestamp):yyyy/MM/dd HH:mm:ss} UTC";
        ui.Open();
        ui.btnSummary.SetActive(PvpConfig.instance.sumEnabled && !string.IsNullOrEmpty(data.mId));
    }

    /// <summary>
    /// These texts are more than labels: Results switches on "1vs3" and "2vs2", so changing either
    /// here changes who is listed there.
    /// </summary>
    public static string PvPModeToString(PVPType pvpType) => pvpType switch
    {
        PvP1vs1 or PvP1vs1Super or PvP1vs1Chat or PvP1vs1Clan or PVP1vs1Random or PVP1vs1ClanTour or PvP1vs1Champion => "1vs1",
        PvP1vs3 or PvP1vs3Super or PVP1vs3Random => "1vs3",
        PvP2vs2 or PvP2vs2Super => "2vs2",
        PVPArena => Text("txt_arena"),
        PVPSurvival or PVPSurvival_Master => Text("btn_survival") + " 1vs30",
        PVPSurvival_1vs100 or PVPSurvival_1vs100_Master => Text("btn_survival") + " 1vs100",
        PVPSurvival_Squad or PVPSurvival_Squad_Master => $"{Text("btn_survival")} {Text("txt_survival_squad")}",
        _ => "",
    };

    /// <summary>
    /// "and" binds tighter than "or", so this is PVPSurvival or the range. The range relies on the
    /// numeric order of PVPType: a member placed inside it counts as survival.
    /// </summary>
    public static bool IsSurvival(PVPType type) => type is PVPSurvival or >= PVPSurvival_Master and <= PVPSurvival_Squad_Master;

    /// <summary>The user first (-1), then the others by their places; of teams the first other is his mate.</summary>
    internal static IEnumerable<(bool IsWinner, int Player)> Results(PvPUserHistory data)
    {
        // Call this only when winIds has entries, as it is not checked for null here.
        bool IsNamed(int player) => data.winIds.Contains(data.opIds.ElementAtOrDefault(player));

        var names = data.winIds?.Count ?? 0;
        yield return (data.win, -1);
        switch (PvPModeToString(data.pvpType))
        {
            case "1vs3":
                // If the user won, the others all lost. If he lost, the named ones won, or the
                // first opponent where no names are recorded.
                for (var i = 0; i < 3; i++)
                    yield return (!data.win && (names > 0 ? IsNamed(i) : i == 0), i);
                break;
            case "2vs2":
                // After a win any recorded name is used, after a loss only a full pair. Otherwise
                // the team decides: a win gives true, false, false for places 0 to 2, a loss
                // false, true, true.
                for (var i = 0; i < 3; i++)
                    yield return ((data.win ? names > 0 : names == 2) ? IsNamed(i) : data.win == (i == 0), i);
                break;
            default:
                yield return (!data.win, 0);
                break;
        }
    }

    static PersonRow RowOf(PvPUserHistory data, int player, bool isWinner)
    {
        var isUser = player < 0;
        // Takes the entry at the player's place, or the default where a list is null or too short;
        // a ship or power of 0 is then left out of the row.
        T Of<T>(T own, List<T> others) => isUser ? own : others == null ? default : others.ElementAtOrDefault(player);

        var (id, cp, ship) = (Of(data.id, data.opIds), Of(data.cp, data.opCp), Of(data.bestSpaceShip, data.opBestSpaceShip));
        var right = new Row(10);
        if (ship > 0)
            right.Add(new ShipPicture(ship, 0, 70).Resting());
        right.Add(new Icon(isWinner ? "crown" : "skull", 46, isWinner ? Ink.Gold : Ink.Danger));
        var face = new Face(Of(data.avaOff, data.opAvaOff), 78, Of(data.countryCode, data.opCountryCode), frame: isWinner ? "rare" : "mythic")
            .WithLevel(Of(data.userLv, data.opUserLv));
        return new(face, SyncDataUtil.ShownName(Of(data.name, data.opNames)), cp > 0 ? Text(() => $"{Text("title_power")} {Grouped(cp)}") : "",
            right, isOwn: isUser, clicked: isUser ? null : ItemManager.ProfileOf(id));
    }

    protected override Element Build() => new PopupFrame("", 700, 700, () => Hide())
    {
        new Label("", 24, Ink.Ice, 500, 34).Pin(0.5f, 1).At(0, -62).Out(out txtTime),
        new Column(10).At(0, 10).Out(out rows),
        new SideButton(Text("btn_summary"), static () => UIPvpMatchSummary.Show(currentData.mId), 300, 84, "list").Pin(0.5f, 0).At(0, 26).Out(out btnSummary),
    }.Out(out txtMode);
}
