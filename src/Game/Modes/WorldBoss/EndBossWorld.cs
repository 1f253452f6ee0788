namespace Torvane;

/// <summary>How a battle against the world boss ends: its damage is added to the player's, reported, and brings him nearer to the next prize.</summary>
public abstract class EndBossWorld : EndSharedBoss
{
    public Label txtTotal;
    public ProgressBar prize;
    public PriceTag nextPrize;
    public SmallButton btnClaim;
    public SideButton btnAgain;

    public static EndBossWorld Of(bool isWon) => isWon ? new UiWinBossWorld() : new UiLoseBossWorld();

    protected override string Boss => WorldBosses.Name;

    protected override void Settle(float damage)
    {
        var before = BossPrizes.Progress;
        BossPrizes.Add(damage);
        if (!string.IsNullOrEmpty(GAMESTATE.user_id))
            PushDameUser.RequestDataBoss(new(GAMESTATE.user_id, GAMESTATE.name, GAMESTATE.bossWorld.id,
                (long)damage, (long)ItemManager.totalDameBossWorld, GAMESTATE.Us.offlineAvatar),
                static _ => { }, ShowPlace);
        txtTotal.Text = Grouped((long)ItemManager.totalDameBossWorld);
        prize.Jump(BossPrizes.CanClaim ? 0 : before);
        ShowPrize();
    }

    /// <summary>Gives all that has been reached, at once.</summary>
    public void ClickClaim()
    {
        if (!BossPrizes.Claim())
            return;
        prize.Jump(0);
        ShowPrize();
    }

    /// <summary>Another flight: it begins with its preparation.</summary>
    public void ClickAgain()
    {
        GameManagerBossWord.fightsAgain = true;
        btnAgain.Interactable = false;
        ClickHome();
    }

    void ShowPrize()
    {
        prize.Value = BossPrizes.Progress;
        prize.Host.SetActive(!BossPrizes.CanClaim);
        btnClaim.Host.SetActive(BossPrizes.CanClaim);
        var isThere = BossPrizes.Current < BossPrizes.All.Length;
        nextPrize.Host.SetActive(isThere && !BossPrizes.CanClaim);
        prize.text.Text = isThere ? Grouped(BossPrizes.All[BossPrizes.Current].Damage) : Text("title_max");
        if (!isThere)
            return;
        var (_, kind, amount) = BossPrizes.All[BossPrizes.Current];
        nextPrize.icon.Picture = RewardLook.Of(kind).Icon;
        nextPrize.Set(amount);
    }

    /// <summary>Among all who have hurt the boss.</summary>
    void ShowPlace(string place)
    {
        if (this == null)
            return;
        facts.Add(new Icon("trophy", 36));
        facts.Add(new Label(Text("txt_rank_x", place), 30, Ink.Ice));
    }

    protected override Element Aside()
    {
        btnAgain = new(Text("btn_again"), ClickAgain, 300, 84, "refresh");
        return btnAgain.Hidden(!BossWorldHomeController.CanFight || BossTurns.Left == 0);
    }

    protected override Well Below() => new(Width - 60, 144)
    {
        new Label(Text("txt_your_damage"), 24, Ink.Ice, 280, 34, Align.Left).Pin(0, 1).At(24, -18),
        new Label("", 30, Ink.Gold, 220, 40, Align.Right).Pin(1, 1).At(-24, -16).Out(out txtTotal),
        new ProgressBar(Width - 260, 0, Ink.Gold, 34, "").Pin(0, 0).At(24, 24).Out(out prize),
        new PriceTag("gold", 0, 28).Pin(1, 0).At(-24, 22).Out(out nextPrize),
        new SmallButton(Text("btn_claim"), ClickClaim, 210, "green", height: 72).Pin(0.5f, 0).At(0, 6).Breathing().Hidden().Out(out btnClaim),
    };

    /// <summary>Where the battle leads to is known when the service has said how the boss stands. The next one may still sleep.</summary>
    protected override void Leave() => ReadDataBossWorld.RequestDataBoss(static isThere =>
    {
        GAMESTATE.isBossWorld = isThere && !GAMESTATE.bossWorld.dead;
        WaitScene.LoadScene(isThere && BossWorldHomeController.IsAwake ? "BossWorldLoopy" : "Home");
    });
}
