/*
 * Grants the crew their battle experience and animates it on a panel at the top. OnBegin works out
 * one gain for all, builds a Card for each occupied seat that took part, stores the experience,
 * and then lets the cards fill. A Card remembers the level from before the grant, and Fill
 * compares it with the level stored since, so a card must be built before the experience is
 * written and filled after it.
 */
namespace Torvane;

/// <summary>What the pilots have learned in the battle that has just ended. They have it before the bars begin to move.</summary>
public class UIPilotAddEXP : Component
{
    const int Most = 10, PerPoint = 3;
    const float Shown = 5, FullBar = 1.6f;

    readonly List<Card> cards = [];

    Row row;

    protected override void OnBegin()
    {
        // Read from the running battle, so UIGameplay.instance must still exist when the panel
        // begins.
        var gain = GainOf(UIGameplay.instance.pilotExpAdd);
        // One token covers the whole crew; SetPilotEXP passes it on for a pilot who rises a level.
        var token = WKUtils.NewId_FromRandomLong();
        (bool HasFlown, int Pilot)[] crew =
        [
            (ItemManager.isActivePilot, PilotManager.GetPilotUsing()), (ItemManager.isActiveCoPilot1, PilotManager.GetCoPilotUsing(1)),
            (ItemManager.isActiveCoPilot2, PilotManager.GetCoPilotUsing(2)),
        ];
        foreach (var (_, pilot) in crew.Where(static seat => seat is { HasFlown: true, Pilot: > 0 }))
        {
            // The constructor reads level and bar from the stored experience, so building it after
            // SetPilotEXP would leave nothing to animate.
            var card = new Card(pilot, gain);
            // A pilot at the last level still gets a card, but his experience no longer grows.
            if (PilotManager.GetPilotLevel(pilot) < PilotManager.MostLevel)
                PilotManager.SetPilotEXP(pilot, gain, token);
            cards.Add(card);
            row.Add(card);
        }
        Host.Get<Element>().Transform.PunchScale(0.08f, 0.4f, 4).Unscaled();
        // Outside the first loop, so everything is stored before a bar moves; closing the panel
        // early loses no experience.
        foreach (var card in cards)
            card.Fill(FullBar);
        After(Shown, ClickClose);
    }

    /// <summary>A third of what the player has earned by flying, from 1 to 10.</summary>
    public static int GainOf(int playerExp) => Math.Clamp(playerExp / PerPoint, 1, Most);

    public void ClickClose() => Host.SetActive(false);

    internal static Element Build()
    {
        var panel = new UIPilotAddEXP();
        return new Panel(700, 104) { panel, new Row(10).Out(out panel.row) }.Pin(0.5f, 1).At(0, -12);
    }

    /// <summary>One pilot: his level, and the bar of the next one.</summary>
    sealed class Card : Element
    {
        readonly int pilot, before;
        readonly ProgressBar bar;
        readonly Label level;

        Card() { }

        public Card(int pilot, int gain) : base("Pilot", 216, 84)
        {
            (this.pilot, before) = (pilot, PilotManager.GetPilotLevel(pilot));
            Add(new PilotPicture(78, pilot).Pin(0, 0.5f));
            Add(new Label("", 20, width: 126, height: 28, align: Align.Left).Pin(0, 1).At(86, -6).Out(out level));
            Add(new ProgressBar(124, Share, Ink.Cyan, 20).Pin(0, 0.5f).At(86, -2).Out(out bar));
            // Blank at the last level, where OnBegin grants nothing.
            Add(new Label(before < PilotManager.MostLevel ? $"+{gain} EXP" : "", 18, Ink.Green, 126, 24, Align.Left).Pin(0, 0).At(86, 2));
            level.Text = Text("txt_lv_x", before);
        }

        /// <summary>How much of the next level is done; after the last one it stays full.</summary>
        float Share => PilotManager.GetPilotLevel(pilot) is < PilotManager.MostLevel and var now
            ? PilotManager.GetPilotEXPProgress(pilot) / (float)PilotManager.pilotExpRequire[now]
            : 1;

        public void Fill(float time)
        {
            // Both come from the experience already granted, while bar.Value still shows the old
            // share.
            var (now, to) = (PilotManager.GetPilotLevel(pilot), Share);
            // From 10 to 15 points the level stays 1, and the bar goes straight from 10/30 to
            // 15/30.
            if (now == before)
            {
                Tweens.Drive(this, bar.Value, to, time, bar.Jump).Unscaled();
                return;
            }
            // From 25 points, a gain of 10 reaches level 2: the bar fills from 25/30 to 1, then
            // runs from 0 to 5/40. One wrap is enough, because a gain is at most 10 and the
            // cheapest level takes 30.
            Tweens.Drive(this, bar.Value, 1, time / 2, bar.Jump).Unscaled().Then(() =>
            {
                level.Text = Text("txt_lv_x", now);
                level.Transform.PunchScale(0.4f, 0.5f, 5).Unscaled();
                SoundManager.instance.PlaySoundUI("Level Up");
                Tweens.Drive(this, 0, to, time / 2, bar.Jump).Unscaled();
            });
        }
    }
}
