namespace Torvane;

/// <summary>The screen of the world boss: how it stands, what the player has done to it and gets for that, and the ways into the fight.</summary>
public sealed partial class GameManagerBossWord : Singleton<GameManagerBossWord>
{
    public ProgressBar health, prizeBar;
    public Label txtDamage, txtTurns, txtNextTurn;
    public ItemCell prize;
    public SmallButton btnClaim;
    public Element fight, fallen;
    public MainButton btnFight;
    public PriceButton btnGold;
    public PushButton btnVideo;

    /// <summary>Who comes from a battle may want the next one at once.</summary>
    internal static bool fightsAgain;

    readonly int boss = GAMESTATE.bossWorld.id;

    (int Turns, int Price, bool Video) shown = (-1, 0, false);
    bool hasBoard;

    static bool IsOver => GAMESTATE.bossWorld.dead || !GAMESTATE.isBossWorld;

    /// <summary>Prepares a fight.</summary>
    /// <param name="value">For a turn that the player has; else he pays gold for one.</param>
    public void ShowGame(bool value) => UiCustomWorldBoss.Show(value);

    public void FreeTurnByVideo()
    {
        AnalysticManager.VideoPopupClick(PlacementName.BossWorld);
        RewardVideo.Play(PlacementName.BossWorld, GiveTurn());
    }

    public void ClaimReward()
    {
        if (BossPrizes.Claim())
            ShowPrize();
    }

    public void OpenListReward() => UIBossPrizes.Show();

    /// <summary>It is asked for once, and stays as it was while the player is here.</summary>
    public void ShowLeadBoard()
    {
        if (hasBoard)
        {
            UiLeadeboardEndLess.Show();
            return;
        }
        UIWating.Show();
        ReadTopBossWorld.RequestTopBossWorld(GAMESTATE.user_id, GAMESTATE.bossWorld.id, isThere =>
        {
            hasBoard = isThere;
            if (isThere)
                UIWating.Hide(UiLeadeboardEndLess.Show);
            else
                UIWating.Hide(Text("msg_check_internet"));
        });
    }

    protected override void OnBegin()
    {
        if (GAMESTATE.bossWorld.id == 0)
        {
            BossWorldHomeController.AddActionBtn(); // somebody came here without asking how it stands
            return;
        }
        ItemManager.isHome = false;
        WaitScene.HideLoading();
        SoundManager.instance.PlayMenuMusicBg();
        var boss = GAMESTATE.bossWorld;
        var left = IsOver ? 0 : boss.currHp;
        health.Jump(left / (float)Math.Max(1, boss.startHp));
        health.text.Text = $"{Grouped(left)} / {Grouped(boss.startHp)}";
        fight.Host.SetActive(!IsOver);
        fallen.Host.SetActive(IsOver);
        ShowPrize();
        if (!boss.dead)
            BossTurns.TakeBack(); // else it waits for the next boss
        ShowTurns();
        Every(1, 1, ShowTurns);
        if (fightsAgain && !IsOver && BossTurns.Left > 0)
            ShowGame(true);
        fightsAgain = false;
    }

    static IEnumerator<Wait> GiveTurn()
    {
        AnalysticManager.VideoWatched(PlacementName.BossWorld);
        ItemManager.SetDailyVideoWatched(1);
        BossTurns.GiveForVideo();
        if (instanceExists)
            Instance.ShowTurns();
        yield break;
    }

    void ShowPrize()
    {
        txtDamage.Text = Grouped((long)ItemManager.totalDameBossWorld);
        prizeBar.Value = BossPrizes.Progress;
        btnClaim.Host.SetActive(BossPrizes.CanClaim);
        if (BossPrizes.Current == BossPrizes.All.Length)
        {
            prizeBar.text.Text = Text("title_max");
            prize.Host.SetActive(false);
            return;
        }
        var (damage, kind, amount) = BossPrizes.All[BossPrizes.Current];
        prizeBar.text.Text = Grouped(damage);
        var look = RewardLook.Of(kind);
        (prize.icon.Picture, prize.Tier, prize.amount.Text) = (look.Icon, look.Tier, $"+{Grouped(amount)}");
    }

    void ShowTurns()
    {
        if ((GAMESTATE.bossWorld.id != boss || BossWorldHomeController.Left <= TimeSpan.Zero) && !WaitScene.IsLeaving)
            WaitScene.LoadScene("Home"); // its week has ended meanwhile, and the next one may be known
        if (IsOver)
            return;
        var now = (BossTurns.Left, BossTurns.Price, BossTurns.IsVideoOffered);
        txtNextTurn.Text = now.Left < BossTurns.Most ? Text("txt_next_flight", BossTurns.UntilNext.ToString(@"mm\:ss")) : "";
        if (now == shown)
            return;
        if (now.IsVideoOffered && !shown.Video)
            AnalysticManager.VideoPopupShow(PlacementName.BossWorld);
        shown = now;
        txtTurns.Text = $"{now.Left} / {BossTurns.Most}";
        btnFight.Host.SetActive(now.Left > 0);
        btnGold.Host.SetActive(now.Left == 0);
        btnGold.Set("gold", now.Price, GoldInapp.CheckGold(now.Price));
        btnVideo.Host.SetActive(now.IsVideoOffered);
    }
}
