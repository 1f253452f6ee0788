namespace Torvane;

/// <summary>A room of players who fly on until one is left.</summary>
[StandIn]
class SurvivalMode : StreamMode
{
    const int Batch = 25;

    public SurvivalMode() : this("SurvivalGame", "LoadingSurvivalGame") { }

    protected SurvivalMode(string scene, string loading) : base(GamePlayMode.Survival, scene, loading) { }

    public override int Known => PvPLevelGenerator.Instance.pvpLevelData.Length;

    public override void LoadWaves(LevelManager waves)
    {
        waves.LoadSurvival(Batch);
    }

    public override void ShowFirstWave(LevelManager waves) { }

    public override void ShowWave(LevelManager waves) => waves.ShowPvPWave();

    public override void GoHome(UIGameplay screen) => WaitScene.LoadScene("EndLessChose");
}

/// <summary>The same in squads: who falls waits for his mates.</summary>
[StandIn]
sealed class SquadSurvivalMode() : SurvivalMode("SurvivalSquadGame", "LoadingSurvivalSquadGame");
