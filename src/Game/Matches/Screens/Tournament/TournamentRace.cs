namespace Torvane;

/// <summary>What the flight is worth so far: its place among the others of this tour, what that wins, and whom it overtakes next.</summary>
public sealed class TournamentRace : Component
{
    readonly Icon crown = new("ui/crown", 40), ahead = new("up", 24, Ink.Ice);
    readonly Label place = new("", 34, Ink.Gold) { Outline = 2.5f }, next = new("", 22, Ink.Ice) { Outline = 2, Rich = false };
    readonly Row prizes = new(4);
    (int Wave, string Time) run;
    int last;

    public static void Furnish(UIGameplay screen)
    {
        var race = new TournamentRace();
        // Where levels have the track of their waves: below the health of a boss it would lie over his face.
        screen.head.Add(new Row(12) { race, race.crown.Hidden(), race.place, race.prizes, new Row(6) { race.ahead, race.next } }.Pin(1, 1).At(-30, -48));
    }

    protected override void OnFrame()
    {
        if (TournamentHandler.Detail == null || !LevelManager.instanceExists)
            return;
        var reached = (LevelManager.Instance.coutWave, GameManager.Instance.TimeOfRun);
        if (reached == run)
            return;
        run = reached;
        var (now, rival) = TournamentHandler.PlaceOf(run.Wave, run.Time);
        place.Text = $"#{now}";
        next.Text = rival == null ? "" : $"{SyncDataUtil.ShownName(rival.nickname)}  {Text("txt_wave_x", rival.wave)}";
        ahead.Host.SetActive(rival != null);
        crown.Host.SetActive(now == 1);
        if (now != last)
            ShowPrizes(TournamentHandler.RewardOf(now));
        if (now < last)
        {
            place.Transform.PunchScale(0.4f, 0.4f, 4);
            SoundManager.instance.PlaySoundFx(now == 1 ? "Level Up" : "Power Up");
        }
        last = now;
    }

    void ShowPrizes(PackItem[] all)
    {
        while (prizes.Transform.Count > 0)
            prizes.Transform[0].Host.DestroyNow();
        foreach (var (kind, amount, _) in all)
        {
            prizes.Add(new Image(RewardLook.Of(kind).Icon, 34, 34));
            if (amount > 1)
                prizes.Add(new Label($"{amount}", 22, Ink.Gold) { Outline = 2 });
        }
        prizes.Host.SetActive(all.Length > 0);
    }
}
