/*
 * Plays the waves of a live match while keeping the other players informed. LoadWaves starts the
 * loading, ShowFirstWave reports that it is complete, Step syncs the match time, and EndWave and
 * EndLastWave report progress and the win. The events go out through PvPGameFlowHandler or the
 * LevelManager.
 */
namespace Torvane;

/// <summary>A live match: all players fly the same waves, and each hears how far the others are.</summary>
[StandIn]
class MatchMode : StreamMode
{
    public MatchMode() : this("MultiPlayerGame", "LoadingEndLessMulti") { }

    protected MatchMode(string scene, string loading) : base(GamePlayMode.PVP, scene, loading) { }

    public override bool HasBoosters => GameManager.Instance.isPvpBoostersAllowed;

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
    /// No wave is shown here: this only reports that loading is done.
    /// </summary>
    public override void ShowFirstWave(LevelManager waves) => PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.LoadGamePlayCompleted);

    public override void ShowWave(LevelManager waves) => waves.ShowPvPWave();

    public override void Step(LevelManager waves) => waves.SyncMatchTime();

    public override void EndWave(LevelManager waves)
    {
        // The end is reported before the base class moves on, and the start after it, so that the
        // two reports frame the change of waves.
        waves.ReportWaveEnd();
        base.EndWave(waves);
        waves.ReportWaveStart();
    }

    public override void EndLastWave() => PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.WinOnReachTargetFirst);
}
