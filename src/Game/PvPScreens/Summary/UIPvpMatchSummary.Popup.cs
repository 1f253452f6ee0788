/*
 * Shows a match as two columns of events, the own player's and one rival's, along a shared clock.
 * ShowLast takes the match from the local log, while Show with an id fetches it, unpacks it and
 * parses it in ShowFromJson. Both end in the private Show, which sets the match and the rival,
 * calls Fill and opens the popup. Fill turns the events into lines, which the list draws through
 * MakeLine and FillLine. Choosing another face changes the rival and fills again.
 */
using System.Text.Json;

namespace Torvane;

// Time runs down the middle: left are the own deeds, right those of a rival.
public partial class UIPvpMatchSummary
{
    const float Wide = 700, High = 1120, Side = 300, Line = 30;

    public Row faces;
    public SceneObject own, other;
    public RecycledList list;

    PvpMatchSummary shown;
    /// <summary>
    /// An index into the match's players. Entry 0 is the own side, so rivals start at 1; the entry
    /// may be null or missing, and readers have to allow for that.
    /// </summary>
    int rival = 1;
    List<(int Second, PvpMatchSummaryEvent Own, PvpMatchSummaryEvent Other)> lines = [];

    /// <summary>The match that was just played.</summary>
    public static void ShowLast()
    {
        // The log is read first, because the check and the record below are used only after it.
        GetPlayerDataFromLogs();
        if (IsInitialised)
            Show(record);
    }

    /// <summary>One that the service keeps.</summary>
    public static void Show(string matchId)
    {
        UIWating.Show();
        RequestBehaviour.PostRequest(new GetPvpHistoryRequest { m = matchId }, reply =>
        {
            UIWating.Hide();
            // A failed request, data that can't be unpacked and an unusable match all end in the
            // same message. Data is unpacked only when the status is OK.
            if (reply.status != Reply.OK || !ShowFromJson(Unpack(reply.data)))
                ToastManager.Show(Text("msg_summary_failed"));
        }, timeout: 5);
    }

    /// <summary>
    /// False, with nothing opened, for empty or malformed text and for a match without a first
    /// player. Fill reads that player without a null check, so he has to be there.
    /// </summary>
    public static bool ShowFromJson(string json)
    {
        try
        {
            if (string.IsNullOrEmpty(json) || JsonSerializer.Deserialize<PvpMatchSummary>(json, WKExtensionMethods.WithFields) is not { ps: { Length: >= 1 } players } match || players[0] == null)
                return false;
            Show(match);
            return true;
        }
        catch (JsonException)
        {
            return false;
        }
    }

    public void OnClickCopy()
    {
        Clipboard.Text = PvpSummaryText.Whole(shown);
        ToastManager.Show(Text("txt_copied"));
    }

    protected override Element Build() => new PopupFrame(Text("title_match_summary"), Wide, High, () => Hide())
    {
        new IconButton("copy", OnClickCopy, 60).Pin(0, 1).At(20, -22),
        new Row(12).Pin(0.5f, 1).At(0, -60).Out(out faces),
        new Sheet("Own").Sized(330, 190).Pin(0, 1).At(14, -130).Out(out own),
        new Sheet("Other").Sized(330, 190).Pin(1, 1).At(-14, -130).Out(out other),
        new RecycledList(Wide - 30, High - 360, Line, MakeLine, FillLine, gap: 2).At(0, -154).Out(out list),
    };

    static void Show(PvpMatchSummary match)
    {
        var ui = Instance;
        (ui.shown, ui.rival) = (match, 1);
        ui.Fill();
        ui.Open();
    }

    static string Unpack(string data)
    {
        try
        {
            // Base64 text around compressed JSON. Empty or damaged data gives null, which
            // ShowFromJson answers with false.
            return string.IsNullOrEmpty(data) ? null : JsonCompressor.DecompressJson(Convert.FromBase64String(data));
        }
        catch (Exception failure) when (failure is FormatException or InvalidDataException)
        {
            return null;
        }
    }

