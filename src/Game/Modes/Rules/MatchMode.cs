/*
 * Runs a battle in which progress is shared with rivals, by answering the hooks of the battle with
 * events for PvPGameFlowHandler. Loading, a lost life, the loss of the ship and the last wave are
 * each reported there, and waves are reported through LevelManager. State lives elsewhere: lives
 * in PvPGameManager.localPlayerData, the time in the match controller, the settings in Config.
 * Derived modes change the scene, the number of players and the way home.
 */
namespace Torvane;

/// <summary>A live match: all players fly the same waves, and each hears how far the others are.</summary>
partial class MatchMode : StreamMode
{
    const int Finale = 270;

    public MatchMode() : this("MultiPlayerGame", "LoadingEndLessMulti") { }

    protected MatchMode(string scene, string loading) : base(GamePlayMode.PVP, scene, loading) { }

    protected virtual int Players => 2;

    /// <summary>One of the others flies with the player.</summary>
    public virtual bool HasMate => HasTeams;

    protected override GameManager Manager() => new PvPGameManager();

    public override IEnumerable<SceneObject> Parts() => [LevelManager.Waves()];

    /// <summary>
    /// The cast relies on Manager, so a mode that overrides Manager has to go on returning a
    /// PvPGameManager.
    /// </summary>
    public override void Furnish(UIGameplay screen, GameManager battle) => MatchDisplay.Furnish(screen, (PvPGameManager)battle, Players);

    public override void AddResults(UIGameplay screen) => MultiDialogWinLose.AddTo(screen, this is TeamMode, this is ClanTourMode);

    /// <summary>The others send them.</summary>
    public override bool HasTraps => true;

    /// <summary>
    /// Without a config the type is null, which falls to the default case and lets boosters in.
    /// </summary>
    public override bool HasBoosters => AllowsBoosters;

    /// <summary>Whether the match that was asked for lets them in. Its waiting room and rivals ask, too.</summary>
    public static bool AllowsBoosters => Config?.pvpType switch
    {
        PVPType.PVP1vs1ClanTour or PVPType.PvPCoUp => false,
        PVPType.PVPArena => PvpConfig.instance.boosterArena,
        _ => true,
    };

    /// <summary>As the statistics call it.</summary>
    public virtual PvPMode Type => PvPMode.PVP2;

    /// <summary>
    /// Read anew each time and possibly null, which AllowsBoosters and GoHome both allow for.
    /// </summary>
    static PvPGameConfig Config => PvPGameFlowHandler.Instance.Config;

    /// <summary>The scene to go to where the room does not say it.</summary>
    protected virtual string Home => "EndLessChose";

    public override int Stage => RoomManager.CalcCPRange();

    public override int Known => PvPLevelGenerator.Instance.pvpLevelData.Length;

    public override bool SweepsField => UpdateProfileBehaviour.config.wavFrcClrPvpEL;

    public override void LoadWaves(LevelManager waves)
    {
        if (!GameContext.Instance.isTutorial && WaveDisplay.Instance != null)
            WaveDisplay.Instance.ShowLoading();
        waves.LoadMatch();
    }

    public override void LoadMore(LevelManager waves) => waves.Run(waves.PreloadLevel(0, waves.OnLevelLoaded));

