namespace Torvane;

/// <summary>Lets the second phase of a boss pass by itself after a while, and shows how long it still lasts.</summary>
static class PhaseClock
{
    const int Phase = 1;

    public static void Set(WKBossController boss, float seconds)
    {
        boss.phaseDuration = [0, seconds];
        boss.hideExpOnTimedPhaseChange = true; // nobody has blown it up
        if (BattleMode.Current.HasClock) // a second one would only raise the question which of them counts
            return;
        var clock = new Canvas("Clock", order: 9)
        {
            new Image("engine/glow", 280, 150, Color.Hex("#0A0416").Fade(0.9f)).Pin(0.5f, 1).At(0, -128),
            new Label("", 36, Color.Hex("#FFE0C8"), 200, 46) { Outline = 3 }.Pin(0.5f, 1).At(0, -128).Out(out boss.txtPhaseTimer),
        }.Host;
        clock.SetActive(false);
        boss.phase1OnlyObjs = [clock];
        boss.Transform.Parent.Host.Add(clock);
        boss.anim.Clips.Find(static clip => clip.Name == $"P{Phase}_In").At(0.4f, (WKAnimEvent _) => clock.SetActive(true));
    }
}
