namespace Torvane;

/// <summary>A room of players who fly on until one is left.</summary>
[StandIn]
sealed class SurvivalMode() : StreamMode(GamePlayMode.Survival)
{
    const int Batch = 25;

    public override int Known => PvPLevelGenerator.Instance.pvpLevelData.Length;

    public override void LoadWaves(LevelManager waves)
    {
        waves.endless = true;
        waves.LoadSurvival(Batch);
    }

    public override void ShowFirstWave(LevelManager waves) { }

    public override void ShowWave(LevelManager waves) => waves.ShowPvPWave();

    public override void GoHome(UIGameplay screen) => WaitScene.LoadScene("EndLessChose");
}
