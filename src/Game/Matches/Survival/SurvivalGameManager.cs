namespace Torvane;

/// <summary>The battle of a survival room. Each wave brings three pickups, of which one can be taken; the end pays what they have collected.</summary>
public sealed class SurvivalGameManager : GameManager
{
    public const float limitTimeOut = 45;
    const float LongestLoading = 15;
    const int WinPoints = 200;

    static readonly Vector2[] slots = [new(-2, 4), new(0, 4), new(2, 4)];

    /// <summary>The ship whose stone this match has brought, or 0.</summary>
    public static int stoneDropType;

    public SurvivalManager SurvivalManager;
    public SurvivalBonusCollection bonusCollection = new();
    public SceneObject uiWin, uiLose;

    DateTime flewAt; // for the last time
    bool isAway;

    public SurvivalItemManager GetSurvivalItemManager { get; } = new();

    /// <summary>What the last match has come to, for its result.</summary>
    internal static SurvivalResult Result { get; set; }

    protected override void OnWake()
    {
        stoneDropType = 0;
        SurvivalManager.ResetAllSurvivalCards();
        base.OnWake();
    }

    protected override void OnBegin()
    {
        base.OnBegin();
        AnalysticManager.PlayMode(ModePlay.Survival, 1);
        if ((TimeFromToGoogle.UtcNow - GAMESTATE.TimeStartSurvivalGame).TotalSeconds is > LongestLoading and < 3600)
            LoseAway();
    }

