namespace Torvane;

/// <summary>
/// The player's side of a survival battle: it hears from the room who is out, what the others send him, and when it is over, and tells the room how he falls.
/// </summary>
public sealed partial class SurvivalManager : SurviveBase
{
    const int MostFailures = 5, MostOfSquads = 6;
    const float Blamed = 30;

    public static SurvivalManager instance;

    public UISurvivalGame UISurvivalGame;
    public SurvivalGameManager SurvivalGameManager;

    /// <summary>As it was at the last look.</summary>
    public SurvivalRoom room;

    public DeadReason deadReason;

    /// <summary>The last trap of another player, as long as a fall is his doing. Who fell by it is still told so when his mates have ended.</summary>
    public PvPSurvivalTrap optTrapInfo;

    readonly HashSet<string> deathUsers = [];
    bool isDeath;

    static User Me => GAMESTATE.Us;

    internal static int GetMyWave => LevelManager.instanceExists ? Math.Max(1, LevelManager.Instance.coutWave) : 1;

    /// <summary>The player's place among all, from 1.</summary>
    public int Rank => room == null ? SurvivalSetting.Size : Math.Max(1, room.Players.ToList().FindIndex(IsMe) + 1);

    /// <summary>Somebody's place among all, from 1; 0 for whoever is not there.</summary>
    int PlaceOf(string id) => room == null ? 0 : room.Players.ToList().FindIndex(user => user.id == id) + 1;

    /// <summary>The player is out, and so are all his mates.</summary>
    bool isSquadDie => !SurvivalSetting.IsSquad || !Mates.Any(static mate => mate.id != Me.k && !mate.dead);

    internal static List<PvPSurvivalSquadUser> Mates => GameContext.Instance.survivalSquadGameConfig.squad ?? [];

    public static PvPSurvivalUser GetSuvivalUserInfo() => new()
    {
        id = FiBPvPLeaderBoard.GetOrRandomUserId(), name = SyncDataUtil.GetNameUser("NoName"), avaOff = Me.offlineAvatar,
    };

    public static PvPSurvivalSquadUser GetSquadUserInfo() => new()
    {
        id = Me.k, name = SyncDataUtil.GetNameUser("NoName"), cc = Me.idCountry, ava = Me.offlineAvatar,
    };

    internal static bool IsMe(PvPSurvivalUser user) => user.id == (SurvivalSetting.IsSquad ? Me.k : FiBPvPLeaderBoard.GetOrRandomUserId());

    protected override void OnWake()
    {
        instance = this;
        base.OnWake();
    }

    protected override void Describe(PvPSurvivalUser me)
    {
        me.wave = GetMyWave;
        if (!isDeath)
            return;
        (me.dead, me.dRes) = (true, deadReason);
        if (optTrapInfo != null)
            (me.kId, me.kN) = (optTrapInfo.id, UISurvivalGame.FormatName(optTrapInfo.name));
    }

    protected override void OnPingSuccess(SurvivalRoom room, PvPSurvivalTrap trap)
    {
        this.room = room;
        foreach (var user in room.Players)
            if (user.dead && deathUsers.Add(user.id) && !IsMe(user))
                UISurvivalGame.feed.Enqueue(user);
        if (trap != null)
            OnPlayerGetTrap(trap);
        UISurvivalGame.UpdateBattleInfo(room);
        if (room.roomStatus == RoomStatus.FINISHED && (SurvivalSetting.IsSquad ? Mates.Any(static mate => !mate.dead) : !isDeath))
            SurvivalGameManager.ShowWinSurvival();
        else if (isDeath && isSquadDie)
            SurvivalGameManager.ShowLoseSurvival(true);
        else if (!isDeath)
            UISurvivalGame.CheckTriggerCountdown(room, OnNextWaveTimeout);
    }

    /// <summary>Nobody hears the player any more: the match is over for him.</summary>
    protected override void OnPingFaild()
    {
        base.OnPingFaild();
        if (continuePingFaildCount != (SurvivalSetting.IsSquad ? MostOfSquads : MostFailures))
            return;
        StopPing();
        SurvivalGameManager.ShowLoseSurvival(true);
        UpdateProfileBehaviour.OnDisconnect(0, SurvivalSetting.IsSquad ? 2 : 1);
        ToastManager.Show(Text("popup_disconnected"));
    }

    /// <summary>Tells the room that the player is out. The result waits for its answer, which has his place.</summary>
    public void SendDeathEvent(Action whenDone = null)
    {
        if (isDeath)
        {
            whenDone?.Invoke();
            return;
        }
        isDeath = true;
        PingInfo(tries: 2, whenDone);
    }

    void OnNextWaveTimeout(int wave)
    {
        if (isDeath)
            return;
        if (GetMyWave >= wave)
            StartPing();
        else
        {
            deadReason = DeadReason.TOO_SLOW;
            SurvivalGameManager.ShowLoseSurvival(false);
        }
    }

    /// <summary>A pickup sends a trap to somebody in the room.</summary>
    public void SendTrapInfo(TrapType kind)
    {
        if (SurvivalSetting.IsSquad)
            RequestBehaviour.PostRequest(new TrapPvPSurvivalSquadRequest { trap = new() { id = Me.k, name = Me.n, trapId = (int)kind }, roomId = RoomId }, Tell);
        else
        {
            var me = GetSuvivalUserInfo();
            RequestBehaviour.PostRequest(new TrapPvPSurvivalRequest { trap = new() { id = me.id, name = me.name, trapId = (int)kind }, roomId = RoomId },
                Tell, timeout: 10);
        }

        void Tell(TrapPvPSurvivalResponse reply)
        {
            if (this != null && !string.IsNullOrEmpty(reply.victimName))
                UISurvivalGame.ShowTrapMessage(Text("sur_you_trap_other", $"{reply.victimName} [{reply.victimTop}]"), reply.trapId, Ink.Gold);
        }
    }

    internal void OnPlayerGetTrap(PvPSurvivalTrap trap)
    {
        if (Player.Instance is not { IsDeath: false })
            return;
        optTrapInfo = trap;
        After(Blamed, () =>
        {
            if (optTrapInfo == trap && !isDeath)
                optTrapInfo = null;
        });
        UISurvivalGame.ShowTrapMessage(Text("sur_other_trap_you", $"{trap.name} [{PlaceOf(trap.id)}]"), trap.trapId, Ink.Danger);
        TrapManager.InitInstance();
        var traps = TrapManager.instance;
        switch ((TrapType)trap.trapId)
        {
            case TrapType.TrapRocket: traps.trapRocket.Active(0); break;
            case TrapType.TrapExploseArena: traps.trapExplose.Active(); break;
            case TrapType.TrapPoisonArena: traps.trapPoison.Active(); break;
            case TrapType.TrapLaserArena: traps.trapLaser.Active(6); break;
            case TrapType.TrapWebSpider: traps.trapWeb.Active(); break;
            case TrapType.TrapGhostFly: traps.trapGhost.Active(3); break;
            case TrapType.TrapGift: traps.trapGift.Active(4); break;
            case TrapType.TrapTotemArena: traps.trapTotem.Active(4); break;
            case TrapType.TrapWallArena: traps.trapWall.Active(); break;
            case TrapType.TrapBlackHole: traps.trapBlackHole.Active(); break;
        }
    }
}
