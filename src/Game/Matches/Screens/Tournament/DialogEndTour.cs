namespace Torvane;

/// <summary>The end of a tournament run: how far it went, and the best of this tour. The place in the table comes once the run is handed in.</summary>
public sealed class DialogEndTour : ShortResult
{
    Label txtPlace;

    /// <summary>Another run wants its price.</summary>
    protected override bool CanRepeat => false;

    public override void ClickHome() => Screen.ClickHomeTournament();

    protected override void Settle()
    {
        isRecord = TournamentHandler.IsRecord;
        txtHead.Text = Text("txt_wave_x", TournamentHandler.LastWave);
        txtBelow.Text = Text("txt_your_wave", TournamentHandler.BestWave);
        Portray(new Icon("ui/crown", 230).At(0, -54)); // no reward stands below it
        Portray(txtPlace = new Label("", 64, null, 300, 80) { Outline = 5 }.At(0, -186));
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!TournamentHandler.checkUpdate || txtPlace.Text != "" || TournamentHandler.MyTopPosition == 0)
            return;
        txtPlace.Text = $"#{TournamentHandler.MyTopPosition}";
        txtPlace.Transform.PunchScale(0.4f, 0.4f, 4);
    }
}
