namespace Torvane;

/// <summary>The end of a tournament run: how far it went, and the best of this tour.</summary>
public sealed class DialogEndTour : ShortResult
{
    /// <summary>Another run wants its price.</summary>
    protected override bool CanRepeat => false;

    public override void ClickHome() => Screen.ClickHomeTournament();

    protected override void Settle()
    {
        isRecord = TournamentHandler.IsRecord;
        txtHead.Text = Text("txt_wave_x", TournamentHandler.LastWave);
        txtBelow.Text = Text("txt_your_wave", TournamentHandler.BestWave);
        Portray(new Icon("ui/crown", 260).At(0, -70)); // no reward stands below it
    }
}
