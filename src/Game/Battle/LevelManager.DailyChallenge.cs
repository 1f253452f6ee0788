namespace Torvane;

/// <summary>The stages of a daily challenge, and the time that each of its waves has.</summary>
public partial class LevelManager
{
    public static int dailyChStage, dailyChWave;

    [StandIn]
    public void StartDelayNextFKE() { }

    [StandIn]
    public void StopDelayNextFKE() { }

    [StandIn]
    public void ShowAllDailyChalengeWave() { }

    [StandIn]
    void LoadDailyChallenge() { }

    [StandIn]
    void CheckWaveTimeOut() { }

    [StandIn]
    void FindStageAndWave() { }

    [StandIn]
    void MarkLuckyWave() { }

    [StandIn]
    void SetTotalHp(SpawnEnemy spawner) { }
}
