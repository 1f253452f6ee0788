/*
 * Shows a played match as two columns of events along one time line, with a head for each side,
 * and keeps the player's marks and note on it. The last record, a match id and JSON all lead to
 * the private Show, which sets the shown match and then runs Fill, LoadCheckbox and Open. Fill
 * rebuilds heads and lines for the chosen rival; Choose changes the rival and fills again. Slot 0
 * of the match's players is the own side throughout. Marks and note share ValidateCheckbox, which
 * stores a change at once.
 */
using System.Text.Json;

namespace Torvane;

// Time runs down the middle: left are the own deeds, right those of a rival.
public partial class UIPvpMatchSummary
{
    /// <summary>
    /// The list is 700 - 30 = 670 wide and 1120 - 450 = 670 high. MakeLine builds its rows from the
    /// same Wide and Line, so list and rows must change together.
    /// </summary>
    const float Wide = 700, High = 1120, Side = 300, Line = 30;
    const int LongestNote = 120;

    public Row faces;
    public SceneObject own, other;
    public RecycledList list;

    // The player's own note on the match
    public Toggle togG, togB, togC;
    public TextBox inputNotes;

    PvpMatchSummary shown;
    /// <summary>
    /// Index into shown.ps of the player on the right. Slot 0 is the own player, so it starts at 1,
    /// and a newly shown match goes back to 1.
    /// </summary>
    int rival = 1;
    /// <summary>
    /// Rebuilt by Fill for the chosen rival. FillLine reads it by row index, so list.Count must
    /// match its length.
    /// </summary>
    List<(int Second, PvpMatchSummaryEvent Own, PvpMatchSummaryEvent Other)> lines = [];

    /// <summary>The match that was just played.</summary>
    public static void ShowLast()
    {
        // Merges what the rivals have broadcast into the record first; otherwise the right side
        // would lack their latest deeds.
        GetPlayerDataFromLogs();
        if (IsInitialised)
            Show(record);
    }

    /// <summary>One that the service keeps. The last one may still be on its way there.</summary>
    public static void Show(string matchId)
    {
        if (record?.mId == matchId)
        {
            ShowLast();
            return;
        }
        UIWating.Show();
        RequestBehaviour.PostRequest(new GetPvpHistoryRequest { m = matchId }, reply =>
        {
            UIWating.Hide();
            // A reply that is not OK is not unpacked at all. Data that cannot be unpacked becomes
            // null, which ShowFromJson refuses, so both end in the same message.
            if (reply.status != Reply.OK || !ShowFromJson(Unpack(reply.data)))
                ToastManager.Show(Text("msg_summary_failed"));
        }, timeout: 5);
    }

