/*
 * Lists one player's tournament fights in a popup, newest at the top. Show takes the fights from
 * its caller and requests nothing itself; it writes into the label and column that Build creates,
 * then opens the popup. Row turns one fight into a line.
 */
using Torvane.Clan;

namespace Torvane;

/// <summary>Somebody's fights in the clans' tournament, the last one first. The player's own lead to their summaries.</summary>
public sealed class UIClanTourHistory : SingletonPopup<UIClanTourHistory>
{
    const float Wide = 698, High = 1000;

    public Column rows;
    public Label txtName;

    public static void Show(string userId, List<ClanTourHistoryData> fights, ClanTourRecordUser record)
    {
        var ui = Instance;
        // The wins come from the record but the total from the list passed in, so 7 wins with 9
        // fights reads "7 / 9".
        ui.txtName.Text = $"{record.name}   {record.winCount} / {fights.Count}";
        foreach (var fight in fights.OrderByDescending(static fight => fight.timestamp))
            ui.rows.Add(Row(fight));
        ui.Open();
    }

    protected override Element Build() => new PopupFrame(Text("title_match_history"), Wide, High, () => Hide())
    {
        new Label("", 30, Ink.Gold, Wide - 80, 44) { Rich = false }.Pin(0.5f, 1).At(0, -84).Out(out txtName),
        new ScrollView(Wide - 10, High - 170, layout: new Column(10, Wide - 10, 0, VerticalAlign.Top).Out(out rows)).Pin(0.5f, 0).At(0, 24),
    };

    static PersonRow Row(ClanTourHistoryData fight)
    {
        var ink = fight.win ? Ink.Green : Ink.Danger;
        var when = Dated(ItemManager.ConvertTimestampToUTCtime(fight.timestamp));
        // Reads the first avatar, name and clan, so those lists must not be empty. Trim removes
        // the leading gap where the clan's name is empty, and a fight without match_id cannot be
        // clicked.
        return new(new Face(fight.avatars[0], 78, frame: fight.win ? "rare" : "mythic"), fight.names[0], $"{fight.clans[0]}   {when}".Trim(),
            new Icon(fight.win ? "trophy" : "skull", 48), ink,
            clicked: string.IsNullOrEmpty(fight.match_id) ? null : () => UIPvpMatchSummary.Show(fight.match_id));
    }
}
