namespace Torvane;

/// <summary>How a battle against the world boss ends: its damage is added to the player's, reported, and brings him nearer to the next prize.</summary>
public abstract class EndBossWorld : EndSharedBoss
{
    public Label txtTotal;
    public ProgressBar prize;

    public static EndBossWorld Of(bool isWon) => isWon ? new UiWinBossWorld() : new UiLoseBossWorld();

    protected override string Boss => WorldBosses.Name;

    protected override void Settle(float damage)
    {
        var before = BossPrizes.Progress;
        BossPrizes.Add(damage);
        if (!string.IsNullOrEmpty(GAMESTATE.user_id))
            PushDameUser.RequestDataBoss(new(GAMESTATE.user_id, GAMESTATE.name, GAMESTATE.bossWorld.id,
                (long)damage, (long)ItemManager.totalDameBossWorld, GAMESTATE.Us.offlineAvatar),
                static _ => { });
        txtTotal.Text = Grouped((long)ItemManager.totalDameBossWorld);
        prize.Jump(BossPrizes.CanClaim ? 0 : before);
        prize.Value = BossPrizes.Progress;
    }

    protected override Well Below() => new(Width - 60, 132)
    {
        new Label(Text("txt_your_damage"), 24, Ink.Ice, 280, 34, Align.Left).Pin(0, 1).At(24, -18),
        new Label("", 30, Ink.Gold, 220, 40, Align.Right).Pin(1, 1).At(-24, -16).Out(out txtTotal),
        new ProgressBar(Width - 110, 0, Ink.Gold, 34).Pin(0.5f, 0).At(0, 24).Out(out prize),
    };

    /// <summary>Where the battle leads to is known when the service has said how the boss stands. The next one may still sleep.</summary>
    protected override void Leave() => ReadDataBossWorld.RequestDataBoss(static isThere =>
    {
        GAMESTATE.isBossWorld = isThere && !GAMESTATE.bossWorld.dead;
        WaitScene.LoadScene(isThere && BossWorldHomeController.IsAwake ? "BossWorldLoopy" : "Home");
    });
}