    /// <summary>
    /// Who is away for too long is last: while the window is put aside or the machine sleeps no frames pass, and the others fly on by the clock.
    /// Whose ship has fallen before misses nothing.
    /// </summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        var now = TimeFromToGoogle.UtcNow;
        if (flewAt != default && (now - flewAt).TotalSeconds > limitTimeOut)
            LoseAway();
        flewAt = state == State.Playing ? now : default;
    }

    void LoseAway()
    {
        isAway = true;
        SurvivalManager.deadReason = DeadReason.TOO_SLOW;
        ShowLoseSurvival(true);
    }

    public void ShowWinSurvival()
    {
        if (state is not (State.WinSurvival or State.LoseSurvival))
            state = State.WinSurvival;
    }

    /// <summary>A new wave: one pickup of each group, in any order.</summary>
    public void OnNextWaveEvent(int waveIndex)
    {
        var items = GetSurvivalItemManager;
        var left = Rand.Range(0, slots.Length);
        var center = (left + Rand.Range(1, slots.Length)) % slots.Length;
        InstanceSurvivalItem(items.GetLeftGroupItem(waveIndex), slots[left]);
        InstanceSurvivalItem(items.GetCenterGroupItem(waveIndex), slots[center]);
        InstanceSurvivalItem(items.GetRightGroupItem(waveIndex), slots[slots.Length - left - center]);
        SurvivalManager.UISurvivalGame.UpdateWave();
        SurvivalManager.StartPing();
    }

    public void InstanceSurvivalItem(SurvivalItemInfo survivalItemInfo, Vector2 position) =>
        PoolUtils.Spawn<SurvivalRandomItemHole>("SurvivalRandomItem", position).StartRandom(survivalItemInfo, GetSurvivalItemManager);

    /// <summary>Gives up while the mates still fly.</summary>
    public void LeaveTeam() =>
        DialogConfirm.Show(Text(SurvivalSetting.IsSquad && state == State.DieSurvivalSquad ? "msg_leave_squad_match" : "msg_leave_match"),
            () => ShowLoseSurvival(true), static () => { });

    public override IEnumerator<Wait> ShowDieSquadSurvival()
    {
        SurvivalManager.UISurvivalGame.ShowWaiting();
        yield return Wait.Frame;
    }

    public override IEnumerator<Wait> ShowDefeatSurvival()
    {
        const float Patience = 3;
        var isTold = false;
        SurvivalManager.SendDeathEvent(() => isTold = true);
        var until = Time.Real + Patience;
        yield return Wait.Until(() => isTold || Time.Real > until);
        EndLost();
    }

    /// <summary>Who is out and closes the game does not wait for his mates, and has the place that he would have without them.</summary>
    protected override void OnQuit()
    {
        if (state == State.DieSurvivalSquad)
            EndLost();
        base.OnQuit();
    }

    void EndLost()
    {
        var rank = isAway ? SurvivalSetting.Size / SurvivalSetting.SideSize : SurvivalSetting.IsSquad ? SurvivalManager.SquadRank : SurvivalManager.Rank;
        End(Math.Max(2, rank), 0, 0);
        PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.Survival, ClanConfig.instance.scp);
    }

    public override IEnumerator<Wait> ShowVictorySurvival()
    {
        var bonus = new SurvivalBonusManager();
        Stored.AddInt("wonSurvival", 1);
        End(1, bonus.gold, bonus.crystals);
        PavoRequestBehaviour.ContributeClanPoint(ClanPointSupply.Survival, WinPoints);
        yield return Wait.Frame;
    }

    /// <summary>Books the match, pays what it has brought and shows the result.</summary>
    void End(int rank, int bonusGold, int bonusCrystals)
    {
        var isWin = rank == 1;
        DialogConfirm.TakeBack(Text("msg_leave_match"));
        DialogConfirm.TakeBack(Text("msg_leave_squad_match"));
        SurvivalManager.StopPing();
        SurvivalManager.UISurvivalGame.StopCountdownTime();
        MatchLedger.Settle(SurvivalRoomManager.Ledger, isWin ? MatchEnd.Won : MatchEnd.Lost);
        var token = WKUtils.NewId_FromRandomLong();
        var (gold, crystals) = (bonusCollection.gold + bonusGold, bonusCollection.crystals + bonusCrystals);
        if (crystals > 0)
        {
            UpdateProfileBehaviour.OnClaimBonusPVPSurvival(GAMESTATE.survivalSetting.type, isWin ? 1 : 0, token);
            ItemManager.SetCrystalDropSurvival(ItemManager.GetCrystalDropSurvival() + (isWin || !SurvivalSetting.IsSquad ? crystals : 1));
            GoldInapp.UpdateCrystal(crystals, CollectCrystal.PVPSurvival, "", true, token, TransactionSource.PVPSurvival);
        }
        if (gold > 0)
        {
            GoldInapp.UpdateGold(gold, CollectGold.PVPSurvival, PVPType.PvP1vs1);
            DailyTaskManager.UpdateData(0, 0, 0, gold);
        }
        var points = new SurvivalPVPPointCalculator().GetRankPoint(rank);
        Result = new(isWin, rank, SurvivalManager.GetMyWave, gold, crystals, points, stoneDropType,
            SurvivalManager.room?.Players.Count ?? SurvivalSetting.Size);
        Result.Count();
        PvPGameManager.SendSurvivalUserPvPHistory(isWin, points, SurvivalHomeManager.RoomId, SurvivalRoomManager.bet, SurvivalRoomManager.betType, rank);
        var screen = UIGameplay.instance;
        screen.HideUiObj();
        SurvivalManager.UISurvivalGame.Host.SetActive(false);
        if (player != null)
            player.SetActive(false);
        (isWin ? screen.fxWin : screen.fxLose).SetActive(true);
        (isWin ? uiWin : uiLose).SetActive(true);
        checkGameOver = true;
    }
}

/// <summary>Gold and crystals that pickups of this battle have brought.</summary>
public sealed class SurvivalBonusCollection
{
    public int gold, crystals;
}

/// <summary>What the last one flying gets besides.</summary>
public sealed class SurvivalBonusManager
{
    const int MostCrystals = 9;

    public int gold = Rand.Range(2000, 5001) / 1000 * 1000, crystals = ItemManager.GetCrystalDropSurvival() > MostCrystals ? 0 : Rand.Range(1, 3);
}