    void Fill()
    {
        faces.Host.Clear();
        // Faces are for choosing a rival, so they appear only when more than two players are
        // present. Null entries don't count and are skipped.
        if (shown.ps.Count(static player => player != null) > 2)
            for (var i = 1; i < shown.ps.Length; i++)
                if (shown.ps[i] is { } player)
                {
                    // The click needs its own copy: the loop's variable is shared by its closures
                    // and would hold the final value by the time of a press.
                    var place = i;
                    faces.Add(new Face(player.a, 54, clicked: () => Choose(place), frame: i == rival ? "mythic" : null));
                }
        faces.Rebuild();
        Head(own, shown.ps[0], Ink.Cyan, "rare");
        Head(other, shown.ps.ElementAtOrDefault(rival), Ink.Rival, "mythic");
        lines = [.. SideBySide(shown.ps[0].e, shown.ps.ElementAtOrDefault(rival)?.e ?? [])];
        // The count must match the new lines, since FillLine uses the index on them directly.
        list.Count = lines.Count;
        list.ShowEntry(0);
    }

    void Choose(int player)
    {
        rival = player;
        Fill();
    }

    /// <summary>What happened in the same second stands side by side.</summary>
    internal static IEnumerable<(int Second, PvpMatchSummaryEvent Own, PvpMatchSummaryEvent Other)> SideBySide(List<PvpMatchSummaryEvent> own, List<PvpMatchSummaryEvent> other)
    {
        var (mine, his) = (own.ToLookup(static one => one.Second), other.ToLookup(static one => one.Second));
        foreach (var second in own.Concat(other).Select(static one => one.Second).Distinct().Order())
            for (var i = 0; i < Math.Max(mine[second].Count(), his[second].Count()); i++)
                yield return (second, mine[second].ElementAtOrDefault(i), his[second].ElementAtOrDefault(i));
    }

    /// <summary>A press on the face tells what he had with him.</summary>
    static void Head(SceneObject into, PvpMatchSummaryPlayer player, Color ink, string frame)
    {
        into.Clear();
        // Without a rival the sheet stays empty, cleared of whoever stood there before.
        if (player == null)
            return;
        into.Add(new Sheet("Head")
        {
            new Face(player.a, 96, clicked: () => DialogConfirm.Show(PvpSummaryText.Equipment(player), align: Align.Left, fontSize: 20, lineSpacing: 1), frame: frame).Pin(0, 1).At(0, 0),
            new Label(player.n, 25, ink, 220, 34, Align.Left) { Outline = 2, Rich = false }.Pin(0, 1).At(110, -4),
            new Label(PvpSummaryText.Figures(player), 20, Ink.Ice, 220, 112, Align.Left) { Outline = 2 }.Pin(0, 1).At(110, -40),
        }.Host);
    }

    static SceneObject MakeLine() => new Sheet("Line")
    {
        new Label("", 19, null, Side, Line, Align.Right) { Outline = 1.5f, Rich = false }.At(-Side / 2 - 36, 0),
        new Label("", 17, Ink.Dim, 70, Line).At(0, 0),
        new Label("", 19, null, Side, Line, Align.Left) { Outline = 1.5f, Rich = false }.At(Side / 2 + 36, 0),
    }.Sized(Wide - 30, Line).Host;

    void FillLine(SceneObject row, int index)
    {
        var (second, mine, his) = lines[index];
        // The labels are found by their order in MakeLine: own deed, clock, rival's deed.
        // Reordering them there would mix up the columns.
        var labels = row.AllInChildren<Label>();
        Write(labels[0], mine, shown.ps[0].q);
        // The clock stands only on the first line of a second. Comparing with the line before is
        // enough because SideBySide yields the seconds in order.
        labels[1].Text = index > 0 && lines[index - 1].Second == second ? "" : PvpSummaryText.Clock(second);
        Write(labels[2], his, shown.ps.ElementAtOrDefault(rival)?.q);
    }

    static void Write(Label label, PvpMatchSummaryEvent what, PvpMatchSummaryEquipment equipment)
    {
        label.Text = what == null ? "" : PvpSummaryText.Line(what, equipment);
        label.Tint = PvpSummaryText.InkOf(what?.Type ?? PvpSumEventType.NONE);
    }
}
