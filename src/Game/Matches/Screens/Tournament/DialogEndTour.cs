namespace Torvane;

/// <summary>
/// The end of a tournament run: how far it went, and the best of this tour. The place in the table comes once the run is handed in, with what it wins unless
/// somebody takes it before the tour ends.
/// </summary>
public sealed class DialogEndTour : ShortResult
{
    Label txtPlace;

    /// <summary>Each run ends with a fall, and the place of the best one stays.</summary>
    protected override string Title => isRecord ? base.Title : "title_tournament";

    /// <summary>Another run wants its price.</summary>
    protected override bool CanRepeat => false;

    public override void ClickHome() => Screen.ClickHomeTournament();

    protected override void Settle()
    {
        isRecord = TournamentHandler.IsRecord;
        txtHead.Text = Text("txt_wave_x", TournamentHandler.LastWave);
        txtBelow.Text = isRecord
            ? Text("txt_x_is", Text("title_tournament"), Text("txt_end_in", TournamentHandler.Left.ToShortText()))
            : Text("txt_best_x", Text("txt_wave_x", TournamentHandler.BestWave));
        Portray(new Icon("ui/crown", 170).At(-90, 0));
        Portray(txtPlace = new Label("", 76, null, 200, 90) { Outline = 5 }.At(90, 0));
        // Room for what the prize depends on.
        rewards.At(0, -112);
        ((RectTransform)txtTime.Transform.Parent).AnchoredPosition = new(0, -238);
    }

    /// <summary>Only what the place wins stands there.</summary>
    private protected override void ShowCaught() { }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!TournamentHandler.checkUpdate || txtPlace.Text != "" || TournamentHandler.MyTopPosition == 0)
            return;
        txtPlace.Text = $"#{TournamentHandler.MyTopPosition}";
        txtPlace.Transform.PunchScale(0.4f, 0.4f, 4);
        foreach (var (kind, amount, _) in TournamentHandler.RewardOf(TournamentHandler.MyTopPosition))
            Show(kind, amount);
        if (rewards.Transform.Count == 0)
            ShowGoal();
        else
            frame.Add(new Label(Text("txt_if_place_kept"), 24, Ink.Ice, 560, 32).At(0, -194));
    }

    /// <summary>The nearest place that wins something, and how far its holder got.</summary>
    void ShowGoal()
    {
        var records = TournamentHandler.Detail.records;
        var place = Math.Min(TournamentHandler.MyTopPosition, records.Count);
        while (place > 0 && TournamentHandler.RewardOf(place).Length == 0)
            place--;
        if (place == 0)
            return;
        rewards.Add(new Icon("up", 34, Ink.Green));
        rewards.Add(new Label($"#{place} · {Text("txt_wave_x", records[place - 1].wave)}", 30, Ink.Ice) { Outline = 2 });
        foreach (var gift in TournamentHandler.RewardOf(place))
            rewards.Add(new Image(RewardLook.Of(gift.Kind).Icon, 52, 52));
    }
}