    public static bool ShowFromJson(string json)
    {
        try
        {
            // The own slot must be filled, since Fill reads shown.ps[0] without a check. A missing
            // rival is accepted and leaves the right side empty.
            if (string.IsNullOrEmpty(json)
                || JsonSerializer.Deserialize<PvpMatchSummary>(json, WKExtensionMethods.WithFields) is not { ps: { Length: >= 1 } players } match
                || players[0] == null)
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

    /// <summary>The readable text, and behind it the whole match as <see cref="ShowFromJson"/> takes it, packed.</summary>
    public static void CopyFromJson(string json)
    {
        // Must be set before GetSummary, which copies from the record and not from the JSON. This
        // also replaces the match that ShowLast would show. The readable text is made from the
        // untrimmed record, the code from the trimmed copy.
        record = JsonSerializer.Deserialize<PvpMatchSummary>(json, WKExtensionMethods.WithFields);
        var code = Convert.ToBase64String(JsonCompressor.CompressJson(JsonSerializer.Serialize(GetSummary(trim: true), WKExtensionMethods.WithFields)));
        Clipboard.Text = $"{PvpSummaryText.Whole(record)}\n\n//Code: {code}";
        Log.Info($"Copied readable Summary to clipboard {Clipboard.Text.Length}");
    }

    protected override Element Build() => new PopupFrame(Text("title_match_summary"), Wide, High, () => Hide())
    {
        new IconButton("copy", OnClickCopy, 60).Pin(0, 1).At(20, -22),
        TestList.Of(("Copy it with its code", () => CopyFromJson(JsonSerializer.Serialize(shown, WKExtensionMethods.WithFields)))),
        new Row(12).Pin(0.5f, 1).At(0, -60).Out(out faces),
        new Sheet("Own").Sized(330, 190).Pin(0, 1).At(14, -130).Out(out own),
        new Sheet("Other").Sized(330, 190).Pin(1, 1).At(-14, -130).Out(out other),
        new RecycledList(Wide - 30, High - 450, Line, MakeLine, FillLine, gap: 2).At(0, -109).Out(out list),
        new Row(12)
        {
            Mark("up", Ink.Green, out togG), Mark("down", Ink.Danger, out togB), Mark("eye", Ink.Gold, out togC),
            new TextBox(430, Text("txt_note")) { Limit = LongestNote, Changed = _ => ValidateCheckbox() }.Out(out inputNotes),
        }.Pin(0.5f, 0).At(0, 18),
    };

    static void Show(PvpMatchSummary match)
    {
        var ui = Instance;
        (ui.shown, ui.rival) = (match, 1);
        // UiDetailPvPHistory.currentData decides who won if it is about this match and names
        // winners: with winIds holding only A, A gets 1 and the others 2. Otherwise each player
        // keeps the value from the record. Head shows the crown for 1, so this must come before
        // Fill.
        foreach (var player in match.ps.Where(static player => player != null))
            player.t = UiDetailPvPHistory.currentData is { winIds: { Count: > 0 } winners } past && past.mId == match.mId
                ? winners.Contains(player.u) ? 1
                : 2
                : player.t;
        ui.Fill();
        ui.LoadCheckbox();
        ui.Open();
    }

    void LoadCheckbox()
    {
        // A match without a stored entry gets a blank note, so that marks and words of the match
        // shown before do not stay.
        var note = SyncDataUtil.psumf.GetValueOrDefault(shown.mId ?? "") ?? new();
        foreach (var (mark, flag) in Marks)
            mark.SetQuietly(note.f.HasFlag(flag));
        inputNotes.Text = note.n;
    }

    /// <summary>A match without marks and words has no note.</summary>
    void ValidateCheckbox()
    {
        // Folds the lit marks into one value: G and C lit give G | C, none lit gives None.
        var flags = Marks.Where(static mark => mark.Mark.IsOn).Aggregate(PvpMatchSummaryFlag.None, static (all, mark) => all | mark.Flag);
        // && binds before ||: it stops for a match without an id, or where both marks and words
        // equal what is stored. A missing entry counts as no marks and no words, so nothing is
        // saved without a change.
        if (string.IsNullOrEmpty(shown?.mId)
            || flags == (SyncDataUtil.psumf.GetValueOrDefault(shown.mId)?.f ?? 0)
            && inputNotes.Text == (SyncDataUtil.psumf.GetValueOrDefault(shown.mId)?.n ?? ""))
            return;
        if (flags == 0 && inputNotes.Text == "")
            SyncDataUtil.psumf.Remove(shown.mId);
        else
            SyncDataUtil.psumf[shown.mId] = new() { f = flags, n = inputNotes.Text };
        SyncDataUtil.SavePsumf();
    }

    (Toggle Mark, PvpMatchSummaryFlag Flag)[] Marks => [(togG, PvpMatchSummaryFlag.G), (togB, PvpMatchSummaryFlag.B), (togC, PvpMatchSummaryFlag.C)];

    /// <summary>
    /// The marks and the text box all call ValidateCheckbox, so whichever changes, flags and words
    /// are stored together.
    /// </summary>
    Toggle Mark(string icon, Color ink, out Toggle mark)
    {
        mark = new(64, 64, changed: _ => ValidateCheckbox())
        {
            new Image("ui/glass", 64, 64), new Icon(icon, 40, Ink.Dim.Fade(0.5f)), new Icon(icon, 40, ink).Out(out Icon on),
        };
        mark.Mark = on.Host;
        return mark;
    }

    /// <summary>
    /// Undoes the packing of SendMatchSummary: Base64 first, then decompression. Bad Base64 or bad
    /// compressed data gives null; other failures pass through.
    /// </summary>
    static string Unpack(string data)
    {
        try
        {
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
        // With two players or fewer there is nobody to choose between, so the row stays empty. The
        // loop starts at 1 because the own player is no rival.
        if (shown.ps.Count(static player => player != null) > 2)
            for (var i = 1; i < shown.ps.Length; i++)
                if (shown.ps[i] is { } player)
                {
                    // A lambda captures the variable, and a for loop has a single i. Without this
                    // copy a click on any face would choose ps.Length, one past the last player.
                    var place = i;
                    faces.Add(new Face(player.a, 54, clicked: () => Choose(place), frame: i == rival ? "mythic" : null));
                }
        faces.Rebuild();
        Head(own, shown.ps[0], Ink.Cyan, "rare");
        Head(other, shown.ps.ElementAtOrDefault(rival), Ink.Rival, "mythic");
        lines = [.. SideBySide(shown.ps[0].e, shown.ps.ElementAtOrDefault(rival)?.e ?? [])];
        // Comes after lines is replaced, because FillLine looks its row up there.
        list.Count = lines.Count;
        list.ShowEntry(0);
    }

    void Choose(int player)
    {
        rival = player;
        Fill();
    }

    /// <summary>What happened in the same second stands side by side.</summary>
    internal static IEnumerable<(int Second, PvpMatchSummaryEvent Own, PvpMatchSummaryEvent Other)> SideBySide(List<PvpMatchSummaryEvent> own,
        List<PvpMatchSummaryEvent> other)
    {
        var (mine, his) = (own.ToLookup(static one => one.Second), other.ToLookup(static one => one.Second));
        // Own events at 5, 5 and 9 against others at 5 and 7 give four lines: 5 with both, 5 with
        // own only, 7 with other only, 9 with own only. A second missing in a lookup yields an
        // empty sequence, so the shorter side is filled with null.
        foreach (var second in own.Concat(other).Select(static one => one.Second).Distinct().Order())
            for (var i = 0; i < Math.Max(mine[second].Count(), his[second].Count()); i++)
                yield return (second, mine[second].ElementAtOrDefault(i), his[second].ElementAtOrDefault(i));
    }

    /// <summary>The face leads to the profile; beside it is told what he had with him.</summary>
    static void Head(SceneObject into, PvpMatchSummaryPlayer player, Color ink, string frame)
    {
        // Fill comes here again for each choice, so the old head must go first. Without a player
        // the place stays empty.
        into.Clear();
        if (player == null)
            return;
        into.Add(new Sheet("Head")
        {
            new Face(player.a, 96, clicked: ItemManager.ProfileOf(player.u == GAMESTATE.user_id ? null : player.u), frame: frame).Pin(0, 1).At(0, 0),
            new Icon("crown", 44).Pin(0, 1).At(-12, 22).Hidden(player.t != 1),
            new IconButton("ship", () => DialogConfirm.Show(PvpSummaryText.Equipment(player), align: Align.Left, fontSize: 20, lineSpacing: 1), 60).Pin(0, 1)
                .At(18, -104),
            new Label(SyncDataUtil.ShownName(player.n), 25, ink, 220, 34, Align.Left) { Outline = 2, Rich = false }.Pin(0, 1).At(110, -4),
            new Label(PvpSummaryText.Figures(player), 20, Ink.Ice, 220, 112, Align.Left) { Outline = 2 }.Pin(0, 1).At(110, -40),
        }.Host);
    }

    /// <summary>
    /// FillLine finds the labels by this order: own deed, clock, rival's deed. The side labels are
    /// centred 300 / 2 + 36 = 186 from the middle, so their inner edges at 36 clear the clock,
    /// which reaches 70 / 2 = 35.
    /// </summary>
    static SceneObject MakeLine() => new Sheet("Line")
    {
        new Label("", 19, null, Side, Line, Align.Right) { Outline = 1.5f, Rich = false }.At(-Side / 2 - 36, 0),
        new Label("", 17, Ink.Dim, 70, Line).At(0, 0),
        new Label("", 19, null, Side, Line, Align.Left) { Outline = 1.5f, Rich = false }.At(Side / 2 + 36, 0),
    }.Sized(Wide - 30, Line).Host;

    void FillLine(SceneObject row, int index)
    {
        var (second, mine, his) = lines[index];
        var labels = row.AllInChildren<Label>();
        Write(labels[0], mine, shown.ps[0].q);
        // Only the first line of a second bears the time: lines at 5, 5 and 9 show 5, blank, 9.
        labels[1].Text = index > 0 && lines[index - 1].Second == second ? "" : PvpSummaryText.Clock(second);
        Write(labels[2], his, shown.ps.ElementAtOrDefault(rival)?.q);
    }

    static void Write(Label label, PvpMatchSummaryEvent what, PvpMatchSummaryEquipment equipment)
    {
        // Rows are reused, so an empty side must also overwrite the text and tint of the event
        // shown there before.
        label.Text = what == null ? "" : Text(() => PvpSummaryText.Line(what, equipment));
        label.Tint = PvpSummaryText.InkOf(what?.Type ?? PvpSumEventType.NONE);
    }
}
