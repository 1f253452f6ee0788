namespace Torvane;

/// <summary>The damage of this battle against a boss that many wear down, as it grows.</summary>
public sealed class DameInTurn : Component
{
    public Label txtTotalDame;

    long shown = -1;

    internal static Canvas Make()
    {
        var counter = new DameInTurn();
        return new("Damage", order: -1, layer: SortingLayers.Of("ui"))
        {
            counter,
            new Image("ui/pill", 230, 52)
            {
                new Row(8) { new Icon("target", 34), new Label("0", 30, Ink.Gold) { Outline = 2.5f }.Out(out counter.txtTotalDame) },
            }
                .Pin(0.5f, 1).At(0, -118),
        };
    }

    protected override void OnFrame()
    {
        if (GameManager.Instance is { clanBossController: { } boss })
            CountClanBoss(boss);
        if ((long)ItemManager.totalDameInTurn == shown)
            return;
        shown = (long)ItemManager.totalDameInTurn;
        txtTotalDame.Text = Grouped(shown);
    }

    /// <summary>One flight can only take so much from it. Then nothing hurts it any more, and it rages until the ship has to leave.</summary>
    void CountClanBoss(WKBossController boss)
    {
        const float Rage = 3, Patience = 8;
        var most = ClanBosses.Now.maxDamage;
        if (ItemManager.totalDameInTurn >= most)
            return;
        ItemManager.totalDameInTurn = Math.Min(most, boss.Multi_GetDamageTaken().Sum());
        if (ItemManager.totalDameInTurn < most || boss.hp <= 0)
            return;
        boss.SetImmortal(Rage, Rage);
        ToastManager.Show(Text("txt_clan_boss_rages"));
        After(Patience, GameManager.Instance.OutOfTime);
    }
}
