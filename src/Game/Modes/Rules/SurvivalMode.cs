/*
 * Rules of a battle among several players, built on the endless run of StreamMode but flown with a
 * single life. LoadWaves hands the batch size to LoadSurvival, and Begin is left empty so that the
 * start of the run shows no wave; waves appear only when ShowWave passes on to ShowPvPWave. Enter
 * opens the entry of SurvivalRoomManager.Ledger, and WayOut settles that same ledger as lost. The
 * squad variant differs only in its scenes.
 */
namespace Torvane;

/// <summary>A room of players who fly on until one is left.</summary>
class SurvivalMode : StreamMode
{
    const int Batch = 25;

    public SurvivalMode() : this("SurvivalGame", "LoadingSurvivalGame") { }

    protected SurvivalMode(string scene, string loading) : base(GamePlayMode.Survival, scene, loading) { }

    protected override GameManager Manager() => new SurvivalGameManager();

    public override IEnumerable<SceneObject> Parts() => [LevelManager.Waves()];

    public override void Furnish(UIGameplay screen, GameManager battle)
    {
        // The cast relies on Manager making a SurvivalGameManager, so a subclass that makes
        // another kind breaks here.
        var match = (SurvivalGameManager)battle;
        UISurvivalGame.Furnish(screen, match);
        (match.uiWin, match.uiLose) = (ShortResult.Add<UISurvialEndgame>(screen, isWin: true), ShortResult.Add<UISurvialEndgame>(screen));
    }

    public override int Known => PvPLevelGenerator.Instance.pvpLevelData.Length;

    public override void LoadWaves(LevelManager waves) => waves.LoadSurvival(Batch);

    /// <summary>The first wave comes once it is loaded, and its three pickups with it.</summary>
    public override void Begin(LevelManager waves, bool fromLastSave) { }

    public override void ShowWave(LevelManager waves) => waves.ShowPvPWave();

    public override void GoHome(UIGameplay screen) => WaitScene.LoadScene(UIMultiplayer.Scene);

    /// <summary>
    /// True with three alive, false with four, and false while there is no SurvivalManager.
    /// </summary>
    public override bool IsFinale => SurvivalManager.instance is { room.alive: <= 3 };

    public override bool HasPickups => false;

    public override bool HasQuestItems => false;

    public override int CoinsOfKill => 0;

    public override void RollForStone(GameManager battle) { }

    /// <summary>Everybody begins with the first ship as it was built.</summary>
    public override void Outfit()
    {
        // These fields are static and outlast a battle, so what an earlier one left in them must
        // be overwritten here.
        ItemManager.life = false;
        ItemManager.startShip = 0;
        SurvivalManager.ResetAllSkins();
        SurvivalManager.ResetEvolveState();
    }

    public override void LoseShip(GameManager battle)
    {
        // Without a SurvivalManager no reason is noted, but the loss is still shown.
        if (GameManager.state == GameManager.State.Playing && SurvivalManager.instance is { } room) // who has left already did not fall
            room.deadReason = room.optTrapInfo != null ? DeadReason.KILLED_BY_OTHERS : DeadReason.WASTED;
        battle.ShowLoseSurvival(false);
    }

    /// <summary>Whoever leaves has lost.</summary>
    public override Action WayOut => static () =>
    {
        MatchLedger.Settle(SurvivalRoomManager.Ledger, MatchEnd.Lost);
        WaitScene.LoadScene(UIMultiplayer.Scene);
    };

    /// <summary>Masters fly what they have.</summary>
    static bool IsEqual => GameManager.Instance is { isMasterLeague: false };

    public override void Enter(GameManager battle)
    {
        battle.ShowMasterLeague();
        MatchLedger.Begin(SurvivalRoomManager.Ledger);
        AchivermentManager.playPVPSurvival++;
        AchivermentManager.Instance.UpdateData();
    }

    public override bool TunesBosses => true;

    public override bool May(EnemyTrick trick) => trick != EnemyTrick.Swap || GameplayConfig.instance.seidcas == 1;

    public override bool HasRivals => true;

    public override bool Brings(Belonging thing) => thing is Belonging.Gears or Belonging.GoldenShips or Belonging.StartShip or Belonging.ExtraLife;

    /// <summary>
    /// False also while there is no GameManager, since the pattern in IsEqual does not match null.
    /// </summary>
    public override bool KeepsWeaponLevel => IsEqual;

    public override bool HasBestDrones => base.HasBestDrones || IsEqual;

    public override string Place => $"W <color=#FFED00FF>{(LevelManager.instanceExists ? LevelManager.Instance.coutWave : 0):00}</color>";

    /// <summary>
    /// A fixed league gives enemies the same bonus whatever the player's strength: at wave 9 it is
    /// 9 / 3 * (2 + 1) = 9. The bonus of rocks does not use it and still follows CalcCPRange.
    /// </summary>
    protected override int League => 2;

    /// <summary>
    /// LoadLevel calls this before it draws the lives, so the display starts with this number.
    /// </summary>
    protected override void BeginLives(GameManager battle) => battle.endlessLife = 1;
}

/// <summary>The same in squads: who falls waits for his mates.</summary>
sealed class SquadSurvivalMode() : SurvivalMode("SurvivalSquadGame", "LoadingSurvivalSquadGame");