    /// <summary>
    /// No wave is shown here; the flow handler only hears that this player has finished loading.
    /// </summary>
    public override void ShowFirstWave(LevelManager waves) => PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.LoadGamePlayCompleted);

    public override void ShowWave(LevelManager waves) => waves.ShowPvPWave();

    /// <summary>
    /// The first value follows the wave without limit, the others stop at 15: wave 20 gives (20,
    /// 15, 15).
    /// </summary>
    public override (float, float, float) Rocks(int wave) => (wave, Math.Min(wave, 15), Math.Min(wave, 15));

    public override bool HasGiftBearers => true;

    public override void Step(LevelManager waves) => waves.SyncMatchTime();

    public override void EndWave(LevelManager waves)
    {
        // The two reports enclose the base call, so the end is told before the base touches the
        // wave and the start only after it has finished.
        waves.ReportWaveEnd();
        base.EndWave(waves);
        waves.ReportWaveStart();
    }

    public override void EndLastWave() => PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.WinOnReachTargetFirst);

    /// <summary>
    /// False without a controller or before the start, and still false at exactly 270.
    /// </summary>
    public override bool IsFinale => PvPGameFlowHandler.Instance.PVPController is { isGameStarted: true, MatchTime: > Finale };

    public override bool HasQuestItems => false;

    /// <summary>Waves are too quick here to count them.</summary>
    public override void RollForStone(GameManager battle)
    {
        // Adds the time of one frame, so this counts right only when it is called once a frame;
        // the roll below then sees the new total.
        battle.timeCount += Time.Delta;
        battle.SetDropEvolveByTime();
    }

    public override float StonePercent(GameManager battle) => ItemManager.CheckMiniEvent(MiniEvent.INFINITY_STONE) ? 6 : 3;

    /// <summary>
    /// A fixed share from the config, however many waves there are.
    /// </summary>
    public override float BarrierOfWave(float full, int waves) => full / BattleGearConfig.instance.barrWavDivPVP;

    public override int LivesOf(GameManager battle) => PvPGameManager.localPlayerData.life;

    public override void LoseLife(GameManager battle)
    {
        // Lowered before the event goes out, because the event carries this same data and has to
        // show the new count.
        PvPGameManager.localPlayerData.life--;
        PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.GameDataChange, PvPGameManager.localPlayerData);
    }

    /// <summary>The match goes on without this player until its end is known.</summary>
    public override void LoseShip(GameManager battle) => PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.Death);

    /// <summary>Who wins much meets fewer strong ships, and waits longer for help.</summary>
    static float Wealth => PVPFeeManager.VirtualAmount();

    /// <summary>
    /// With a Wealth of 10 and no cooldown impact, a ship pauses 7, the super item 12 and anything
    /// else about 2.2. The upper limits are 10, 15 and 3; the impact shares the ship's limit of 5
    /// extra with Wealth.
    /// </summary>
    public override float PauseAfter(int pickup, bool isOfRock) =>
        BonusController.IsShip(pickup) ? 5 + Math.Min(Math.Clamp(Wealth / 5, 0, 5) + RoomManager.impactAdditionShipCooldown, 5)
            : pickup == BonusController.SUPER_ITEM_INDEX ? 10 + Math.Clamp(Wealth / 5, 0, 5)
            : 1.5f + Math.Clamp(Wealth / 15, 0, 1.5f);

    /// <summary>
    /// The pause runs from 15 to 30 and is longest from a Wealth of 22.5 on; 9 gives 21.
    /// </summary>
    public override ShipDrops Ships => new() { LaterByWave = 15, BeginsEarly = true, Pause = 15 + Math.Clamp(Wealth / 1.5f, 0, 15), Wealth = Wealth };

    public override CollectStone? PlaceOfStones => CollectStone.PVP;

    public override CrystalDrop? CrystalOf(GameManager battle)
    {
        const int WavesOfBoss = 5;
        var boss = NameBossView.Instance;
        // A duel counts its row by whole fives of waves, so wave 12 gives row 2, and a missing
        // LevelManager gives row 0. With more players the level of the boss is the row.
        var row = Players == 2 ? (LevelManager.instanceExists ? LevelManager.Instance.coutWave : 0) / WavesOfBoss : boss.levelBossNow;
        // The drop is still described for a player whose level is below the boss type, but with a
        // chance of 0.
        return new(Players == 2 ? CrystalDrop.OfDuel : CrystalDrop.OfMatch, $"{boss.typeBossNow}{row * LevelManager.BossEvery}",
            DecodeData.Get(GAMESTATE.LEVEL) < boss.typeBossNow ? 0 : CrystalDrop.ChanceOf(boss.typeBossNow), row);
    }

    public override void GoHome(UIGameplay screen) => UIGameplay.LeaveRoomFor(() =>
    {
        // Inside the callback, so the config is read when LeaveRoomFor runs it, not when GoHome is
        // called.
        if (Config is { } config)
            UIGameplay.LoadPvPHome(config);
        else
            WaitScene.LoadScene(Home);
    });
}
